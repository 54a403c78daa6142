/*
 * Lays a slider over a register for each reel of the open machine, under a menu of ready stop
 * sets. Picking a set moves the sliders, a changed slider register calls moveReels(), and that
 * hands the machine the indexes of all reels together. Both handlers go by position in _sliders,
 * so the reels must be added in order, with ids that count up from 0.
 */
#include "debug/groups/ReelsGroup.h"

#include "machine/MachineBase.h"
#include "machine/MachineReel.h"
#include "machine/component/reels/ReelsComponent.h"
#include "main/data/Record.h"
#include "zel/debug/DebugRegister.h"

namespace debug::groups {

namespace {

constexpr const char* NICE_STOPS = "nice_stops";  // a set of the machine's, counted from 1

std::string reelRegister(std::size_t reel) {
    return "reel_" + std::to_string(reel) + "_index";
}

}  // namespace

void ReelsGroup::setUp() {
    Console::addCommand("runReels", [](auto) {
        if (const auto machine = MachineBase::open()) machine->executeSpinProgress();
    });
    const auto machine = MachineBase::open();
    std::vector<Choice> sets{{"Clear Reel Stop", "null"}};
    // The menu counts from 1 and the machine from 0: entry 3 asks for index 2. Without a machine
    // only the clearing entry remains.
    for (int set = 1; machine && set <= machine->getReelsComponent().getNiceReelStopsLength(); ++set) {
        sets.push_back({std::to_string(set), Console::quoted(std::to_string(set))});
    }
    menu({0, 0, 6}, "Reel Indexs", NICE_STOPS, sets);
    // Also when it holds that value already: the sliders may have been moved since.
    Console::cell(NICE_STOPS).signalSet.add(this, &ReelsGroup::niceStopsH);
    if (!machine) return;

    display({6, 0, 2}, NICE_STOPS);
    button({8, 0, 4}, "Run Reels", "runReels()");
    for (const auto& reel : machine->getReelsComponent().getReels()) {
        addReel(reel->getId(), static_cast<int>(reel->getSymbolList().size()));
    }
}

void ReelsGroup::addReel(int reel, int stripLength) {
    const std::string name = reelRegister(reel);
    // Read once, before anything is added, so that the three controls share a row. A strip of 30
    // symbols gives stops 0 to 29.
    const int y = getHeight();
    _sliders.push_back(&slider({0, y, 8}, name, 0, stripLength - 1));
    display({8, y, 2}, name);
    display({10, y, 2}, "result_" + name);
    Console::cell(name).signalUpdated.add(this, &ReelsGroup::moveReels);
}

void ReelsGroup::niceStopsH(const Value& set) {
    const int index = client::data::toInt(set) - 1;
    if (index < 0) {
        // Without a machine too: its stops would be forced on the next one.
        if (_sliders.empty()) Console::set(reelRegister(0), MachineReel::NO_INDEX);
        for (ViewSlider* slider : _sliders) slider->setRegister(MachineReel::NO_INDEX);
        return;
    }
    const auto machine = MachineBase::open();
    // Asked again because the machine may have been changed or closed since the menu was filled.
    if (!machine || index >= machine->getReelsComponent().getNiceReelStopsLength()) return;
    const std::vector<std::string>& stops = machine->getReelsComponent().getNiceReelStopsByIndex(index);
    // A set of 3 stops on 5 reels moves the first 3 and leaves the rest.
    for (std::size_t reel = 0; reel < std::min(stops.size(), _sliders.size()); ++reel) {
        _sliders[reel]->setRegister(base::number::toInt32(stops[reel]));
    }
}

void ReelsGroup::moveReels() {
    const auto machine = MachineBase::open();
    if (!machine || machine->isSpinning()) return;
    std::vector<int> indexes;
    // Gathers every reel, not just the one that moved, since the machine takes the whole list.
    for (std::size_t reel = 0; reel < _sliders.size(); ++reel) {
        indexes.push_back(client::data::toInt(Console::get(reelRegister(reel))));
    }
    machine->getReelsComponent().setReelIndexes(indexes);
}

}  // namespace debug::groups
