#pragma once
#include "base/Error.h"

namespace zel::errors {

// An operation that a subclass must supply was called on its base.
class NotImplementedError : public base::Error {
public:
    explicit NotImplementedError(const std::string& message = {}, int id = 0) : Error(message, id) {}
};

}  // namespace zel::errors
