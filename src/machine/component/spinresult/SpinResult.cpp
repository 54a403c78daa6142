/*
 * Reads the raw reply of a spin into a SpinResult, without knowledge of the machine's grid.
 * Missing ids become -1, and negative wins or free spin counts become 0. Multiplier and locked
 * wilds stay unset when the reply doesn't name them, which differs from naming none.
 */
#include "machine/component/spinresult/SpinResult.h"

#include "main/data/Record.h"

namespace machine::component::spinresult {

using client::data::toInt;

SpinResult SpinResult::parse(const Value& spinRes, const Value& udata, int machineId) {
    const std::int64_t wholeWin = std::max<std::int64_t>(0, spinRes["p"].whole());
    BonusResult bag = BonusResult::parse(spinRes["bag"], "win");
    // The bag is part of the whole win and is never larger: a win of 500 with a bag of 120 leaves
    // a totalWin of 380, and with a bag of 700 it leaves 0.
    bag.winAmount = std::clamp<std::int64_t>(bag.winAmount, 0, wholeWin);

    SpinResult result{.totalWin = wholeWin - bag.winAmount,
                      .bag = bag,
                      .preRespinWin = spinRes["prp"].whole(),
                      .isBigWin = spinRes["bw"].toBool(),
                      .isSuperBigWin = spinRes["sbw"].toBool(),
                      .isMegaBigWin = spinRes["mbw"].toBool(),
                      .hasFiveInARow = spinRes["fiar"].toBool(),
                      .isFreeSpin = spinRes["freeSpinUsed"].number() == 1,
                      .freeSpins = std::max(0, toInt(spinRes["fs"])),
                      .hasBonus = spinRes["bgw"].toBool(),
                      .preMysteryId = toInt(spinRes["preMys"][0], -1),
                      .collectionPrizeId = toInt(spinRes["cps"], -1),
                      .stickerIds = client::data::toInts(spinRes["stickers"]),
                      .showCrossPromo = spinRes["xpromonow"].toBool()};
    if (spinRes["fsm"].isNumber()) result.freeSpinMultiplier = toInt(spinRes["fsm"]);
    if (const Value& locked = udata["pfs"]["lws"][std::to_string(machineId)]; !locked.isMissing()) {
        // A count of 0 gives an empty set: no wild is locked.
        result.lockedWilds = locked["s"].number() > 0 ? PlayableMachineThemeData::parseCells(locked["wpos"]) : Cells();
    }
    return result;
}

}  // namespace machine::component::spinresult
