#pragma once
#include "main/benefit/BenefitDialog.h"
#include "main/cheststutorial/models/ChestTutorialModel.h"

namespace client::benefit {

// Tells the game that the dialog opens and closes, and closes it when the player goes elsewhere.
class BenefitDialogMediator : public Mediator {
public:
    BenefitDialogMediator(BenefitDialog& view, const ChestTutorialModel& tutorial, EventDispatcher& eventBus)
        : _view(view), _tutorial(tutorial), _eventBus(eventBus) {}

    void initialize() override;
    void destroy() override;

private:
    void listenToTutorial();

    BenefitDialog& _view;
    const ChestTutorialModel& _tutorial;
    EventDispatcher& _eventBus;
};

}  // namespace client::benefit
