#include <algorithm>

#include "server/features/Features.h"
#include "server/features/Language.h"
#include "server/features/Lobby.h"

namespace server::features {

namespace {

int machinesOpen(const Game& game) {
    return int(
        std::ranges::count_if(game.catalogue.all(), [&](const auto& each) { return isReleased(game, each.second); }));
}

void configureNews(Game& game, Player& player, Value& configuration) {
    const Language& language = player.record<Language>();
    const std::string machines = keyOf(machinesOpen(game));
    const std::string content =
        language.isFrench() ? "Le salon compte " + machines +
                                  " machines, chacune avec son décor, sa musique et ses surprises.\n\n"
                                  "Elles s’ouvrent à mesure que vous montez de niveau, ou plus tôt avec vos clés.\n\n"
                                  "Les pièces ne servent qu’au jeu : ici, on ne gagne pas d’argent."
                            : "The salon has " + machines +
                                  " machines, each with a look, a tune and surprises of its own.\n\n"
                                  "They open as you rise in level, or sooner with your keys.\n\n"
                                  "The coins are for play alone: no money can be won here.";
    configuration.set("appNews", Value::list({Value::object({{"title", language.choose("NEWS", "NOUVELLES")},
                                                             {"content", content},
                                                             {"buttons", Value::list({"vip"})},
                                                             {"showOnStartup", false}})}));
}

}  // namespace

void addNews(Game& game) {
    game.configuration.add(configureNews);
}

}  // namespace server::features
