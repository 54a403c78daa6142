// What a log-in brings, into the player's data and the catalogue.
#include "Vocabulary.h"
#include "main/Core.h"
#include "main/app/PlayerLoad.h"
#include "main/common/machines/MachinesModelDataEvent.h"
#include "main/data/CollectionUserProgress.h"
#include "main/data/InitDataEvent.h"
#include "main/data/UserInfoEvent.h"
#include "main/data/UserManager.h"

namespace client {

// Requires a user at Core::userData, so the log-in comes first.
void loadPlayer(const app::PlayerLoad& load) {
    PlayerData& player = Core::userData->getPlayerData();
    player.parseData(load.user, load.initData);
    // parseData() has just made a new coins object, so this listener has to be added after it, and
    // again at each log-in.
    player.getCoins()->signalUpdated().add(&player, [](const ActiveNumber& coins) {
        // A negative amount brings its own sign: -50 is logged as (-50), 50 as (+50).
        const std::string sign = coins.getDelta() < 0 ? "" : "+";
        Log::debug(typeid(PlayerData), "Coin: " + base::number::toText(coins.get()) + " (" + sign +
                                           base::number::toText(coins.getDelta()) + ")");
    });
    player.getXpc()->set(load.user["xpc"].number());
    // Sent once the player is filled, so that listeners can read his numbers.
    Core::eventBus->dispatchEvent(data::UserInfoEvent(load.user));
    Core::eventBus->dispatchEvent(data::InitDataEvent(load.initData));
}

void loadCatalogue(const app::PlayerLoad& load) {
    using common::machines::MachinesModelDataEvent;
    Core::eventBus->dispatchEvent(MachinesModelDataEvent(MachinesModelDataEvent::SERVER_DATA_LOADED,
                                                         load.initData["machines"], load.user["pfs"]));
    // One source is taken whole, without merging: load.vars serves only if the start data has no
    // collections.
    const Value& collections = (load.initData["collections"].isMissing() ? load.vars : load.initData)["collections"];
    Core::collectionData->initData(collections);
    Core::collectionUserProgress->initData(collections["userProgress"]);
}

}  // namespace client
