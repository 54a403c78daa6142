// A complete set of prizes opens a box with a reward of one of six kinds. A video may double it once.
#include <algorithm>
#include <vector>

#include "server/features/Collections.h"
#include "server/features/DoubleXp.h"
#include "server/features/Features.h"
#include "server/features/Levels.h"
#include "server/features/PrizeSales.h"
#include "server/features/Videos.h"

namespace server::features {

namespace {

// The last that a player had.
struct SetReward {
    static constexpr std::string_view KEY = "setReward";

    std::string type;
    std::int64_t amount = 0;
    int machine = 0;
    // Goes out as `allowDoubleUp`. The first request to double clears it.
    bool canDouble = false;

    void fields(auto&& field) {
        field("type", type);
        field("amount", amount);
        field("machine", machine);
        field("canDouble", canDouble);
    }
};

// `amount` is asked once, at the draw. `pay` runs when the box opens and again for the doubling,
// so it must work from the stored reward alone: the set is gone by then.
struct RewardKind {
    const char* type;
    const char* member;  // of the reply, for what `pay` gives
    int weight;
    std::int64_t (*amount)(Game& game, Player& player, const CompleteSet& set);  // 0 if it can't be this kind now
    Value (*pay)(Game& game, Player& player, const SetReward& reward);
};

std::int64_t coinsInBox(Game&, Player&, const CompleteSet& set) {
    return set.progress.atHisBets(set.tier.coinsForSet);
}

Value addCoins(Game&, Player& player, const SetReward& reward) {
    player.coins.add(reward.amount);
    return reward.amount;
}

// After the last set the tier rises while they would still be flying, and the client would count them to the next.
std::int64_t prizesInBox(Game&, Player&, const CompleteSet& set) {
    return set.isLast ? 0 : economy::PRIZES_IN_SET_BOX;
}

Value addPrizes(Game& game, Player& player, const SetReward& reward) {
    return toValue(awardPrizes(game, player, game.catalogue.at(reward.machine), int(reward.amount)));
}

std::int64_t boostInBox(Game&, Player&, const CompleteSet&) {
    return economy::XP_MINUTES_IN_SET_BOX;
}

Value addBoost(Game&, Player& player, const SetReward& reward) {
    // The amount stays in minutes for the reply; 10 of them are added here as 600.
    player.record<DoubleXp>().add(reward.amount * 60);
    return reward.amount;
}

// Only a spin can raise the level.
std::int64_t roomInLevel(const Player& player) {
    // One point short of the level's end: with a span of 1000 and 400 points there is room for
    // 599, which leaves the player at 999.
    return Level::at(player.level).span - 1 - player.xp;
}

std::int64_t experienceInBox(Game&, Player& player, const CompleteSet& set) {
    // A room of 599 allows 299 at most, and twice that is 598. With a room of 0 or 1 the half is
    // 0, and this kind drops out of the draw.
    return std::min(set.progress.atHisBets(economy::XP_IN_SET_BOX), roomInLevel(player) / 2);  // with room to double it
}

Value addExperience(Game&, Player& player, const SetReward& reward) {
    // Measured again, because the player may have gained points between the box and its doubling.
    // The reply names what was really added, which can be less than the amount.
    const std::int64_t added = std::min(reward.amount, roomInLevel(player));
    player.xp += added;
    return added;
}

std::int64_t levelCoinsInBox(Game&, Player& player, const CompleteSet&) {
    // A multiplier above 1 is still in force, and a second box must not pile another on it.
    return player.record<LevelCoins>().multiplier > 1 ? 0 : economy::LEVEL_COINS_IN_SET_BOX;
}

Value multiplyLevelCoins(Game&, Player& player, const SetReward& reward) {
    // Doubling multiplies once more: with an amount of 2, a multiplier of 1 becomes 2 with the box
    // and 4 with the video, if nothing changes it in between.
    player.record<LevelCoins>().multiplier *= reward.amount;
    return reward.amount;
}

std::int64_t dealInBox(Game& game, Player&, const CompleteSet&) {
    // The amount stands for the deal itself: `offerDeal` and `payReward` turn it back into one
    // with `dealOf`.
    return timesOf(game.chance.among(economy::PRIZE_DEALS));
}

Value offerDeal(Game&, Player& player, const SetReward& reward) {
    player.record<PrizeSales>().deals.push_back(dealOf(reward.amount).id);
    return reward.amount;
}

constexpr const char* DEAL = "iap";
// The weights add up to 100, so they are percentages while every kind is possible. After the last
// set the prizes drop out, and coins come in 50 of 80 draws.
constexpr RewardKind REWARD_KINDS[] = {
    {"coins", "addedCredits", 50, coinsInBox, addCoins},
    {"prizeSymbols", "addedPrizes", 20, prizesInBox, addPrizes},
    {"doubleXp", "addedXPMins", 10, boostInBox, addBoost},
    {"xp", "addedXP", 10, experienceInBox, addExperience},
    {"nextLevelUpCoinsMultiplier", "value", 5, levelCoinsInBox, multiplyLevelCoins},
    {DEAL, "saleMultiplier", 5, dealInBox, offerDeal},
};

// Kinds whose amount is 0 or less take no part. A wanted kind is returned as soon as it is
// reached; if it isn't possible now, the draw goes on among all that are.
SetReward drawReward(Game& game, Player& player, const CompleteSet& set, std::string_view wanted) {
    struct Possible {
        SetReward reward;
        int weight;
    };
    std::vector<Possible> possible;
    for (const RewardKind& kind : REWARD_KINDS) {
        const std::int64_t amount = kind.amount(game, player, set);
        if (amount <= 0) continue;
        possible.push_back({{kind.type, amount, set.machine.id, kind.type != DEAL}, kind.weight});
        if (kind.type == wanted) return possible.back().reward;
    }
    return game.chance.weighted(possible).reward;
}

Value payReward(Game& game, Player& player, const SetReward& reward) {
    // The stored type must be a name in the table, since the result is used without a check.
    // Renaming a kind would strand the rewards that players still have on record.
    const RewardKind& kind = *std::ranges::find(REWARD_KINDS, std::string_view(reward.type), &RewardKind::type);
    Value prize = Value::object({{"type", reward.type}, {"allowDoubleUp", reward.canDouble}});
    prize.set(kind.member, kind.pay(game, player, reward));
    if (reward.type == DEAL) prize.set("iapId", dealOf(reward.amount).id);
    return Value::object({{"prizes", Value::list({prize})}});
}

Value openSetBox(Game& game, Player& player, const Value& message) {
    const CompleteSet set = collectSet(game, player, message);
    const std::string wanted = player.isStaff ? message["forcedType"].text() : std::string();
    // The new reward is stored before it is paid, for the doubling to find. It replaces the
    // previous one, along with any doubling still open there.
    return payReward(game, player, player.record<SetReward>() = drawReward(game, player, set, wanted));
}

// The client asks after the video, or before it, and reports the video as one that pays nothing: so it is counted here.
Value doubleReward(Game& game, Player& player, const Value& message) {
    SetReward& reward = player.record<SetReward>();
    const std::string video = "set-" + keyOf(player.session) + "-" + keyOf(message["req"].whole());
    // The flag is cleared first, so a repeated request counts no video and gets an empty list. The
    // second payment therefore also tells the client that no further doubling is allowed.
    const bool isDue = std::exchange(reward.canDouble, false) && countVideo(game, player, video);
    return isDue ? payReward(game, player, reward) : Value::object({{"prizes", Value::list()}});
}

}  // namespace

void addSetBoxes(Game& game) {
    game.messages.add("collectSymbolReward", openSetBox);
    game.messages.add("doubleUpMysteryBox", doubleReward);
}

}  // namespace server::features
