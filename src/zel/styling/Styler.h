#pragma once
#include <string>

namespace zel::layout::core {
class UIObject;
}

namespace zel::styling {

class IStyleSheetApplicator;
class StyleSheetXMLDeserializer;

// Applies a style document to a screen, or its first element to a single object.
class Styler {
public:
    Styler(IStyleSheetApplicator& applicator, StyleSheetXMLDeserializer& deserializer)
        : _applicator(applicator), _deserializer(deserializer) {}

    void style(layout::core::UIObject& target, const std::string& styles) const;
    void autoApplyTextStyleIDs(layout::core::UIObject& target) const;

private:
    IStyleSheetApplicator& _applicator;
    StyleSheetXMLDeserializer& _deserializer;
};

}  // namespace zel::styling
