#pragma once
#include "main/theming/AbstractStyleApplicator.h"
#include "zel/styling/IStyleSheetApplicator.h"

namespace client::theming::objects {

// Places and sizes boxes, quads and fills.
class UIObjectStyleApplicator : public AbstractStyleApplicator<IStyleApplicator<UIObject>> {
public:
    UIObjectStyleApplicator(const Deserializer& deserializer, const zel::styling::IStyleSheetApplicator& applicator)
        : AbstractStyleApplicator(deserializer, "uiObjectStyles.xml", "globalUIObjectStyles.xml"),
          _applicator(applicator) {}

    void applyStyleFromStyleSheet(UIObject& object, std::string_view id, const StyleDocument& sheet) const override {
        if (const auto* const element = sheet.element(id)) _applicator.applyToUIObject(*element, object);
    }

private:
    const zel::styling::IStyleSheetApplicator& _applicator;
};

}  // namespace client::theming::objects
