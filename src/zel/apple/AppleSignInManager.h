#pragma once
#include <string>

#include "base/Object.h"
#include "zel/signals/Signal.h"

namespace zel::apple {

// Signing in with the device maker's account. No target of this system has it: every attempt fails at once.
class AppleSignInManager : public base::Object {
public:
    virtual void signIn() { signalAuthError.dispatch("Not supported"); }

    signals::Signal<> signalAuthSuccess;
    signals::Signal<const std::string&> signalAuthError;
};

}  // namespace zel::apple
