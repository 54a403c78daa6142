/*
 * Parses a style document and chooses how it is applied: a group has its elements matched by id,
 * while any other object takes the first element, whatever its id. An Error from parsing passes to
 * the caller before the target is touched.
 */
#include "zel/styling/Styler.h"

#include "Log.h"
#include "zel/layout/core/UIGroup.h"
#include "zel/styling/IStyleSheetApplicator.h"
#include "zel/styling/StyleSheetXMLDeserializer.h"

namespace zel::styling {

void Styler::style(layout::core::UIObject& target, const std::string& styles) const {
    // Stops here because the deserializer would throw on empty text.
    if (styles.empty()) {
        Log::debug(this, "Styles " + styles + " is null or empty!");
        return;
    }
    const StyleSheet sheet = _deserializer.deserializeFromStr(styles);
    if (auto* const group = dynamic_cast<layout::core::UIGroup*>(&target)) {
        _applicator.applyToUIGroup(sheet, *group);
    } else if (!sheet.elements().empty()) {
        _applicator.applyToUIObject(sheet.elements().front(), target);
    } else {
        Log::debug(this, "Cannot apply styles, no elements to apply!");
    }
}

void Styler::autoApplyTextStyleIDs(layout::core::UIObject& target) const {
    if (auto* const group = dynamic_cast<layout::core::UIGroup*>(&target)) {
        _applicator.autoApplyTextStyleIDsToUIGroup(*group);
    }
}

}  // namespace zel::styling
