#pragma once
#include "main/ui/panels/lobby/machineselector/FilterSelectionView.h"
#include "main/ui/panels/lobby/machineselector/MachineSelectorEvent.h"
#include "main/ui/panels/lobby/machineselector/MachineSelectorModel.h"

namespace client::ui::panels::lobby::machineselector {

// Asks for the filter that the player picks, and keeps the mark on the one in force.
class FilterSelectionViewMediator : public Mediator {
public:
    FilterSelectionViewMediator(FilterSelectionView& view, const MachineSelectorModel& model, EventDispatcher& eventBus)
        : _view(view), _model(model), _eventBus(eventBus) {}

    void initialize() override {
        _eventBus.add(MachineSelectorEvent::START, this, [this] { _view.start(_model.filterType); });
        _eventBus.add(MachineSelectorEvent::FILTER_CHANGE_FAIL, this, &FilterSelectionViewMediator::markFilter);
        _view.filterClickedSignal.add(this, [this](const FilterButton& button) {
            _eventBus.dispatchEvent(MachineSelectorEvent(MachineSelectorEvent::FILTER, button.type()));
        });
        markFilter();  // it may have fallen back while a machine was open
    }

private:
    void markFilter() { _view.setFilterActiveByFilterType(_model.filterType); }

    FilterSelectionView& _view;
    const MachineSelectorModel& _model;
    EventDispatcher& _eventBus;
};

}  // namespace client::ui::panels::lobby::machineselector
