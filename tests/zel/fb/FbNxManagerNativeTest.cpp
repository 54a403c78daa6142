/*
 * Tests FbNxManagerNative against a Network that records what it is asked and answers requests
 * only when the test says so. The fixture's hear() writes signals of the manager, a dialog or a
 * request as words into heard, so their order can be compared. The clock is held, and Loop::step
 * moves time on for the repeat of a request and the delayed end of a skipped invitation. open()
 * clears heard before it starts a dialog, so heard tells what came since the latest one.
 */
#include "zel/fb/FbNxManagerNative.h"

#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "base/Json.h"
#include "base/Text.h"
#include "platform/Clock.h"
#include "zel/Host.h"
#include "zel/fb/FbNxDialog.h"
#include "zel/fb/FbNxRequest.h"

namespace {

using base::Value;
using platform::social::SocialNetwork;
using testing::ElementsAre;
using zel::fb::FbNxDialog;
using zel::fb::FbNxRequest;
using End = SocialNetwork::DialogEnd;

// Answers when the test says so.
struct Network : SocialNetwork {
    bool isSupported() const override { return supported; }
    const Session* session() const override { return isSignedIn ? &player : nullptr; }
    void logIn(const std::vector<std::string>& permissions) override {
        asked.push_back("log in " + base::text::join(permissions, ","));
    }
    void ask(const std::string& path, const std::vector<std::string>& fields, const Value& parameters,
             std::function<void(const GraphReply&)> answered) override {
        asked.push_back(path + " " + base::text::join(fields, "|") + " " + base::json::write(parameters));
        // Kept by position and not removed, so a test can answer late, out of turn or twice.
        answers.push_back(std::move(answered));
    }
    bool share(const std::string& link) override {
        asked.push_back("share " + link);
        return canShow;
    }
    bool invite(Service service, const Invitation& invitation) override {
        // Only the service in shown accepts an invitation, so a test chooses which one is refused.
        if (!canShow || service != shown) return false;
        asked.push_back(invitation.title + ": " + invitation.message + " to " +
                        base::text::join(invitation.recipients, "+"));
        return true;
    }

    bool supported = true;
    bool isSignedIn = true;
    bool canShow = true;
    Service shown = Service::SHARING;
    Session player{"7", "TOKEN", "AUTH", 0ms, {}};
    std::vector<std::string> asked;
    std::vector<std::function<void(const GraphReply&)>> answers;
};

// Holds the boot variables; the signed-in player's Session is the one nested in SocialNetwork.
// Without the variable set here, invitations are skipped.
struct Session : zel::ISession {
    Value bootVars() const override { return vars; }
    Value vars = Value::object({{"fbAppRequestsDialogEnabled", "1"}});
};

struct FbNxManagerNativeTest : testing::Test {
    FbNxManagerNativeTest() {
        platform::Clock::hold();
        zel::Host::fill(&session);
        hear(manager->signalAuthSuccess, "signed in");
        hear(manager->signalAuthError, "not signed in");
        hear(manager->signalRequestError, "manager: request failed");
        hear(manager->signalDialogOpened, "manager: opened");
        hear(manager->signalDialogComplete, "manager: complete");
        hear(manager->signalDialogCancel, "manager: cancel");
        hear(manager->signalDialogError, "manager: error");
        manager->init("", "");
    }
    ~FbNxManagerNativeTest() override {
        // session dies with the fixture, so Host must let go of it. The cast says which kind of
        // part is taken away.
        zel::Host::fill(static_cast<zel::ISession*>(nullptr));
        platform::Clock::release();
    }

    void hear(auto& signal, const char* name) {
        // Only the pointer to name is kept, so the text must outlive the listener, as a literal
        // does.
        signal.add(manager.get(), [this, name] { heard.push_back(name); });
    }

    std::shared_ptr<FbNxDialog> open(const char* action, const char* parameters) {
        const auto dialog = base::create<FbNxDialog>(action, *base::json::parse(parameters));
        hear(dialog->signalComplete, "complete");
        hear(dialog->signalCancel, "cancel");
        hear(dialog->signalError, "error");
        heard.clear();
        manager->dialog(dialog);
        return dialog;
    }

    Session session;
    // Declared before the manager, which is built from a reference to it and is destroyed first.
    std::shared_ptr<Network> network = base::create<Network>();
    std::shared_ptr<zel::fb::FbNxManagerNative> manager = base::create<zel::fb::FbNxManagerNative>(*network);
    std::vector<std::string> heard;
};

TEST_F(FbNxManagerNativeTest, SignsIn) {
    EXPECT_EQ(manager->getAccessToken(), "TOKEN");
    manager->authorise();
    EXPECT_THAT(heard, ElementsAre("signed in"));
    EXPECT_TRUE(network->asked.empty());

    network->isSignedIn = false;
    EXPECT_EQ(manager->getAccessToken(), "");
    manager->authorise();
    EXPECT_THAT(network->asked, ElementsAre("log in public_profile,user_friends,email"));
    network->isSignedIn = true;
    // Makes a request from within the success signal, which has to go out before the manager's own
    // request for the permissions.
    manager->signalAuthSuccess.add(manager.get(), [&] { manager->graph(base::create<FbNxRequest>("me")); });
    network->signalLogInSuccess.dispatch();
    EXPECT_EQ(network->asked.back(), "/me  {}") << "the permissions are asked for behind it";
    // Requests go one at a time: only this answer lets /me/permissions out.
    network->answers.back()({Value::object()});
    EXPECT_EQ(network->asked.back(), "/me/permissions  {}");

    network->supported = false;
    heard.clear();
    manager->authorise();
    manager->requestPermission("email");
    EXPECT_THAT(heard, ElementsAre("not signed in", "not signed in"));
}

TEST_F(FbNxManagerNativeTest, GivesNoRequestTheAnswerToAnother) {
    const auto ask = [&](const char* method) {
        // fields leaves the parameters and goes to the network as a list, which Network joins with
        // a bar.
        const auto request = base::create<FbNxRequest>(method, Value::object({{"fields", "id,name"}, {"limit", "5"}}));
        hear(request->signalComplete, method);
        hear(request->signalError, "request: failed");
        manager->graph(request);
        return request;
    };
    const auto late = ask("late");
    EXPECT_EQ(network->asked.back(), R"(/late id|name {"limit":"5"})");
    // After 7 s without an answer the request has been asked a second time, so answers[0] belongs
    // to the given-up attempt and answers[1] to the repeat.
    platform::Loop::step(7s);
    network->answers[0]({Value::object()});
    EXPECT_TRUE(heard.empty()) << "it was asked again meanwhile";
    // Drops the repeat as well, so answers[1] must reach neither late nor new, whose answer is
    // answers[2].
    manager->clearRequests();
    ask("new");
    network->answers[1]({Value::object()});
    EXPECT_TRUE(heard.empty());
    network->answers[2]({Value::object()});
    EXPECT_THAT(heard, ElementsAre("new"));

    heard.clear();
    const auto refused = ask("refused");
    network->answers[3]({{}, 190, "expired"});
    EXPECT_THAT(heard, ElementsAre("request: failed", "manager: request failed"));
    EXPECT_FALSE(refused->getError()->hasVar(zel::fb::FbNxError::FB_CODE));
    // A second answer to a finished request is ignored, so the count stays at the two signals of
    // the failure.
    network->answers[3]({Value::object()});
    EXPECT_EQ(heard.size(), 2u);
}

TEST_F(FbNxManagerNativeTest, ShowsDialogsAndTellsHowTheyEnded) {
    const char* const INVITATION = R"({"message":"Come","to":"11,22"})";
    const auto shared = open("feed", R"({"link":"https://x"})");
    EXPECT_EQ(network->asked.back(), "share https://x");
    network->signalShareEnd.dispatch({End::COMPLETE});
    // The dialog has already ended with COMPLETE, so this second end must go unheard.
    network->signalShareEnd.dispatch({End::CANCEL});
    EXPECT_THAT(heard, ElementsAre("manager: opened", "complete", "manager: complete"));
    EXPECT_EQ(base::json::write(shared->getResponseData()), R"({"recipients":[]})");

    const auto sent = open("apprequests", INVITATION);
    EXPECT_EQ(network->asked.back(), "Velvet Queens Dovadu: Come to 11+22");
    // The response lists the recipients from the network's end, here 11 alone, not the two asked
    // for.
    network->signalSharingInviteEnd.dispatch({End::COMPLETE, "R1", {"11"}});
    EXPECT_EQ(base::json::write(sent->getResponseData()), R"({"recipients":["11"],"request":"R1"})");

    // Now only GAMING accepts, and the end comes through its own signal. A COMPLETE without
    // recipients counts as a cancel.
    network->shown = SocialNetwork::Service::GAMING;
    open("apprequests", INVITATION);
    network->signalGamingInviteEnd.dispatch({End::COMPLETE, "R2", {}});
    EXPECT_THAT(heard, ElementsAre("manager: opened", "cancel", "manager: cancel")) << "nobody was chosen";

    network->isSignedIn = false;
    // Signed out, the dialog fails without being shown, but the manager keeps it: retryDialog
    // shares the same link though nobody is signed in yet.
    open("feed", R"({"link":"https://y"})");
    EXPECT_THAT(heard, ElementsAre("manager: opened", "error", "manager: error"));
    manager->retryDialog();
    EXPECT_EQ(network->asked.back(), "share https://y");
    network->signalShareEnd.dispatch({End::ERROR});
    manager->retryDialog();
    network->signalShareEnd.dispatch({End::COMPLETE});
    EXPECT_EQ(heard.back(), "manager: complete");

    network->isSignedIn = true;
    // share() now returns false, so the manager has to cancel by itself, as no end signal would
    // follow.
    network->canShow = false;
    open("feed", "{}");
    EXPECT_EQ(heard.back(), "manager: cancel") << "nobody waits for a dialog that can't be shown";
}

TEST_F(FbNxManagerNativeTest, OpensADialogFromTheEndOfTheOneBefore) {
    const auto second = base::create<FbNxDialog>("feed", Value::object());
    hear(second->signalComplete, "second");
    // The second dialog starts while the end of the first is still being told. The manager must
    // have let go of the first by then, or the next end signal would not reach the second.
    open("feed", "{}")->signalComplete.add(manager.get(), [&] { manager->dialog(second); });
    network->signalShareEnd.dispatch({End::COMPLETE});
    network->signalShareEnd.dispatch({End::COMPLETE});
    EXPECT_THAT(heard, testing::Contains("second"));
}

TEST_F(FbNxManagerNativeTest, SkipsInvitationsThatAreSwitchedOff) {
    // Without fbAppRequestsDialogEnabled no invitation is shown; 100 ms later the manager itself
    // reports the dialog complete, with 11 and 22 as its recipients.
    session.vars = Value::object();
    const auto dialog = open("apprequests", R"({"to":"11,22"})");
    platform::Loop::step(99ms);
    EXPECT_THAT(heard, ElementsAre("manager: opened"));
    platform::Loop::step(1ms);
    EXPECT_THAT(heard, ElementsAre("manager: opened", "complete", "manager: complete"));
    EXPECT_EQ(base::json::write(dialog->getResponseData()["recipients"]), R"(["11","22"])");
    EXPECT_EQ(dialog->getResponseData()["request"].text().size(), 35u);

    // Opened without waiting for one another: both skipped invitations must still complete, with
    // their own recipients, while the feed dialog is open.
    const auto first = open("apprequests", R"({"to":"33"})");
    open("apprequests", R"({"to":"44"})");
    open("feed", "{}");
    platform::Loop::step(200ms);
    EXPECT_EQ(std::ranges::count(heard, "manager: complete"), 2) << "the shared link is still on show";
    EXPECT_EQ(first->getResponseData()["recipients"][0].text(), "33");
}

}  // namespace
