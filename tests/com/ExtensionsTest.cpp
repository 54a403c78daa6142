/*
 * Tests the wrappers around two native extensions, with a device that records its calls and gives
 * prepared answers. An extension is obtained through a maker set on Extension, or handed to
 * initialise() directly. Calls go out as a name with JSON arguments, and reports come back as
 * status signals, which the push wrapper turns into events.
 */
#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "base/Error.h"
#include "com/plim/nx/info/NxInfo.h"
#include "com/plim/nx/info/NxInfoAndroid.h"
#include "com/plim/nx/pushnotif/NxPushNotif.h"
#include "com/plim/nx/pushnotif/NxPushNotifEvent.h"
#include "rigwork/EventDispatcher.h"
#include "support/Device.h"

namespace {

using namespace com::plim::nx;
using base::Value;
using platform::device::Extension;
using testing::ElementsAre;

struct Extensions : testing::Test {
    // The maker is shared by the whole process, and one of them refers to the test's own device,
    // so it must not outlive the test.
    ~Extensions() override { Extension::setMaker(nullptr); }

    std::shared_ptr<support::Device> device = base::create<support::Device>();
};

TEST_F(Extensions, AMissingInfoExtensionIsToldOnceAndAnswersNothing) {
    Extension::setMaker([](auto, auto) { return nullptr; });
    EXPECT_THROW(info::NxInfo::initialise(), base::Error);
    // The first call has thrown; from here on the missing extension is passed over in silence.
    info::NxInfo::initialise();
    info::NxInfo::clearNotifications();
    EXPECT_EQ(info::NxInfoAndroid::getModel(), "");
}

TEST_F(Extensions, InfoIsAskedByName) {
    device->answers = {{"getSdk", 33},
                       {"getModel", Value::list()},
                       {"getAccounts", R"([{"type":"a","name":"1"},{"type":"b"},{"type":"a","name":"2"}])"}};
    info::NxInfoAndroid::initialise(device);
    EXPECT_EQ(info::NxInfoAndroid::getSdk(), 33);
    EXPECT_EQ(info::NxInfoAndroid::getModel(), "") << "an answer of another kind";
    // The device is asked for the whole list; the choice by type is made on this side and keeps
    // the order.
    EXPECT_EQ(base::json::write(info::NxInfoAndroid::getAccountOfType("a")),
              R"([{"type":"a","name":"1"},{"type":"a","name":"2"}])");
    info::NxInfoAndroid::setKeepScreenOn(true);
    info::NxInfoAndroid::clearSharedPref("access_token");
    EXPECT_THAT(device->calls, ElementsAre("getSdk[]", "getModel[]", "getAccounts[]", "setKeepScreenOn[true]",
                                           R"(clearSharedPref["access_token"])"));
    // Lets go of the device, which the wrapper would otherwise keep for later tests.
    info::NxInfoAndroid::initialise(nullptr);
}

TEST_F(Extensions, PushReportsBecomeEvents) {
    using Event = pushnotif::NxPushNotifEvent;
    Extension::setMaker([&](std::string_view id, std::string_view type) {
        EXPECT_EQ(id, "com.plim.nx.pushnotif.NxPushNotif");
        EXPECT_EQ(type, "nxPushNotif");
        return device;
    });
    // There is no extension yet, so this call must not show up in the device's list.
    pushnotif::NxPushNotif::registerPush("before the start");
    pushnotif::NxPushNotif::initialise();
    // A second start must not listen twice, or the events below would come in pairs.
    pushnotif::NxPushNotif::initialise();
    pushnotif::NxPushNotif::localNotification("Title", "Text", "Ticker", Value::object({{"id", 7}}));
    EXPECT_THAT(device->calls, ElementsAre(R"(localNotification["Title","Text","Ticker","{\"id\":7}"])"));

    std::vector<std::string> heard;
    const auto listener = base::create<base::Object>();
    for (const auto type :
         {Event::PERMISSION_GIVEN_WITH_TOKEN, Event::PERMISSION_REFUSED, Event::COMING_FROM_NOTIFICATION}) {
        pushnotif::NxPushNotif::getEventDispatcher().add(type, listener.get(), [&](const Event& event) {
            // Joins all the fields, so that one filled by mistake would show too.
            heard.push_back(std::string(event.type()) + " " + event.token + event.errorCode + event.errorMessage +
                            base::json::write(event.parameters));
        });
    }
    device->signalStatus.dispatch("TOKEN_SUCCESS", "T1");
    device->signalStatus.dispatch("TOKEN_FAIL", "refused");
    device->signalStatus.dispatch("COMING_FROM_NOTIFICATION", R"({"a":1})");
    // Broken JSON and a missing text still make an event, but with empty parameters.
    device->signalStatus.dispatch("COMING_FROM_NOTIFICATION", "{broken");
    device->signalStatus.dispatch("COMING_FROM_NOTIFICATION", Value());
    // Neither this status nor the unknown one below makes an event.
    device->signalStatus.dispatch("LOGGING", "text");
    device->signalStatus.dispatch("SOMETHING_ELSE", "text");
    const std::string none = base::json::write(Value());
    EXPECT_THAT(heard, ElementsAre("permissiongivenwithtokenevent T1" + none,
                                   "permissionRefusedEvent NativeCodeErrorrefused" + none,
                                   R"(comingFromNotificationEvent {"a":1})", "comingFromNotificationEvent " + none,
                                   "comingFromNotificationEvent " + none));
}

}  // namespace
