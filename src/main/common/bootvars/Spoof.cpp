/*
 * Supplies made-up data for developer builds, chosen by DevConfig::id. Start-up members from a
 * table are merged into the server's, graph requests are answered with generated people, and a
 * spin or a player's data can be altered. Values are changed through copies that share their
 * contents with the caller's, so what appendObject() or set() writes is seen outside.
 */
#include "main/common/bootvars/Spoof.h"

#include "base/Json.h"
#include "devconfig/DevConfig.h"

namespace client::common::bootvars {

using devconfig::DevConfig;

namespace {

// By developer id: members of the start-up configuration. What they have in them stands beside the server's.
constexpr std::pair<std::string_view, std::string_view> SPOOFED_BOOT_VARS[] = {
    {"effects", R"({"deviceQualitySettings": {"enableBackgroundAnimation": true, "enableVibration": true}})"},
    {"connect", R"({"ac_check": true, "fbcc": 1234567})"},
    {"machine", R"({"machines": {"9901": {"id": 9901, "name": "wildcometstar", "nName": "Test",
        "template": "wildcometstar", "isUnlocked": true}}})"},
    {"double", R"({"dxpPurchaseEvent": {"blips": 3, "theme": "http://127.0.0.1/dialogs/double.png"}})"},
    {"first", R"({"ftbEscalation": {"initialMins": 60, "itemsLeft": 3, "dlgId": 1, "PricePoint":
        {"item_id": "cr_v2_ftbesc_138.0_1200000", "cr": 1200000, "ocr": 3000, "bc": 39900, "price": 2.99}}})"},
    {"rewards", R"({"transToAck": [
        {"transId": 2, "type_id": 156, "desc": "Congratulations on updating!", "val": "34", "date": "0 sec ago"},
        {"transId": 3, "type_id": 190, "desc": "Wall Post Coins", "val": "100", "date": "0 sec ago"}]})"},
};

constexpr const char* SPINNER = "spin";       // gets a forced result
constexpr const char* PLAIN_USER = "users";   // sees the players' data as they came
constexpr const char* PAYING_USER = "payer";  // is somebody who pays, before a wheel of prizes

constexpr int FRIENDS = 100;
constexpr int USERS = 10;
constexpr int WHEEL_NUMBERS = 24;

// Number 7 becomes id "1007", name "Friend 7" and picture "1007.png". The numbers must differ
// within one answer for the ids to be unique.
Value makePerson(int number) {
    const std::string id = std::to_string(1000 + number);
    return Value::object({{"id", id},
                          {"name", "Friend " + std::to_string(number)},
                          {"installed", true},
                          {"picture", Value::object({{"data", Value::object({{"url", id + ".png"}})}})}});
}

// One page of 100 people, ids 1001 to 1100, nested under "data" with a link to a next page beside
// it.
Value makeFriends() {
    Value friends = Value::list();
    for (int number = 1; number <= FRIENDS; ++number) friends.push(makePerson(number));
    return Value::object({{"data", friends}, {"paging", Value::object({{"next", "me/friends?after=100"}})}});
}

// Keyed by id instead of listed. The ids 1001 to 1010 are also those of the first ten friends.
Value makeUsers() {
    Value users = Value::object();
    for (int number = 1; number <= USERS; ++number) {
        const Value user = makePerson(number);
        users.set(user["id"].text(), user);
    }
    return users;
}

}  // namespace

// All rows with the developer's id are applied, in the order of the table.
void Spoof::overrideBootVars(Value vars) {
    for (const auto& [developer, json] : SPOOFED_BOOT_VARS) {
        if (developer != DevConfig::id) continue;
        const Value spoofed = base::json::parse(json).value_or(Value());
        for (const auto& [name, value] : spoofed.members()) {
            // An object that the server sent keeps its other members: "machine" adds 9901 beside
            // the machines already there. What isn't an object, such as the list in "transToAck",
            // is replaced whole. The merge goes one level deep, so a member with the same name is
            // overwritten and not merged further.
            if (vars[name].isObject()) {
                appendObject(vars[name], value);
            } else {
                vars.set(name, value);
            }
        }
    }
}

// An empty path asks for the users. A path that isn't known here gets an empty object, and so does
// "me" when there is no developer id.
Value Spoof::getFbGraphResponse(std::string_view path, const Value& /*parameters*/) {
    if (path == "me" && !DevConfig::id.empty()) {
        return Value::object({{"id", DevConfig::uid}, {"name", DevConfig::uid}});
    }
    if (path == "me/friends" || path == "me/invitable_friends") return makeFriends();
    return path.empty() ? makeUsers() : Value::object();
}

// Only a test count of exactly 1 forces the result; other counts leave the request as it is.
void Spoof::setSpoofSpinTest(Value spin, int testCount) {
    if (DevConfig::id != SPINNER || testCount != 1) return;
    spin.set("forcedSpinResult", base::json::parse("[[1, 1, 1], [2, 2, 2], [3, 3, 3]]").value_or(Value()));
}

Value Spoof::processUsersInfoData(const Value& data) {
    if (DevConfig::id == PLAIN_USER) return data;
    if (DevConfig::id != PAYING_USER) return {};
    // The prizes run from 1000 to 24000 in steps of 1000.
    Value wheel = Value::list();
    for (int number = 1; number <= WHEEL_NUMBERS; ++number) wheel.push(number * 1000);
    appendObject(data, Value::object({{"pu", 1}, {"wheel", wheel}, {"wheelReady", true}, {"wheelFree", true}}));
    return data;
}

void Spoof::appendObject(Value target, const Value& source) {
    for (const auto& [name, value] : source.members()) target.set(name, value);
}

}  // namespace client::common::bootvars
