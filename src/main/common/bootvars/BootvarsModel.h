#pragma once
#include <utility>

#include "base/Value.h"

namespace client::common::bootvars {

// The start-up configuration of the present login, and the number of HTTP requests made since it arrived.
class BootvarsModel {
public:
    void setVars(base::Value vars) {
        _vars = std::move(vars);
        _counter = 0;
    }
    const base::Value& vars() const { return _vars; }  // nothing before the first login

    int counter() const { return _counter; }
    void incrementCounter() { ++_counter; }

private:
    base::Value _vars;
    int _counter = -1;
};

}  // namespace client::common::bootvars
