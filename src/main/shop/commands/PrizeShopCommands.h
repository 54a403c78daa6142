/*
 * Lets commands drive the clock of the prize shop: one starts it, the other has it refresh. They
 * keep no state besides the reference to the clock.
 */
#pragma once
#include "main/shop/models/PrizeShopClock.h"

namespace client::shop::commands {

class ShopStickersUpdateTimeCountCommand : public Command {
public:
    explicit ShopStickersUpdateTimeCountCommand(PrizeShopClock& clock) : _clock(clock) {}

    void execute() override { _clock.start(); }

private:
    PrizeShopClock& _clock;
};

class StickersRequestUpdateCommand : public Command {
public:
    explicit StickersRequestUpdateCommand(PrizeShopClock& clock) : _clock(clock) {}

    void execute() override { _clock.refresh(); }

private:
    PrizeShopClock& _clock;
};

}  // namespace client::shop::commands
