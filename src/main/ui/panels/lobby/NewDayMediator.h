/*
 * Waits for a completed leaderboard poll, which it takes as the start of a new day, then asks the
 * server for the daily reward and opens the wheel if one is ready. If a wheel is already open, the
 * request waits until that one has closed. A flag carries the news from the poll to that moment.
 */
#pragma once
#include "main/common/machines/MachinesModel.h"
#include "main/data/UserManager.h"
#include "main/leaderboard/events/LeaderBoardPollEvent.h"
#include "main/net/GameRequestManager.h"
#include "main/ui/dialogs/CHDialogEngine.h"
#include "main/ui/dialogs/RewardDialogs.h"
#include "main/ui/dialogs/dailyreward/DailyRewardDialog.h"
#include "main/ui/panels/lobby/LobbyPanel.h"
#include "zel/ui/dialog/DialogEvent.h"

namespace client::ui::panels::lobby {

// Who stays in the lobby over midnight gets the new day's wheel there, as others do on their way home from a machine.
class NewDayMediator : public Mediator {
public:
    NewDayMediator(const MachinesModel& machines, UserManager& users, dialogs::CHDialogEngine& dialogs,
                   GameRequestManager& requests, EventDispatcher& eventBus)
        : _machines(machines), _users(users), _dialogs(dialogs), _requests(requests), _eventBus(eventBus) {}

    void initialize() override {
        using leaderboard::events::LeaderBoardPollEvent;
        using zel::ui::dialog::DialogEvent;
        _eventBus.add(LeaderBoardPollEvent::COMPLETE, this, [this] {
            _hasBegun = true;
            if (!_dialogs.containsDialog<Wheel>()) ask();
        });
        // An older one that still lay open comes first.
        _eventBus.add(DialogEvent::POST_CLOSED, this, [this](const DialogEvent& event) {
            // Without the flag, closing the new wheel would send yet another request.
            if (_hasBegun && zel::ui::dialog::isDialog<Wheel>(event.dialog)) ask();
        });
    }

private:
    using Wheel = dialogs::dailyreward::DailyRewardDialog;

    // The lobby counts as in front when the machines' state is NONE.
    bool isInLobby() const { return _machines.state() == MachinesModel::State::NONE; }

    void ask() {
        // Cleared before anything else, so one poll leads to one request at most. With a machine
        // open the news is dropped, not kept for later.
        _hasBegun = false;
        if (!isInLobby()) return;
        _requests.send("returnToLobby").then(this, [this](const Value& reply) {
            PlayerData& player = *_users.currentPlayer();
            // Checked again because the player may have opened a machine while the request was
            // under way. The reply is then discarded, and the player's stored reward stays as it
            // was.
            if (!isInLobby()) return;
            player.setDailyReward(reply["dailyReward"]);
            if (player.isDailyRewardReady()) Dialog::openDailyReward(player.dailyReward(), Dialog::Turn::LAST);
        });
    }

    const MachinesModel& _machines;
    UserManager& _users;
    dialogs::CHDialogEngine& _dialogs;
    GameRequestManager& _requests;
    EventDispatcher& _eventBus;
    bool _hasBegun = false;  // the new day
};

}  // namespace client::ui::panels::lobby
