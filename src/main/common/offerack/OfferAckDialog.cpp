/*
 * Adds up a list of rewards, works out the balance to tell the player, and shows a row for each
 * reward. The first reward speaks for all about whether the coins are still to come, so a list
 * must not be empty and shouldn't mix the two kinds. initialise has to run before the first tick,
 * since it creates the list that tick uses.
 */
#include "main/common/offerack/OfferAckDialog.h"

#include "main/Core.h"
#include "main/data/PlayerData.h"
#include "main/data/UserManager.h"

namespace client::common::offerack {

using ui::dialogs::RowList;

namespace {

constexpr double ROW_WIDTH = 560;
constexpr double ROW_HEIGHT = 48;
constexpr double DESCRIPTION_WIDTH = 300;
// Limits the amount's text too. Of a row's 560, the description takes 300 and the date with its
// gap 126, which leaves 134 for the amount and its coin.
constexpr double DATE_WIDTH = 110;
constexpr std::size_t MOST_ROWS_SHOWN = 4;

}  // namespace

void OfferAckDialog::initialise() {
    enableDefaultClose();
    double total = 0;
    for (const OfferAck& reward : _rewards) total += static_cast<double>(reward->coinValue);
    const bool isFresh = _rewards.front()->awardedInSession;
    // With 1000 coins and rewards of 200 and 300, fresh rewards give 1500. If they were in the
    // balance from the start, it stays 1000, as adding them would count them twice.
    const double balance = Core::userManager->currentPlayer()->getCoins()->get() + (isFresh ? total : 0);
    const std::string message = Core::localString->loadCurrency(
        isFresh ? "Your coins balance will be {number} coins" : "Your coins balance is now {number} coins", balance);
    std::vector<RowList::Row> rows;
    for (const OfferAck& reward : _rewards) rows.push_back(createRow(*reward));
    _list = create<RowList>(rows, ROW_WIDTH, ROW_HEIGHT, MOST_ROWS_SHOWN);
    initTitleDialog(column(12, {_list, text(message, 20), mainButton(local("Ok"), closing())}),
                    Core::localString->loadCurrency("YOU HAVE RECEIVED {number} COINS!", total),
                    {.hasCloseButton = true});
}

RowList::Row OfferAckDialog::createRow(const OfferAckVO& reward) const {
    constexpr double SIZE = 18;
    const auto description = RowList::cell(_textureGroup, reward.description, SIZE, CREAM, DESCRIPTION_WIDTH);
    const std::string coins = Core::localString->calculateCurrency(static_cast<double>(reward.coinValue));
    const auto amount = row(5, {RowList::cell(_textureGroup, coins, SIZE, ACCENT, DATE_WIDTH),
                                themeHelper().picture("shop.tabPageCoins.Coin")});
    const auto date = RowList::cell(_textureGroup, reward.dateString, SIZE, CREAM, DATE_WIDTH);
    description->attachLeft();
    // Keeps the amount 16 clear of the date's column.
    amount->attachRight(DATE_WIDTH + 16);
    date->attachRight();
    return with(create<UIBox>(), {description, amount, date});
}

void OfferAckDialog::tick(double dt) {
    _list->tick(dt);
    TitleDialog::tick(dt);
}

}  // namespace client::common::offerack
