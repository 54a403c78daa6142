#pragma once
#include <functional>
#include <vector>

namespace server {

// A moment at which features have their say, in the order in which they were added.
template <class... Arguments>
class Hooks {
public:
    void add(std::function<void(Arguments...)> hook) { _hooks.push_back(std::move(hook)); }
    void run(Arguments... arguments) const {
        for (const auto& hook : _hooks) hook(arguments...);
    }

private:
    std::vector<std::function<void(Arguments...)>> _hooks;
};

}  // namespace server
