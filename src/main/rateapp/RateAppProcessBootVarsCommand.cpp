/*
 * Copies the rating settings from the start-up configuration into RateAppModel, one key at a time
 * through take(). The defaults passed to take() only appear in the log, so execute() must itself
 * replace a missing value wherever that matters.
 */
#include "main/rateapp/RateAppProcessBootVarsCommand.h"

#include "main/Core.h"

namespace client::rateapp {

void RateAppProcessBootVarsCommand::execute() {
    static constexpr double UNREACHABLE = 2'147'483'647;
    _model.hasPlayedPreviousVersion = take("hasPlayedPreviousVersion", "false").toBool();
    // Set before the keys below are read, because take() switches it off again when one of those
    // is missing.
    _model.rateAppEnabled = take("rateAppEnable", "false").toBool();
    const Value& triggers = take("rateAppSpinTriggers", "2147483647,2147483647");
    _model.spinTriggers = triggers.isMissing() ? Value::list({UNREACHABLE, UNREACHABLE}) : triggers;
    _model.httpPath = take("http_path", "").text();
    // Read only so that its absence is reported.
    take("naid", "0");
    _model.rewardCoins = take("rateAppCoins", "0").whole();
    for (const char* storeKey : {"appStoreId", "fbAppPageURL"}) take(storeKey, "");  // no store asks for them here
}

const Value& RateAppProcessBootVarsCommand::take(const char* key, const char* defaultValue) {
    const Value& value = _event.vars[key];
    if (value.isMissing()) {
        Core::logError("Property: [" + std::string(key) + "] was not sent correctly by BE, using default value: [" +
                           defaultValue + "]",
                       "RATETHEAPP_INIT_FAIL");
        _model.rateAppEnabled = false;
    }
    return value;
}

}  // namespace client::rateapp
