/*
 * Works out afresh at each run whether the button shows its hint, from the stickers held, the
 * cards, the chest tray and the tutorial. The result goes into the model and out as an event. The
 * flag that keeps the button silent is never set here, only lifted.
 */
#pragma once
#include "main/chests/models/ChestsModel.h"
#include "main/cheststutorial/models/ChestTutorialModel.h"
#include "main/quests/events/QuestNotificationEvent.h"
#include "main/quests/helpers/QuestStickerHelper.h"
#include "main/quests/models/QuestsModel.h"
#include "main/shop/models/ShopModel.h"

namespace client::quests::commands {

// Decides whether the button of goals tells of a card that can be filled. Once the player has looked at his goals, it
// is silent until his stickers change.
class QuestHudNotificationUpdateCommand : public Command {
public:
    QuestHudNotificationUpdateCommand(models::QuestsModel& model, const ShopModel& shop, const ChestsModel& chests,
                                      const ChestTutorialModel& tutorial, EventDispatcher& eventBus)
        : _model(model), _shop(shop), _chests(chests), _tutorial(tutorial), _eventBus(eventBus) {}

    void execute() override {
        using events::QuestNotificationEvent;
        using HudNotification = models::QuestsModel::HudNotification;
        int held = 0;
        for (const Sticker& sticker : _shop.availableStickers) held += sticker->num;
        // Stores the new total and compares it with the old one in a single step. From 5 to 6, or
        // from 5 to 4, the silence is lifted, and since this comes before isSilent is read, it
        // counts in the same run.
        if (std::exchange(_model.previousInvStickerCount, held) != held) _model.suppressQuestHudNotification = false;
        const bool canComplete = std::ranges::any_of(_model.quests, [this](const Quest& card) {
            // Each card is held against the whole stock on its own; one that can be filled is
            // enough.
            return QuestStickerHelper::allStickersCanBeApplied(*card, _shop.availableStickers);
        });
        const bool isSilent = _model.suppressQuestHudNotification || _chests.isTrayOpen || _tutorial.stagesActive();
        const bool shows = canComplete && !isSilent;
        // Written before the event goes out, so that a listener that reads the model finds the new
        // state. HIDE is sent even if nothing was shown, so listeners must bear repeats.
        _model.hudNotificationState = shows ? HudNotification::COMPLETE : HudNotification::NO_NOTIF;
        _eventBus.dispatchEvent(
            QuestNotificationEvent(shows ? QuestNotificationEvent::SHOW : QuestNotificationEvent::HIDE));
    }

private:
    models::QuestsModel& _model;
    const ShopModel& _shop;
    const ChestsModel& _chests;
    const ChestTutorialModel& _tutorial;
    EventDispatcher& _eventBus;
};

}  // namespace client::quests::commands
