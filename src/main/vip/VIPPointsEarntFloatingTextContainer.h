/*
 * Shows a gain of VIP points as a text that climbs by 50 and fades out. pointsEarnt() starts it
 * and tick() drives it; a new gain replaces one still in motion rather than adding to it.
 */
#pragma once
#include "main/Core.h"
#include "main/theming/IThemeHelper.h"
#include "zel/anim/Timeline.h"
#include "zel/layout/MediatedUIBox.h"

namespace client::vip {

// The VIP points that have just come, which rise and fade. Whoever shows it ticks it.
class VIPPointsEarntFloatingTextContainer : public zel::layout::MediatedUIBox {
public:
    VIPPointsEarntFloatingTextContainer(const IThemeHelper& theme, std::shared_ptr<TextureGroup> textureGroup)
        : _theme(theme), _textureGroup(std::move(textureGroup)) {}

    void pointsEarnt(int number) {
        constexpr double HEIGHT = 50;
        constexpr double RISE = 3;
        constexpr double FADE = 2;
        const auto text = _theme.text(_textureGroup, Core::localString->loadNumber("+{number} VIP POINTS", number),
                                      "VIPPointsEarnt_text");
        // The motion goes first: its steps hold plain pointers to the old text, which
        // removeChildren() may destroy.
        _motion.clear();
        removeChildren();
        addChild(text);
        _motion.add(GameTween::fromTo(0, -HEIGHT, RISE), [text = text.get()](double y) { text->setOffset(0, y); })
            .add(GameTween::fromTo(1, 0, FADE), [text = text.get()](double visible) { text->alpha(visible); });
    }
    void tick(double dt) { _motion.tick(dt); }

private:
    const IThemeHelper& _theme;
    const std::shared_ptr<TextureGroup> _textureGroup;
    Timeline _motion;
};

}  // namespace client::vip
