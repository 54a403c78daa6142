/*
 * Filters the new catalogue by the current type, and falls back to the five-reel type when that
 * leaves nothing to show.
 */
#pragma once
#include "main/ui/panels/lobby/machineselector/MachineSelectorFilterer.h"

namespace client::ui::panels::lobby::machineselector {

// Makes the first list of a new catalogue.
class MachineSelectorServerDataProcessedCommand : public Command {
public:
    MachineSelectorServerDataProcessedCommand(MachineSelectorModel& model, const MachineSelectorFilterer& filterer)
        : _model(model), _filterer(filterer) {}

    void execute() override {
        _model.filteredList(_filterer.getFilteredList(_model.filterType));
        if (!_model.filteredList().empty()) return;
        // Set before the list, because the model's event carries the type of that moment; the
        // empty first list has by now sent an event of its own.
        _model.filterType = MachineSelectorFilterTypes::FIVE_REEL;
        _model.filteredList(_filterer.getFilteredList());
        _model.storeFilterType();
    }

private:
    MachineSelectorModel& _model;
    const MachineSelectorFilterer& _filterer;
};

}  // namespace client::ui::panels::lobby::machineselector
