/*
 * Derives a filter's tiles from the machine catalogue, starting with those visible in the lobby.
 * The recent filter sorts by last use and stops there. The other types split the machines by reels
 * and then arrange them by sort id and fixed place.
 */
#include "main/ui/panels/lobby/machineselector/MachineSelectorFilterer.h"

#include "main/common/machines/MachinesModel.h"
#include "main/data/CrossPromoMachineThemeData.h"

namespace client::ui::panels::lobby::machineselector {

namespace {

constexpr std::array<std::string_view, 2> THREE_REEL_TEMPLATES{"wildcometstar", "theridurazoz3r"};

MachineList recentOf(MachineList list) {
    // A last use of zero marks a machine that doesn't count as recent.
    std::erase_if(list, [](const auto& entry) { return !(entry->getLastUse() > 0ms); });
    std::ranges::stable_sort(list, std::greater(), &MachineThemeData::getLastUse);
    list.resize(std::min(list.size(), MachineSelectorFilterer::RECENT_FILTER_LIMIT));
    return list;
}

// Adverts are dealt to the two lists in turn, the last one to that of three reels.
MachineList withReels(const MachineList& list, bool threeReels) {
    MachineList kept;
    bool dealsToThreeReels = true;
    for (auto entry = list.rbegin(); entry != list.rend(); ++entry) {
        const bool isAdvert = dynamic_cast<const data::CrossPromoMachineThemeData*>(entry->get());
        // The flag flips at each advert, whichever list is being built, so the two lists share the
        // adverts without overlap. Of adverts A, B and C, three reels gets C and A, and five reels
        // gets B.
        const bool hasThreeReels = isAdvert ? std::exchange(dealsToThreeReels, !dealsToThreeReels)
                                            : std::ranges::count(THREE_REEL_TEMPLATES, (*entry)->getTemplate()) > 0;
        if (hasThreeReels == threeReels) kept.push_back(*entry);
    }
    // The walk ran from the back, so this restores the catalogue's order.
    std::ranges::reverse(kept);
    return kept;
}

// The free entries flow around those with a fixed place. One whose place is beyond the end, or taken, is left out.
MachineList placed(MachineList list) {
    std::ranges::stable_sort(list, {}, &MachineThemeData::tileSortID);
    std::map<int, MachineList::value_type> fixed;
    MachineList free;
    for (const auto& entry : list) {
        if (entry->fixedPosition() > 0) {
            // Of two entries with the same place, the one later in sort order stays.
            fixed[entry->fixedPosition()] = entry;
        } else {
            free.push_back(entry);
        }
    }
    MachineList result;
    auto next = free.begin();
    // Places count from 0, and 0 can't be fixed. Free a, b, c with x fixed at 2 give a, b, x, c.
    // When the free entries run out, gaps close: a with x at 2 and y at 5 gives a, x, and y is
    // dropped.
    for (int place = 0; place < std::ssize(list); ++place) {
        if (fixed.contains(place)) {
            result.push_back(fixed[place]);
        } else if (next != free.end()) {
            result.push_back(*next++);
        }
    }
    return result;
}

}  // namespace

MachineList MachineSelectorFilterer::getFilteredList(std::string_view filterType) const {
    MachineList visible = _machines.machineThemeDatas();
    std::erase_if(visible, [](const auto& entry) { return !entry->isVisibleInLobby(); });
    if (filterType == MachineSelectorFilterTypes::RECENT) return recentOf(std::move(visible));
    // Any type but THREE_REEL gets the five-reel list, including ALL, NEW and LOCKED.
    return placed(withReels(visible, filterType == MachineSelectorFilterTypes::THREE_REEL));
}

}  // namespace client::ui::panels::lobby::machineselector
