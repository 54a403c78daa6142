#pragma once
#include <stdexcept>
#include <string>

namespace base {

// A broken promise of the program itself. It travels to the gate and is never caught silently on its way; failures
// that are expected (a lost connection, a damaged file) are signals or return values instead.
class Error : public std::runtime_error {
public:
    // The ids that the handler of uncaught errors, the protocols and stored reports know failures by.
    enum Id {
        MALFORMED_XML = 1085,
        END_OF_DATA = 2030,
        INPUT_OUTPUT = 2031,
        STREAM = 2032,
        SECURITY = 2048,
        DAMAGED_DATA = 2058,
        FILE_ACCESS = 3001,
        FILE_MISSING = 3003,
        DISK_FULL = 3004,
        INVALID_TRANSLATION = 10001,
    };

    explicit Error(const std::string& message, int id = 0) : std::runtime_error(message), _id(id) {}

    int id() const { return _id; }

private:
    int _id;
};

}  // namespace base
