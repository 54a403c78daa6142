#include "machine/theme/LineButton.h"

namespace machine::theme {

std::shared_ptr<Display2d> LineButton::create(TextureGroup& textures, int number, const TextStyle& style,
                                              std::shared_ptr<Display2d> picture, Point numberOffset) {
    const auto label = base::create<Text2d>(sharedFrom(&textures));
    label->setFormat(style.getFormat(), style.getFont()->isDeviceFont(), true);
    if (style.getFilters()) label->setFilter(*style.getFilters());
    label->setText(std::to_string(number));
    label->setPivot(label->getTextWidth() / 2, label->getTextHeight() / 2);
    label->setPosition(numberOffset.x, numberOffset.y);

    const auto button = base::create<Container2d>();
    if (picture) button->addChild(std::move(picture));
    button->addChild(label);
    return button;
}

}  // namespace machine::theme
