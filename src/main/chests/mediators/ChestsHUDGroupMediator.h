#pragma once
#include "main/chests/models/ChestsModel.h"
#include "main/chests/views/ChestsHUDGroup.h"

namespace client::chests::mediators {

// Keeps the button of the tray up to date, and opens the tray. It rests while the reels turn.
class ChestsHUDGroupMediator : public Mediator {
public:
    ChestsHUDGroupMediator(views::ChestsHUDGroup& view, const ChestsModel& model, EventDispatcher& eventBus)
        : _view(view), _model(model), _eventBus(eventBus) {}

    void initialize() override;

private:
    void showCounter() { _view.updateText(_model.spinCounterString, _model.isTrayFull); }
    void showNews() { _view.updateNotifications(_model.notificationOpenActive, _model.notificationStartActive); }
    void clickedH();

    views::ChestsHUDGroup& _view;
    const ChestsModel& _model;
    EventDispatcher& _eventBus;
    bool _isTrayClosing = false;
};

}  // namespace client::chests::mediators
