#pragma once
#include "base/Error.h"

namespace zel::errors {

// Something was used before the data that it needs had arrived.
class NotInitialisedError : public base::Error {
public:
    explicit NotInitialisedError(const std::string& message = {}, int id = 0) : Error(message, id) {}
};

}  // namespace zel::errors
