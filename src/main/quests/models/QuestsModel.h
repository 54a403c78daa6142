#pragma once
#include <set>

#include "main/quests/vos/QuestVO.h"

namespace client::quests::models {

// The player's quest cards, and the library of all stickers. It lives as long as the program.
class QuestsModel {
public:
    enum class HudNotification { NONE, NO_NOTIF, COMPLETE };

    Quest getQuestByID(int id) const;     // null if he has no such card
    int getQuestIndexById(int id) const;  // -1 then
    Quests getQuestsByType(int type) const;
    Quest getTutorialQuest() const;
    const StickerLibraryItemVO* getLibraryStickerById(std::string_view stickerId) const;  // until the next log-in

    void reset() { pendingOpenChestRequestsCounter = 0; }

    Quests quests;  // those that are open now, as they stand in the list
    StickerLibrary stickerLibrary;
    std::vector<std::int64_t> expireTimes;     // by type: when the next such cards come, in server seconds; -1: unknown
    std::int64_t lastCardReplacementDate = 0;  // in server seconds
    bool canReplaceCard = false;
    std::set<int> disabledQuestMachineIds;  // this version of the program has no pictures of them

    // The badge on the HUD's button of cards
    HudNotification hudNotificationState = HudNotification::NONE;
    int previousInvStickerCount = 0;
    bool suppressQuestHudNotification = false;

    // What the reply to a finished card brought, until its reward has been collected.
    Value pendingUserQuestData;
    Value pendingRewardObj;
    int pendingOpenChestRequestsCounter = 0;  // under way
};

}  // namespace client::quests::models
