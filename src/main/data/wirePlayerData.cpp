/*
 * Registers the classes that hold the player's data as singles, and binds PlayerLeveledUpCommand
 * to the LEVEL_UP event.
 */
#include "Vocabulary.h"
#include "main/data/CollectionUserProgress.h"
#include "main/data/UserManager.h"
#include "main/leveling/PlayerLeveledUpCommand.h"

namespace client {

void wirePlayerData(Wiring& w) {
    w.single<UserManager>();
    w.single<data::CollectionData>();
    w.single<data::CollectionUserProgress>();
    w.on<leveling::PlayerLeveledUpCommand>(leveling::PlayerLevelingEvent::LEVEL_UP);
}

}  // namespace client
