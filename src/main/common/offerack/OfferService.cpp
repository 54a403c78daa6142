/*
 * Carries rewards between the server and the model: fetch brings new ones in, acknowledgeTxns
 * reports those that were seen, and acknowledgedH removes what the server confirms and adds what
 * it still lists. If a load is asked for while seen rewards are unconfirmed, _loadsAgain notes it,
 * and it is made up for after a reply that changes the model.
 */
#include "main/common/offerack/OfferService.h"

#include "main/net/ConfigurationRequest.h"

namespace client::common::offerack {

using net::ConfigurationRequest;

void OfferService::loadOffersToAcknowledgeInSession() {
    if (!_model.valid) return;
    if (_model.getOfferAckVOs().empty()) return fetch();
    // These have a dialog on its way, and its closing sends the event that moves things on.
    if (!_model.inState(OfferAckVO::QUEUED_FOR_DISPLAY_TO_USER).empty()) return;
    if (!_model.inState(OfferAckVO::CREATED).empty()) {
        using Event = OfferAcknowledgementEvent;
        _eventBus.dispatchEvent(Event(Event::CONTINUE_PROCESS_DIALOGS_TOSHOW));
        return;
    }

    // He has seen all of them, and the server doesn't know that yet.
    _loadsAgain = true;
    Log::debug(this, "awaiting existing acknowledgement on ", _model.getOfferAckVOs().size());
    OfferAcks unheard = _model.getOfferAckVOs();
    // What is being told already is left out, so that no second request names it. After a failure
    // the flag is off again, and the reward is told anew here.
    std::erase_if(unheard, [](const OfferAck& item) { return item->isAcknowledging; });
    if (!unheard.empty()) acknowledgeTxns(unheard);
}

// He waits for his coins: so it is asked until there is an answer.
void OfferService::fetch() {
    constexpr auto RETRY_DELAY = 3s;
    // The former request would otherwise go on retrying beside the new one.
    if (_request) _server.cancel(*_request);
    _request = create<ConfigurationRequest>(ConfigurationRequest::Names{"transToAck"});
    _request->setRetries(-1, RETRY_DELAY);
    _server.killFailedRequestExistForExplicitURL(*_request, {{"vars[]", "transToAck"}}, true);
    _server.executeRequest(_request).then(this, [this](const Value& vars) {
        // A reply without the field ends here with no event, while an empty list is still
        // announced as loaded.
        if (!vars.has("transToAck")) return Log::debug(this, "TRANS_TO_ACK_SERVER_ERROR");
        _model.addItems(vars["transToAck"], true);
        _eventBus.dispatchEvent(OfferAcknowledgementEvent(OfferAcknowledgementEvent::OFFERS_LOADED_IN_SESSION));
    });
}

void OfferService::reset() {
    // A load noted before the restart must not start after it.
    _loadsAgain = false;
    _model.valid = false;
    _model.clear();
}

void OfferService::acknowledgeTxns(const OfferAcks& items) {
    Value ids = Value::list();
    for (const OfferAck& item : items) {
        item->isAcknowledging = true;
        ids.push(item->txnId);
    }
    // Holds its own copy of the list, which keeps the rewards alive after the model has dropped
    // them.
    const auto settledH = [items] {
        for (const OfferAck& item : items) item->isAcknowledging = false;
    };
    _requests.sendEach("ackTrans", {{"transIds", ids}})
        .then(this,
              [this, settledH](const Value& reply) {
                  // Comes first because acknowledgedH may load again, and that passes over rewards
                  // still flagged as being told.
                  settledH();
                  acknowledgedH(reply);
              })
        .otherwise(this, settledH);
}

void OfferService::acknowledgedH(const Value& reply) {
    if (!reply.has("transIds") && !reply.has("pendingTrans")) {
        return Log::debug(this, "Unexpected result object from ackTrans");
    }
    // A copy to compare with. If A and B become B alone, the lists differ and the load goes ahead;
    // if both remain, it stops, with _loadsAgain still set.
    const OfferAcks before = _model.getOfferAckVOs();
    for (const Value& id : reply["transIds"].items()) _model.removeItemByTxnID(id.toText());
    _model.addItems(reply["pendingTrans"], true);
    if (_model.getOfferAckVOs() == before) return;  // a server that confirms nothing would be told without end
    // The flag is cleared before the call, which may set it again.
    if (std::exchange(_loadsAgain, false)) loadOffersToAcknowledgeInSession();
}

}  // namespace client::common::offerack
