#include <string>
#include <vector>

#include "server/Game.h"
#include "server/features/Features.h"
#include "server/features/QuestCards.h"
#include "server/features/Recoup.h"

namespace server::features {

namespace {

constexpr int MAX_PICKS = 5;
constexpr std::size_t KEPT_CARDS = 6;
constexpr int SUITS = 4;

// The client is told the result of each pick beforehand, as a quarter: it wins on a colour in the upper two, and on a
// suit in the highest.
struct Gamble {
    static constexpr std::string_view KEY = "gamble";

    std::int64_t stake = 0;
    std::vector<int> quarters;       // of the picks that are still on offer
    std::vector<std::string> cards;  // newest first

    void fields(auto&& field) {
        field("stake", stake);
        field("quarters", quarters);
        field("cards", cards);
    }
};

// The client's button looks for nothing else that the spin may still have to show.
bool isPlainWin(const slots::Outcome& spin) {
    return spin.win > 0 && !spin.isFree && spin.freeSpinsWon == 0 && !spin.hasBonus && spin.bag == 0 && !spin.respin &&
           !spin.hasPrize && !spin.hasFiveInARow();
}

void endGamble(Game&, Player& player) {
    player.record<Gamble>().quarters.clear();
}

void offerGamble(Game& game, Player& player, const Spin& spin, Value& reply) {
    endGamble(game, player);
    if (!isPlainWin(spin.outcome)) return;
    Gamble& gamble = player.record<Gamble>();
    gamble.stake = spin.outcome.win;
    Value results = Value::list();
    for (int pick = 0; pick < MAX_PICKS; ++pick) {
        gamble.quarters.push_back(game.chance.below(SUITS));
        results.push((gamble.quarters.back() + 0.5) / SUITS);
    }
    reply.set("doubleYourWin", Value::object({{"results", results}}));
}

void keepCard(Gamble& gamble, const std::string& card) {
    if (card != "c" && card != "d" && card != "h" && card != "s") return;
    gamble.cards.insert(gamble.cards.begin(), card);
    if (gamble.cards.size() > KEPT_CARDS) gamble.cards.pop_back();
}

// Each pick is settled at once, so a player who is cut off keeps what he has won.
Value settlePick(Game& game, Player& player, const Value& message) {
    Gamble& gamble = player.record<Gamble>();
    const std::int64_t factor = message["gamble"].whole();
    if (gamble.quarters.empty() || (factor != 2 && factor != SUITS)) {
        throw Refusal("MSG_BAD_REQUEST", "No such pick is on offer");
    }
    const bool isWon = gamble.quarters.front() >= SUITS - SUITS / factor;
    gamble.quarters.erase(gamble.quarters.begin());
    keepCard(gamble, message["cardId"].text());
    std::int64_t& lost = player.record<Loss>().coins;
    player.coins.spend(gamble.stake);
    lost += gamble.stake;
    gamble.stake *= isWon ? factor : 0;
    player.coins.add(gamble.stake);
    lost -= gamble.stake;
    if (!isWon) endGamble(game, player);
    countGamble(game, player, isWon);
    return {};
}

Value closeGamble(Game& game, Player& player, const Value&) {
    endGamble(game, player);
    Value reply = Value::object();
    tellAchievements(player, reply);
    return reply;
}

void configureGamble(Game&, Player& player, Value& configuration) {
    const Value cards = toValue(player.record<Gamble>().cards);
    configuration.set("doubleYourWin",
                      Value::object({{"isEnabled", true}, {"maxIterations", MAX_PICKS}, {"previousCards", cards}}));
}

}  // namespace

void addGamble(Game& game) {
    game.messages.add("doubleYourWinCardPicked", settlePick);
    game.messages.add("closeDoubleYourWin", closeGamble);
    game.configuration.add(configureGamble);
    game.atLogIn.add(endGamble);
    game.afterSpin.add(offerGamble);
}

}  // namespace server::features
