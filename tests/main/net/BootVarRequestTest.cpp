/*
 * Compares what a login request tells the server about the player and the device, without sending
 * anything. The static makers of BootVarRequest draw on Core: the two kept accounts, the config,
 * the install id. They also leave traces there and in the profile they are given, so each result
 * is read right after its maker has run, and the order of calls within a test matters. The fixture
 * fills Core and empties it again.
 */
#include "main/net/BootVarRequest.h"

#include <gtest/gtest.h>

#include "base/Json.h"
#include "com/plim/nx/info/NxInfoAndroid.h"
#include "main/Core.h"
#include "main/app/settings/AppSettings.h"
#include "main/common/bootvars/BootvarsModel.h"
#include "main/net/ServerManager.h"
#include "platform/Clock.h"
#include "platform/device/Extension.h"
#include "platform/files/Folders.h"
#include "zel/data/Cookie.h"
#include "zel/data/CookieData.h"

namespace {

using base::Value;
using client::Core;
using client::net::BootVarRequest;
using com::plim::nx::info::NxInfoAndroid;

struct BootVarRequestTest : testing::Test {
    BootVarRequestTest() {
        platform::files::Folders::setStorage(storage);
        store = std::make_unique<zel::data::Cookie>("test");
        Core::settings = &settings;
        Core::server = manager.get();
        Core::localCookie = store->getGroup("localAccount");
        Core::fbCookie = store->getGroup("fbAccount");
        Core::installId = "installed";
    }
    // The groups are let go before the store they came from, which dies with the members. Config
    // and clock are changed by single tests but put back here, so that they do not carry over to
    // the next one.
    ~BootVarRequestTest() override {
        Core::settings = nullptr;
        Core::server = nullptr;
        Core::localCookie.reset();
        Core::fbCookie.reset();
        Core::installId.clear();
        Core::config = Value::object();
        platform::Clock::release();
        platform::files::remove(storage);
    }

    static void keep(zel::data::CookieGroup& account, const std::string& uid, const std::string& ssig) {
        account.getData("uid")->set(uid);
        account.getData("ssig")->set(ssig);
    }
    // What of these variables the request sends, with the player as whom it goes out.
    std::string sent(const BootVarRequest& request) const {
        // The request's own data are laid over the manager's parameters and win where both have a
        // name. Each value ends in a space and an absent one gives a dash: "-1 - fallback_sn true
        // - - - " is user -1 without a signature, on fallback_sn, with ac_check true.
        Value all = manager->getAppParameters();
        for (const auto& [name, value] : request.getSendData().members()) all.set(name, value);
        std::string text;
        for (const char* name : {"fb_sig_user", "ssig", "fb_sig_network", "ac_check", "action", "snuid", "snssig"}) {
            text += all.has(name) ? all[name].text() + " " : "- ";
        }
        return text;
    }

    const platform::files::Path storage = platform::files::temporary();
    std::unique_ptr<zel::data::Cookie> store;
    client::app::settings::AppSettings settings;
    client::common::bootvars::BootvarsModel bootvars;
    std::shared_ptr<client::net::ServerManager> manager = base::create<client::net::ServerManager>(bootvars);
};

TEST_F(BootVarRequestTest, EachWayToLogInTellsWhoThePlayerIs) {
    const auto profile = [](const char* id) { return Value::object({{"id", id}}); };
    EXPECT_EQ(sent(*BootVarRequest::forNewInstall()), "-1 - fallback_sn true - - - ");
    EXPECT_EQ(sent(*BootVarRequest::forFb(false, profile("f1"))), "f1 - Facebook - - - - ");
    keep(*Core::localCookie, "7", "s7");
    keep(*Core::fbCookie, "f1", "sf");
    EXPECT_EQ(sent(*BootVarRequest::forLocal(false)), "7 s7 fallback_sn - - - - ");
    EXPECT_TRUE(Core::localMode);
    EXPECT_EQ(sent(*BootVarRequest::forMerge()), "7 s7 fallback_sn - snmerge - - ");
    // In a merge the Facebook account is the player, and the local one travels beside it as snuid
    // 7 and snssig s7. The kept signature sf goes along because the kept uid is f1 too.
    EXPECT_EQ(sent(*BootVarRequest::forFb(true, profile("f1"))), "f1 sf Facebook - snmerge 7 s7 ");
    EXPECT_FALSE(Core::localMode);
    EXPECT_EQ(sent(*BootVarRequest::forFb(false, profile("f2"))), "f2 - Facebook - - - - ")
        << "another player's signature";
}

TEST_F(BootVarRequestTest, TheStaffMayTakeADeviceForAnother) {
    // Answers two questions and gives a missing value for the rest, which is why imei stays empty
    // between its bars.
    struct Phone : platform::device::Extension {
        Value call(std::string_view name, std::initializer_list<Value>) override {
            return name == "getAndroidId" || name == "getSerial" ? Value("of " + std::string(name)) : Value();
        }
    };
    NxInfoAndroid::initialise(base::create<Phone>());
    const auto device = [] {
        const auto request = BootVarRequest::forNewInstall();
        const Value numbers = base::json::parse(request->postVariables()["dinfo"].text()).value();
        std::string all = request->getSendData()["installId"].text();
        for (const char* name : {"udid", "imei", "serial"}) all += "|" + numbers[name].text();
        return all;
    };
    EXPECT_EQ(device(), "installed|of getAndroidId||of getSerial");
    Core::config.set("random_device_key", "42");
    // With the key set, install id, udid and serial turn into ones followed by the key padded to
    // 00000042, while the empty imei stays empty.
    EXPECT_EQ(device(), "11111111111111111111111100000042|1111111100000042||11111111100000042");
    NxInfoAndroid::initialise(nullptr);
}

TEST_F(BootVarRequestTest, KnowsHowToSpeakOfASocialPlayer) {
    platform::Clock::hold(0ms, 1'700'000'000s);  // 14 November 2023
    const struct {
        Value profile;
        const char* words;
        double age;
    } cases[] = {
        {Value::object({{"gender", "female"}, {"birthday", "11/13/2003"}}), "her her", 20},
        {Value::object({{"gender", "male"}, {"birthday", "11/20/2003"}}), "him his", 19},
        {Value::object({{"birthday", "31/31/2003"}}), "them their", 0},
        {Value::object({{"birthday", "2003"}}), "them their", 0},
        {Value::object(), "them their", 0},
    };
    for (const auto& c : cases) {
        // forFb writes the words and the age into the profile it is given, so the request itself
        // is not needed. On 14 November 2023 a birthday of 11/13/2003 has passed and gives 20, one
        // of 11/20/2003 is still to come and gives 19; a month 31 or a lone year gives 0.
        BootVarRequest::forFb(false, c.profile);
        EXPECT_EQ(c.profile["him_her_them"].text() + " " + c.profile["his_her_their"].text(), c.words);
        EXPECT_EQ(c.profile["age"].number(), c.age) << c.profile["birthday"].text();
    }
}

}  // namespace
