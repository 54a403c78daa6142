#pragma once
#include <gtest/gtest.h>

#include "base/Random.h"
#include "main/data/PlayerData.h"
#include "main/data/UserData.h"
#include "main/ui/panels/hud/IHudPanel.h"
#include "support/Program.h"

namespace support {

// A player in the game, and a HUD that is no more than the place to which his coins fly.
class RewardsTest : public testing::Test, public IHudPanel {
protected:
    static constexpr Point COIN_ICON{90, 30};

    void SetUp() override {
        program.launch();
        program.waitForNoDialog();
        base::seedRandom(7);
        Gui::hud = this;
        _coinsAtStart = player().getCoins()->get();
    }

    static PlayerData& player() { return Core::userData->getPlayerData(); }
    std::int64_t coinsGained() const { return static_cast<std::int64_t>(player().getCoins()->get() - _coinsAtStart); }
    // The amounts that are booked from now on.
    std::vector<double>& bookings() {
        player().getCoins()->signalUpdated().add(
            listener.get(), [this](ActiveNumber& coins) { _bookings.push_back(coins.getDelta()); });
        return _bookings;
    }

    std::shared_ptr<UIGroup> getUI() const override { return nullptr; }
    std::shared_ptr<UIObject> getCoinIcon() const override { return nullptr; }
    Point getCoinIconPoint() const override { return COIN_ICON; }

    Program program;
    const std::shared_ptr<Object> listener = create<Object>();

private:
    double _coinsAtStart = 0;
    std::vector<double> _bookings;
};

}  // namespace support
