#pragma once
#include "main/benefit/BenefitDialog.h"
#include "main/benefit/BenefitDialogEvent.h"
#include "main/benefit/BenefitPages.h"
#include "main/chests/events/ChestsPanelEvent.h"
#include "main/cheststutorial/TouchLimit.h"
#include "main/cheststutorial/events/ChestTutorialSoundEvent.h"
#include "main/ui/dialogs/CHDialogEngine.h"

namespace client::cheststutorial::commands::staged {

// What a step does when it starts.
class StageCommand : public Command {
public:
    explicit StageCommand(EventDispatcher& eventBus) : _eventBus(eventBus) {}

protected:
    void say(const ChestTutorialSoundEnum& line) {
        _eventBus.dispatchEvent(ChestTutorialSoundEvent(ChestTutorialSoundEvent::PLAY_ENUM, line));
    }

    EventDispatcher& _eventBus;
};

// He has a box, and is to unlock it.
class ChestTutorialActivateStageGotBoxCommand : public StageCommand {
public:
    using StageCommand::StageCommand;

    void execute() override {
        TouchLimit::set({TouchLimit::FIRST_BOX});
        say(ChestTutorialSoundEnum::BOXES_TAKE_TIME);
    }
};

class ChestTutorialActivateStageBakingBoxCommand : public StageCommand {
public:
    using StageCommand::StageCommand;

    void execute() override {
        TouchLimit::set({TouchLimit::FIRST_BOX});
        say(ChestTutorialSoundEnum::THIS_FIRST_BOX);
    }
};

// He has stickers, and is to look at his goals.
class ChestTutorialActivateStageGotPrizesCommand : public StageCommand {
public:
    using StageCommand::StageCommand;

    void execute() override {
        TouchLimit::set({TouchLimit::GOALS, TouchLimit::GOALS_BUTTON});
        _eventBus.dispatchEvent(ChestsPanelEvent(ChestsPanelEvent::HIDE));
        say(ChestTutorialSoundEnum::GREAT_YOUVE_COLLECTED);
    }
};

class ChestTutorialActivateStageIntroducingCardCommand : public StageCommand {
public:
    ChestTutorialActivateStageIntroducingCardCommand(EventDispatcher& eventBus,
                                                     const ui::dialogs::CHDialogEngine& dialogs)
        : StageCommand(eventBus), _dialogs(dialogs) {}

    void execute() override {
        using benefit::BenefitDialogEvent;
        TouchLimit::lift();
        if (_dialogs.containsDialog<benefit::BenefitDialog>()) return;
        _eventBus.dispatchEvent(BenefitDialogEvent(BenefitDialogEvent::OPEN, std::string(BenefitPages::GOALS)));
    }

private:
    const ui::dialogs::CHDialogEngine& _dialogs;
};

class ChestTutorialActivateStageIntroducingPrizeCommand : public StageCommand {
public:
    using StageCommand::StageCommand;

    void execute() override { say(ChestTutorialSoundEnum::DRAG_MATCHING); }
};

}  // namespace client::cheststutorial::commands::staged
