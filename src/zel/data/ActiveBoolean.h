#pragma once
#include "zel/signals/Signal.h"

namespace zel::data {

// A flag that tells when it changes.
class ActiveBoolean {
public:
    explicit ActiveBoolean(bool value) : _value(value) {}

    void set(bool value) {
        if (value == _value) return;
        _value = value;
        signalUpdated.dispatch(value);
    }
    bool get() const { return _value; }
    void toggle() { set(!_value); }

    signals::Signal<bool> signalUpdated;

private:
    bool _value;
};

}  // namespace zel::data
