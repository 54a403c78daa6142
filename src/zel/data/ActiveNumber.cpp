/*
 * Keeps a number and its last change; both are stored before the dispatch, so listeners read the
 * new state.
 */
#include "zel/data/ActiveNumber.h"

namespace zel::data {

void ActiveNumber::set(double value) {
    _delta = value - _value;
    _value = value;
    signalUpdated().dispatch(*this);
}

void ActiveNumber::reset(double value) {
    _value = value;
    _delta = 0;
}

}  // namespace zel::data
