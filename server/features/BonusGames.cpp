#include <optional>
#include <vector>

#include "server/Game.h"
#include "server/bonus/Script.h"
#include "server/features/Features.h"
#include "server/features/Recoup.h"
#include "server/features/SpinResult.h"
#include "server/features/Spins.h"

namespace server::features {

namespace {

constexpr std::size_t MAX_UNPAID = 10;

// A bonus game, drawn whole at the spin that won it.
struct Bonus {
    std::int64_t number = 0;
    int machine = 0;
    std::int64_t win = 0;
    Value result;
    std::int64_t progress = 0;  // as last reported, and never more than the win

    void fields(auto&& field) {
        field("number", number);
        field("machine", machine);
        field("win", win);
        field("result", result);
        field("progress", progress);
    }
};

// A player who leaves in mid-spin never starts that bonus, and may win another: so there can be several.
struct Bonuses {
    static constexpr std::string_view KEY = "bonuses";

    std::vector<Bonus> unpaid;  // oldest first
    std::int64_t won = 0;       // numbers them, from 1
    // For the oldest, which made room. Paid at the next log-in: until then the client counts by itself.
    std::int64_t owed = 0;
    // In this session. They keep their number once it is paid, so that a second collect finds nothing.
    std::optional<std::int64_t> offered;
    std::optional<std::int64_t> handedOut;

    Bonus* find(std::optional<std::int64_t> number) {
        const auto found = std::ranges::find(unpaid, number.value_or(0), &Bonus::number);
        return found == unpaid.end() ? nullptr : &*found;
    }
    Bonus* newestOf(std::int64_t machine) {
        const auto found = std::ranges::find(unpaid.rbegin(), unpaid.rend(), machine, &Bonus::machine);
        return found == unpaid.rend() ? nullptr : &*found;
    }

    void fields(auto&& field) {
        field("unpaid", unpaid);
        field("won", won);
        field("owed", owed);
        field("offered", offered);
        field("handedOut", handedOut);
    }
};

void drawBonus(Game& game, Player& player, const Spin& spin, Value&) {
    if (!spin.outcome.hasBonus) return;
    const slots::BonusRules& rules = *spin.machine.tables.bonus;
    const bonus::Script& script = bonus::Script::named(rules.script);
    auto [points, result] = script.draw(rules.prizes, spin.machine.tables.lineCount(), game.chance);
    script.addCoins(result, spin.outcome.lineBet);
    const std::int64_t win = points * spin.outcome.lineBet;
    result.set("winAmount", win);
    result.set("betAmount", spin.outcome.lineBet);
    setGrades(result, slots::gradeOf(win, spin.outcome.totalBet));
    Bonuses& bonuses = player.record<Bonuses>();
    bonuses.unpaid.push_back({++bonuses.won, spin.machine.id, win, result});
    if (bonuses.unpaid.size() > MAX_UNPAID) {
        bonuses.owed += bonuses.unpaid.front().win;
        bonuses.unpaid.erase(bonuses.unpaid.begin());
    }
}

// The client offers no bonus that is worth nothing, which would stand before the others for ever.
void settleBonuses(Game&, Player& player) {
    Bonuses& bonuses = player.record<Bonuses>();
    player.coins.add(std::exchange(bonuses.owed, 0));
    std::erase_if(bonuses.unpaid, [](const Bonus& bonus) { return bonus.win == 0; });
    bonuses.offered = bonuses.unpaid.empty() ? std::nullopt : std::optional(bonuses.unpaid.front().number);
    bonuses.handedOut.reset();
}

void tellOfferedBonus(Game&, Player& player, Value& udata) {
    Bonuses& bonuses = player.record<Bonuses>();
    const Bonus* bonus = bonuses.find(bonuses.offered);
    if (!bonus) return;
    udata.set("pbg", 1);
    udata.set("bm", bonus->machine);
    udata.set("bp", bonus->progress);
}

Value handOutBonus(Game&, Player& player, const Value& message) {
    Bonuses& bonuses = player.record<Bonuses>();
    const std::int64_t machine = message["sm"].whole();
    const Bonus* bonus = message["crashCollect"].flag() ? bonuses.find(bonuses.offered) : bonuses.newestOf(machine);
    if (!bonus || bonus->machine != machine) throw Refusal("MSG_NO_BONUS_GAME");
    bonuses.handedOut = bonus->number;
    return Value::object({{"result", bonus->result}});
}

Value noteBonusProgress(Game&, Player& player, const Value& message) {
    Bonuses& bonuses = player.record<Bonuses>();
    if (Bonus* bonus = bonuses.find(bonuses.handedOut)) {
        bonus->progress = std::clamp<std::int64_t>(message["bp"].whole(), 0, bonus->win);
    }
    return {};
}

Value payBonus(Player& player, std::optional<std::int64_t> number, std::int64_t Bonus::*amount) {
    Bonuses& bonuses = player.record<Bonuses>();
    const Bonus* bonus = bonuses.find(number);
    if (!bonus) return Value::object({{"success", false}});
    const std::int64_t coins = bonus->*amount;
    player.coins.add(coins);
    player.record<Loss>().coins -= coins;
    auto& rounds = player.record<Spins>().freeSpins;
    if (const auto round = rounds.find(bonus->machine); round != rounds.end()) round->second.won += coins;
    std::erase_if(bonuses.unpaid, [&](const Bonus& other) { return other.number == number; });
    return Value::object({{"success", true}});
}

// Who has opened it since the start has played it whole. Who has not takes what it had brought when it was cut off.
Value collectBonus(Game&, Player& player, const Value&) {
    const Bonuses& bonuses = player.record<Bonuses>();
    return bonuses.handedOut ? payBonus(player, bonuses.handedOut, &Bonus::win)
                             : payBonus(player, bonuses.offered, &Bonus::progress);
}

Value tellCompensation(Game&, Player& player, const Value&) {
    Bonuses& bonuses = player.record<Bonuses>();
    const Bonus* bonus = bonuses.find(bonuses.offered);
    return bonus ? Value::object({{"bcomp", bonus->win}}) : Value();
}

Value compensateBonus(Game&, Player& player, const Value&) {
    return payBonus(player, player.record<Bonuses>().offered, &Bonus::win);
}

}  // namespace

void addBonusGames(Game& game) {
    game.messages.add("bonusGame", handOutBonus);
    game.messages.add("bonusGameProgress", noteBonusProgress);
    game.messages.add("bonusGameCollect", collectBonus);
    game.messages.add("bonusGameCompensationAmount", tellCompensation, Messages::UserData::LEFT_OUT);
    game.messages.add("bonusGameCompensation", compensateBonus);
    game.atLogIn.add(settleBonuses);
    game.afterSpin.add(drawBonus);
    game.userData.add(tellOfferedBonus);
}

}  // namespace server::features
