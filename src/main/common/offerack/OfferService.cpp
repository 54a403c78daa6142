#include "main/common/offerack/OfferService.h"

#include "main/Core.h"

namespace client::common::offerack {

void OfferService::loadOffersToAcknowledgeInSession() {
    using Event = OfferAcknowledgementEvent;
    if (!_model.valid) return;
    if (_model.getOfferAckVOs().empty()) return fetch();
    if (!_model.inState(OfferAckVO::QUEUED_FOR_DISPLAY_TO_USER).empty()) return;
    if (!_model.inState(OfferAckVO::CREATED).empty()) {
        _eventBus.dispatchEvent(Event(Event::CONTINUE_PROCESS_DIALOGS_TOSHOW));
        return;
    }
    OfferAcks unheard = _model.getOfferAckVOs();
    std::erase_if(unheard, [](const OfferAck& item) { return item->isAcknowledging; });
    if (!unheard.empty()) acknowledgeTxns(unheard);
}

// If that fails nobody hears of it, and the next reason to ask comes soon.
void OfferService::fetch() {
    const auto request = create<ServerRequest>(Core::serverPath + "remote/latestBootvars.php",
                                               /*ignoreResponse=*/false, /*ignoreError=*/true);
    const ServerRequest::Variable wanted{"vars[]", "transToAck"};
    _server.killFailedRequestExistForExplicitURL(*request, {wanted}, true);
    request->addGetVar(wanted.name, wanted.value);
    _server.executeRequest(request).then(this, [this](const Value& vars) {
        _model.addItems(vars["transToAck"], true);
        _eventBus.dispatchEvent(OfferAcknowledgementEvent(OfferAcknowledgementEvent::OFFERS_LOADED_IN_SESSION));
    });
}

void OfferService::acknowledgeTxns(const OfferAcks& items) {
    Value ids = Value::list();
    for (const OfferAck& item : items) {
        item->isAcknowledging = true;
        ids.push(item->txnId);
    }
    const auto settledH = [items] {
        for (const OfferAck& item : items) item->isAcknowledging = false;
    };
    _requests.send("ackTrans", {{"transIds", ids}})
        .then(this,
              [this, settledH](const Value& reply) {
                  settledH();
                  acknowledgedH(reply);
              })
        .otherwise(this, settledH);
}

void OfferService::acknowledgedH(const Value& reply) {
    for (const Value& id : reply["transIds"].items()) _model.removeItemByTxnID(id.toText());
    _model.addItems(reply["pendingTrans"], true);
}

}  // namespace client::common::offerack
