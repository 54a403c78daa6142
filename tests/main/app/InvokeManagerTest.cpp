/*
 * Sends links and notification payloads to a running program through the stage's invoke signal,
 * and reads off what they do to the next log-in. The fixture listens to finished server requests
 * and keeps the variables of the latest log-in and the names of tracked campaigns.
 */
#include "main/app/InvokeManager.h"

#include <gtest/gtest.h>

#include "base/Json.h"
#include "main/app/RtAppMain.h"
#include "main/net/BootVarRequest.h"
#include "main/net/ServerManager.h"
#include "support/Program.h"
#include "zel/net/HttpManager.h"

namespace {

struct InvokeManagerTest : testing::Test {
    InvokeManagerTest() {
        program.launch();
        // Added after the launch, so the first log-in is not recorded. logInVariables therefore
        // stays missing until something restarts the game.
        Core::server->signalRequestComplete.add(program.main.get(), [this](const ServerRequest& request) {
            if (request.getUrl().ends_with("bootvars.php")) logInVariables = request.getSendData();
            if (request.getUrl().ends_with("remote/track.php")) {
                tracked.push_back(request.postVariables()["track"].text());
            }
        });
    }

    void open(const std::string& link, const std::string& reason = "openUrl") {
        program.stage->signalInvoke.dispatch(reason, {link});
    }

    support::Program program;
    Value logInVariables;
    std::vector<std::string> tracked;
};

TEST_F(InvokeManagerTest, TheVariablesOfALinkAreFound) {
    // A repeated name becomes an array, a broken escape such as %zz is kept as it stands, and a
    // name without a value gets an empty text. The last three yield nothing, although two of them
    // contain a=1.
    const std::pair<const char*, const char*> cases[] = {
        {"https://q.example/play?a=1&b=two%20words", R"({"a":"1","b":"two words"})"},
        {"https://q.example/#a=1&a=2&a=3", R"({"a":["1","2","3"]})"},
        {"queens://target_url#a=%zz&&b", R"({"a":"%zz","b":""})"},
        {"https://q.example/", "{}"},
        {"queens://play?a=1", "{}"},
        {R"({"url":"https://q.example/?a=1"})", "{}"},
    };
    // In the background a link is only remembered, so its variables can be taken out here before a
    // restart uses them up.
    program.stage->sendActive(false);
    for (const auto& [link, variables] : cases) {
        open(link);
        EXPECT_EQ(base::json::write(Core::invokeManager->takeBootVarExtras()), variables) << link;
    }
}

TEST_F(InvokeManagerTest, ALinkRestartsTheGameOnceItIsInFrontAndCannotChangeWhoLogsIn) {
    const std::string uid = Core::uid;
    program.stage->sendActive(false);
    // Apart from gift, the link tries to set variables that decide who logs in. The checks below
    // want the program's own installId and uid, and no action or snuid at all.
    open("https://q.example/?gift=7&installId=x&fb_sig_user=1&ssig=x&action=snmerge&snuid=1");
    // Still preloaded, because the restart waits until the stage is active again.
    EXPECT_TRUE(Core::app->isPreloaded());
    program.stage->sendActive(true);
    program.waitUntilLoaded();
    EXPECT_EQ(logInVariables["gift"].text(), "7");
    EXPECT_EQ(logInVariables["installId"].text(), Core::installId);
    EXPECT_FALSE(logInVariables.has("action") || logInVariables.has("snuid"));
    EXPECT_EQ(Core::uid, uid);

    // The variables of a link serve one log-in, so a plain restart must no longer carry the gift.
    Core::app->restart();
    program.waitUntilLoaded();
    EXPECT_FALSE(logInVariables.has("gift"));
}

TEST_F(InvokeManagerTest, ANotificationIsTrackedOnceAndRestartsNothing) {
    std::vector<std::string> marked;
    // The request that marks a notification as opened is known by its exact body; its address ends
    // with the "i" of the payload, here n-7.
    Core::http->signalRequestComplete.add(program.main.get(), [&](const zel::net::HttpRequest& request) {
        if (request.getPostData() == R"({"opened":true})") marked.push_back(request.getUrl());
    });
    open(R"({"track":"spring","type":"notification","contentTitle":"Free coins","i":"n-7"})");
    // The same kind of link with another reason. The program is in front, so a restart would begin
    // within the second that follows and fill logInVariables.
    open("https://q.example/?a=1", "standard");
    program.run(1);
    EXPECT_EQ(tracked, std::vector<std::string>{"spring"});
    EXPECT_EQ(marked, std::vector{Core::serverPath + "push/api/v1/notifications/n-7"});
    EXPECT_TRUE(logInVariables.isMissing());
}

}  // namespace
