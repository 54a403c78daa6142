/*
 * Checks what the desktop answers in place of the native extensions, which are chosen by name and
 * called by method name. Storage points to a temporary folder first, because the id and the
 * preferences are kept between calls; the folder is removed at the end.
 */
#include "platform/device/DesktopExtension.h"

#include <gtest/gtest.h>

#include "platform/Loop.h"
#include "platform/device/Preferences.h"
#include "platform/files/Folders.h"

namespace {

using platform::device::Extension;
using platform::device::Preferences;

TEST(DesktopExtension, AnswersWhatADesktopKnows) {
    const auto folder = platform::files::temporary();
    platform::files::Folders::setStorage(folder);
    const auto info = Extension::create("com.plim.nx.info.NxInfo", "nxInfo");
    const std::string id = info->call("getAndroidId").text();
    EXPECT_EQ(id.size(), 16u);
    EXPECT_EQ(info->call("getAndroidId").text(), id) << "the installation keeps its id";
    EXPECT_NE(info->call("getOSName").text(), "");
    EXPECT_TRUE(info->call("getDeviceId").isNothing());

    Preferences::set("access_token", "T");
    EXPECT_EQ(info->call("getSharedPref", {"access_token"}).text(), "T");
    info->call("clearSharedPref", {"access_token"});
    EXPECT_EQ(info->call("getSharedPref", {"access_token"}).text(), "");
    // Clearing one preference must leave the id of the installation alone.
    EXPECT_EQ(info->call("getAndroidId").text(), id);

    const auto push = Extension::create("com.plim.nx.pushnotif.NxPushNotif", "nxPushNotif");
    std::string heard;
    // The listener must be in place before the call, and the answer still comes only with the next
    // round of the loop: the text is empty until runDue.
    push->signalStatus.add(push.get(), [&](const std::string& code) { heard = code; });
    push->call("registerPush", {"480275913064"});
    EXPECT_EQ(heard, "");
    platform::Loop::runDue();
    EXPECT_EQ(heard, "TOKEN_SUCCESS");
    // An unknown name gives null, not an error.
    EXPECT_EQ(Extension::create("com.plim.nx.other", "other"), nullptr);
    platform::files::remove(folder);
}

}  // namespace
