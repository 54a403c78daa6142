#pragma once
#include <limits>

#include "zel/signals/Signal.h"

namespace zel::data {

// A number that tells when it is set: a balance, a win on display.
class ActiveNumber {
public:
    explicit ActiveNumber(double value = 0) : _value(value) {}
    virtual ~ActiveNumber() = default;

    virtual void set(double value);  // tells also when the value stays the same
    double get() const { return _value; }
    double getDelta() const { return _delta; }  // of the last set(); NaN before the first
    void add(double amount) { set(_value + amount); }
    void subtract(double amount) { set(_value - amount); }
    void reset(double value = 0);  // tells nobody

    virtual signals::Signal<ActiveNumber&>& signalUpdated() { return _signalUpdated; }

private:
    double _value;
    double _delta = std::numeric_limits<double>::quiet_NaN();
    signals::Signal<ActiveNumber&> _signalUpdated;
};

}  // namespace zel::data
