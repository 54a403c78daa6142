#pragma once
#include "Vocabulary.h"

namespace client::background {

class BgAnimationModel;
class IBgUIBox;

// Changes the background when the lobby is ready, and lets it move while a screen wishes so.
class BgUIBoxMediator : public Mediator {
public:
    BgUIBoxMediator(IBgUIBox& view, BgAnimationModel& model, EventDispatcher& eventBus)
        : _view(view), _model(model), _eventBus(eventBus) {}

    void initialize() override;

private:
    void preloadedH();
    void playH();
    void pauseH();
    void forcePlayH();

    IBgUIBox& _view;
    BgAnimationModel& _model;
    EventDispatcher& _eventBus;
};

}  // namespace client::background
