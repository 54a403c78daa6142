/*
 * Drives the tools for boxes, cards and stickers through console commands that the buttons call by
 * name. Some commands act locally and raise notifications on the event bus; others send a message
 * to the server and restart the game when the server accepts it. The sub system menu works
 * differently: it writes a profile name to a register, which makes its own group anew.
 */
#include "debug/groups/CardSystemGroups.h"

#include "main/Core.h"
#include "main/app/RtAppMain.h"
#include "main/chests/events/ChestNotificationStatusUpdatedEvent.h"
#include "main/net/GameRequestManager.h"
#include "main/quests/events/QuestNotificationEvent.h"
#include "main/quests/models/QuestsModel.h"

namespace debug::groups {

using client::chests::events::ChestNotificationStatusUpdatedEvent;
using client::quests::events::QuestNotificationEvent;
using client::quests::models::QuestsModel;

namespace {

constexpr const char* SHOWN_SYSTEM = "subcards_system";

struct System {
    const char* label;
    const char* profile;
};
constexpr System SYSTEMS[] = {
    {"Common", "quests_chests_stickers_profile"},
    {"Cards (Quests)", "quest_profile"},
    {"Prizes Boxes (Chests)", "chest_profile"},
    {"StickerPrizes (Stickers)", "sticker_profile"},
    {"StickerActionPrizes (AchievementStickers)", "achievementsticker_profile"},
};

using Fields = std::initializer_list<std::pair<std::string_view, Value>>;

void changeOnServer(const std::string& message, Fields fields = {}) {
    // Until the preload is over, a press sends nothing.
    if (!Core::app->isPreloaded()) return;
    // On success the restart loads the changed player; on failure the reason goes to the log and
    // the game runs on. The message is copied into the handler, as the answer comes after this
    // function has returned.
    Core::gameRequestManager->send(message, fields)
        .then(Core::app, [](const Value&) { Core::app->restart(true); })
        .otherwise(Core::app, [message](const Value& error) {
            Log::debug(typeid(ToolGroup), message, " fail : Reason: ", error);
        });
}

// What the buttons of the bars tell, until something in the game changes it.

void showBoxNews(bool canOpen, bool canStart) {
    Core::eventBus->dispatchEvent(ChestNotificationStatusUpdatedEvent(canOpen, canStart));
}

void showCardNews(bool canComplete) {
    using State = QuestsModel::HudNotification;
    // Stored before the event goes out, so that a listener which looks at the model finds the new
    // state.
    Core::injector->getInstance<QuestsModel>().hudNotificationState = canComplete ? State::COMPLETE : State::NO_NOTIF;
    Core::eventBus->dispatchEvent(
        QuestNotificationEvent(canComplete ? QuestNotificationEvent::SHOW : QuestNotificationEvent::HIDE));
}

Value idsOfCards() {
    Value ids = Value::list();
    for (const Quest& card : Core::injector->getInstance<QuestsModel>().quests) ids.push(card->id);
    return ids;
}

}  // namespace

CardSystemGroup::CardSystemGroup() {
    Console::set(SHOWN_SYSTEM, "Common");
    Console::addCommand("selectSubSystem", [](const Value& place) {
        // A place outside the table is drawn to its nearest end: 7 picks the last row, 4, and -1
        // the first.
        const System& system = SYSTEMS[std::clamp<std::int64_t>(place.whole(), 0, std::size(SYSTEMS) - 1)];
        Console::set("debug_profile", system.profile);  // makes this group anew
        // Has to follow the profile: the new group's constructor writes "Common" here, and the
        // chosen label must replace it.
        Console::set(SHOWN_SYSTEM, system.label);
    });
    ViewMenu& systems = menu({0, 0, 12}, "Select Sub System");
    for (std::size_t place = 0; place < std::size(SYSTEMS); ++place) {
        // The argument is the row's index in SYSTEMS, so the third row becomes selectSubSystem(2).
        systems.addItem(SYSTEMS[place].label, "selectSubSystem(" + std::to_string(place) + ")");
    }
    display({12, 0, 11}, SHOWN_SYSTEM);
}

ChestReadyGroup::ChestReadyGroup() {
    Console::addCommand("showOpenNotification", [](auto) { showBoxNews(true, false); });
    Console::addCommand("showStartNotification", [](auto) { showBoxNews(false, true); });
    Console::addCommand("hideNotifications", [](auto) { showBoxNews(false, false); });
    button({0, 0, 12}, "Show Prizebox 'Open' Notification", "showOpenNotification()");
    button({0, ROW, 12}, "Show Prizebox 'Start' Notification", "showStartNotification()");
    button({0, 2 * ROW, 12}, "Hide Prizebox Notifications", "hideNotifications()");
    int y = 3 * ROW;
    // Each name is at once the command, the label and the message to the server. It is copied into
    // the lambda, since the loop variable ends with each turn.
    for (const std::string message : {"clearChestTray", "setChestBakeTimesToPast", "fillChestTray"}) {
        Console::addCommand(message, [message](auto) { changeOnServer(message); });
        button({0, y, 12}, message, message + "()");
        y += ROW;
    }
}

QuestsGroup::QuestsGroup() {
    Console::addCommand("getQuestData", [](auto) { Core::app->restart(true); });  // each log-in brings the cards
    Console::addCommand("showQuestCompleteNotification", [](auto) { showCardNews(true); });
    Console::addCommand("hideQuestNotification", [](auto) { showCardNews(false); });
    button({0, 0, 8}, "Force getQuestData", "getQuestData()");
    button({0, ROW, 12}, "Show Card Completable 'Quest' Notification", "showQuestCompleteNotification()");
    button({0, 3 * ROW, 12}, "Hide 'Quest' Notification", "hideQuestNotification()");
}

StickerGroup::StickerGroup() {
    static constexpr const char* GIVE = "giveUserStickersRequiredForActiveQuests";
    Console::addCommand(GIVE, [](auto) {
        // Sends the ids of the cards the model holds at the press. The command below sends the
        // same message with an empty list and applyStickersToo set to 1.
        changeOnServer(GIVE, {{"questIds", idsOfCards()}, {"applyStickersToo", 0}});
    });
    Console::addCommand("giveAndApplyStickersForActiveQuests", [](auto) {
        changeOnServer(GIVE, {{"questIds", Value::list()}, {"applyStickersToo", 1}});
    });
    Console::addCommand("clearStickerInventory", [](auto) { changeOnServer("clearStickerInventory"); });
    int y = 0;
    for (const std::string command : {GIVE, "giveAndApplyStickersForActiveQuests", "clearStickerInventory"}) {
        button({0, y, 12}, command, command + "()");
        y += ROW;
    }
}

}  // namespace debug::groups
