#pragma once
#include "zel/styling/IStyleSheetApplicator.h"

namespace zel::font {
class IFontItemRepository;
}

namespace zel::styling {

// Sets a sheet's properties through the setters of the objects. Names that mean nothing to an object are ignored.
class StyleSheetApplicator : public IStyleSheetApplicator {
public:
    explicit StyleSheetApplicator(font::IFontItemRepository& fonts) : _fonts(fonts) {}

    void applyToUIGroup(const StyleSheet& sheet, layout::core::UIGroup& group) const override;
    void applyToUIObject(const StyleSheetElement& element, layout::core::UIObject& object) const override;
    void autoApplyTextStyleIDsToUIGroup(layout::core::UIGroup& group) const override;

private:
    void applyFilters(const StyleSheetElement& element, layout::core::UIObject& object) const;

    font::IFontItemRepository& _fonts;
};

}  // namespace zel::styling
