// Whoever has lost on a machine may buy back what he lost there. The client shows the loss that it was told last; what
// the purchase brings is the server's own figure.
#include "server/features/Recoup.h"
#include "server/features/Features.h"
#include "server/features/Purchases.h"

namespace server::features {

namespace {

// From which the price at that place is for a loss.
std::int64_t lossFrom(Game& game, Player& player, std::size_t place) {
    return scaledCoins(game, player, economy::RECOUP_LOSSES[place]);
}

void count(Game&, Player& player, const Spin& spin, Value&) {
    const slots::Outcome& outcome = spin.outcome;
    Loss& loss = player.record<Loss>();
    loss.coins += (outcome.isFree ? 0 : outcome.totalBet) - outcome.win - outcome.bag;
    loss.lastBet = outcome.totalBet;
}

// The client offers it to whoever can't pay a bet, and on the way home. There it must not come on the first evening,
// nor twice a day.
std::int64_t offeredLoss(Game& game, Player& player) {
    if (!game.surprises.contains(Surprise::BARGAINS)) return 0;
    const Loss& loss = player.record<Loss>();
    const bool isBroke = player.coins < loss.lastBet;
    if (!isBroke && (player.session == 1 || loss.offeredDay == game.clock.today())) return 0;
    return std::clamp<std::int64_t>(loss.coins, 0, lossFrom(game, player, std::size(economy::RECOUP_PACKS)));
}

void openMachine(Game& game, Player& player, const Machine&, Value&) {
    const bool wasOffered = offeredLoss(game, player) >= lossFrom(game, player, 0);
    Loss& loss = player.record<Loss>();
    if (wasOffered) loss.offeredDay = game.clock.today();
    loss.coins = 0;
}

void noteOrder(Game&, Player& player, const Value& order) {
    const economy::Product* product = findProduct(order["sku"].text());
    if (!product || !placeIn(economy::RECOUP_PACKS, *product)) return;
    Loss& loss = player.record<Loss>();
    if (order["cancelled"].whole() == 1) {
        loss.atOrder.reset();
    } else {
        loss.atOrder = loss.coins;
    }
}

// Never less than the price was for, nor more.
void payBack(Game& game, Player& player, const economy::Product& product, Value& reply) {
    const auto place = placeIn(economy::RECOUP_PACKS, product);
    if (!place) return;
    Loss& loss = player.record<Loss>();
    const std::int64_t lost = loss.atOrder.value_or(loss.coins);
    payCoins(player, std::clamp(lost, lossFrom(game, player, *place), lossFrom(game, player, *place + 1)), reply);
    loss.coins = 0;
    loss.atOrder.reset();
}

void configureRecoup(Game& game, Player& player, Value& configuration) {
    if (!game.surprises.contains(Surprise::BARGAINS)) return;
    Value prices = pricePointsOf(game, player, economy::RECOUP_PACKS);
    for (std::size_t place = 0; place < prices.size(); ++place) {
        Value price = prices[place];
        price.set("ryl", lossFrom(game, player, place));
    }
    configuration.set("ryl_price_points", prices);
}

// The client reads a missing number as NaN.
void tellLoss(Game& game, Player& player, Value& udata) {
    udata.set("rylc", offeredLoss(game, player));
}

}  // namespace

void addRecoup(Game& game) {
    game.configuration.add(configureRecoup);
    game.userData.add(tellLoss);
    game.atMachineOpening.add(openMachine);
    game.afterSpin.add(count);
    game.atOrder.add(noteOrder);
    game.afterPurchase.add(payBack);
}

}  // namespace server::features
