/*
 * Lays out a VIP benefit as a card of fixed height: a well behind, a picture, the heading over the
 * sentence beside it, and the value if there is one.
 */
#include "main/vip/VIPBenefitCard.h"

#include "main/Core.h"
#include "zel/ui/text/TextDynamicProperties.h"

namespace client::vip {

VIPBenefitCard::VIPBenefitCard(const IThemeHelper& theme, const std::shared_ptr<TextureGroup>& textureGroup,
                               const Benefit& benefit, double width, const std::string& value) {
    constexpr double SLICE = 14;
    constexpr double PICTURE_ROOM = 66;
    constexpr double VALUE_ROOM = 90;
    constexpr double MARGIN = 10;
    // What the two texts may fill across. A card 300 wide leaves 300 - 66 - 10 = 224 without a
    // value, and 134 with one.
    const double room = width - PICTURE_ROOM - MARGIN - (value.empty() ? 0 : VALUE_ROOM);
    const auto line = [&](const char* id, std::string_view style, double middle) {
        const auto text = theme.text(textureGroup, Core::localString->load(id), style);
        text->setDynamicProperty(zel::ui::text::TextDynamicProperties::SCALE_X_TEXT_FIT, room);
        text->attachLeft(PICTURE_ROOM);
        // Counts downwards from the card's middle: at a height of 56, -10 lands 18 from the top
        // and 11 lands 39 from it.
        text->attachCenterV(middle);
        return text;
    };
    const auto picture = theme.picture(benefit.picture, "VIPBenefitCard_picture");
    setFixedSize(width, HEIGHT);
    addChild(theme.nineSlice("dialogs.Well", SLICE));
    addChild(picture);
    addChild(line(benefit.heading, "VIPBenefitCard_heading", -10));
    addChild(line(benefit.sentence, "VIPBenefitCard_sentence", 11));
    if (!value.empty()) addChild(theme.text(textureGroup, value, "VIPBenefitCard_value"));
}

}  // namespace client::vip
