/*
 * Opens the general dialogs of the game and checks how they close, what they report to their
 * callers and whether they fit the screen. The fixture collects the addresses opened outside the
 * game in a list, so that links and store buttons can be checked. Tests mostly open a dialog, wait
 * until it is up, tap by text or by position, and then look at the dialog engine, whose count
 * tells whether a dialog was replaced, covered or closed. Web pages are reached through their
 * view, whose links are found by address and tapped at their place on the screen.
 */
#include <gmock/gmock.h>

#include "debug/gallery/DialogGallery.h"
#include "main/app/RtAppMain.h"
#include "main/app/events/AppEvent.h"
#include "main/app/settings/LocalSettings.h"
#include "main/ui/dialogs/CHDialogEngine.h"
#include "main/ui/dialogs/SystemDialogs.h"
#include "main/ui/dialogs/alert/AlertDialog.h"
#include "main/ui/dialogs/alert/VarDialog.h"
#include "main/ui/dialogs/connection/RetryConnectionDialog.h"
#include "main/ui/dialogs/error/ErrorDialog.h"
#include "main/ui/dialogs/error/NativeErrorDialog.h"
#include "main/ui/dialogs/faq/FaqDialog.h"
#include "main/ui/dialogs/gdpr/GDPRDialog.h"
#include "main/ui/dialogs/loading/CancelLoadingDialog.h"
#include "main/ui/dialogs/loading/LoadingDialog.h"
#include "main/ui/dialogs/loading/ProgressLoadingDialog.h"
#include "main/ui/dialogs/reportproblem/ReportProblemDialog.h"
#include "main/ui/dialogs/sale/SalesDialog.h"
#include "platform/web/Browser.h"
#include "support/Ear.h"
#include "support/Program.h"

namespace {

using namespace client::ui::dialogs;
using client::app::events::AppEvent;
using platform::web::WebView;
using reportproblem::ReportProblemDialog;
using testing::ElementsAre;
using testing::EndsWith;

class SystemDialogsTest : public testing::Test {
protected:
    void SetUp() override {
        // This is connected once, ahead of the launch. Tests that change the language call
        // launch() a second time, and connecting in there would record every address twice.
        platform::web::Browser::signalOpened.add(listener.get(),
                                                 [this](const std::string& url) { outside.push_back(url); });
        launch();
    }

    void launch() {
        program.launch();
        program.run(1);
        Core::dialogEngine->clearAll();
    }

    void waitForPage(const WebView& view) {
        // A page that has its text can still be kept from the screen, and a tap would then miss
        // it, so both are waited for.
        program.waitUntil([&] { return !view.text().empty() && program.stage->overlays().has(view); }, "the page");
        program.run(0.5);  // what comes at once may be a second click
    }
    void tapLink(const WebView& view, const char* address) {
        // The matrix of the view leads to screen pixels, while tapAt() takes units before the
        // display scale, hence the division.
        program.tapAt(view.matrix().transform(view.findLink(address).value()) * (1 / Core::dpiScale));
    }

    support::Program program;
    const std::shared_ptr<Object> listener = create<Object>();
    std::vector<std::string> outside;  // addresses that have left the game
};

TEST_F(SystemDialogsTest, TheBackKeyClosesOnlyThoseThatNeedNoAnswer) {
    const struct {
        const char* name;
        // A plain function pointer is enough because none of the lambdas captures anything.
        void (*open)();
        bool closes;
    } cases[] = {
        {"alert", [] { Dialog::openAlert("a"); }, true},
        {"optional update", [] { Dialog::openUpdate(true, {}); }, true},
        {"wait with cancel", [] { Dialog::openCancelLoading("a"); }, true},
        {"report", [] { Dialog::openErrorReport(); }, true},
        {"required update", [] { Dialog::openUpdate(false, {}); }, false},
        {"question", [] { Dialog::openVar("a", "b", {{"c"}}); }, false},
        {"status", [] { Dialog::openStatus("a"); }, false},
        {"error", [] { Dialog::openError(ErrorDialogProperties("a")); }, false},
        {"retry", [] { Dialog::openRetryConnection(); }, false},
        {"progress", [] { Dialog::openProgressLoading("a"); }, false},
    };
    for (const auto& [name, open, closes] : cases) {
        open();
        program.waitForDialog<DisplayDialog>();
        program.back();
        EXPECT_EQ(Core::dialogEngine->isEmpty(), closes) << name;
        // The cases that ignore the back key are still open here and would spoil the count of the
        // next one.
        Core::dialogEngine->clearAll();
    }
}

TEST_F(SystemDialogsTest, AQuestionKnowsItsAnswerWhenItCloses) {
    const auto question =
        Dialog::openVar("Update", "There is a new version.", {{"Update Now"}, {"Share", "facebookBlue"}, {"Cancel"}});
    // This starts as a value that is no button, so a signal that never came is told apart from a
    // real answer.
    int answer = alert::VarDialog::NO_BUTTON;
    // The answer has to be known before the dialog closes, since callers read it in this signal.
    // Buttons count from zero in the order given, so "Cancel", the third, is 2.
    question->signalPreClose.add(listener.get(), [&] { answer = question->getButtonClicked(); });
    program.waitForDialog<alert::VarDialog>();
    program.shoot("dialog-question");
    program.tap("Cancel");
    EXPECT_EQ(answer, 2);
}

TEST_F(SystemDialogsTest, LongTextsStayOnTheScreenAndAnErrorOffersTheUpdate) {
    program.language = "fr_FR";
    // SetUp() has already launched the program in another language, so it is launched again for
    // the French texts.
    launch();
    std::string changes;
    // Twenty lines are more than the dialog can be expected to hold at its usual size.
    for (int i = 0; i < 20; ++i) changes += "- Une nouvelle machine, et bien d’autres choses\n";
    Dialog::openUpdate(false, changes);
    program.waitForDialog<DisplayDialog>();
    program.shoot("dialog-update-long");
    Core::dialogEngine->clearAll();

    // Without the latest version the error dialog has an "Update" button besides "Continue".
    Core::hasLatestVersion = false;
    support::Ear ear(program);
    Dialog::openError(ErrorDialogProperties(Core::localString->load(
        "Oops, looks like some files need to be redownloaded. Your coins are safe but we need to restart.")));
    program.waitForDialog<error::ErrorDialog>();
    EXPECT_THAT(ear.take(), testing::Contains("LobbyMachineLockedS"));
    program.shoot("dialog-error-long");
    program.tap("Update");
    EXPECT_EQ(outside.size(), 1U);
    // "Update" leads to the store but leaves the dialog open, otherwise there would be no
    // "Continue" to tap.
    program.tap("Continue");
    EXPECT_TRUE(Core::dialogEngine->isEmpty());
}

TEST_F(SystemDialogsTest, WhoComesBackFromTheStoreWithoutTheUpdateIsAskedAgain) {
    // The inner quotes belong to the value, which is JSON text; the restart below makes the game
    // read it.
    program.server.configure("latestVersion", R"("9.0.0")");
    Core::app->restart();
    program.tap("Update now");
    EXPECT_THAT(outside, ElementsAre(testing::EndsWith("store/details?id=app.velvetqueensapp")));
    // The question must be there again after the way to the store, and only "Later" lets the
    // loading go on.
    program.tap("Later");
    program.waitUntilLoaded();
}

TEST_F(SystemDialogsTest, AListOfRewardsCannotBeDraggedOutOfSight) {
    ::debug::gallery::DialogGallery::open("OfferAckDialog");
    program.waitFor("Wall Post Coins");
    program.run(1);
    program.drag("Wall Post Coins", {0, -200});
    program.run(1);
    // The heading above the list still has to be seen after the list was pulled up by 200.
    EXPECT_TRUE(program.shows("Congratulations on updating!"));
}

TEST_F(SystemDialogsTest, FullScreensFollowTheWindowAlsoUnderAnotherDialog) {
    support::ContactSheet sheet("dialogs-resized", 2);
    // Each of the three posters comes over all else as soon as its picture is there.
    for (const auto& [name, count] :
         {std::pair{"SalesDialog", 3}, {"FaqDialog", 1}, {"FbConnectDialog", 1}, {"LobbyInfoDialog", 1}}) {
        SCOPED_TRACE(name);
        ::debug::gallery::DialogGallery::open(name);
        // SalesDialog stands for three dialogs at once, so waiting for just one would let the
        // others open in the middle of the resizing.
        program.waitUntil([&] { return Core::dialogEngine->getDialogCount() == count; }, name);
        program.waitForDialog<DisplayDialog>();
        Dialog::openAlert("Over it", "Ok", true);
        program.waitForDialog<alert::AlertDialog>();
        // The window changes while the alert lies on top. The dialog beneath must follow although
        // it is covered, which shows once "Ok" has removed the alert.
        program.stage->resize(1600, 900);
        program.tap("Ok");
        program.run(0.5);
        sheet.add(program.look(), name);
        // Not each of these dialogs has the common frame; for those without it the pointer is null
        // and only the picture is kept.
        if (const auto framed = program.dialog<ChromeUIDialog>()) {
            EXPECT_EQ(framed->chromeUI()->getWidth(), Core::screenWidth);
        }
        Core::dialogEngine->clearAll();
        // The next round needs the first size again, or its resize to 1600 by 900 would change
        // nothing.
        program.stage->resize(1280, 720);
    }
}

TEST_F(SystemDialogsTest, TheOfferToConnectFitsAScreenThatWasFolded) {
    ::debug::gallery::DialogGallery::open("FbConnectDialog");
    program.waitForDialog<DisplayDialog>();
    // From 16:9 the screen shrinks to 4:3, with the height as before, so only the width becomes
    // scarce.
    program.stage->resize(960, 720);
    program.run(0.5);
    program.shoot("dialog-connect-folded", support::Program::Checks::NONE);  // the lobby behind it is wider
    EXPECT_LT(program.boundsOf("CONNECT").right(), Core::screenWidth);
}

TEST_F(SystemDialogsTest, AWaitMayEndOrGetOnBeforeItHasOpened) {
    // Closing comes before the dialog had a frame in which to open. The count of 1 further down
    // shows that it did not turn up later beside the progress.
    Dialog::openLoading()->close();
    const auto progress = Dialog::openProgressLoading("Sending");
    // The percentage is cut off and not rounded: 99.9 shows as 99%, so that 100% is not promised
    // too early.
    progress->setProgress(0.999);
    program.waitFor("99%");
    EXPECT_EQ(Core::dialogEngine->getDialogCount(), 1);

    bool isCancelled = false;
    progress->signalCancelled.add(listener.get(), [&] { isCancelled = true; });
    program.tap("Cancel");
    EXPECT_TRUE(isCancelled);
    // The caller still holds the dialog after the cancel and may report progress, which must do no
    // harm.
    progress->setProgress(1);  // what it showed goes on
}

TEST_F(SystemDialogsTest, AReportGoesOutOverTheRetryDialogWhichWaits) {
    int retries = 0;
    // The counter is tied to the closing of the retry dialog. It has to stay at zero while the
    // report is written and sent, as a retry must not start before the player asks for it.
    Dialog::openRetryConnection({}, {}, true)->signalPostClose.add(listener.get(), [&] { ++retries; });
    program.waitForDialog<connection::RetryConnectionDialog>();
    program.shoot("dialog-retry");
    program.tap("Report a Problem");
    program.tap("Submit Report");
    // The first tap leads from the choice to the form, the second sends the form while it is still
    // empty. The address is then checked before the message.
    program.tap("Submit Report");
    program.waitFor("Please add a valid contact email");
    program.type("email", "ann@mail.example");
    program.tap("Submit Report");
    program.waitFor("Please describe the issue");
    program.type("message", "The reels have eaten my coins, and I would like to have them back before tonight.");
    program.run(4);
    program.shoot("dialog-report-form");

    Dialog::openError(error::ErrorDialogProperties("Over the form"));
    program.waitForDialog<error::ErrorDialog>();
    // The input fields lie above the drawn scene, so they have to give way while the error covers
    // the form.
    EXPECT_EQ(program.stage->overlays().front(), nullptr);
    program.tap("Continue");

    program.tap("Submit Report");
    // Once the report is sent, the same retry dialog comes back to the front; it had been waiting
    // and was not opened anew.
    program.waitForDialog<connection::RetryConnectionDialog>();
    program.run(2);
    EXPECT_EQ(Core::dialogEngine->getDialogCount(), 1);  // the progress has ended by itself
    // The address is kept for the next report.
    EXPECT_EQ(client::app::settings::LocalSettings::emailCookie->get().text(), "ann@mail.example");
    EXPECT_EQ(retries, 0);
    program.tap("Retry");
    EXPECT_EQ(retries, 1);
}

TEST(ReportProblemTest, KnowsAnAddress) {
    // These are the bounds of what is accepted: two characters before the at sign, two in the
    // domain and two letters at the end, with dots, dashes, underscores and capitals in between.
    for (const char* address : {"ab@cd.ef", "A.b-C_9@_x.y-z.COM"}) {
        EXPECT_TRUE(ReportProblemDialog::isValidEmail(address)) << address;
    }
    // Each of these breaks a rule: a part that is one character short, a digit in the ending, no
    // dot, a sign at the start of a part, a space at either end, or a second at sign. The test for
    // spaces shows that the whole text must match, not a piece of it.
    for (const char* address : {"", "a@cd.ef", "ab@c.ef", "ab@cd.e", "ab@cd.e1", "ab@cdef", "_b@cd.ef", "ab@-d.ef",
                                " ab@cd.ef", "ab@cd.ef ", "ab@cd@ef.gh"}) {
        EXPECT_FALSE(ReportProblemDialog::isValidEmail(address)) << address;
    }
}

TEST_F(SystemDialogsTest, TheHelpPageScrollsAndItsLinksLeadOutOrToTheReport) {
    program.language = "fr_FR";
    launch();
    Dialog::openFaq();
    const WebView& page = program.waitForDialog<faq::FaqDialog>()->webView();
    waitForPage(page);
    EXPECT_THAT(page.text(), testing::StartsWith("Comment jouer"));
    program.key("Down");
    EXPECT_GT(page.scroll(), 0);

    // Three drags of 250 each bring the end of the page into view, where its last links are
    // tapped.
    for (int i = 0; i < 3; ++i) program.dragAt({400, 380}, {0, -250});
    program.run(2);
    program.shoot("dialog-help-end");
    tapLink(page, "privacy");
    // The address carries the language, so the page outside is French as well.
    EXPECT_THAT(outside, ElementsAre(EndsWith("/fr_FR/help/privacy.html")));

    tapLink(page, "ReportProblem");
    program.waitForDialog<ReportProblemDialog>();
    // The link to the report stays inside the game, and the report takes the place of the help
    // page instead of lying over it. From here on the view of the page must not be used.
    EXPECT_EQ(Core::dialogEngine->getDialogCount(), 1);
    EXPECT_EQ(program.stage->overlays().front(), nullptr);
    program.tap("A purchase");
    program.shoot("dialog-report-purchase");
    program.tap("OK");
    Dialog::openErrorReport();
    program.tap("Submit Report");
    program.shoot("dialog-report-form-french");
}

TEST_F(SystemDialogsTest, ThePrivacyPageIsLeftByItsLinkOrWhenItFails) {
    int refusals = 0;
    // A refusal is not handled by the dialog itself but sent over the event bus, where the test
    // counts it.
    Core::eventBus->add(AppEvent::GDPR_FORGET_ME, listener.get(), [&] { ++refusals; });
    const std::string url = Core::bootVars["gdprConsentURL"].text();
    Dialog::openGDPR(url);
    const WebView& page = program.waitForDialog<gdpr::GDPRDialog>()->webView();
    waitForPage(page);
    // The back key must not get round the question; the taps that follow only work if the page is
    // still open.
    program.back();
    tapLink(page, "refuseConditions");
    // Refusing sends the event and leaves the page up. It closes by its own link, "closeWebView".
    EXPECT_EQ(refusals, 1);
    tapLink(page, "closeWebView");
    EXPECT_TRUE(Core::dialogEngine->isEmpty());

    // One address leads nowhere, the other to a picture instead of a page. In both cases the
    // dialog has to go by itself, since the player has no link to leave it with.
    for (const std::string& useless : {url + "-missing", Core::getAssetUrl("externalassets/sales/100.png")}) {
        Dialog::openGDPR(useless);
        program.waitForNoDialog();
    }
    EXPECT_THAT(outside, ElementsAre());
}

TEST_F(SystemDialogsTest, APictureTellsOfATapAndOneThatFailsStillEnds) {
    std::vector<std::string> heard;
    const auto open = [&](const std::string& file) {
        // A plain pointer is taken on purpose for the listeners below: a shared one, held by the
        // dialog's own signals, would keep the dialog alive for good, and the wait for its end
        // would not come to one.
        sale::SalesDialog* const dialog = Dialog::openWhatsNewDialog(Core::getAssetUrl(file)).get();
        dialog->signalClicked.add(listener.get(), [&] { heard.emplace_back("clicked"); });
        dialog->signalPostClose.add(
            listener.get(), [&, dialog] { heard.emplace_back(dialog->wasDismissed() ? "dismissed" : "closed"); });
        // Weak, so that the caller can see when the dialog is gone without prolonging its life.
        return weakFrom(dialog);
    };

    open("externalassets/sales/100.png");
    program.waitForDialog<sale::SalesDialog>();
    program.stage->resize(support::TABLET.width, support::TABLET.height);  // it keeps its shape
    program.run(0.1);
    program.shoot("system-sale-narrowed");
    program.tapAt({300, 15});  // above it
    // The picture keeps its proportions on the narrower screen, which leaves a strip above it, and
    // a tap there is not a tap on the picture.
    EXPECT_TRUE(heard.empty());
    program.tapAt({300, 225});
    program.waitForNoDialog();
    // The tap is told first and the closing after it, and a tapped picture does not count as
    // dismissed.
    EXPECT_THAT(heard, ElementsAre("clicked", "closed"));

    program.allowError("");
    // A page that is no picture and a file that does not exist both end the dialog without a tap,
    // and it reports itself as dismissed.
    for (const char* file : {"pages/en_US/faq.html", "missing.png"}) {
        heard.clear();
        const auto dialog = open(file);
        program.waitUntil([&] { return dialog.expired(); }, file);
        EXPECT_THAT(heard, ElementsAre("dismissed")) << file;
    }
}

TEST_F(SystemDialogsTest, APictureOnItsWayOutlivesNeitherARestartNorTheGame) {
    // The picture is still being fetched when this returns, and the test keeps no strong pointer
    // of its own.
    const auto open = [] { return weakFrom(Dialog::openWhatsNewDialog(Core::getAssetUrl("missing.png")).get()); };
    const auto first = open();
    Core::app->restart();
    // This is checked right after the restart, without a frame in between, so the dialog must be
    // let go at once and not when the answer comes.
    EXPECT_TRUE(first.expired());
    program.waitUntilLoaded();
    const auto second = open();
    program.end();
    EXPECT_TRUE(second.expired());
}

TEST_F(SystemDialogsTest, TheNativePanelWritesToSupport) {
    const auto panel = create<error::NativeErrorDialog>("Error", "It has failed.", "Error #1", "a & b");
    panel->show();
    const auto& button = *panel->childByName("button");
    // The panel is tapped by position: x 0 in its own coordinates, and ten units below the y of
    // the button.
    program.tapAt(panel->matrix().transform({0, button.y + 10}) * (1 / Core::dpiScale));
    // Subject and body have to be encoded. A bare "&" in the body would begin a new field of the
    // address, and a bare "#" would cut off the rest.
    EXPECT_THAT(outside, ElementsAre("mailto:support@velvetqueens.example?subject=Error%20%231&body=a%20%26%20b"));

    platform::web::Browser::open("file:///etc/passwd");
    // An address of the file scheme is not passed on, so the count stays at the one mail address.
    EXPECT_EQ(outside.size(), 1U);
}

}  // namespace
