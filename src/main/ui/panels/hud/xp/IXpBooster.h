#pragma once
#include "Vocabulary.h"

namespace client::ui::panels::hud::xp {

// What the experience bar shows of double experience.
class IXpBooster {
public:
    virtual ~IXpBooster() = default;

    virtual double getSecondsRemaining() const = 0;  // 0: it does not run
    virtual bool isPaused() const = 0;

    Signal<> signalMultiXpIncreased;
    Signal<> signalMultiXpExpired;
};

}  // namespace client::ui::panels::hud::xp
