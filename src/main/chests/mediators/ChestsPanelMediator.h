/*
 * Declares what ties the tray's view to the slots, the gems and the tutorial. After initialize,
 * bus events, view signals and ticks call the private methods. Visibility changes go through showH
 * and hideH, so that the model's isTrayOpen follows the view.
 */
#pragma once
#include "main/chests/models/ChestsModel.h"
#include "main/chests/views/ChestsPanel.h"
#include "main/cheststutorial/models/ChestTutorialModel.h"
#include "main/common/machines/MachinesModel.h"
#include "main/data/UserManager.h"
#include "main/quests/models/QuestsModel.h"

namespace client::chests::mediators {

// Keeps the tray like its model, shows and hides it, and decides what a touch on a box does.
class ChestsPanelMediator : public Mediator {
public:
    ChestsPanelMediator(views::ChestsPanel& view, ChestsModel& model, const UserManager& users,
                        const MachinesModel& machines, quests::models::QuestsModel& quests,
                        const ChestTutorialModel& tutorial, TickProvider& tickProvider, EventDispatcher& eventBus)
        : _view(view),
          _model(model),
          _users(users),
          _machines(machines),
          _quests(quests),
          _tutorial(tutorial),
          _tickProvider(tickProvider),
          _eventBus(eventBus) {}

    void initialize() override;

private:
    void showH();
    void hideH();
    void landedH();
    void tileTouchedH(int slotId);
    void listenToTutorial();
    void keepOpenForTutorial();

    views::ChestsPanel& _view;
    // Not const: isTrayOpen is written here and read by ChestsHUDGroupMediator, which bursts the
    // button when the tray is down.
    ChestsModel& _model;
    const UserManager& _users;
    const MachinesModel& _machines;
    quests::models::QuestsModel& _quests;
    const ChestTutorialModel& _tutorial;
    TickProvider& _tickProvider;
    EventDispatcher& _eventBus;
    // Gives the emptied tray four seconds before it asks to hide; showH stops it.
    platform::Timer _emptyTimer;
    bool _isForTutorial = false;  // it shows him his first box
};

}  // namespace client::chests::mediators
