/*
 * Registers the prize feature with the wiring: the shared model and service, the commands with the
 * events that set them off, and the mediator of the reward dialog. Senders need to know only the
 * event, not the command behind it.
 */
#include "main/common/bootvars/BootvarsEvent.h"
#include "main/prizes/commands/OpenCollectionPrizesDialogCommand.h"
#include "main/prizes/commands/PrizeRewardPayoutCommand.h"
#include "main/prizes/commands/PrizesProcessBootVarsCommand.h"
#include "main/prizes/commands/ShowSymbolRewardCommand.h"
#include "main/prizes/commands/TierRewardCompleteCommand.h"
#include "main/prizes/mediators/CollectSymbolRewardDialogMediator.h"

namespace client {

void wirePrizes(Wiring& w) {
    using namespace prizes;
    w.single<PrizeRewardModel>();
    w.single<services::PrizeService>();
    w.on<commands::PrizesProcessBootVarsCommand>(common::bootvars::BootvarsEvent::PROCESS);
    // PrizesHudButton dispatches an event of this class when it is clicked.
    w.on<commands::OpenCollectionPrizesDialogCommand>(events::CollectionPrizesDialogEvent::OPEN);
    w.on<commands::ShowSymbolRewardCommand>(events::CollectUserSymbolEvent::START);
    w.on<commands::PrizeRewardPayoutCommand>(events::PrizeRewardEvent::PAYOUT);
    w.on<commands::TierRewardCompleteCommand>(events::TierRewardEvent::COMPLETE);
    w.mediate<views::CollectSymbolRewardDialog, mediators::CollectSymbolRewardDialogMediator>();
}

}  // namespace client
