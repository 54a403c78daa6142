/*
 * Works out a number of pings from a win, then plays them in turn on a timer. play() uses the
 * sounds unchecked, so ask getCount() first and play only a count above 0.
 */
#include "machine/component/winsfx/PingFreeSpinsWinSoundPlayer.h"

#include "machine/MachineResources.h"
#include "main/Core.h"
#include "main/managers/sound/SFXEngine.h"

namespace machine::component::winsfx {

namespace {

constexpr double PINGS_PER_BET = 10;
constexpr int MAX_PINGS = 24;
constexpr auto PING_INTERVAL = 125ms;

}  // namespace

void PingFreeSpinsWinSoundPlayer::load(MachineResources& resources) {
    for (auto& ping : _pings) ping = resources.loadSound(*Core::sfxEngine, "machine/FreespinsWintunePing.somesfx");
}

int PingFreeSpinsWinSoundPlayer::getCount(std::int64_t win, std::int64_t totalBet) const {
    if (win == 0 || totalBet <= 0 || !_pings.front()) return 0;
    const double count = std::trunc(static_cast<double>(win) * PINGS_PER_BET / static_cast<double>(totalBet));
    // With a bet of 1000, a win of 250 gives 2, one of 20 is raised to 1, and one of 2500 makes
    // 25, which is over the limit and gives 0.
    return count > MAX_PINGS ? 0 : static_cast<int>(std::max(count, 1.0));
}

void PingFreeSpinsWinSoundPlayer::play(int count) {
    _next = 0;
    _left = count;
    ping();
    _timer.every(PING_INTERVAL, [this] { timerH(); });
}

void PingFreeSpinsWinSoundPlayer::ping() {
    _pings[_next]->play();
    _next = (_next + 1) % _pings.size();
}

void PingFreeSpinsWinSoundPlayer::timerH() {
    // Stopping the timer first still lets the last ping sound.
    if (--_left <= 0) stop();
    ping();
}

}  // namespace machine::component::winsfx
