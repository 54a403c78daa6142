/*
 * Plays the program by itself: a timer calls look(), which builds a fresh Sight, finds the first
 * entry of STEPS that can be reached, takes a picture through shoot() and then taps. A step is
 * tapped only if its place equals the one last aimed at. The run ends through leave(), on a win,
 * at the limit of looks or at a prize box, and the stage exits once the last picture is written.
 */
#include "debug/Tour.h"

#include "debug/Sight.h"
#include "main/Core.h"
#include "main/data/PlayerData.h"
#include "main/data/UserData.h"
#include "platform/drawing/Bitmap.h"

namespace debug {

namespace {

using platform::window::PointerEvent;

// At 500 ms a look, 600 looks are five minutes and 8 idle looks are four seconds.
constexpr auto LOOK = 500ms;
constexpr int PATIENCE = 600;  // looks; a slow computer draws in software
constexpr int IDLE = 8;        // looks, before he tries what else there is

constexpr const char* SPIN = "SPIN";

struct Step {
    const char* tapped;
    const char* picture;
};
// The first that a finger reaches is next.
constexpr Step STEPS[] = {
    {"ButtonIDs_DAILY_REWARD_DIALOG_CLAIM_BUTTON", "wheel"},
    {"Continue", "welcome"},
    {"Skip", "dialog"},
    {"Collect", "level"},
    {"Tile_pirates", "lobby"},
    {SPIN, "machine"},
};

std::optional<Point> reach(const Sight& sight, const char* name) {
    for (const Thing* thing : sight.find(name)) {
        if (sight.obstacle(*thing).empty()) return thing->middle();
    }
    return std::nullopt;
}

}  // namespace

Tour::Tour(platform::window::NativeStage& stage, platform::files::Path folder)
    : _stage(stage), _folder(std::move(folder)) {
    platform::files::makeFolder(_folder);
    _timer.every(LOOK, [this] { look(); });
}

void Tour::look() {
    const double coins = Core::userData ? Core::userData->getPlayerData().getCoins()->get() : 0;
    const bool hasWon = _leastCoins && coins > *_leastCoins;
    if (hasWon || ++_looks == PATIENCE) return leave(hasWon ? "win" : "end");
    // Follows the balance down as a bet is taken: after a fall from 1000 to 950, a later 970
    // counts as a win.
    if (_leastCoins) _leastCoins = std::min(*_leastCoins, coins);

    const Sight sight;
    for (const Step& step : STEPS) {
        const std::optional<Point> place = reach(sight, step.tapped);
        if (!place) continue;
        _idleLooks = 0;
        if (std::exchange(_aim, *place) != *place) return;
        _leastCoins.reset();  // what a dialog pays is no win
        if (std::string_view(step.tapped) == SPIN) {
            _leastCoins = coins;
            _hasSpun = true;
        }
        if (_lastPicture == step.picture) return tap(*place);  // the game had not felt it yet
        return shoot(step.picture, [this, place] { tap(*place); });
    }
    // No step can be reached after a spin: one picture of that, and no second until SPIN is used
    // again.
    if (std::exchange(_hasSpun, false)) return shoot("spin", [] {});
    if (++_idleLooks % IDLE > 0) return;
    if (reach(sight, "PrizeBox_0")) return leave("box");  // The hostess goes on with other lessons.
    tap(reach(sight, "*CLOSE*").value_or(Point{Core::screenWidth / 2, Core::screenHeight / 2}));
}

void Tour::leave(const std::string& picture) {
    // Otherwise a further look could tap or leave again while the picture is still pending.
    _timer.stop();
    shoot(picture, [this] { _stage.exit(); });
}

void Tour::shoot(const std::string& name, std::function<void()> next) {
    _lastPicture = name;
    _stage.captureNext([this, name, next = std::move(next)](const std::shared_ptr<platform::drawing::Bitmap>& picture) {
        const platform::files::Path file = _folder / ("play-" + std::to_string(++_pictures) + "-" + name + ".png");
        picture->writePng(file.string());
        std::printf("%s\n", file.c_str());
        std::fflush(stdout);
        next();
    });
}

void Tour::tap(Point place) {
    // The next step must again be seen twice at one place before it is tapped.
    _aim = {};
    const Point pixels = place * Core::dpiScale;
    _stage.sendPointer({PointerEvent::DOWN, pixels, 1});
    _finger.once(100ms, [this, pixels] { _stage.sendPointer({PointerEvent::UP, pixels, 1}); });
}

}  // namespace debug
