/*
 * Holding 1 and given "1", it keeps 1 and dispatches signalSet alone, with "1".
 */
#include "zel/debug/DebugRegister.h"

namespace zel::debug {

void DebugRegister::set(base::Value value) {
    if (!_value.looselyEquals(value)) {
        _value = value;
        signalUpdated.dispatch(value);
    }
    signalSet.dispatch(value);
}

}  // namespace zel::debug
