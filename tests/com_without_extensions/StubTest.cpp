/*
 * Puts every request for an extension under a maker that fails the test, then calls the info, push
 * and referrer classes as a game would. Each call must cope without one and give a neutral answer.
 */
#include <gtest/gtest.h>

#include "com/plim/nx/info/NxInfo.h"
#include "com/plim/nx/info/NxInfoAndroid.h"
#include "com/plim/nx/info/NxInfoIOS.h"
#include "com/plim/nx/pushnotif/NxPushNotif.h"
#include "com/plim/nx/referrer/NxReferrer.h"
#include "platform/device/Extension.h"

namespace {

using namespace com::plim::nx;

TEST(WithoutExtensions, NothingIsOpenedAndEveryAnswerIsEmpty) {
    // Set before the first call, so that nothing is requested unnoticed; the failure names the id.
    platform::device::Extension::setMaker([](std::string_view id, auto) {
        ADD_FAILURE() << id;
        return nullptr;
    });
    info::NxInfo::initialise();
    pushnotif::NxPushNotif::initialise();
    info::NxInfo::clearNotifications();
    pushnotif::NxPushNotif::registerPush("480275913064");
    EXPECT_EQ(info::NxInfoAndroid::getSdk(), 0);
    EXPECT_EQ(info::NxInfoAndroid::getAndroidId(), "");
    EXPECT_TRUE(info::NxInfoAndroid::getAccounts().isMissing());
    EXPECT_TRUE(info::NxInfoAndroid::getAccountOfType("any").isList());
    EXPECT_FALSE(info::NxInfoIOS::isRegisteredForRemoteNotifications());
    EXPECT_EQ(referrer::NxReferrer().getReferrer(), "");
}

}  // namespace
