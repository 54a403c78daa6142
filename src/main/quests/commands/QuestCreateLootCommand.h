/*
 * Turns the reward waiting in the quest model into a RewardLootVO, logs the completed card and
 * dispatches the loot for its announcement. AnnounceQuestCompleteDialogOpenCommand copies it from
 * that event for the dialog.
 */
#pragma once
#include "main/Core.h"
#include "main/analytics/AnalyticsManager.h"
#include "main/chests/enums/ChestTypes.h"
#include "main/data/Record.h"
#include "main/quests/enums/QuestTypesEnum.h"
#include "main/quests/events/AnnounceQuestCompeteEvent.h"
#include "main/quests/models/QuestsModel.h"

namespace client::quests::commands {

// Reads what a full card pays, and has it announced, once.
class QuestCreateLootCommand : public Command {
public:
    QuestCreateLootCommand(models::QuestsModel& model, EventDispatcher& eventBus)
        : _model(model), _eventBus(eventBus) {}

    void execute() override {
        // Reading empties the field, so a second run finds nothing and stops at the next line.
        const Value reward = std::exchange(_model.pendingRewardObj, {});
        if (reward.isMissing()) return;
        RewardLootVO loot{.chestType = std::string(ChestTypes::GOLDEN),
                          .coinsAmount = reward["cr"].whole(),
                          .gemsAmount = data::toInt(reward["gems"])};
        // The ids are grouped by rarity, but the name of the group is not used. A group with the
        // ids 5, 5 and 9 calls addSticker() three times; an id that the library doesn't know is
        // skipped.
        for (const auto& [rarity, ids] : reward["stickersWon"].members()) {
            for (const Value& id : ids.items()) {
                if (const auto* const entry = _model.getLibraryStickerById(id.toText())) loot.addSticker(*entry);
            }
        }
        const int type = data::toInt(reward["t"]);
        // A type that the enum doesn't have is logged with an empty name and never looked up.
        const std::string name(enums::QuestTypesEnum::isValid(type) ? enums::QuestTypesEnum::of(type).name : "");
        Core::analyticsManager->logEvent("CardCompleted", Value::object({{"type", name},
                                                                         {"rewardGems", loot.gemsAmount},
                                                                         {"rewardCoins", loot.coinsAmount},
                                                                         {"rewardNumStickers", loot.stickerCount()}}));
        // The loot is moved away here, so the log entry has to read its numbers before.
        _eventBus.dispatchEvent(events::AnnounceQuestCompeteEvent(std::move(loot)));
    }

private:
    models::QuestsModel& _model;
    EventDispatcher& _eventBus;
};

}  // namespace client::quests::commands
