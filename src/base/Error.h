#pragma once
#include <stdexcept>
#include <string>

namespace base {

// A broken promise of the program itself. It travels to the gate and is never caught silently on its way; failures
// that are expected (a lost connection, a damaged file) are signals or return values instead.
class Error : public std::runtime_error {
public:
    explicit Error(const std::string& message, int id = 0) : std::runtime_error(message), _id(id) {}

    int id() const { return _id; }

private:
    int _id;
};

}  // namespace base
