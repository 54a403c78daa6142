/*
 * Adds range signals to the number; they follow the plain update signal.
 */
#include "zel/data/RangeNumber.h"

namespace zel::data {

void RangeNumber::set(double value) {
    // Taken before the value is overwritten.
    const double change = get() - value;
    ActiveNumber::set(value);
    if (value < _min) {
        signalUnderflow.dispatch(change, value);
    } else if (value >= _max) {
        signalOverflow.dispatch(change, value);
    }
}

void RangeNumber::setMin(double min) {
    _min = min;
    if (get() < min) set(min);
}

void RangeNumber::setMax(double max) {
    _max = max;
    // Lowering 120 to a maximum of 100 also dispatches signalOverflow, with 20 and 100.
    if (get() > max) set(max);
}

}  // namespace zel::data
