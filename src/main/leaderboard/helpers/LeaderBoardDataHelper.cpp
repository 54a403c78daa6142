/*
 * Turns the server's tournament records into the rows, tier and reward flag that the client works
 * with. The functions keep nothing between calls, so they can be used in any order. Board rows go
 * through parseRow one at a time and are then sorted if the caller wants it.
 */
#include "main/leaderboard/helpers/LeaderBoardDataHelper.h"

#include "main/data/Record.h"

namespace client::leaderboard::helpers {

namespace {

LeaderBoardItemVO parseRow(const Value& record) {
    const Value& reward = record["reward"];
    return {.naid = record["naid"].text(),
            .uid = record["uid"].text(),
            .name = record["name"].text(),
            .message = record["msg"].text(),
            .gender = record["gender"].text(),
            .age = record["age"].text("0"),
            .location = record["location"].text(),
            .picSupplied = record["pic_supplied"].text(),
            .xpl = record["xpl"].text(),
            .score = record["score"].number(),
            .formattedScore = record["formatted_score"].text(),
            .tier = record["tier_id"].text(),
            .stage = record["stage_id"].text(),
            .movement = data::toInt(record["movement"]),
            .time = data::toInt(record["time"]),
            .reward = reward,
            .prizeBox = reward["box"].text(),
            .prizeEnvelope = reward["envelope"]["name"].text(),
            .prizePoolCr = reward["prizePool"]["formattedCr"].text()};
}

}  // namespace

bool LeaderBoardDataHelper::hasReward(const Value& result) {
    // One amount above 0 is enough: with cr 0 and gems 5 the result is true, with all four at 0 it
    // is false.
    return std::ranges::any_of(std::initializer_list<const char*>{"cr", "gems", "pp_cr", "pp_gems"},
                               [&result](const char* amount) { return result[amount].number() > 0; });
}

LeaderBoardRows LeaderBoardDataHelper::parseTieredLeaderBoard(const Value& records, bool needSort) {
    LeaderBoardRows rows;
    for (const Value& record : records.items()) {
        // An entry that is no object is passed over, so there can be fewer rows than records.
        if (record.isObject()) rows.push_back(parseRow(record));
    }
    // Highest score first, and equal scores by naid, also downwards, so that ties do not depend on
    // how the rows came. naid is compared as text: at 50 points each, "9" stands before "10".
    const auto order = [](const LeaderBoardItemVO& row) { return std::tie(row.score, row.naid); };
    if (needSort) std::ranges::sort(rows, std::greater(), order);
    return rows;
}

LeaderBoardTierVO LeaderBoardDataHelper::parseTierVO(const Value& board) {
    // The lookup can find nothing; LeaderBoardModel tests the same call for null.
    return {.type = LeaderBoardTierTypesEnum::getTypeById(board["tier"].text()),
            .curStage = data::toInt(board["stage"]),
            .maxStage = data::toInt(board["maxStage"]),
            .isPenultimateStage = board["isPenultimateStage"].toBool(),
            .isFinalStage = board["isFinalStage"].toBool(),
            .perkHourlyBonusPercent = data::toInt(board["perkHourlyBonusPercent"]),
            .perkPurchaseBonusPercent = data::toInt(board["perkPurchaseBonusPercent"]),
            .prizePoolCoins = board["prizePool"]["cr"].whole(),
            .prizePoolGrowthRateSec = board["prizePool"]["growthRateSec"].whole(),
            .minPlayersNotice = board["minPlayersNotice"].text()};
}

}  // namespace client::leaderboard::helpers
