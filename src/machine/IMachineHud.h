#pragma once
#include <cstdint>

namespace machine {

// The win display of the open machine's HUD, as the gamble sees it.
class IMachineHud {
public:
    virtual ~IMachineHud() = default;

    virtual void setGamePay(std::int64_t amount, bool forceVisible = false) = 0;
};

}  // namespace machine

using machine::IMachineHud;
