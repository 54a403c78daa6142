/*
 * Keeps the player's spins, rating and next prompt date for one app version in the persistent
 * store. One command reads the record into RateAppModel, another counts a spin and dispatches
 * SAVE, and a third writes the model back.
 */
#include "main/rateapp/RateAppRecord.h"

#include "base/Json.h"
#include "main/rateapp/RateAppEvent.h"

namespace client::rateapp {

namespace {

// "1.2.3" gives "1.2"; a version without a dot is returned whole, since substr then runs to the
// end.
std::string withoutPatch(const std::string& version) {
    return version.substr(0, version.rfind('.'));
}

}  // namespace

void RateAppProcessCookieCommand::execute() {
    const std::string stored = _store.getData(RateAppModel::RATE_APP_COOKIE_NAME).text();
    // Text that can't be parsed is treated like a missing record, and allVersionsObj keeps its
    // former value.
    const Value record = base::json::parse(stored).value_or(Value());
    if (!record.isMissing()) _model.allVersionsObj = record;
    _model.lastPlayedVersion = record["version"].text();
    if (_model.lastPlayedVersion.empty()) _model.lastPlayedVersion = withoutPatch(_settings.version);
    const Value entry = record[_model.lastPlayedVersion];
    _model.spinsThisVersion = entry["spins"].whole();
    _model.rating = static_cast<int>(entry["rating"].whole(RateAppModel::NOT_RATED));
    _model.dateToPromptAgain = entry["dateToPromptAgain"].whole(RateAppModel::DATE_TO_PROMPT_AGAIN_NEVER);
}

void RateAppSaveCookieCommand::execute() {
    const Value entry = Value::object({{"dateToPromptAgain", _model.dateToPromptAgain},
                                       {"rating", _model.rating},
                                       {"spins", _model.spinsThisVersion}});
    // The entry's key is the version itself, as in {"version":"1.2","1.2":{...}}. Only this one
    // entry is written, so those of earlier versions drop out.
    _store.setData(
        RateAppModel::RATE_APP_COOKIE_NAME,
        base::json::write(Value::object({{"version", _model.lastPlayedVersion}, {_model.lastPlayedVersion, entry}})));
}

void RateAppUpdateSpinsCommand::execute() {
    const std::string version = withoutPatch(_settings.version);
    // exchange stores the running version and returns the former one. Going from "1.2" to "1.3"
    // resets the count to 0, so the spin that finds the new version isn't counted itself.
    if (std::exchange(_model.lastPlayedVersion, version) == version) {
        ++_model.spinsThisVersion;
    } else {
        _model.spinsThisVersion = 0;
        _model.rating = RateAppModel::NOT_RATED;
        _model.dateToPromptAgain = RateAppModel::DATE_TO_PROMPT_AGAIN_NEVER;
    }
    _eventBus.dispatchEvent(RateAppSaveCookieEvent(RateAppSaveCookieEvent::SAVE));
}

}  // namespace client::rateapp
