// Other games of the house, below the settings. There are none: the store's stand-in says so.
#include "server/Game.h"
#include "server/features/Features.h"

namespace server::features {

void addRecommendations(Game& game) {
    game.configuration.add([](Game& all, Player&, Value& configuration) {
        Value games = Value::object();
        for (const char* name : {"LuckyLagoon", "CastleOfCards", "MysticOrbs"}) {
            const std::string page = all.pageAddress("store/details?id=") + name;
            games.set(name, Value::object({{"clickUrl", page}}));
        }
        configuration.set("infoPanelCrossPromoApps", games);
    });
}

}  // namespace server::features
