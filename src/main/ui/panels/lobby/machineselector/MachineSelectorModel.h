#pragma once
#include "Vocabulary.h"
#include "main/data/MachineThemeData.h"
#include "main/ui/panels/lobby/machineselector/MachineSelectorFilterTypes.h"
#include "zel/data/IPersistanceManager.h"

namespace client::ui::panels::lobby::machineselector {

using MachineList = std::vector<std::shared_ptr<MachineThemeData>>;

// What the lobby lists, by which filter, and whether its tiles take taps just now.
class MachineSelectorModel {
public:
    static constexpr std::string_view FILTER_TYPE_PERSISTANCE_KEY = "MachineSelectorModel_FILTER_TYPE_PERSISTANCE_KEY";

    MachineSelectorModel(zel::data::IPersistanceManager& store, EventDispatcher& eventBus)
        : _store(store), _eventBus(eventBus) {}

    std::string clientCookieFilterType() const;  // the one that was stored last; may be empty
    void storeFilterType();

    const MachineList& filteredList() const { return _filteredList; }
    void filteredList(MachineList list);  // tells the bus, also when it is the same

    std::string filterType{MachineSelectorFilterTypes::ALL};
    std::string lastMostRecentMachineIdName;  // first of the recent ones when they were shown last
    bool scrolling = false;
    bool unlocking = false;

private:
    zel::data::IPersistanceManager& _store;
    EventDispatcher& _eventBus;
    MachineList _filteredList;
};

}  // namespace client::ui::panels::lobby::machineselector
