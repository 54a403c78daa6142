#pragma once
#include "zel/data/ActiveNumber.h"

namespace zel::data {

// A number that also tells when it is set outside of a range: experience that fills a level. The range does not bound
// the value. At the maximum it has already passed over; at the minimum it is still inside.
class RangeNumber : public ActiveNumber {
public:
    RangeNumber(double value, double min, double max) : ActiveNumber(value), _min(min), _max(max) {}

    void set(double value) override;
    double getMin() const { return _min; }
    double getMax() const { return _max; }
    void setMin(double min);  // lifts a value that lies below
    void setMax(double max);  // lowers a value that lies above

    // With the old value less the new one, and the new one.
    signals::Signal<double, double> signalOverflow;
    signals::Signal<double, double> signalUnderflow;

private:
    double _min;
    double _max;
};

}  // namespace zel::data
