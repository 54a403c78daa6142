/*
 * Lays a header and a countdown over the sale's drawn ribbon at setup, then leaves the clock to
 * the base class, which calls setTimeLeftText at each refresh and so needs the countdown text to
 * exist before the panel is shown.
 */
#include "main/ui/panels/coinsale/CoinSaleBannerPanel.h"

#include "main/textures/DrawnAsset.h"
#include "main/ui/FontCore.h"
#include "main/ui/Palette.h"
#include "main/ui/UIHelper.h"
#include "zel/convert/TimeConvert.h"

namespace client::ui::panels::coinsale {

namespace {

constexpr double OVERHANG = 8;
constexpr double TEXT_WIDTH = 112;
constexpr double HEADER_Y = -6;  // from the middle of the drawing
constexpr double TIME_Y = 25;

}  // namespace

void CoinSaleBannerPanel::setUp() {
    CoinSaleBasePanel::setUp();
    const auto box =
        with(create<UIBox>(), {create<UIQuad>(textures::DrawnAsset::quad("CoinSaleBannerA", *_textureGroup))});
    box->setOffset(-OVERHANG, -OVERHANG);
    getUI()->addChild(box);

    const auto addText = [&](const FontCore::Font& font, const std::string& label, double y) {
        // Only the countdown starts empty, so it alone is made dynamic, ready to be rewritten; the
        // header keeps its first text.
        const auto text = UIHelper::createText(_textureGroup, label.empty());
        text->setFitMode(UIText::SCALE_FIT, TEXT_WIDTH);
        UIHelper::setup(TextStyle(font, 16, Palette::CREAM), label);
        text->attachCenterH(-1);
        text->attachCenterV(y);
        box->addChild(text);
        return text;
    };
    _timeLeftText = addText(FontCore::razevudEzar, "", TIME_Y);
    const Value& strings = _sale->strings;
    // The dialog's header stands in where the banner has none; if both are missing, no text is
    // added.
    const std::string header = strings["banner"]["header"].text(strings["dialog"]["header"].text());
    if (!header.empty()) addText(FontCore::komikaFont, header, HEADER_Y);
}

void CoinSaleBannerPanel::setTimeLeftText(double seconds) {
    const std::string time = zel::convert::TimeConvert::niceFormatTimeChar(seconds);
    _timeLeftText->setText(base::text::replaceAll(_sale->strings["banner"]["time"].text(), "{time}", time));
}

}  // namespace client::ui::panels::coinsale
