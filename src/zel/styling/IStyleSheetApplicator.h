#pragma once

namespace zel::layout::core {
class UIGroup;
class UIObject;
}  // namespace zel::layout::core

namespace zel::styling {

class StyleSheet;
struct StyleSheetElement;

// Brings what a style sheet says to the objects of a layout.
class IStyleSheetApplicator {
public:
    virtual ~IStyleSheetApplicator() = default;

    // Each element goes to the first object of its id; one whose id no object has is left out.
    virtual void applyToUIGroup(const StyleSheet& sheet, layout::core::UIGroup& group) const = 0;
    virtual void applyToUIObject(const StyleSheetElement& element, layout::core::UIObject& object) const = 0;

    // Gives texts without an id one that is made of their words, so that a sheet can reach them.
    virtual void autoApplyTextStyleIDsToUIGroup(layout::core::UIGroup& group) const = 0;
};

}  // namespace zel::styling
