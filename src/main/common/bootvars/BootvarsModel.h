#pragma once
#include "Vocabulary.h"

namespace client::common::bootvars {

// The start-up configuration of the present login, and the number of HTTP requests made since it arrived.
class BootvarsModel {
public:
    void setVars(Value vars) {
        _vars = std::move(vars);
        _counter = 0;
    }
    const Value& vars() const { return _vars; }  // nothing before the first login

    int counter() const { return _counter; }
    void incrementCounter() { ++_counter; }

private:
    Value _vars;
    int _counter = -1;
};

}  // namespace client::common::bootvars
