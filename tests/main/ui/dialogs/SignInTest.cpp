/*
 * Drives the sign-in dialogs the way a player does, by tapping texts on the screen and waiting for
 * the next dialog, while the test itself decides how the network answers. Each flow therefore
 * alternates between a tap that starts a request and an answer that accepts or refuses it, and the
 * order of the two matters. The last test needs no dialog: it turns error values straight into the
 * message, the end of session and the report button they stand for.
 */
#include <gmock/gmock.h>

#include "main/data/UserData.h"
#include "main/ui/dialogs/CHDialogEngine.h"
#include "main/ui/dialogs/SystemDialogs.h"
#include "main/ui/dialogs/error/ErrorDialog.h"
#include "main/ui/dialogs/fb/FbConnectDialog.h"
#include "main/ui/dialogs/fb/FbLoadingDialog.h"
#include "main/ui/dialogs/fbnag/FbNagDialog.h"
#include "support/Program.h"
#include "support/StoreSheet.h"

namespace {

using namespace client::ui::dialogs;
using fb::FbLoginError;

class SignInTest : public testing::Test {
protected:
    void SetUp() override {
        program.launch();
        program.run(1);
        // Dialogs that the start has brought up during that second are dropped, so that a test
        // meets only those it opens itself.
        Core::dialogEngine->clearAll();
    }

    void answerNetwork(bool accepts) { support::StoreSheet::answer(program, accepts); }

    support::Program program;
};

TEST_F(SignInTest, ALoginRestartsTheGameInThatAccountAndTheSettingsLeadOutOfIt) {
    const std::string localUid = Core::uid;
    Dialog::openFBLoadingDialog();
    answerNetwork(false);
    // A refused login ends in this dialog, and its button starts the second attempt, which is then
    // accepted.
    program.waitForDialog<fbnag::FbNagDialog>();
    program.tap("CONNECT");
    answerNetwork(true);
    // Both are needed: local mode alone could already be off while the user data of the new
    // account has yet to arrive.
    program.waitUntil([] { return !Core::localMode && Core::userData; }, "the new start");
    program.waitUntilLoaded();
    EXPECT_NE(Core::uid, localUid);
    program.tap("Continue");  // he is thanked with coins
    program.waitForNoDialog();

    program.tap("*SETTINGS_B*");
    program.tap("Log Out");
    program.waitForDialog<fbnag::FbNagDialog>();
    EXPECT_TRUE(program.shows("You are logged in as *"));
    program.shoot("dialog-logged-in");

    program.tap("Logout");
    answerNetwork(false);
    program.waitForDialog<fb::FbConnectDialog>();
}

TEST_F(SignInTest, AfterARefusedLoginOnlyWhoMayPlayLocallyIsLetGo) {
    // Both rounds share one program, so the first must leave no dialog behind. With fbOnly false,
    // "Later" closes the prompt and local play begins; with fbOnly true, the prompt has to stay.
    for (const bool fbOnly : {false, true}) {
        const auto prompt = program.show(create<fb::FbConnectDialog>(fbOnly));
        bool playsLocally = false;
        prompt->signalLocalSuccess.add(prompt.get(), [&] { playsLocally = true; });
        program.tap("CONNECT");
        answerNetwork(false);
        program.run(1);
        if (!fbOnly) program.tap("Later");
        EXPECT_EQ(playsLocally, !fbOnly);
        EXPECT_EQ(program.dialog(), fbOnly ? prompt : nullptr);
    }
    program.shoot("dialog-must-connect");
}

TEST_F(SignInTest, AServiceThatFailsAtOnceLeavesOnlyItsError) {
    Dialog::openAppleSignInLoadingDialog();
    program.waitForDialog<error::ErrorDialog>();
    EXPECT_TRUE(program.shows("Failed to sign in with Apple. Try again later."));
    program.tap("Ok");
    EXPECT_TRUE(Core::dialogEngine->isEmpty());
}

TEST_F(SignInTest, TellsWhatAFailureMeans) {
    // Both readers go into the same table, so they must keep the same signature; the type of the
    // first is used for the field.
    const auto auth = FbLoginError::ofAuthorisation;
    const auto profile = FbLoginError::ofProfile;
    const struct {
        decltype(auth) read;
        Value error;
        const char* message;
        bool endsSession;
        bool hasReportButton;
    } cases[] = {
        {auth, Value::object({{"fbCode", -1}, {"fbShouldNotifyUser", true}, {"fbMessage", "No"}}), "Facebook: No",
         false, true},
        {auth, Value::object({{"exceptionId", "authorisation"}, {"fbCode", 2}}), "login again", true, true},
        {auth, Value::object({{"fbCode", 190}, {"fbSubCode", 65001}}), "password has changed", true, true},
        {auth, Value::object({{"fbCode", 190}}), "expired, please try again", true, true},
        {auth, Value::object({{"loginReason", zel::fb::FbNxError::LOGIN_REASON_SYSTEM_DISALLOWED}}), "allow access",
         false, false},
        {profile, Value::object({{"fbCode", -1}}), "try again later", false, false},
        {profile, Value::object({{"fbCode", 102}}), "log in again", true, false},
        {profile, Value::object({{"fbCategory", "facebookOther"}}), "internet connection", false, false},
        {profile, Value::object({{"fbCode", 4}, {"fbMessage", "Busy"}}), "Facebook Error: Busy", false, true},
        {profile, Value(), "Facebook Error: ", false, true},
    };
    // More specific codes win over general ones: 190 with the subcode 65001 speaks of a changed
    // password, while 190 alone speaks of an expired login. An empty Value must still give a
    // message and a report button.
    for (const auto& [read, error, message, endsSession, hasReportButton] : cases) {
        const FbLoginError problem = read(zel::fb::FbNxError(error));
        EXPECT_THAT(problem.dialog.message, testing::HasSubstr(message));
        EXPECT_EQ(problem.endsSession, endsSession) << message;
        EXPECT_EQ(problem.dialog.hasReportButton, hasReportButton) << message;
    }
}

}  // namespace
