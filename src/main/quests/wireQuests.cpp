/*
 * Ties the events of the quests, and of the benefit dialog that holds their list, to commands, and
 * the views to their mediators. An event type appears once here, while one command may answer
 * several, as the one for the HUD notification does. The groups follow a card's course: its data,
 * the button and the list, the card itself with its replacement, and at last the reward for a full
 * one.
 */
#include "main/benefit/BenefitDialogEvent.h"
#include "main/benefit/BenefitDialogMediator.h"
#include "main/benefit/BenefitDialogOpenCommand.h"
#include "main/benefit/TabPageQuestsMediator.h"
#include "main/benefit/UpgradeCompleteEvent.h"
#include "main/benefit/VipPageMediators.h"
#include "main/chests/events/ChestsPanelEvent.h"
#include "main/common/spins/SpinEvent.h"
#include "main/quests/commands/QuestCompleteRewardCollectedCommand.h"
#include "main/quests/commands/QuestCreateLootCommand.h"
#include "main/quests/commands/QuestDialogCommands.h"
#include "main/quests/commands/QuestDisableOnMachineCommand.h"
#include "main/quests/commands/QuestHudNotificationUpdateCommand.h"
#include "main/quests/commands/QuestReplaceConfirmedCommand.h"
#include "main/quests/commands/QuestReplaceTimerCommand.h"
#include "main/quests/commands/QuestTrackExpiryCommand.h"
#include "main/quests/commands/QuestUpdateCommand.h"
#include "main/quests/commands/QuestUpdateModelCommand.h"
#include "main/quests/commands/QuestViewedCommand.h"
#include "main/quests/commands/QuestsProcessInitDataCommand.h"
#include "main/quests/commands/RewardDialogOpenCommand.h"
#include "main/quests/events/QuestCompleteEvent.h"
#include "main/quests/mediators/AnnounceQuestCompleteMediator.h"
#include "main/quests/mediators/QuestDialogMediator.h"
#include "main/quests/mediators/QuestReplaceConfirmMediator.h"
#include "main/quests/mediators/QuestsHUDGroupMediator.h"
#include "main/quests/mediators/RewardDialogMediator.h"

namespace client {

// The using-directives end with this function. Through them commands::, views:: and mediators::
// are found in quests, while benefit and chests must be named.
void wireQuests(Wiring& w) {
    using namespace quests;
    using namespace quests::events;
    w.single<models::QuestsModel>();
    w.on<commands::QuestsProcessInitDataCommand>(data::InitDataEvent::PROCESS);
    // UPDATE_MODEL and UPDATE are separate events with separate commands; this wiring does not
    // make one bring the other.
    w.on<commands::QuestUpdateModelCommand>(QuestEvent::UPDATE_MODEL);
    w.on<commands::QuestUpdateCommand>(QuestEvent::UPDATE);
    w.on<commands::QuestTrackExpiryCommand>(QuestEvent::START_TRACKING_EXPIRY);
    w.on<commands::QuestDisableOnMachineCommand>(QuestDisableOnMachineEvent::DISABLE);

    // The button of goals, and their list
    w.on<commands::QuestHudNotificationUpdateCommand>(QuestNotificationEvent::UPDATE);
    // The same command again for other moments: when the quests are updated, when a spin is
    // finished, and when the chests panel is shown or has closed. A new reason to refresh the
    // notification needs only another such line.
    w.on<commands::QuestHudNotificationUpdateCommand>(QuestEvent::IS_UPDATED);
    w.on<commands::QuestHudNotificationUpdateCommand>(SpinEvent::SPIN_FINISHED);
    w.on<commands::QuestHudNotificationUpdateCommand>(chests::events::ChestsPanelEvent::SHOWN);
    w.on<commands::QuestHudNotificationUpdateCommand>(chests::events::ChestsPanelEvent::POST_CLOSED);
    w.mediate<views::QuestsHUDGroup, mediators::QuestsHUDGroupMediator>();
    w.on<benefit::BenefitDialogOpenCommand>(benefit::BenefitDialogEvent::OPEN);
    w.on<benefit::UpgradeCompleteDialogOpenCommand>(benefit::UpgradeCompleteEvent::COMPLETE);
    // The dialog and its pages have a mediator apiece, so a new page needs a line of its own.
    w.mediate<benefit::BenefitDialog, benefit::BenefitDialogMediator>();
    w.mediate<benefit::TabPageQuests, benefit::TabPageQuestsMediator>();
    w.mediate<benefit::TabPageVipBenefits, benefit::TabPageVipBenefitsMediator>();
    w.mediate<benefit::TabPageVipStatus, benefit::TabPageVipStatusMediator>();
    w.mediate<benefit::TabPageVip, benefit::TabPageVipMediator>();

    // A card
    w.on<commands::QuestDialogOpenCommand>(QuestDialogEvent::OPEN);
    w.on<commands::QuestViewedCommand>(QuestViewEvent::VIEW);
    w.mediate<views::QuestDialog, mediators::QuestDialogMediator>();
    w.on<commands::QuestReplaceTimerCommand>(QuestReplaceTimerEvent::START);
    // Two steps: REPLACE leads to the dialog that asks, and REPLACE_CONFIRMED to the command that
    // acts on a Yes.
    w.on<commands::QuestReplaceConfirmOpenDialogCommand>(QuestReplaceEvent::REPLACE);
    w.on<commands::QuestReplaceConfirmedCommand>(QuestReplaceEvent::REPLACE_CONFIRMED);
    w.mediate<views::QuestReplaceConfirmDialog, mediators::QuestReplaceConfirmMediator>();

    // One that is full
    w.on<commands::QuestCreateLootCommand>(QuestCompleteEvent::CREATE_LOOT);
    w.on<commands::AnnounceQuestCompleteDialogOpenCommand>(AnnounceQuestCompeteEvent::SHOW);
    // RewardDialog carries a RewardEvent type given to it when it is made. This line answers
    // QUEST_REWARD_COLLECTED alone, so a reward with another type needs its own command.
    w.on<commands::QuestCompleteRewardCollectedCommand>(RewardEvent::QUEST_REWARD_COLLECTED);
    w.mediate<views::AnnounceQuestCompleteDialog, mediators::AnnounceQuestCompleteMediator>();
    w.on<commands::RewardDialogOpenCommand>(RewardDialogEvent::OPEN);
    w.mediate<views::RewardDialog, mediators::RewardDialogMediator>();
}

}  // namespace client
