#pragma once
#include "base/Error.h"

namespace zel::expression {

// What is wrong with an expression that somebody typed. Errors of the functions that it calls are never of this type.
class ExpError : public base::Error {
public:
    using base::Error::Error;
};

}  // namespace zel::expression
