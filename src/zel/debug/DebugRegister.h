#pragma once
#include "base/Value.h"
#include "zel/signals/Signal.h"

namespace zel::debug {

// A named cell of the Debugger, who owns it and keeps it for its whole life: take it once, then read it every frame.
class DebugRegister {
public:
    explicit DebugRegister(base::Value value) : _value(std::move(value)) {}

    const base::Value& get() const { return _value; }

    // A value that equals the held one loosely (1 and "1") doesn't replace it.
    void set(base::Value value);

    signals::Signal<base::Value> signalUpdated;  // another value
    signals::Signal<base::Value> signalSet;      // every set()

private:
    base::Value _value;
};

}  // namespace zel::debug
