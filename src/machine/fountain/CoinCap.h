#pragma once
#include "Vocabulary.h"

namespace machine::fountain {

// How many coins this device can keep in the air. It follows the frame rate, and the last few fountains are remembered
// from run to run.
class CoinCap {
public:
    explicit CoinCap(std::shared_ptr<CookieData> cookie) : _cookie(std::move(cookie)) {}

    double maxCoins() const { return _maxCoins; }

    void load();
    void countFrame();                            // every frame in which the fountain has something to move
    void noteReached() { _reached = _smoothed; }  // coins were sent home for it
    void save();                                  // nothing, as long as it was never reached

private:
    std::vector<double> history() const;

    const std::shared_ptr<CookieData> _cookie;
    double _maxCoins = 0;
    double _smoothed = 0;
    std::optional<double> _reached;
    int _frames = 0;  // since the last sample
    Milliseconds _lastSampleTime = 0ms;
};

}  // namespace machine::fountain
