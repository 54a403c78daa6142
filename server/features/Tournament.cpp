// The daily tournament: large wins of paid spins score, against computer players, in groups of one stage. A day is
// settled at the player's next request, however much later that is.
#include "server/features/Tournament.h"

#include <algorithm>
#include <functional>
#include <optional>

#include "base/Text.h"
#include "server/features/Features.h"
#include "server/features/Profiles.h"
#include "server/features/Purchases.h"
#include "server/features/TournamentRivals.h"
#include "server/features/Tutorial.h"

namespace server::features {

namespace {

constexpr int POLL_SECONDS_AFTER_END = 5;
constexpr int SESSIONS_TO_BOARD = 3;  // At the first machine of each third the board opens by itself, if he is on it.
constexpr int MAX_OTHERS = 20;        // players among the computer players of the global board

// How a day ended for a player, until he has claimed or read it.
struct Result {
    TournamentRound round;
    int rank = 0;
    TournamentPrize prize;
    std::int64_t score = 0;
    bool isRead = false;  // and brings nothing, unless the clock was ahead

    bool hasPrize() const { return prize.coins + prize.gems + prize.poolCoins > 0; }
    // A prize can be claimed on its own day and the next: one of day 100 is still good on day 101,
    // and too late on day 102.
    bool isClaimable(const Clock& clock) const { return hasPrize() && clock.today() <= round.period + 1; }

    void fields(auto&& field) {
        field("round", round);
        field("rank", rank);
        field("prize", prize);
        field("score", score);
        field("isRead", isRead);
    }
};

// The stage lasts from day to day, while round and score belong to one day and are emptied when it
// is settled. The settled day moves to `result`, and what was there moves to `replaced`, from
// where reopenDay can fetch it back.
struct Tournament {
    static constexpr std::string_view KEY = "tournament";

    TournamentStage stage;
    TournamentRound round;  // today's, once he has scored
    std::int64_t score = 0;
    int toldRank = 0;  // the last that the client has heard of
    std::optional<Result> result;
    std::optional<Result> replaced;  // the one before

    // An empty round has period 0, so resetting the round is what makes the player leave.
    bool hasJoined() const { return round.period > 0; }

    void fields(auto&& field) {
        field("step", stage.step);
        field("round", round);
        field("score", score);
        field("toldRank", toldRank);
        field("result", result);
        field("replaced", replaced);
    }
};

std::string naidOf(const Player& player) {
    return keyOf(player.id);
}

std::int64_t poolOf(const TournamentStage& stage, std::int64_t seconds) {
    // The pool grows evenly with the seconds and doubles with each tier: a base of 1000 that grows
    // by 2 a second holds 1120 after a minute, and 4480 at tier index 2.
    return (economy::POOL_COINS + economy::POOL_GROWTH * seconds) << stage.tierIndex();
}

std::int64_t secondsOfToday(const Clock& clock) {
    return clock.now() - clock.today() * Clock::DAY;
}

int rankAt(const Tournament& tournament, std::int64_t seconds) {
    const std::vector<TournamentRival> rivals = rivalsIn(tournament.round, seconds);
    // Only the first rivals, one fewer than the group's size, are in the player's group; the last
    // place is his own. rivalsIn must give at least that many.
    const auto group = rivals.begin() + economy::TOURNAMENT_GROUP - 1;
    // A rival with an equal score stands ahead: against 900, 500 and 500, a player with 500 is
    // fourth.
    return 1 + int(std::count_if(rivals.begin(), group,
                                 [&](const TournamentRival& rival) { return rival.score >= tournament.score; }));
}

// The clock was ahead as the day was settled: it goes on.
void reopenDay(Tournament& tournament) {
    // The inner exchange empties `replaced`, the outer one puts what it held back into `result`
    // and hands out the result that is to be undone. There must be a result, which the caller has
    // checked.
    const Result result = *std::exchange(tournament.result, std::exchange(tournament.replaced, std::nullopt));
    // The stage goes back to the one played, which undoes the rise or fall of the settlement.
    tournament.stage = result.round.stage;
    tournament.round = result.round;
    tournament.score = result.score;
}

// Whatever happens in the tournament begins here, so no day is forgotten or counted twice.
Tournament& presentTournament(Game& game, Player& player) {
    // Brings the record up to today before anyone reads it. A player without a round, or with one
    // of today, gets it back as it is; a round of an earlier day becomes a result and moves him to
    // his next stage. Calling it again on the same day changes nothing more, so callers need not
    // know whether it has run.
    Tournament& tournament = player.record<Tournament>();
    const std::int64_t today = game.clock.today();
    std::optional<Result>& last = tournament.result;
    const bool wasAhead = player.present.latest / Clock::DAY > today;
    // If today is 100, a result of day 98 becomes one of day 99, which isClaimable still accepts
    // today. It applies only when the player's latest visit is dated later than today.
    if (wasAhead && last && last->round.period == today - 2) last->round.period = today - 1;  // he came in time
    // A result dated today or later was settled too soon. It is reopened only when no new round
    // has begun, for that round's score would be overwritten.
    if (!tournament.hasJoined() && last && last->score > 0 && last->round.period >= today) reopenDay(tournament);
    if (!tournament.hasJoined() || tournament.round.period >= today) return tournament;
    // The rank is taken at the full length of the day, so rivals have their final scores, however
    // late the player returns.
    const int rank = rankAt(tournament, Clock::DAY);
    // A reference into the round, so everything that needs the played stage must come before the
    // round is emptied below.
    const TournamentStage& played = tournament.round.stage;
    // The new result is complete before the old one moves to `replaced`; whatever stood there
    // before is dropped.
    tournament.replaced = std::exchange(
        tournament.result, Result{tournament.round, rank, TournamentPrize::of(played, rank, poolOf(played, Clock::DAY)),
                                  tournament.score});
    tournament.stage = played.after(played.movementOf(rank));
    tournament.round = {};
    tournament.score = 0;
    tournament.toldRank = 0;
    return tournament;
}

// What he won by a wrong date counts today, and a prize that waited for him still does.
void forgiveWrongDay(Player& player, std::int64_t) {
    Tournament& tournament = player.record<Tournament>();
    const std::int64_t yesterday = player.present.now / Clock::DAY - 1;
    // With yesterday as day 99, a running round of day 95 is moved to day 100, which is today, and
    // so it goes on instead of being settled.
    if (tournament.hasJoined() && tournament.round.period < yesterday) tournament.round.period = yesterday + 1;
    // A waiting result is moved to yesterday, the oldest day whose prize can still be claimed.
    if (tournament.result && tournament.result->round.period < yesterday) tournament.result->round.period = yesterday;
}

TournamentRound roundToday(const Game& game, const Player& player, const TournamentStage& stage) {
    return {game.clock.today(), player.id, player.level, stage};
}

// A row of a board, and what it is sorted by: as the client sorts.
struct Place {
    std::int64_t score = 0;
    std::string naid;
    Value row;
};

Place placeOf(const Language& reader, const std::string& naid, std::int64_t score, const TournamentStage& stage,
              int level, Value row) {
    // Adds what players and computer players have in common to a row that already tells who it is.
    // The score is there twice, as a number and as text in the reader's manner.
    row.set("naid", naid);
    row.set("score", score);
    row.set("formatted_score", reader.amount(score));
    row.set("tier_id", stage.tierId());
    row.set("stage_id", stage.inTier());
    row.set("xpl", level);
    return {score, naid, row};
}

Place placeOf(const Language& reader, const TournamentRival& rival) {
    // A rival gets a profile like a player's, so his row has the same members, and its message
    // says openly that the computer plays him.
    const Profile profile{
        .name = rival.person.name(reader),
        .message = std::string(reader.choose("I am a computer player.", "Je suis joué par l’ordinateur.")),
        .picture = rival.person.id};
    Value row = toValue(profile);
    row.set("uid", rival.person.uid());
    return placeOf(reader, rival.person.uid(), rival.score, rival.stage, rival.level, row);
}

Place placeOf(const Language& reader, Player& player) {
    // Reads the record as it stands, without settling a day. The player who asks must have gone
    // through presentTournament before; others reach this only by the query for today's period.
    const Tournament& tournament = player.record<Tournament>();
    Value row = toValue(player.record<Profile>());
    // Replaces the name from the profile by the one meant for this reader.
    row.set("name", player.record<Profile>().nameFor(reader));
    row.set("uid", player.uid);
    return placeOf(reader, naidOf(player), tournament.score, tournament.stage, player.level, row);
}

Value sorted(std::vector<Place> places) {
    // Highest score first; equal scores go by naid, also falling and compared as text, so that "9"
    // comes before "10".
    std::ranges::sort(places, std::greater(), [](const Place& place) { return std::tie(place.score, place.naid); });
    Value rows = Value::list();
    for (const Place& place : places) rows.push(place.row);
    return rows;
}

Value rewardOf(const Language& reader, const TournamentStage& stage, int rank, std::int64_t pool) {
    const TournamentPrize prize = TournamentPrize::of(stage, rank, pool);
    // Ranks count from 1 and must lie within TOURNAMENT_PLACES; groupBoard skips the lower ranks
    // before it calls this.
    const char* envelope = economy::TOURNAMENT_PLACES[rank - 1].envelope;
    Value reward =
        Value::object({{"cr", prize.coins}, {"gems", prize.gems}, {"envelope", Value::object({{"name", envelope}})}});
    if (prize.poolCoins > 0) {
        reward.set("prizePool", Value::object({{"formattedCr", reader.amount(prize.poolCoins)}}));
    }
    return reward;
}

// The player's group. It has nobody until he has joined.
Value groupBoard(Game& game, Player& player) {
    const Tournament& tournament = presentTournament(game, player);
    if (!tournament.hasJoined()) return Value::list();
    const Language& reader = player.record<Language>();
    const std::int64_t seconds = secondsOfToday(game.clock);
    // The player takes the first place in the list and the rivals fill it up in their given order,
    // so these are the same rivals that rankAt counts.
    std::vector<Place> places{placeOf(reader, player)};
    for (const TournamentRival& rival : rivalsIn(tournament.round, seconds)) {
        if (places.size() < economy::TOURNAMENT_GROUP) places.push_back(placeOf(reader, rival));
    }
    Value rows = sorted(std::move(places));
    int rank = 0;
    for (Value row : rows.items()) {
        // The rows are sorted by now, so the running number is the rank. Each row tells where its
        // rank would lead from the player's stage.
        row.set("movement", tournament.stage.movementOf(++rank));
        // Ranks below the places with prizes still show their movement, but no reward.
        if (rank > std::ssize(economy::TOURNAMENT_PLACES)) continue;
        row.set("reward", rewardOf(reader, tournament.stage, rank, poolOf(tournament.stage, seconds)));
    }
    return rows;
}

// Everybody who plays today.
Value globalBoard(Game& game, Player& player) {
    const Tournament& tournament = presentTournament(game, player);
    const Language& reader = player.record<Language>();
    const std::int64_t today = game.clock.today();
    std::vector<Place> places;
    if (tournament.hasJoined()) places.push_back(placeOf(reader, player));
    // A player who has not scored gets a round just for this look at the rivals. It is not stored,
    // so opening the board does not make him join.
    const TournamentRound round =
        tournament.hasJoined() ? tournament.round : roundToday(game, player, tournament.stage);
    // Unlike the group's board, this one takes all rivals of the round.
    for (const TournamentRival& rival : rivalsIn(round, secondsOfToday(game.clock))) {
        places.push_back(placeOf(reader, rival));
    }
    // The best scores of today among other players. The reader is left out because his own row is
    // added above, and rounds of earlier days do not match the period.
    auto others = game.database.query(
        "SELECT id FROM players WHERE merged = 0 AND id <> ? AND period > 0 AND period = ? ORDER BY score DESC LIMIT ?",
        player.id, today, MAX_OTHERS);
    while (others.next()) {
        Player other = game.players.find(others.integer(0)).value();
        places.push_back(placeOf(reader, other));
    }
    return sorted(std::move(places));
}

void tellPeriod(const Game& game, Value& reply) {
    reply.set("tlbPeriod", game.clock.today());
    // The end is the first second of tomorrow: the number of the next day times the seconds in a
    // day.
    reply.set("tieredLeaderboardEndTime", (game.clock.today() + 1) * Clock::DAY);
}

// What the client needs for the player's rank: the rest of a row comes with the board.
void tellRank(Game& game, Player& player, Value& reply) {
    const Value group = groupBoard(game, player);
    Value rows = Value::list();
    // Stays 0 if the player is not on the board, as before he has joined, when the board is empty.
    int rank = 0;
    for (const Value& row : group.items()) {
        Value brief = Value::object();
        for (const char* name : {"naid", "uid", "name", "score", "tier_id", "stage_id", "movement", "pic_supplied"}) {
            brief.set(name, row[name]);
        }
        rows.push(brief);
        // The row has just been added, so the size of the list is its rank, counted from 1.
        if (row["naid"].text() == naidOf(player)) rank = int(rows.size());
    }
    // Remembered so that scoreSpin can stay silent until the rank changes.
    player.record<Tournament>().toldRank = rank;
    reply.set("tlb", rows);
    tellPeriod(game, reply);
}

bool isOn(const Game& game) {
    return game.surprises.contains(Surprise::TOURNAMENT);
}

void scoreSpin(Game& game, Player& player, const Spin& spin, Value& reply) {
    if (!isOn(game)) return;
    Tournament& tournament = presentTournament(game, player);
    const slots::Outcome& outcome = spin.outcome;
    const std::int64_t won = outcome.win;  // as the client shows the points: without a sack of coins
    // Three conditions: a paid spin, a high enough level, and a win of BETS_TO_SCORE times the
    // whole bet or more. A win that passes counts in full, not just the part above the limit.
    const bool scores = !outcome.isFree && player.level >= economy::TOURNAMENT_LEVEL &&
                        won >= economy::BETS_TO_SCORE * outcome.totalBet;
    if (scores) {
        // The first score of a day is what joins the player. The round keeps his level and stage
        // of that moment, and later scores of the day add to it.
        if (!tournament.hasJoined()) tournament.round = roundToday(game, player, tournament.stage);
        tournament.score += won;
    }
    // Rank 0 stands for not having joined and equals the told rank after a settlement, so a spin
    // without a score brings no news by itself.
    const int rank = tournament.hasJoined() ? rankAt(tournament, secondsOfToday(game.clock)) : 0;
    // Rivals score as time passes, so the rank can change without a score of his own. A spin that
    // names another day than today also gets the board, with the right period.
    const bool isNews = scores || rank != tournament.toldRank || spin.tournamentPeriod != game.clock.today();
    if (isNews) tellRank(game, player, reply);
}

// The client asks after the end of a day. If its clock is ahead of ours, it must ask once more.
Value answerPoll(Game& game, Player& player, const Value& message) {
    Value reply = Value::object();
    if (!isOn(game)) return reply;
    tellRank(game, player, reply);
    // The client says that its day has ended, yet names the day that is still running here: its
    // clock is ahead, and it is told to ask again in a few seconds.
    if (message["clientTimerExpired"].flag() && message["tlbPeriod"].whole() == game.clock.today()) {
        reply.set("clientLbPeriodEndPollSecs", POLL_SECONDS_AFTER_END);
    }
    return reply;
}

std::string howToJoin(const Player& player, const Language& language) {
    const bool isOpen = player.level >= economy::TOURNAMENT_LEVEL;
    const std::string_view text =
        isOpen ? language.choose(
                     "Win {number} times your bet or more in one spin\nto join today's tournament!",
                     "Gagnez {number} fois votre mise ou plus en un tour\npour entrer dans le tournoi du jour !")
               : language.choose("The tournament opens at level {number}.", "Le tournoi s’ouvre au niveau {number}.");
    // Chosen by the same condition as the text, so that the placeholder gets the number its
    // sentence speaks of.
    const int number = isOpen ? economy::BETS_TO_SCORE : economy::TOURNAMENT_LEVEL;
    return base::text::replaceAll(std::string(text), "{number}", keyOf(number));
}

Value answerBoard(Game& game, Player& player, const HttpRequest& request) {
    if (!isOn(game)) return {};
    const bool isGlobal = request.variable("cohort") == "global";
    const Tournament& tournament = presentTournament(game, player);
    const TournamentStage& stage = tournament.stage;
    const Language& language = player.record<Language>();
    // The growth is shifted by the tier just as in poolOf, so the pool told here and its rate for
    // each second belong together.
    const Value pool = Value::object({{"cr", poolOf(stage, secondsOfToday(game.clock))},
                                      {"growthRateSec", economy::POOL_GROWTH << stage.tierIndex()}});
    Value reply = Value::object({{"lb", isGlobal ? globalBoard(game, player) : groupBoard(game, player)},
                                 {"tier", stage.tierId()},
                                 {"stage", stage.inTier()},
                                 {"maxStage", stage.countInTier()},
                                 {"isPenultimateStage", stage.inTier() == stage.countInTier() - 1},
                                 {"isFinalStage", stage.inTier() == stage.countInTier()},
                                 {"perkHourlyBonusPercent", stage.tier().extraPercent},
                                 {"perkPurchaseBonusPercent", stage.tier().extraPercent},
                                 {"prizePool", pool},
                                 {"minPlayersNotice", language.choose("Your rivals are played by the computer.",
                                                                      "Vos rivaux sont joués par l’ordinateur.")}});
    tellPeriod(game, reply);
    // Goes with the empty board of a group that the player has not joined; the global board has
    // rows without him.
    if (!isGlobal && !tournament.hasJoined()) reply.set("msg", howToJoin(player, language));
    return reply;
}

std::string_view tooLate(const Language& language) {
    return language.choose("This reward had to be claimed within 24 hours.",
                           "Cette récompense devait être récupérée sous 24 heures.");
}

std::string textOf(const Result& result, const Clock& clock, const Language& language) {
    const TournamentStage& played = result.round.stage;
    // Worked out again from the stored stage and rank, so the text names the move that the
    // settlement made, even if the present stage has changed since.
    const int movement = played.movementOf(result.rank);
    const std::string_view ending = movement > 0 ? language.choose("and rise to {stage}!", "et montez en {stage} !")
                                    : movement < 0
                                        ? language.choose("and go back to {stage}.", "et redescendez en {stage}.")
                                        : language.choose("and stay in {stage}.", "et restez en {stage}.");
    std::string text(movement > 0 ? language.choose("Congratulations!\n", "Félicitations !\n") : "");
    text.append(language.choose("You finished in position {rank} of {group}\n", "Vous terminez {rank} sur {group}\n"));
    text.append(ending);
    // A prize that was missed is still mentioned, with the reason why it can no longer be claimed.
    if (result.hasPrize() && !result.isClaimable(clock)) text.append("\n").append(tooLate(language));
    // French ranks get an ending, "1er" and then "2e", "3e"; English ranks stay bare numbers.
    const std::string_view ordinal = language.choose("", result.rank == 1 ? "er" : "e");
    text = base::text::replaceAll(text, "{rank}", keyOf(result.rank).append(ordinal));
    text = base::text::replaceAll(text, "{group}", keyOf(economy::TOURNAMENT_GROUP));
    return base::text::replaceAll(text, "{stage}", played.after(movement).name(language));
}

Value describePrize(const TournamentPrize& prize) {
    return Value::object({{"cr", prize.coins}, {"gems", prize.gems}, {"pp_cr", prize.poolCoins}, {"pp_gems", 0}});
}

void tellStage(Game& game, Player& player, Value& udata) {
    if (!isOn(game)) return;
    const Tournament& tournament = presentTournament(game, player);
    udata.set("lbt", tournament.stage.tierId());
    udata.set("lbs", tournament.stage.inTier());
    if (!tournament.result) return;
    const bool isClaimable = tournament.result->isClaimable(game.clock);
    // Having been read silences only a result that has nothing to claim; a prize that can still be
    // claimed is told again at each occasion.
    if (tournament.result->isRead && !isClaimable) return;
    // The amounts are given only while they can be claimed; afterwards just the message is left.
    Value result = isClaimable ? describePrize(tournament.result->prize) : Value::object();
    result.set("msg", textOf(*tournament.result, game.clock, player.record<Language>()));
    udata.set("lbr", result);
}

// A result that he left open over midnight may have made way for the next one.
Value claimReward(Game& game, Player& player, const Value&) {
    std::optional<Result>& result = presentTournament(game, player).result;
    if (!result) return {};
    if (!result->isClaimable(game.clock)) {
        // The answer tells that the prize has expired, so it counts as read. A result that had no
        // prize stays unread, and tellStage still brings its message.
        result->isRead = result->hasPrize();
        const std::string_view reason = tooLate(player.record<Language>());
        return Value::object({{"reward", Value::object({{"expired", true}, {"msg", reason}})}});
    }
    // The result is taken out of the record before the coins are added, so a second claim finds
    // nothing and pays nothing.
    const Result won = *std::exchange(result, std::nullopt);
    player.coins.add(won.prize.coins + won.prize.poolCoins);
    player.gems.add(won.prize.gems);
    Value reward = describePrize(won.prize);
    reward.set("rank", won.rank);
    return Value::object({{"reward", reward}});
}

// The client may not know of a reward that it would lose here.
Value forgetResult(Game& game, Player& player, const Value&) {
    std::optional<Result>& result = presentTournament(game, player).result;
    // A prize that can still be claimed is not marked, and so goes on waiting for the player.
    if (result && !result->isClaimable(game.clock)) result->isRead = true;
    return {};
}

void tellTournament(Game& game, Player& player, Value& initData) {
    if (!isOn(game)) return;
    tellRank(game, player, initData);
    initData.set("tieredLeaderboardMinLevel", economy::TOURNAMENT_LEVEL);
    initData.set("clientLbPeriodEndPollSecs", POLL_SECONDS_AFTER_END);
}

}  // namespace

TournamentStage tournamentStageOf(Game& game, Player& player) {
    // While the tournament is off the record is left alone, and a default stage is given instead
    // of the one stored.
    return isOn(game) ? presentTournament(game, player).stage : TournamentStage();
}

void addTournament(Game& game) {
    game.messages.add("getTieredLeaderboard", answerPoll);
    game.messages.add("claimTieredLeaderboardReward", claimReward);
    game.messages.add("markTieredLeaderboardLossMessageAsRead", forgetResult);
    game.pages.add("remote/tieredLeaderboard.php", answerBoard);
    game.initData.add(tellTournament);
    game.userData.add(tellStage);
    game.afterSpin.add(scoreSpin);
    game.players.afterWrongVisit.add(forgiveWrongDay);
    game.configuration.add([](Game& all, Player& player, Value& configuration) {
        if (!isOn(all)) return;
        configuration.set("enableTieredLbs", true);
        // A player counts as new while he is learning, and through the whole of his first day.
        const bool isNew = isLearning(all, player) || all.clock.today() <= player.record<Customer>().firstDay;
        // With 3 sessions to a board, it opens by itself in the sessions 3, 6, 9 and so on, but
        // not for a new player.
        configuration.set("enableLbPopupOnFirstGameLoad", !isNew && player.session % SESSIONS_TO_BOARD == 0);
    });
}

}  // namespace server::features
