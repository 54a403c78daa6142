#pragma once
#include "machine/Forward.h"

namespace machine::models {

// The win that the HUD shows, in whole coins.
class WinAmountDisplayNumber : public ActiveNumber {
public:
    void set(double value) override { ActiveNumber::set(std::trunc(value)); }
};

}  // namespace machine::models
