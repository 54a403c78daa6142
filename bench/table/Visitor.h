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
        stage = create<NativeStage>(NativeStage::Options{.capturesOnly = pixels == Pixels::NONE});
        main = create<MainAndroid>(stage);
        waitUntilLoaded();
    }

    // All, or the one that VQ_MACHINE names.
    static std::vector<MachinesModel::Playable> machines() {
        auto found = Core::injector->getInstance<MachinesModel>().playableMachineThemeDatas();
        if (const char* only = std::getenv("VQ_MACHINE")) {
            std::erase_if(found, [&](const auto& machine) { return machine->getIdName() != only; });
        }
        return found;
    }
};

}  // namespace table
