/*
 * Declares the link between the HUD button of the tray and the models that it reflects. Nothing
 * happens until initialize has hooked the listeners; from then on events and clicks call the
 * private methods. What must last from one event to the next lies in _isTrayClosing, _achievement
 * and the model's free-spin flag.
 */
#pragma once
#include "main/chests/models/ChestSettingsModel.h"
#include "main/chests/models/ChestsModel.h"
#include "main/chests/views/ChestsHUDGroup.h"
#include "main/cheststutorial/models/ChestTutorialModel.h"
#include "main/common/machines/MachinesModel.h"
#include "main/data/UserManager.h"
#include "main/stickers/models/AchievementStickerModel.h"

namespace client::chests::mediators {

// Keeps the button of the tray up to date, and opens the tray. It rests while the reels turn.
class ChestsHUDGroupMediator : public Mediator {
public:
    ChestsHUDGroupMediator(views::ChestsHUDGroup& view, ChestsModel& model, const models::ChestSettingsModel& settings,
                           const ChestTutorialModel& tutorial, const MachinesModel& machines, const UserManager& users,
                           const stickers::models::AchievementStickerModel& achievements, EventDispatcher& eventBus)
        : _view(view),
          _model(model),
          _settings(settings),
          _tutorial(tutorial),
          _machines(machines),
          _users(users),
          _achievements(achievements),
          _eventBus(eventBus) {}

    void initialize() override;

private:
    void listenToBoxes();
    void listenToPlay();
    void listenToTutorial();
    void showCounter();
    void enableOutsideTutorial(bool enabled);
    void setFreeSpins(bool areRunning);
    void achievementsH();
    void showAchievement();
    void clickedH();

    views::ChestsHUDGroup& _view;
    // Not const, since the free-spin flag is written here and read again by showCounter.
    ChestsModel& _model;
    const models::ChestSettingsModel& _settings;
    const ChestTutorialModel& _tutorial;
    const MachinesModel& _machines;
    const UserManager& _users;
    const stickers::models::AchievementStickerModel& _achievements;
    EventDispatcher& _eventBus;
    Sticker _achievement;  // the last one that the player has earned, to be shown in silence
    // True from SHOWN to POST_CLOSED, so it covers the whole time that the tray is out and not
    // just its closing.
    bool _isTrayClosing = false;
};

}  // namespace client::chests::mediators
