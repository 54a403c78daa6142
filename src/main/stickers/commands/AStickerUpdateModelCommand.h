/*
 * Turns the progress record of an event into the list of achievement stickers, and then announces
 * the new list. The record is nested: card id, then sticker id, then the progress itself. Names
 * and texts come from the library in QuestsModel, which must be filled before this runs.
 */
#pragma once
#include "main/quests/models/QuestsModel.h"
#include "main/stickers/events/AStickerEvent.h"
#include "main/stickers/models/AchievementStickerModel.h"

namespace client::stickers::commands {

// Takes the progress of the achievements, by card and sticker.
class AStickerUpdateModelCommand : public Command {
public:
    AStickerUpdateModelCommand(const events::AStickerEvent& event, const quests::models::QuestsModel& quests,
                               models::AchievementStickerModel& model, EventDispatcher& eventBus)
        : _event(event), _quests(quests), _model(model), _eventBus(eventBus) {}

    void execute() override {
        _model.stickerVos.clear();
        for (const auto& [quest, stickers] : _event.data.members()) {
            for (const auto& [id, progress] : stickers.members()) {
                const StickerLibraryItemVO* const entry = _quests.getLibraryStickerById(id);
                // Progress for a sticker that the library does not know is dropped, since there is
                // nothing to build it from.
                if (!entry) continue;
                // A sticker that counts for two cards gets an object for each, so their labels and
                // states stay apart.
                const auto sticker = std::make_shared<StickerVO>(*entry);
                sticker->questId = base::number::toInt32(quest);
                sticker->label = progress["str"].text();
                sticker->achievementComplete = progress["c"].flag();
                sticker->awardedTime = progress["at"].number();
                _model.stickerVos.push_back(sticker);
            }
        }
        // Sent once, after the whole list is built, and also when it is empty, so that listeners
        // can clear what they show.
        _eventBus.dispatchEvent(events::AStickerEvent(events::AStickerEvent::MODEL_UPDATED, {}, _event.machineID));
    }

private:
    const events::AStickerEvent& _event;
    const quests::models::QuestsModel& _quests;
    models::AchievementStickerModel& _model;
    EventDispatcher& _eventBus;
};

}  // namespace client::stickers::commands
