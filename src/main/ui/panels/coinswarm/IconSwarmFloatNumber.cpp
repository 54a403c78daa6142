/*
 * Builds an outlined text centred on its start point, which climbs for one second and is gone
 * after two.
 */
#include "main/ui/panels/coinswarm/IconSwarmFloatNumber.h"

#include "main/ui/FontCore.h"
#include "main/ui/Palette.h"
#include "main/ui/UIHelper.h"

namespace client::ui::panels::coinswarm {

namespace {

constexpr double FLOAT_LIFE = 2;
constexpr double FLOAT_RISE = 120;
constexpr double FLOAT_RISE_SECONDS = 1;
constexpr double FLOAT_FADE_OUT = 0.7;

// A dynamic text, so that its texture goes with it.
std::shared_ptr<Display2d> floatingText(TextureGroup& textureGroup, const std::string& message) {
    const platform::drawing::GlowFilter outline{.color = Palette::INK, .blurX = 7, .blurY = 7, .strength = 4};
    const auto text = UIHelper::createText(sharedFrom(&textureGroup), true);
    UIHelper::setup(TextStyle(FontCore::komikaFont, 30, 0xFFFFFF, platform::drawing::FilterList{outline}), message);
    // The pivot is half the text's measured width, so this comes after setup, which gives it its
    // words.
    text->getDisplay()->setPivot(text->getText2d().getTextWidth() / 2, 0);
    return text->getDisplay();
}

}  // namespace

IconSwarmFloatNumber::IconSwarmFloatNumber(TextureGroup& textureGroup, Point start, const std::string& message)
    : IconSwarmItem(floatingText(textureGroup, message), 0, FLOAT_LIFE), _start(start) {}

void IconSwarmFloatNumber::pose(double age) {
    const double risen = TweenFcn::outSine(progress(age, FLOAT_RISE_SECONDS));
    _display->setPosition(_start.x, _start.y - FLOAT_RISE * risen);
    // The same eased value lifts the text and fades it in; the fade-out takes the last 0.7 s, so
    // at 1.65 s the alpha is 0.5.
    _display->setAlpha(risen * (1 - progress(age, FLOAT_FADE_OUT, FLOAT_LIFE - FLOAT_FADE_OUT)));
}

}  // namespace client::ui::panels::coinswarm
