#pragma once
#include "support/MachineVisit.h"

namespace table {

// The player of the tests, rich, and too high up for a new level to get in the way.
class Visitor : public support::MachineVisit {
public:
    enum class Pixels { NONE, FILLED };

    explicit Visitor(Pixels pixels) {
        using platform::window::NativeStage;
        server.changePlayer([](server::Player& player) {
            player.level = 60;
            player.coins = 1'000'000;
        });
        // All that fills the bars, and counters that never rest. A box that is won would open its tray over the reels.
        using enum server::Surprise;
        server.setSurprises({STICKERS, CARDS, SALES, JACKPOTS, TOURNAMENT, FRIENDS});
        std::vector<int> ids;
        server.with([&](server::Game& game) {
            for (const auto& [id, machine] : game.catalogue.all()) ids.push_back(id);
        });
        for (const int id : ids) unlock(id);
        stage = create<NativeStage>(NativeStage::Options{.capturesOnly = pixels == Pixels::NONE});
        main = create<MainAndroid>(stage);
        waitUntilLoaded();
    }
};

}  // namespace table
