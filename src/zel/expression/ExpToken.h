#pragma once
#include <cstdint>

#include "base/Value.h"

namespace zel::expression {

// One piece of an expression, on its way from the text to its value.
struct ExpToken {
    enum Type : std::int32_t {
        OPERATOR = 1,
        FUNCTION_START = 2,      // behind the name of a called function
        FUNCTION_SEPARATOR = 4,  // between arguments
        OBJECT = 8,              // a JSON literal
        STRING = 16,
        VARIABLE = 32,  // a name, looked up only when its value is needed
        NUMERIC = 64,
        BOOLEAN = 128,
        VALUE = 256,         // the result of an operator or a call
        FUNCTION_END = 512,  // where a call's arguments end
        REFERENCE = 1024,    // an ExpReference
    };

    base::Value value;
    Type type = VALUE;

    bool is(std::int32_t types) const { return (type & types) != 0; }
};

}  // namespace zel::expression
