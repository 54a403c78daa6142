/*
 * Plays one round of the gamble: the model's next result decides win or loss, a matching card is
 * turned, and the outcome goes to the model, the service, the bus and the HUD, in that order.
 */
#pragma once
#include "Vocabulary.h"
#include "machine/IMachineHud.h"
#include "main/doubleyourwin/events/GambleResultEvent.h"
#include "main/doubleyourwin/events/GambleWinningsEvent.h"
#include "main/doubleyourwin/helpers/CardTurner.h"
#include "main/doubleyourwin/models/DoubleYourWinModel.h"
#include "main/doubleyourwin/services/DoubleYourWinService.h"

namespace client::doubleyourwin::commands {

// Decides a pick by the next result of the offer, and tells the server and the table.
class GambleWinningsCommand : public Command {
public:
    GambleWinningsCommand(const events::GambleWinningsEvent& event, models::DoubleYourWinModel& model,
                          services::DoubleYourWinService& service, std::shared_ptr<IMachineHud> hud,
                          EventDispatcher& eventBus)
        : _event(event), _model(model), _service(service), _hud(std::move(hud)), _eventBus(eventBus) {}

    void execute() override {
        // With no pick left nothing is sent, not even a result event.
        if (_model.getRemainingPicks() <= 0) return;
        const models::CardPickVO& pick = _event.pick;
        // The result must reach 1 - 1 / multiplier: 0.75 for a suit and 0.5 for a colour. So 0.6
        // wins on RED but loses on HEART.
        const bool won = helpers::CardTurner::wins(pick, _model.getNextResult());
        // The card follows from the decision and never makes it.
        const models::Card card = helpers::CardTurner::turn(pick, won);
        // A stake of 500 becomes 2000 on a suit and 1000 on a colour; a loss leaves 0.
        const std::int64_t winnings = won ? pick.multiplier * _event.winnings : 0;
        _model.pushCard(card);
        _service.cardPicked(card, pick);
        // The remaining picks are read again after the result is drawn and the card pushed, so the
        // table gets the count after this pick.
        _eventBus.dispatchEvent(events::GambleResultEvent({card, won, winnings, _model.getRemainingPicks()}));
        if (_hud) _hud->setGamePay(winnings, true);
    }

private:
    const events::GambleWinningsEvent& _event;
    models::DoubleYourWinModel& _model;
    services::DoubleYourWinService& _service;
    const std::shared_ptr<IMachineHud> _hud;
    EventDispatcher& _eventBus;
};

}  // namespace client::doubleyourwin::commands
