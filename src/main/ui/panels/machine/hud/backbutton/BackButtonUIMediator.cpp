#include "main/ui/panels/machine/hud/backbutton/BackButtonUIMediator.h"

#include "main/app/events/AppEvent.h"
#include "main/cheststutorial/events/ChestStagedTutorialEvent.h"

namespace client::ui::panels::machine::hud::backbutton {

void BackButtonUIMediator::initialize() {
    using app::events::AppEvent;
    using cheststutorial::events::ChestStagedTutorialEvent;
    _view.clicked.add(this, [this] { _eventBus.dispatchEvent(AppEvent(AppEvent::ATTEMPT_BACK_TO_LOBBY)); });
    _eventBus.add(ChestStagedTutorialEvent::TUTORIAL_COMPLETED, this, [this] { _view.setVisible(true); });
    if (_tutorial.stagesActive()) _view.setVisible(false);
}

}  // namespace client::ui::panels::machine::hud::backbutton
