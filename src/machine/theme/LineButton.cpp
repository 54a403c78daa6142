#include "machine/theme/LineButton.h"

#include "main/ui/Label.h"

namespace machine::theme {

std::shared_ptr<Display2d> LineButton::create(TextureGroup& textures, int number, const TextStyle& style,
                                              std::shared_ptr<Display2d> picture, Point numberOffset) {
    const auto button = base::create<Container2d>();
    if (picture) button->addChild(std::move(picture));
    button->addChild(base::create<Label>(sharedFrom(&textures), std::to_string(number), style, numberOffset));
    return button;
}

std::shared_ptr<Display2d> LineButton::takeNumber(Display2d& button) {
    const auto* const parts = dynamic_cast<Container2d*>(&button);
    if (!parts || parts->getChildCount() < 2) return nullptr;
    auto number = base::create<Container2d>();
    number->setTransform(button.getTransform());
    number->addChild(parts->getChildren().back());
    return number;
}

std::uint32_t LineButton::legible(std::uint32_t lineColor) {
    constexpr double LEAST_BRIGHTNESS = 160;
    const auto channel = [lineColor](int shift) { return static_cast<double>(lineColor >> shift & 0xFF); };
    const double brightness = 0.3 * channel(16) + 0.59 * channel(8) + 0.11 * channel(0);
    if (brightness >= LEAST_BRIGHTNESS) return lineColor;

    const double white = (LEAST_BRIGHTNESS - brightness) / (0xFF - brightness);
    std::uint32_t paler = 0;
    for (const int shift : {16, 8, 0})
        paler |= static_cast<std::uint32_t>(std::lerp(channel(shift), 0xFF, white)) << shift;
    return paler;
}

}  // namespace machine::theme
