/*
 * Follows a spin to its reply and books it after the player has left the machine. Set-up puts the
 * object into the context and listens to the request. A usable reply is booked first and only then
 * announced, on the event bus and by signalSettled, so that listeners find the new numbers in
 * place. An error or an unusable reply ends in SpinReply::giveUp.
 */
#include "machine/component/spinrequest/AbandonedSpin.h"

#include "machine/component/spinrequest/SpinReply.h"
#include "main/Core.h"
#include "main/app/RtAppMain.h"
#include "main/common/spins/SpinRequestEvent.h"
#include "main/data/CollectionUserProgress.h"
#include "main/data/PlayableMachineThemeData.h"
#include "main/net/GameRequest.h"
#include "main/ui/dialogs/multiXp/MultiXpDialogs.h"
#include "main/ui/panels/machine/MachinePanelState.h"
#include "rigwork/Context.h"

namespace machine::component::spinrequest {

void AbandonedSpin::setUp() {
    Core::context->detain(*this);
    _request->signalComplete.addOnce(this, &AbandonedSpin::repliedH);
    _request->signalError.addOnce(this, [] { SpinReply::giveUp(); });
}

void AbandonedSpin::repliedH() {
    // The release below ends the context's hold, yet the members are used until the last line, so
    // this one must span the method.
    const Hold hold(*this);
    Core::context->release(*this);
    const Value& reply = _request->getReceivedObject();
    if (!reply["udata"].isObject() || !SpinResult::hasWin(reply["spinRes"])) return SpinReply::giveUp();

    book(reply);
    Core::eventBus->dispatchEvent(SpinRequestEvent(reply));
    signalSettled.dispatch();
    if (!Core::app->isMachineOpen()) Core::machinePanelStates[_themeData->getId()]->showLevelUps(*_themeData);
}

void AbandonedSpin::book(const Value& reply) {
    const int machine = _themeData->getId();
    const SpinResult result = SpinResult::parse(reply["spinRes"], reply["udata"], machine);
    keepLevelUps(SpinReply::book(reply, result, *_themeData, _request->getSendObject()["tbet"].whole()));
    client::Dialog::showWonDoubleXp(reply);

    _coins->add(static_cast<double>(result.wholeWin()));
    // Without a prize the id is -1; the coins above are added either way.
    if (result.collectionPrizeId < 0) return;
    Core::collectionUserProgress->registerPendingPrize(machine, result.collectionPrizeId);
    Core::collectionUserProgress->awardPendingPrize(machine, result.collectionPrizeId);
}

// The screen that waits for this spin shows them; failing that, the next machine, or this in the lobby.
void AbandonedSpin::keepLevelUps(const std::vector<LevelData>& levels) {
    auto& state = Core::machinePanelStates[_themeData->getId()];
    // Created even when no level was gained, since repliedH dereferences the entry afterwards.
    if (!state) state = std::make_shared<client::ui::panels::machine::MachinePanelState>();
    std::ranges::copy(levels, std::back_inserter(state->levelUpList));
}

}  // namespace machine::component::spinrequest
