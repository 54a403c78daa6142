#pragma once
#include "Vocabulary.h"
#include "main/cheststutorial/events/HomeButtonTutorialEvent.h"
#include "main/ui/dialogs/levelup/ILevelUpDialog.h"

namespace client::ui::dialogs::levelup::mediators {

// Keys are spent in the lobby: once the dialog has gone, the tutorial may point the way there.
class LevelupDialogMediator : public Mediator {
public:
    LevelupDialogMediator(ILevelUpDialog& view, EventDispatcher& eventBus)
        : _eventBus(eventBus), _keys(view.levelUpData().getUnlockKeys()) {}

    void destroy() override {
        _eventBus.dispatchEvent(HomeButtonTutorialEvent(HomeButtonTutorialEvent::ATTEMPT, _keys));
    }

private:
    EventDispatcher& _eventBus;
    const int _keys;
};

}  // namespace client::ui::dialogs::levelup::mediators
