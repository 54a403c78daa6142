#pragma once
#include "main/cheststutorial/models/ChestTutorialModel.h"
#include "main/paytable/views/PayTableDialog.h"

namespace client::paytable::mediators {

// The tutorial's last step starts when the player closes the paytable that the step before has sent him to.
class PayTableDialogMediator : public Mediator {
public:
    PayTableDialogMediator(PayTableDialog& view, ChestTutorialModel& tutorial, EventDispatcher& eventBus)
        : _view(view), _tutorial(tutorial), _eventBus(eventBus) {}

    void initialize() override;

private:
    PayTableDialog& _view;
    ChestTutorialModel& _tutorial;
    EventDispatcher& _eventBus;
};

}  // namespace client::paytable::mediators
