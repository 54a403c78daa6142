#include "machine/component/spinrequest/AbandonedSpin.h"

#include "machine/component/spinrequest/SpinReply.h"
#include "main/Core.h"
#include "main/common/spins/SpinRequestEvent.h"
#include "main/data/CollectionUserProgress.h"
#include "main/data/PlayableMachineThemeData.h"
#include "main/data/Record.h"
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
    const Hold hold(*this);
    Core::context->release(*this);
    const Value& reply = _request->getReceivedObject();
    if (!reply["udata"].isObject() || reply["spinRes"]["p"].whole(-1) < 0) return SpinReply::giveUp();

    book(reply);
    Core::eventBus->dispatchEvent(SpinRequestEvent(reply));
    signalSettled.dispatch();
}

void AbandonedSpin::book(const Value& reply) {
    using client::data::toInt;
    const Value& result = reply["spinRes"];
    keepLevelUps(reply);
    client::Dialog::showWonDoubleXp(reply);

    _themeData->setWonFreeSpins(_themeData->getWonFreeSpinCount() + std::max(0, toInt(result["fs"])),
                                _request->getSendObject()["tbet"].whole());
    _themeData->parsePendingFreeSpins(reply["udata"]["pfs"]);

    _coins->add(static_cast<double>(result["p"].whole()));
    if (const int prize = toInt(result["cps"], -1); prize > -1) {
        Core::collectionUserProgress->registerPendingPrize(_themeData->getId(), prize);
        Core::collectionUserProgress->awardPendingPrize(_themeData->getId(), prize);
    }
}

// The screen that waits for this spin shows them; failing that, the next machine.
void AbandonedSpin::keepLevelUps(const Value& reply) {
    auto& state = Core::machinePanelStates[_themeData->getId()];
    if (!state) state = std::make_shared<client::ui::panels::machine::MachinePanelState>();
    std::ranges::copy(SpinReply::applyToPlayer(reply), std::back_inserter(state->levelUpList));
}

}  // namespace machine::component::spinrequest
