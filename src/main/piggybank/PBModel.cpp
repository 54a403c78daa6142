/*
 * Keeps the player's piggy banks in step with the server and the clock. reset() builds the list
 * from the start-up configuration; spins and purchase replies then change the banks in place, and
 * updateCoolDown() runs on the tick signal while there are banks. Changes are told on the event
 * bus without naming the bank, so a listener has to read the model again. A pointer from
 * getAccount() holds only until the next reset().
 */
#include "main/piggybank/PBModel.h"

#include "main/app/events/AppEvent.h"
#include "main/piggybank/PBAccountEvent.h"

namespace client::piggybank {

namespace {

// A missing picture has to give an empty address and not the bare prefix, since PBPicture takes an
// empty one to mean that there is nothing to fetch.
std::string addressOf(const Value& picture, const std::string& pictures) {
    return picture.text().empty() ? "" : pictures + picture.text();
}

// currentTier() reads the index unchecked, so it is forced into the list: with 3 tiers, 7 becomes
// 2 and -1 becomes 0. The list must not be empty, or the upper bound would be -1, below the lower
// one, which std::clamp does not allow.
std::size_t tierOf(const Value& record, const PBAccountVO& account) {
    return std::clamp<std::int64_t>(record["tier"].whole(), 0, std::ssize(account.tiers) - 1);
}

// None without a tier: nobody could break it.
std::optional<PBAccountVO> readAccount(const std::string& id, const Value& record, const std::string& pictures) {
    const Value& theme = record["theme"];
    PBAccountVO account{.id = id,
                        .name = theme["name"].text(),
                        .iconUrl = addressOf(theme["iconUrl"], pictures),
                        .smashUrl = addressOf(theme["smashUrl"], pictures),
                        .balance = record["balance"].whole(),
                        .pbMendDate = record["pbMendDate"].whole()};
    for (const Value& tier : record["tiers"].items()) {
        account.tiers.push_back({std::make_shared<const StockKeepingUnit>(tier["pricePointToBreak"]),
                                 tier["startingCoins"].whole(), tier["coinCap"].whole()});
    }
    // Has to stay ahead of tierOf(), which needs at least one tier.
    if (account.tiers.empty()) return std::nullopt;
    account.currentTierIndex = tierOf(record, account);
    return account;
}

}  // namespace

PBModel::PBModel(const TimeManager& time, TickProvider& ticks, EventDispatcher& eventBus)
    : _time(time), _ticks(ticks), _eventBus(eventBus) {
    // An empty configuration names no pictures and no banks, so this clears the list and stops the
    // ticking.
    _eventBus.add(app::events::AppEvent::SOFT_RESET, this, [this] { reset({}); });
}

void PBModel::reset(const Value& vars) {
    _accounts.clear();
    const std::string pictures = vars["img_url"].text();
    if (!pictures.empty()) {
        for (const auto& [id, record] : vars["piggyBanks"].members()) {
            if (auto account = readAccount(id, record, pictures)) _accounts.push_back(std::move(*account));
        }
    }
    // Taking the old listener off first keeps a repeated reset() from leaving two of them.
    _ticks.tickSignal.removeOwner(*this);
    if (_accounts.empty()) return;
    updateCoolDown();
    _ticks.tickSignal.add(this, [this] { updateCoolDown(); });
}

const PBAccountVO* PBModel::getAccount(std::string_view id) const {
    const auto found = std::ranges::find(_accounts, id, &PBAccountVO::id);
    return found == _accounts.end() ? nullptr : &*found;
}

void PBModel::updateAccountBalance(std::string_view id, std::int64_t balance) {
    const auto account = std::ranges::find(_accounts, id, &PBAccountVO::id);
    // An unknown id or an unchanged balance raises no event.
    if (account == _accounts.end() || std::exchange(account->balance, balance) == balance) return;
    _eventBus.dispatchEvent(PBAccountEvent(PBAccountEvent::UPDATED));
}

void PBModel::updateAccounts(const Value& records) {
    if (!records.isObject()) return;
    for (PBAccountVO& account : _accounts) {
        const Value& record = records[account.id];
        // A bank that the reply does not name keeps its state, and one that only the reply knows
        // is not added.
        if (!record.isObject()) continue;
        account.currentTierIndex = tierOf(record, account);
        // The tier has to be set first: the startingCoins passed here are those of the new tier.
        account.balance = record["balance"].whole(account.currentTier().startingCoins);
        account.pbMendDate = record["pbMendDate"].whole();
    }
    // updateCoolDown() sends UPDATED itself if a flag has flipped, so listeners hear it once
    // either way.
    if (!updateCoolDown()) _eventBus.dispatchEvent(PBAccountEvent(PBAccountEvent::UPDATED));
}

bool PBModel::updateCoolDown() {
    bool hasChanged = false;
    bool hasEnded = false;
    for (PBAccountVO& account : _accounts) {
        // With a mend date of 100 the bank is being mended at 99 and whole at 100.
        const bool isMending = account.pbMendDate > _time.serverTimeSec();
        if (std::exchange(account.coolDown, isMending) == isMending) continue;
        hasChanged = true;
        hasEnded |= !isMending;
    }
    // Sent after the loop, so listeners find all flags settled, and one that resets the model does
    // not upset the iteration.
    if (hasEnded) _eventBus.dispatchEvent(PBAccountEvent(PBAccountEvent::COOL_DOWN_END));
    if (hasChanged) _eventBus.dispatchEvent(PBAccountEvent(PBAccountEvent::UPDATED));
    return hasChanged;
}

std::int64_t PBModel::secondsUntilMended() const {
    const PBAccountVO* const account = getAccount();
    return account ? std::max<std::int64_t>(0, account->pbMendDate - _time.serverTimeSec()) : 0;
}

// Takes all tiers and not just the current one, as updateAccounts() can move a bank to another. A
// price point that tiers share is listed again for each.
Skus PBModel::getInAppPurchasePricePoints() const {
    Skus all;
    for (const PBAccountVO& account : _accounts) {
        for (const PBTierVO& tier : account.tiers) all.push_back(tier.pricePointToBreak);
    }
    return all;
}

}  // namespace client::piggybank
