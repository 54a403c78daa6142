/*
 * Starts the steps whose commands have nothing to wait for and are done when execute returns.
 * Between them they narrow or lift the touch limit, hide the chest panel, open the goals dialog
 * and have the hostess speak. All but the limit goes out as events on the shared bus. Steps that
 * must wait for the player build on the same base through WaitingStageCommand.
 */
#pragma once
#include "main/benefit/BenefitDialogEvent.h"
#include "main/benefit/BenefitDialogs.h"
#include "main/benefit/BenefitPages.h"
#include "main/chests/events/ChestsPanelEvent.h"
#include "main/cheststutorial/TouchLimit.h"
#include "main/cheststutorial/events/ChestTutorialSoundEvent.h"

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
        // The limit is set here again, because StartStageCommand starts whichever step is present,
        // and that may be this one without GOTBOX having run before it.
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
    using StageCommand::StageCommand;

    void execute() override {
        using benefit::BenefitDialogEvent;
        TouchLimit::lift();
        // The limit is lifted before this test, so that it is gone also when a benefit dialog is
        // already open and no second one is asked for.
        if (Dialog::isBenefitDialogOpen()) return;
        _eventBus.dispatchEvent(BenefitDialogEvent(BenefitDialogEvent::OPEN, std::string(BenefitPages::GOALS)));
    }
};

class ChestTutorialActivateStageIntroducingPrizeCommand : public StageCommand {
public:
    using StageCommand::StageCommand;

    // Sets no touch limit of its own: INTRODUCINGCARD, which comes before it in STAGES, lifts it.
    void execute() override { say(ChestTutorialSoundEnum::DRAG_MATCHING); }
};

}  // namespace client::cheststutorial::commands::staged
