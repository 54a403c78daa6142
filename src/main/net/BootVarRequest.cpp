/*
 * Builds the log-in request for a local, a cloud or a social account and judges the answer to it.
 * The static makers choose an account and pass it to make(), which first writes that identity into
 * Core and the server manager and then creates the request with the device's description. Merge
 * variables and those of a link are added after that, so the order of these steps decides which
 * value a name keeps.
 */
#include "main/net/BootVarRequest.h"

#include <chrono>

#include "backup/BackupManager.h"
#include "base/Json.h"
#include "com/plim/nx/info/NxInfoAndroid.h"
#include "main/Core.h"
#include "main/app/InvokeManager.h"
#include "main/app/settings/AppSettings.h"
#include "main/net/ServerManager.h"
#include "platform/Device.h"
#include "zel/convert/NumberHelper.h"
#include "zel/fb/FbNxManager.h"
#include "zel/referrer/ReferrerManager.h"

namespace client::net {

using com::plim::nx::info::NxInfoAndroid;

namespace {

constexpr auto YEAR = 31'557'600s;
constexpr const char* NO_UID = "-1";

// The staff may take a device for another one: its numbers then end in the key that they chose.
std::string disguised(const std::string& number, std::size_t ones) {
    // With eight digits as the key, 12345678, and `ones` = 6 the result is 11111112345678: nothing
    // of the real number is left in it. An empty number stays empty, so a device without one still
    // reports none.
    const Value& key = Core::config["random_device_key"];
    if (key.isMissing() || number.empty()) return number;
    const std::string digits = zel::convert::NumberHelper::padToLength(base::number::parseInt(key.text(), 10), 8);
    return std::string(ones, '1') + digits.substr(0, 8);
}

// Of a birthday as the social network writes it: month/day/year.
double age(const std::string& birthday) {
    const std::vector<std::string> parts = base::text::split(birthday, "/");
    // A birthday without its year has only two parts, and a missing one has fewer still; both give
    // age 0.
    if (parts.size() != 3) return 0;
    const auto part = [&](int i) { return base::number::toInt32(parts[i]); };
    const std::chrono::year_month_day date{std::chrono::year(part(2)), std::chrono::month(part(0)),
                                           std::chrono::day(part(1))};
    // Numbers that make no real date, such as month 13 or 30 February, end here with age 0 too.
    if (!date.ok()) return 0;
    const Seconds born = std::chrono::sys_days(date).time_since_epoch();
    // A year counts as 365.25 days, so the age may change some hours away from the birthday
    // itself. 14,000 days make 38.3 years, hence 38.
    return std::floor((platform::Clock::epoch() - born) / YEAR);
}

// Any text other than the two that are compared gives the neutral forms, so both members are
// always set.
void addPronouns(Value& profile) {
    const std::string gender = profile["gender"].text();
    const bool isMale = gender == "male";
    const bool isFemale = gender == "female";
    profile.set("him_her_them", isMale ? "him" : isFemale ? "her" : "them");
    profile.set("his_her_their", isMale ? "his" : isFemale ? "her" : "their");
}

}  // namespace

std::shared_ptr<BootVarRequest> BootVarRequest::forNewInstall() {
    const auto request = makeLocal(false);
    request->addGetVar("ac_check", true);
    return request;
}

std::shared_ptr<BootVarRequest> BootVarRequest::forLocal(bool mergeMode) {
    const auto request = makeLocal(mergeMode);
    // makeLocal() has set the request's own variables by now; addLinkVariables() leaves a name
    // alone that is already there, so this call has to come last.
    if (!mergeMode) request->addLinkVariables();
    return request;
}

std::shared_ptr<BootVarRequest> BootVarRequest::forMerge() {
    return makeLocal(true);
}

std::shared_ptr<BootVarRequest> BootVarRequest::forFb(bool mergeMode, Value meData) {
    meData.set("age", age(meData["birthday"].text()));
    addPronouns(meData);
    const std::string uid = meData["id"].text();
    const Value& stored = Core::fbCookie->getRawData();
    Log::debug(typeid(BootVarRequest), "uid of the social network", "uid", uid);
    // The stored signature belongs to the stored uid. When another player logs in through the
    // social network it must not go along, so the signature is then empty and the access token
    // that make() sets has to do.
    const auto request = make({uid, stored["uid"].text() == uid ? stored["ssig"].text() : ""}, false);
    // The social account is the one that logs in; the local account is only named as the one to
    // merge, with its own signature.
    if (mergeMode) {
        const Value& local = Core::localCookie->getRawData();
        request->appendGetObject(
            Value::object({{"action", "snmerge"}, {"snuid", local["uid"].text()}, {"snssig", local["ssig"].text()}}));
    } else {
        request->addLinkVariables();
    }
    return request;
}

bool BootVarRequest::errorCheckResponse(const Value& raw) {
    if (!ServerRequest::errorCheckResponse(raw)) return false;
    // An answer without a uid still passes if it has a `response_type`; one with neither is an
    // error even when the base class found nothing wrong.
    return !getDataAsJSON()["uid"].text().empty() || getDataAsJSON().has("response_type");
}

// JSON that is neither a configuration nor a refusal is not the game server's: the player may try again.
void BootVarRequest::sendSignalError() {
    // The base class handles what is not JSON at all and what carries an error id of its own.
    if (getDataAsJSON().isMissing() || !getErrorMessageId().empty()) return ServerRequest::sendSignalError();
    processError({}, "MSG_REQUEST_EMPTY_RESPONSE");
}

// An account in the cloud counts before that of the device, which is merged into it.
std::shared_ptr<BootVarRequest> BootVarRequest::makeLocal(bool mergeMode) {
    const Value& stored = Core::localCookie->getRawData();
    const Account local{stored["uid"].text(NO_UID), stored["ssig"].text()};
    const Value kept = Core::backupManager ? Core::backupManager->getUser() : Value();
    // Both halves are needed: a uid without its signature could not log in, so the device's
    // account is then used. Without a backup manager `kept` is an empty value and the result is
    // the same.
    const bool isKept = kept["uid"].toBool() && kept["ssig"].toBool();
    const Account account = isKept ? Account{kept["uid"].text(), kept["ssig"].text()} : local;
    Log::debug(typeid(BootVarRequest), isKept ? "uid of the cloud" : "uid of the local account", "uid", account.uid);
    const auto request = make(account, true);
    if (mergeMode) {
        request->addGetVar("action", "snmerge");
    } else if (local.uid != NO_UID && local.uid != account.uid) {
        // With 17 on the device and 42 in the cloud, the request logs in as 42 and names 17 in
        // `cuid`. There is nothing to merge when the device has no account yet (-1) or has the
        // same one. In merge mode the other action takes the place of this one.
        request->appendGetObject(Value::object({{"action", "cmerge"}, {"cuid", local.uid}, {"cssig", local.ssig}}));
    }
    return request;
}

std::shared_ptr<BootVarRequest> BootVarRequest::make(const Account& account, bool localMode) {
    // These are shared by the whole program and change even if the request is never sent. A local
    // log-in clears the access token, so that none is left over from an earlier social one.
    Core::localMode = localMode;
    Core::uid = account.uid;
    Core::server->setUid(account.uid);
    Core::server->setSsig(account.ssig);
    Core::server->setAccessToken(!localMode && Core::fb ? Core::fb->getAccessToken() : "");
    Core::setAppVariant(!localMode);
    const auto request = create<BootVarRequest>();
    request->setUrl("remote/bootvars.php");
    request->describeDevice();
    if (!Core::fakesaledate.empty()) request->addGetVar("fakesaledate", Core::fakesaledate);
    return request;
}

void BootVarRequest::describeDevice() {
    // With a key set by the staff the install id becomes 24 ones and 8 digits, 32 characters in
    // all.
    appendGetObject(Value::object({{"installId", disguised(Core::installId, 24)},
                                   {"release", Core::settings->version},
                                   {"dd", Core::deviceDescription},
                                   {"ddFull", ""},
                                   {"v", Core::settings->version},
                                   {"screenPxW", Core::screenPixelWidth},
                                   {"screenPxH", Core::screenPixelHeight},
                                   {"screenInchW", Core::screenInchWidth},
                                   {"screenInchH", Core::screenInchHeight},
                                   {"referrer", zel::referrer::ReferrerManager::getReferrer()},
                                   {"lang", Core::systemLanguageCode},
                                   {"timezone", platform::Device::timeZone()}}));
    addPostVar("dinfo", base::json::write(Value::object({{"udid", disguised(NxInfoAndroid::getAndroidId(), 8)},
                                                         {"imei", disguised(NxInfoAndroid::getDeviceId(), 6)},
                                                         {"serial", disguised(NxInfoAndroid::getSerial(), 9)}})));
}

// Anybody can make a link. It may tell the server more, but nothing of who logs in, or how.
void BootVarRequest::addLinkVariables() {
    constexpr std::array<std::string_view, 10> RESERVED{"action",   "cuid", "cssig",        "snuid", "snssig",
                                                        "ac_check", "ssig", "access_token", "dinfo", "awardCoins"};
    if (!Core::invokeManager) return;
    const Value extras = Core::invokeManager->takeBootVarExtras();
    for (const auto& [name, value] : extras.members()) {
        // A link can only add names: one that the request already has keeps its value, and a
        // reserved one is dropped even when this request does not use it.
        if (!getSendData().has(name) && std::ranges::find(RESERVED, name) == RESERVED.end()) addGetVar(name, value);
    }
}

}  // namespace client::net
