/*
 * Builds a line button as a container with an optional picture below and the number on top, and
 * can take that number off again. Both methods depend on the number being the last child.
 */
#include "machine/theme/LineButton.h"

#include "main/ui/Label.h"

namespace machine::theme {

std::shared_ptr<Container2d> LineButton::create(TextureGroup& textures, int number, const TextStyle& style,
                                                std::shared_ptr<Display2d> picture, Point numberOffset,
                                                double numberScale) {
    const auto button = base::create<Container2d>();
    if (picture) button->addChild(std::move(picture));
    const auto label = base::create<Label>(sharedFrom(&textures), std::to_string(number), style, numberOffset);
    label->setScale(numberScale, numberScale);
    button->addChild(label);
    return button;
}

std::shared_ptr<Display2d> LineButton::takeNumber(Display2d& button) {
    const auto* const parts = dynamic_cast<Container2d*>(&button);
    // A single child is a number without a picture, so there is nothing to separate.
    if (!parts || parts->getChildCount() < 2) return nullptr;
    auto number = base::create<Container2d>();
    // With the button's transform, the number keeps its place under the same parent.
    number->setTransform(button.getTransform());
    number->addChild(parts->getChildren().back());
    return number;
}

}  // namespace machine::theme
