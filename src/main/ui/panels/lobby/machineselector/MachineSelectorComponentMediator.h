#pragma once
#include "main/cheststutorial/models/ChestTutorialModel.h"
#include "main/ui/panels/lobby/machineselector/IMachineSelectorComponent.h"

namespace client::ui::panels::lobby::machineselector {

// Keeps the selector on the model's list, and shows the tutorial's hand where it points at a tile.
class MachineSelectorComponentMediator : public Mediator {
public:
    MachineSelectorComponentMediator(IMachineSelectorComponent& view, MachineSelectorModel& model,
                                     EventDispatcher& eventBus, const ChestTutorialModel& tutorial)
        : _view(view), _model(model), _eventBus(eventBus), _tutorial(tutorial) {}

    void initialize() override;

private:
    void preloadedH();
    void filterChangedH();
    void scrollingH(bool scrolling);
    void refreshView();
    bool noteMostRecent();  // whether that is another machine now

    IMachineSelectorComponent& _view;
    MachineSelectorModel& _model;
    EventDispatcher& _eventBus;
    const ChestTutorialModel& _tutorial;
};

}  // namespace client::ui::panels::lobby::machineselector
