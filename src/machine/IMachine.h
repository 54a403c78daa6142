#pragma once
#include "machine/Forward.h"

namespace machine {

// The open machine, as the gamble and the benefits dialog see it. The injector hands it out as a shared pointer, which
// is empty in the lobby.
class IMachine {
public:
    virtual ~IMachine() = default;

    virtual void takeWin(bool fromGamble = false) = 0;
    virtual SpinResultComponent& getSpinResultComponent() const = 0;
    virtual LineCycleComponent& getLineCycleComponent() const = 0;
    virtual std::int64_t currentBetValue() const = 0;
    virtual void closeWin() = 0;  // takes a win that is being shown, and pauses its lines
};

}  // namespace machine

using machine::IMachine;
