#pragma once
#include <utility>

namespace base {

// Marks a call as running for as long as it does, so that one which its own callbacks bring about can turn back.
class Reentry {
public:
    explicit Reentry(bool& isRunning) : _isRunning(isRunning), _wasRunning(std::exchange(isRunning, true)) {}
    Reentry(const Reentry&) = delete;
    Reentry& operator=(const Reentry&) = delete;
    ~Reentry() { _isRunning = _wasRunning; }

    bool isNested() const { return _wasRunning; }

private:
    bool& _isRunning;
    const bool _wasRunning;
};

}  // namespace base
