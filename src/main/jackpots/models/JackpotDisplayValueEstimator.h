#pragma once
#include "main/jackpots/models/Jackpot.h"

namespace client::jackpots::models {

// What a machine's jackpot shows between two answers of the server. It grows by the clock, never falls before it is
// won, and never reaches the value at which it must have been.
class JackpotDisplayValueEstimator {
public:
    void setLastRealJackpot(const Jackpot& jackpot, Milliseconds serverTimeMs) {
        if (jackpot.startDate != _real.startDate) _shown = jackpot.coinValue;
        _real = jackpot;
        _realTimeMs = serverTimeMs;
    }

    double estimate(Milliseconds serverTimeMs) {
        if (_real.growthRate <= 0) return _shown = _real.coinValue;
        const double grown = _real.coinValue + Seconds(serverTimeMs - _realTimeMs).count() * _real.growthRate;
        return _shown = std::max(_shown, std::min(grown, _real.maxValue - 1));
    }

private:
    Jackpot _real;  // as the server sent it last
    Milliseconds _realTimeMs = 0ms;
    double _shown = 0;
};

}  // namespace client::jackpots::models
