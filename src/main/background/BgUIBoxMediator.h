#pragma once
#include "rigwork/Mediator.h"

namespace rigwork {
class EventDispatcher;
}

namespace client::background {

class BgAnimationModel;
class IBgUIBox;

// Changes the background when the lobby is ready, and lets it move while a screen wishes so.
class BgUIBoxMediator : public rigwork::Mediator {
public:
    BgUIBoxMediator(IBgUIBox& view, BgAnimationModel& model, rigwork::EventDispatcher& eventBus)
        : _view(view), _model(model), _eventBus(eventBus) {}

    void initialize() override;

private:
    void preloadedH();
    void playH();
    void pauseH();
    void forcePlayH();

    IBgUIBox& _view;
    BgAnimationModel& _model;
    rigwork::EventDispatcher& _eventBus;
};

}  // namespace client::background
