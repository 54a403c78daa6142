/*
 * Passes the jackpot of the view's machine from the model to the view, at the start and at each
 * change event.
 */
#pragma once
#include "main/jackpots/events/ActiveJackpotsEvent.h"
#include "main/jackpots/models/JackpotsModel.h"
#include "main/jackpots/views/JackpotMeterGroup.h"

namespace client::jackpots::mediators {

// Keeps a machine's meter up to date.
class JackpotMeterGroupMediator : public Mediator {
public:
    JackpotMeterGroupMediator(JackpotMeterGroup& view, const JackpotsModel& model, EventDispatcher& eventBus)
        : _view(view), _model(model), _eventBus(eventBus) {}

    void initialize() override {
        _eventBus.add(events::ActiveJackpotsEvent::CHANGED, this, &JackpotMeterGroupMediator::update);
        // The event tells only of later changes, so without this call the meter would wait for the
        // next one.
        update();
    }

private:
    // Reading the model works here because it stores a new list before announcing it.
    void update() { _view.setJackpot(_model.getJackpotForMachine(_view.machineId())); }

    JackpotMeterGroup& _view;
    const JackpotsModel& _model;
    EventDispatcher& _eventBus;
};

}  // namespace client::jackpots::mediators
