#pragma once
#include "machine/Forward.h"
#include "platform/Loop.h"

namespace machine::component::winsfx {

// Sounds a small win in free spins as a run of pings, one for each tenth of the bet, so that their music can go on.
class PingFreeSpinsWinSoundPlayer : public Object {
public:
    void load(MachineResources& resources);
    int getCount(std::int64_t win, std::int64_t totalBet) const;  // 0: this win wants a tune
    void play(int count);                                         // one at once, and `count` more
    void stop() { _timer.stop(); }

private:
    void ping();
    void timerH();

    std::array<std::shared_ptr<SoundItem>, 3> _pings;  // so many may ring together
    std::size_t _next = 0;
    int _left = 0;
    platform::Timer _timer;
};

}  // namespace machine::component::winsfx
