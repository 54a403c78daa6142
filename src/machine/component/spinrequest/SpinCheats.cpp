/*
 * Turns the settings of the debug tools into fields of a spin request. Wishes about the outcome go
 * into its "requirements", exact reel stops into "forcedSpinResult". Several sources can write the
 * same key and the last one wins: feature cheats come after the win cheat, and the sliders after
 * the start-up keys.
 */
#include "machine/component/spinrequest/SpinCheats.h"

#include "base/Json.h"
#include "main/Core.h"
#include "main/data/Record.h"
#include "zel/debug/DebugRegister.h"
#include "zel/debug/Debugger.h"

namespace machine::component::spinrequest {

namespace {

constexpr double ABOVE_BRACKET = 0.0001;  // a bracket does not include its lower end

struct Cheat {
    const char* name;  // of a value of "spin_cheat_win", or of a register that is switched on
    std::vector<std::pair<const char*, int>> requirements;
};

const Cheat WIN_CHEATS[] = {
    {"none", {{"p", 0}, {"allowPrizes", 0}, {"fsw", 0}, {"bgw", 0}, {"fiar", 0}, {"cp", 0}}},
    {"win", {{"gp", 1}}},
    {"big", {{"bw", 1}}},
    {"super", {{"sbw", 1}}},
    {"mega", {{"mbw", 1}}},
};

// Applied after the win cheat and in this order, so a later entry overrules an earlier one: "none"
// sets bgw to 0, and spin_cheat_bonus puts it back to 1.
const Cheat FEATURE_CHEATS[] = {
    {"spin_cheat_tapMe", {{"p", 0}}},         {"spin_cheat_bonus", {{"bgw", 1}}},
    {"spin_cheat_freespin", {{"fsw", 1}}},    {"spin_cheat_fiar", {{"fiar", 1}}},
    {"spin_cheat_jackpot", {{"jackpot", 1}}}, {"spin_cheat_prize", {{"p", 0}, {"cp", 1}, {"gp", 0}}},
};

const Value& cheatRegister(const std::string& name) {
    return zel::debug::Debugger::instance().getRegister(name)->get();
}

// Each key is set to null once it is used, so it shapes a single spin.
void applyStartUpKeys(Value& request) {
    Value& vars = Core::bootVars;
    if (!vars.has("forcedSpin")) return;
    if (const Value forced = vars["forcedSpin"]; forced["indexes"].toBool()) {
        Value result = Value::object({{"symbols", forced["symbols"].toBool() ? forced["symbols"] : Value::list()}});
        for (const char* key : {"indexes", "mys", "pbridx"}) {
            if (forced.has(key)) result.set(key, forced[key]);
        }
        request.set("forcedSpinResult", result);
        vars.set("forcedSpin", nullptr);
    }
    if (const Value given = vars["requirements"]; given.toBool()) {
        // Text is parsed as JSON, and text that can't be parsed counts as an empty object. Either
        // way the request's earlier requirements are replaced, not merged.
        request.set("requirements", given.isText() ? base::json::parse(given.text()).value_or(Value::object()) : given);
        vars.set("requirements", nullptr);
    }
}

}  // namespace

void SpinCheats::applyRegisters(Value& request) {
    Value requirements = request["requirements"];  // shared with the request
    const auto apply = [&requirements](const Cheat& cheat) {
        for (const auto& [key, value] : cheat.requirements) requirements.set(key, value);
    };

    // Both ends must be set, or neither counts. A bracket from 2 to 5 asks for a ratio from 2.0001
    // to 5.
    if (!cheatRegister("bracket_min").isMissing() && !cheatRegister("bracket_max").isMissing()) {
        requirements.set("winRatioMin", cheatRegister("bracket_min").number() + ABOVE_BRACKET);
        requirements.set("winRatioMax", cheatRegister("bracket_max").number());
    }
    for (const Cheat& cheat : WIN_CHEATS) {
        if (cheatRegister("spin_cheat_win").text() == cheat.name) apply(cheat);
    }
    for (const Cheat& cheat : FEATURE_CHEATS) {
        if (cheatRegister(cheat.name).toBool()) apply(cheat);
    }
    if (cheatRegister("spin_cheat_sticker").toBool()) requirements.set("stickers", Value::list({Value(-1)}));
    if (const Value& tapMe = cheatRegister("spin_cheat_tapMe"); tapMe.toBool()) {
        request.set(tapMe.text() == "forceRvTapMe" ? "forceRvTapMe" : "forceInstaTapMe", 1);
    }
    if (const Value& reels = cheatRegister("spin_cheat_reels"); reels.toBool()) request.set("forcedSpinResult", reels);
}

void SpinCheats::applyForcedStops(Value& request, int reelCount) {
    applyStartUpKeys(request);

    const auto slider = [](int reel) { return cheatRegister("reel_" + std::to_string(reel) + "_index"); };
    // The first reel's slider decides for all: at 0 or below, the request stays as it is.
    // Otherwise each reel's value is sent, so sliders at 7, 0 and 12 give the indexes 7, 0, 12 and
    // replace an earlier forced result.
    if (client::data::toInt(slider(0)) <= 0) return;
    Value indexes = Value::list();
    for (int reel = 0; reel < reelCount; ++reel) indexes.push(slider(reel));
    request.set("forcedSpinResult", Value::object({{"symbols", Value::list()}, {"indexes", indexes}}));
}

}  // namespace machine::component::spinrequest
