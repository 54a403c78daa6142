#pragma once
#include "Vocabulary.h"
#include "main/ads/AdsModel.h"
#include "main/app/AppMain.h"
#include "main/chests/models/ChestsModel.h"
#include "main/recoupyourlosses/RYLDialogs.h"

namespace client::app::commands {

// The player wants to leave the machine. What may hold him there has its say here.
class AttemptBackToLobbyCommand : public Command {
public:
    AttemptBackToLobbyCommand(AppMain& app, const ChestsModel& chests, ads::AdsModel& adverts)
        : _app(app), _chests(chests), _adverts(adverts) {}

    void execute() override {
        if (_app.isBonusDue()) return;
        if (_chests.isAwardedChestInProgress) return;  // a new box is flying to the tray
        if (!Dialog::openRecoupOfferBefore([&app = _app] { app.gotoLobby(); })) return _app.gotoLobby();
        _adverts.isWayHomeSpared = true;
    }

private:
    AppMain& _app;
    const ChestsModel& _chests;
    ads::AdsModel& _adverts;
};

}  // namespace client::app::commands
