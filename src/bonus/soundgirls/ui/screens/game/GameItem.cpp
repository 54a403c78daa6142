/*
 * Shows one record in its sleeve and what is found in it: an amount for a good one, a shade for a
 * bad one, whose value is 0. runClickResult() answers the player's pick and reports back, while
 * revealResult() shows a record more quietly and sends no signal.
 */
#include "bonus/soundgirls/ui/screens/game/GameItem.h"

#include "base/Random.h"
#include "bonus/soundgirls/ui/screens/Lettering.h"

namespace bonus::soundgirls::ui::screens::game {

namespace {

constexpr int COVERS = 5;
constexpr Point SLEEVE{52, 52};  // its middle
constexpr double AMOUNT_WIDTH = 100;
constexpr double CHEER_DELAY = 0.25;  // seconds

constexpr std::uint32_t LIGHTS[] = {0x8CFF8A, 0xFFFF4A, 0xFF9A9A, 0x8AEAFF};

}  // namespace

void GameItem::setUp() {
    PickItem::setUp();
    addPicture("GameItem");
    // The covers repeat after five, so records 0, 5 and 10 look the same.
    addPicture("GameCover" + std::to_string(_number % COVERS), SLEEVE);
}

void GameItem::runClickResult(const Entry& entry) {
    if (entry.value != 0) {
        const std::uint32_t light = base::randomOf(LIGHTS);
        addAmount(entry.value, retro(32, light, pick::THICK), AMOUNT_WIDTH, SLEEVE);
    } else {
        shade(0.4);
    }
    // Good or bad, the signal comes after a quarter of a second, while the shade of a bad record
    // is still darkening for 0.4.
    _timeline.wait(CHEER_DELAY).call(this, [this] { signalRevealed.dispatch(); });
}

void GameItem::revealResult(const Entry& entry) {
    if (entry.value == 0) return shade(0.2);
    addAmount(entry.value, retro(28, WHITE, pick::THICK), AMOUNT_WIDTH, SLEEVE);
}

void GameItem::shade(double seconds) {
    constexpr double DARKNESS = 0.6;
    const auto dark = addPicture("GameShade");
    dark->setAlpha(0);
    _timeline.fade(dark, DARKNESS, seconds, TweenFcn::linear);
}

}  // namespace bonus::soundgirls::ui::screens::game
