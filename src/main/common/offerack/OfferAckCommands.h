#pragma once
#include "main/common/bootvars/BootvarsEvent.h"
#include "main/common/offerack/OfferService.h"

namespace client::common::offerack {

// Takes over those rewards whose coins are in the player's balance from the start.
class OfferAckProcessBootvarsCommand : public Command {
public:
    OfferAckProcessBootvarsCommand(const bootvars::BootvarsEvent& event, OfferAckModel& model)
        : _event(event), _model(model) {}

    void execute() override {
        _model.valid = _event.vars.has("transToAck");
        _model.addItems(_event.vars["transToAck"], false);
    }

private:
    const bootvars::BootvarsEvent& _event;
    OfferAckModel& _model;
};

class OfferAckSoftResetCommand : public Command {
public:
    explicit OfferAckSoftResetCommand(OfferService& service) : _service(service) {}

    void execute() override { _service.reset(); }

private:
    OfferService& _service;
};

class LoadOffersInSessionCommand : public Command {
public:
    explicit LoadOffersInSessionCommand(OfferService& service) : _service(service) {}

    void execute() override { _service.loadOffersToAcknowledgeInSession(); }

private:
    OfferService& _service;
};

// Shows what the player has not seen yet: each video's reward by itself, and then all others in one list.
class ShowOfferAcksCommand : public Command {
public:
    ShowOfferAcksCommand(const OfferAcknowledgementEvent& event, const OfferAckModel& model, OfferService& service,
                         EventDispatcher& eventBus)
        : _event(event), _model(model), _service(service), _eventBus(eventBus) {}

    void execute() override;

private:
    using Type = OfferAcknowledgementEvent::Type;

    void show(const OfferAcks& items, const std::shared_ptr<DisplayDialog>& dialog, Type next);

    const OfferAcknowledgementEvent& _event;
    const OfferAckModel& _model;
    OfferService& _service;
    EventDispatcher& _eventBus;
};

}  // namespace client::common::offerack
