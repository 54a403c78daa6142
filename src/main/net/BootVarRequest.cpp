#include "main/net/BootVarRequest.h"

#include <chrono>
#include <ctime>

#include "base/Json.h"
#include "com/plim/nx/info/NxInfoAndroid.h"
#include "main/Core.h"
#include "main/app/settings/AppSettings.h"
#include "main/net/ServerManager.h"
#include "platform/Clock.h"
#include "zel/convert/NumberHelper.h"
#include "zel/referrer/ReferrerManager.h"

namespace client::net {

using com::plim::nx::info::NxInfoAndroid;

namespace {

constexpr double SECONDS_A_YEAR = 31'557'600;

// The staff may take a device for another one: its numbers then end in the key that they chose.
std::string disguised(const std::string& number, std::size_t ones) {
    const Value& key = Core::config["random_device_key"];
    if (key.isMissing() || number.empty()) return number;
    const std::string digits = zel::convert::NumberHelper::padToLength(base::number::parseInt(key.text(), 10), 8);
    return std::string(ones, '1') + digits.substr(0, 8);
}

// Seconds from the local time to UTC: negative in the east.
double timeZone() {
    const std::time_t now = base::number::toInt64(platform::Clock::epoch() / 1000);
    std::tm local{};
    localtime_r(&now, &local);
    return static_cast<double>(-local.tm_gmtoff);
}

// Of a birthday as the social network writes it: month/day/year.
double age(const std::string& birthday) {
    const std::vector<std::string> parts = base::text::split(birthday, "/");
    if (parts.size() != 3) return 0;
    const auto part = [&](int i) { return base::number::toInt32(parts[i]); };
    const std::chrono::year_month_day date{std::chrono::year(part(2)), std::chrono::month(part(0)),
                                           std::chrono::day(part(1))};
    if (!date.ok()) return 0;
    const std::chrono::duration<double> born = std::chrono::sys_days(date).time_since_epoch();
    return std::floor((platform::Clock::epoch() / 1000 - born.count()) / SECONDS_A_YEAR);
}

void addPronouns(Value& profile) {
    const std::string gender = profile["gender"].text();
    const bool isMale = gender == "male";
    const bool isFemale = gender == "female";
    profile.set("him_her_them", isMale ? "him" : isFemale ? "her" : "them");
    profile.set("his_her_their", isMale ? "his" : isFemale ? "her" : "their");
}

}  // namespace

std::shared_ptr<BootVarRequest> BootVarRequest::forNewInstall() {
    const auto request = make(true, false);
    request->addGetVar("ac_check", true);
    return request;
}

std::shared_ptr<BootVarRequest> BootVarRequest::forLocal(bool mergeMode) {
    return make(true, mergeMode);
}

std::shared_ptr<BootVarRequest> BootVarRequest::forMerge() {
    return make(true, true);
}

std::shared_ptr<BootVarRequest> BootVarRequest::forFb(bool mergeMode, Value meData) {
    meData.set("age", age(meData["birthday"].text()));
    addPronouns(meData);
    return make(false, mergeMode, meData["id"].text());
}

std::shared_ptr<BootVarRequest> BootVarRequest::make(bool localMode, bool mergeMode, const std::string& socialId) {
    logIn(localMode, socialId);
    const auto request = create<BootVarRequest>();
    request->setUrl(Core::server->getServerPath() + "remote/bootvars.php");
    request->describeDevice();
    if (mergeMode) request->addMerge(localMode);
    return request;
}

bool BootVarRequest::errorCheckResponse(const Value& raw) {
    return ServerRequest::errorCheckResponse(raw) && !getDataAsJSON()["uid"].text().empty();
}

// JSON that is neither a configuration nor a refusal is not the game server's: the player may try again.
void BootVarRequest::sendSignalError() {
    if (getDataAsJSON().isMissing() || !getErrorMessageId().empty()) return ServerRequest::sendSignalError();
    processError({}, "MSG_REQUEST_EMPTY_RESPONSE");
}

void BootVarRequest::logIn(bool localMode, const std::string& socialId) {
    const Value& local = Core::localCookie->getRawData();
    const Value& social = Core::fbCookie->getRawData();
    const std::string uid = localMode ? local["uid"].text("-1") : socialId;
    const std::string ssig = localMode                     ? local["ssig"].text()
                             : social["uid"].text() == uid ? social["ssig"].text()
                                                           : "";
    Log::debug(typeid(BootVarRequest), localMode ? "uid of the local account" : "uid of the social network", "uid",
               uid);
    Core::localMode = localMode;
    Core::uid = uid;
    Core::server->setUid(uid);
    Core::server->setSsig(ssig);
    Core::setAppVariant(!localMode);
}

void BootVarRequest::describeDevice() {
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
                                   {"timezone", timeZone()}}));
    addPostVar("dinfo", base::json::write(Value::object({{"udid", disguised(NxInfoAndroid::getAndroidId(), 8)},
                                                         {"imei", disguised(NxInfoAndroid::getDeviceId(), 6)},
                                                         {"serial", disguised(NxInfoAndroid::getSerial(), 9)}})));
}

void BootVarRequest::addMerge(bool localMode) {
    addGetVar("action", "snmerge");
    if (localMode) return;
    addGetVar("snuid", Core::localCookie->getRawData()["uid"].text());
    addGetVar("snssig", Core::localCookie->getRawData()["ssig"].text());
}

}  // namespace client::net
