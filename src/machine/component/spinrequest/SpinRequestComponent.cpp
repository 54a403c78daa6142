/*
 * Builds the request for a spin, announces it, sends it and keeps the reply. The request waits in
 * _held while signalStartSpinRequest is dispatched, because a listener may delay it at that
 * moment. It then stays there until resumeSpinRequest, which announces it again before sending.
 * The reply is stored before signalReplied, so listeners can read it at once.
 */
#include "machine/component/spinrequest/SpinRequestComponent.h"

#include "machine/MachineBase.h"
#include "machine/component/spinrequest/SpinCheats.h"
#include "machine/component/spinrequest/SpinReply.h"
#include "machine/models/MachineModel.h"
#include "machine/settings/MachineSettings.h"
#include "main/Core.h"
#include "main/common/purchasing/managers/MultiXpManager.h"
#include "main/net/GameRequestManager.h"
#include "main/offers/OfferManager.h"
#include "main/stats/UserStat.h"

namespace machine::component::spinrequest {

void SpinRequestComponent::sendSpinRequest() {
    if (Core::spinCount == 0) Core::recordUserStat(UserStat::TYPE_FIRST_SPIN_STARTED);
    // Until the new request goes out, spinRequest() is null and can't be taken for the current
    // spin.
    _spinRequest = nullptr;
    // Built before the counter goes up, so the first spin sends "sc" as 0.
    _held = buildRequest();
    ++Core::spinCount;
    Core::offerManager->spinStarted();
    SpinCheats::applyRegisters(_held);
    _machine.setMachineDebugRequest(_held);
    announceAndSend();
}

void SpinRequestComponent::resumeSpinRequest() {
    _isDelayed = false;
    if (isHeld()) announceAndSend();
}

Value SpinRequestComponent::buildRequest() const {
    const MachineModel& model = _machine.model();
    return Value::object({{"m", "spin"},
                          {"tlbPeriod", _tournament.tlbPeriod},
                          {"clientTimerExpired", _tournament.clientTimerExpired ? 1 : 0},
                          {"tbet", model.getCurrentTotalBet()},
                          {"pl", model.linesCount},
                          {"sm", _machine.getPlayableThemeData().getId()},
                          {"sc", Core::spinCount},
                          {"fs", model.wasFreeSpin ? 1 : 0},
                          {"g", model.giftFreeSpinActive ? 1 : 0},
                          {"av", Core::offerManager->canWatchVideos() ? 1 : 0},
                          {"requirements", Value::object()}});
}

void SpinRequestComponent::announceAndSend() {
    _machine.signalStartSpinRequest.dispatch();
    // Both are checked after the dispatch, since a listener may have changed them.
    if (_isDelayed || _machine.model().destroyed) return;

    // Emptying _held ends isHeld(), so a second resume sends nothing.
    Value request = std::exchange(_held, {});
    // Read at sending time, as the state may have changed while the request was held.
    request.set("xpev", Core::multiXpManager->isMultiXpActive() ? 1 : 0);
    if (!_machine.model().wasFreeSpin) Core::multiXpManager->spinPaid();
    if (Core::isAdmin) SpinCheats::applyForcedStops(request, _machine.getMachineSettings().reelCount);
    if (!_machine.model().wasFreeSpin) _machine.signalStopEnable.dispatch();
    _spinRequest = create<GameRequest>(request);
    // Both listeners are in place before the request is executed, so no early signal is missed.
    _spinRequest->signalComplete.addOnce(this, &SpinRequestComponent::completeH);
    _spinRequest->signalError.addOnce(this, [] { SpinReply::giveUp(); });
    _requests.executeRequest(_spinRequest);
    _machine.signalSpinStarted.dispatch();
}

void SpinRequestComponent::completeH() {
    _receivedObject = _spinRequest->getReceivedObject();
    signalReplied.dispatch();
}

}  // namespace machine::component::spinrequest
