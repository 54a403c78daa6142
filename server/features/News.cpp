/*
 * Puts one news item, in the player's language, into his configuration. addNews registers
 * configureNews, which runs for each configuration made and sets the number of released machines
 * into the French or the English text. Nothing is kept between calls, so the number follows the
 * catalogue by itself.
 */
#include <algorithm>

#include "server/features/Features.h"
#include "server/features/Language.h"
#include "server/features/Lobby.h"

namespace server::features {

namespace {

// Counts by isReleased and not by the catalogue's size, so that the text does not promise a
// machine that is still closed.
int machinesOpen(const Game& game) {
    return int(
        std::ranges::count_if(game.catalogue.all(), [&](const auto& each) { return isReleased(game, each.second); }));
}

void configureNews(Game& game, Player& player, Value& configuration) {
    const Language& language = player.record<Language>();
    const std::string machines = keyOf(machinesOpen(game));
    // Being a std::string, the number turns the literals around it into one string in either
    // branch, which gives both sides of the conditional the same type.
    const std::string content =
        language.isFrench()
            ? "Trois machines font peau neuve\u00a0: Emerald Glen parmi la bruyère, Amber Savanna au grand soleil et "
              "Lantern Bazaar à l’heure bleue.\n\n"
              "Les jackpots repartent de plus haut, et Pearl Pirates paie plus souvent.\n\n"
              "Le salon compte " +
                  machines +
                  " machines\u00a0: montez de niveau, ou prenez vos clés. Les pièces ne servent qu’au jeu\u00a0: ici, "
                  "on ne gagne pas d’argent."
            : "Three machines shine anew: Emerald Glen in the heather, Amber Savanna in the midday sun, and Lantern "
              "Bazaar at the blue hour.\n\n"
              "Jackpots start higher, and Pearl Pirates pays more often.\n\n"
              "The salon has " +
                  machines +
                  " machines: rise in level, or use your keys. The coins are for play alone: no money can be won here.";
    configuration.set("appNews", Value::list({Value::object({{"title", language.choose("NEWS", "NOUVEAUTÉS")},
                                                             {"content", content},
                                                             {"buttons", Value::list({"vip"})},
                                                             {"showOnStartup", false}})}));
}

}  // namespace

void addNews(Game& game) {
    game.configuration.add(configureNews);
}

}  // namespace server::features
