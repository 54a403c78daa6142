/*
 * Drives three numeric counters in a digital font, each a faint row of zeros with the live digits
 * over it. initialise() builds them, subscribes to the coin, bet and win signals and then fills in
 * the first values itself. Every update ends in Counter::show(), which sizes both texts of a
 * counter together. Where the settings switch the HUD off, there are neither counters nor
 * subscriptions.
 */
#include "machine/component/machineinnerhud/MachineInnerHudComponent.h"

#include "machine/MachineTextureGroup.h"
#include "machine/component/display/DisplayComponent.h"
#include "machine/settings/MachineSettings.h"
#include "main/data/PlayerData.h"
#include "main/data/UserManager.h"
#include "main/ui/FontCore.h"
#include "zel/gpustage/texture/bitmaptext/BitmapTextData.h"

namespace machine::component::machineinnerhud {

using zel::gpustage::texture::bitmaptext::BitmapTextData;

struct MachineInnerHudComponent::Window {
    double left;  // from the machine's centre
    double width;
    std::size_t minDigits;
};

namespace {

constexpr double WINDOWS_Y = 187;
constexpr double GHOST_ALPHA = 0.2;

}  // namespace

MachineInnerHudComponent::MachineInnerHudComponent(const MachineSettings& settings, MachineTextureGroup& textureGroup,
                                                   DisplayComponent& display, UserManager& userManager)
    : _settings(settings), _textureGroup(textureGroup), _userManager(userManager) {
    // With no extent, the box has its left edge and its middle at one point, so the windows'
    // offsets all count from there.
    _box->setFixedSize(0, 0);
    display.setMachineInnerHudDisplay(_box->getDisplay());
}

void MachineInnerHudComponent::initialise(std::int64_t totalBet, Signal<std::int64_t>& betChanged,
                                          Signal<std::string>& winUpdated) {
    // Leaving here also skips the listeners, which need the texts: show() uses both without a null
    // check, and addCounter() is what creates them.
    if (!_settings.hudComponentEnabled) return;
    const platform::drawing::FilterList glow{platform::drawing::GlowFilter{.color = 0xFF2400, .blurX = 2, .blurY = 2}};
    const auto glyphs = std::make_shared<BitmapTextData>(sharedFrom(&_textureGroup),
                                                         TextStyle(FontCore::digitalNumberFont, 35, 0xF41600, glow),
                                                         BitmapTextData::NUMERIC);
    // Left edge, width, places: the coins span -340 to -140, the bet -80 to 60 and the win 132 to
    // 332.
    _coins = addCounter({-340, 200, 11}, glyphs);
    _bet = addCounter({-80, 140, 7}, glyphs);
    _win = addCounter({132, 200, 11}, glyphs);

    ActiveNumber& coins = *_userManager.currentPlayer()->getCoins();
    coins.signalUpdated().add(this, &MachineInnerHudComponent::coinsH);
    betChanged.add(this, [this](std::int64_t bet) { _bet.show(std::to_string(bet)); });
    winUpdated.add(this, [this](const std::string& text) { _win.show(text); });
    coinsH(coins);
    _bet.show(std::to_string(totalBet));
    // An empty text leaves the ghost alone: eleven zeros with no digits over them.
    _win.show({});
}

MachineInnerHudComponent::Counter MachineInnerHudComponent::addCounter(const Window& window, const Glyphs& glyphs) {
    const auto addText = [&] {
        auto text = create<UIBitmapText>(glyphs);
        text->setFixedWidth(window.width);
        text->setFitMode(UIBitmapText::SCALEX_FIT, window.width);
        text->setAlignH(UIObject::RIGHT);
        text->attachLeft(window.left);
        text->attachCenterV(WINDOWS_Y);
        _box->addChild(text);
        return text;
    };
    // Braced initialisers run in order, so the ghost joins the box first and lies under the value.
    const Counter counter{.ghost = addText(), .value = addText(), .width = window.width, .minDigits = window.minDigits};
    counter.ghost->alpha(GHOST_ALPHA);
    return counter;
}

void MachineInnerHudComponent::coinsH(const ActiveNumber& coins) const {
    _coins.show(std::to_string(base::number::toInt64(coins.get())));
}

// Takes formatted text too: "1,250" is shown as 1250.
void MachineInnerHudComponent::Counter::show(std::string digits) const {
    std::erase_if(digits, [](char c) { return c < '0' || c > '9'; });  // it has no other glyphs
    // In a window 200 wide with 11 places, 4 digits get a fit width of 200 * 4 / 11, about 73,
    // while the ghost keeps 200 for its 11 zeros. A number of 13 digits gives both texts 13
    // places. No digits count as one in the width, which so stays above zero.
    const std::size_t places = std::max(digits.size(), minDigits);
    // Squeezed as much as the ghost, so that each digit lights its own segments.
    value->setFitMode(UIBitmapText::SCALEX_FIT, width * std::max<double>(digits.size(), 1) / places);
    value->setText(digits);
    ghost->setText(std::string(places, '0'));
}

}  // namespace machine::component::machineinnerhud
