#pragma once
#include <functional>

#include "platform/Loop.h"

namespace zel::net {

// A timer that counts its whole delay afresh each time it is started.
class TimeOutTimer {
public:
    // `repeatCount`: how often it fires once started, 0 for until it is stopped.
    TimeOutTimer(platform::Milliseconds delay, int repeatCount, std::function<void()> listener)
        : delay(delay), _repeatCount(repeatCount), _listener(std::move(listener)) {}

    void start();
    void restart();
    void stop();

    platform::Milliseconds delay;  // from the next start on

private:
    void firedH();

    const int _repeatCount;
    const std::function<void()> _listener;
    int _fired = 0;
    platform::Timer _timer;
};

}  // namespace zel::net
