#pragma once
#include "machine/events/MachineEvent.h"
#include "main/cheststutorial/commands/unstaged/HintCommand.h"
#include "main/cheststutorial/events/LeaderboardTutorialEvent.h"
#include "main/data/PlayerData.h"
#include "main/data/UserManager.h"
#include "main/leaderboard/LeaderPages.h"
#include "main/leaderboard/events/LeaderDialogEvent.h"
#include "main/leaderboard/models/LeaderBoardModel.h"

namespace client::cheststutorial::commands::unstaged {

using events::LeaderboardTutorialEvent;

// Points at the tournament's button until he presses it, once a run.
class LeaderboardTutorialUnstagedIntroducingLbCommand : public HintCommand {
public:
    LeaderboardTutorialUnstagedIntroducingLbCommand(ChestTutorialModel& tutorial, EventDispatcher& eventBus,
                                                    Context& context)
        : HintCommand(Hint::LEADERBOARD_INTRO, tutorial, eventBus, context) {}

    void execute() override {
        if (!isNew() || std::exchange(_tutorial.lbTutorialActivated, true)) return;
        _context.detain(*this);
        _eventBus.add(LeaderboardTutorialEvent::LB_BUTTON_CLICKED, this, [this] { complete(); });
        // Each machine has a button and a hint of its own, and the button may have called before its hint could hear.
        _eventBus.add(MachineEvent::LOAD_COMPLETE, this, [this] { show(); });
        show();
    }
};

// Asks him for his name, until he leaves the page or turns to his picture.
class LeaderboardTutorialUnstagedProfileCommand : public HintCommand {
public:
    LeaderboardTutorialUnstagedProfileCommand(ChestTutorialModel& tutorial, EventDispatcher& eventBus, Context& context)
        : HintCommand(Hint::LEADERBOARD_PROFILE, tutorial, eventBus, context) {}

    void execute() override {
        if (!isNew()) return;
        _context.detain(*this);
        _eventBus.add(LeaderboardTutorialEvent::PROFILE_TAB_CLOSED, this, [this] { complete(); });
        _eventBus.add(LeaderboardTutorialEvent::PROFILE_CLICKED, this, [this] { complete(); });
        show();
    }
};

// Tells him what the boards are, when he stands on one.
class LeaderBoardTutorialUnstagedDailyCommand : public HintCommand {
public:
    LeaderBoardTutorialUnstagedDailyCommand(const leaderboard::events::LeaderDialogEvent& event,
                                            const LeaderBoardModel& tournament, const UserManager& users,
                                            ChestTutorialModel& tutorial, EventDispatcher& eventBus, Context& context)
        : HintCommand(Hint::LEADERBOARD_DAILY, tutorial, eventBus, context),
          _page(event.tabPageID),
          _tournament(tournament),
          _users(users) {}

    void execute() override {
        constexpr double LOWEST_LEVEL = 3;  // before it he has other things to learn, also where the boards open sooner
        if (_page != LeaderPages::BOARD || !isNew() || _tutorial.lbDailyTutorialActivated) return;
        if (_users.currentPlayer()->getLevel()->get() < LOWEST_LEVEL) return;
        if (_tournament.rank() == LeaderBoardModel::NO_RANK) return;
        _tutorial.lbDailyTutorialActivated = true;
        _context.detain(*this);
        show();
        completeAtTouch();
    }

private:
    const std::string _page;
    const LeaderBoardModel& _tournament;
    const UserManager& _users;
};

}  // namespace client::cheststutorial::commands::unstaged
