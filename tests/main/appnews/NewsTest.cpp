/*
 * Leads the player through the news, a web page shown before the lobby, and the deletion of his
 * account. What a test wants to see is set on the test server before the program starts, since it
 * is looked at while the game comes up. The tests then tap captions and wait for the type of
 * dialog that should follow. Where one test needs several runs, end() separates them.
 */
#include <gtest/gtest.h>

#include "main/appnews/AppNewsDialog.h"
#include "main/appnews/AppNewsModel.h"
#include "main/benefit/BenefitDialog.h"
#include "main/externalnews/ExternalNewsDialog.h"
#include "main/prizes/views/CollectionPrizesDialog.h"
#include "main/settings/SettingsDeleteAccountPromptDialog.h"
#include "main/settings/SettingsDialog.h"
#include "main/ui/dialogs/error/ErrorDialog.h"
#include "platform/web/Browser.h"
#include "server/features/PrizeSystem.h"
#include "support/Program.h"

namespace {

using client::appnews::AppNewsDialog;
using client::appnews::AppNewsModel;
using client::externalnews::ExternalNewsDialog;

class NewsTest : public testing::Test {
protected:
    // The values are given as JSON text, which is why the address gets quotes of its own. It has
    // to be called before the program starts.
    void showBeforeLobby(const std::string& url) {
        program.server.configure("onloadWebviewURL", "\"" + url + "\"");
        program.server.configure("onloadWebviewType", R"("prelobby")");
    }

    support::Program program;
};

TEST_F(NewsTest, TellOfTheGameAndLeadIntoIt) {
    program.launch();
    program.tap("NEWS");
    program.waitForDialog<AppNewsDialog>();
    program.shoot("news");
    program.tap("VIP");
    program.waitForDialog<client::benefit::BenefitDialog>();
    // Going back from the benefits must lead to the news again and not straight to the lobby.
    program.back();
    program.waitForDialog<AppNewsDialog>();
}

TEST_F(NewsTest, LongNewsScrollAndMayOpenByThemselves) {
    std::string story;
    // The backslashes are doubled because the story is pasted into a JSON string: there they are
    // the escapes for a line break and a tab.
    for (int i = 0; i < 40; ++i) story += "A line of news, with more to tell than fits.\\n\\t";
    program.server.changePlayer([](server::Player& player) {
        // The cohort decides what the PRIZES button opens, which is the collections dialog at the
        // end of this test.
        player.record<server::features::PrizeSystem>().cohort = server::features::PrizeSystem::COLLECTIONS;
    });
    program.server.configure(
        "appNews",
        R"([{"title":"Long","showOnStartup":true,"buttons":["vip","prizes"],"content":")" + story +
            R"(","bigButtons":[{"text":"Web","url":"https://a.example"},{"text":"Mail","url":"mailto:a"}]}])");
    program.launch(support::TABLET);
    // Nobody has tapped NEWS: showOnStartup alone must bring the dialog up.
    program.waitForDialog<AppNewsDialog>();
    program.shoot("news-long");
    std::string opened;
    const auto listener = create<Object>();
    // The addresses are appended to each other, so the check finds a missing page as well as one
    // too many.
    platform::web::Browser::signalOpened.add(listener.get(), [&](const std::string& url) { opened += url; });
    program.tap("Web");
    program.tap("Mail");
    EXPECT_EQ(opened, "https://a.example") << "news lead to web pages alone";
    program.tap("PRIZES");
    program.waitForDialog<client::prizes::views::CollectionPrizesDialog>();
}

TEST_F(NewsTest, ThoseThatCantBeReadAreNone) {
    // An object in place of the list, an empty list, and an entry without content: each turns the
    // model off, and the lobby then has no NEWS button.
    for (const char* news : {R"({"title":"A","content":"B"})", "[]", R"([{"title":"A"}])"}) {
        program.server.configure("appNews", news);
        program.launch();
        EXPECT_FALSE(Core::injector->getInstance<AppNewsModel>().enabled) << news;
        EXPECT_FALSE(program.shows("NEWS")) << news;
        program.end();
    }
}

// Whatever comes in the place of the page, the player gets on.
TEST_F(NewsTest, APageBeforeTheLobbyNeverHoldsHimForEver) {
    program.allowError("");
    showBeforeLobby(program.server.serverPath() + "missing.html");
    program.launch();
    EXPECT_TRUE(program.shows("*Tile_*"));
    // Copied before end(), since it is taken from the boot values of the running game.
    const std::string withoutWayOut = Core::bootVars["faqURL"].text();
    program.end();

    showBeforeLobby(withoutWayOut);
    // The page stands before the lobby, so loading can only be waited for after CLOSE has been
    // tapped. That is why start() is called here and not launch().
    program.start();
    program.waitForDialog<ExternalNewsDialog>();
    program.run(1);
    program.shoot("news-page");
    program.tap("*CLOSE*");
    program.waitUntilLoaded();
    EXPECT_FALSE(program.dialog<ExternalNewsDialog>()) << "it is shown once";
}

TEST_F(NewsTest, AnAccountIsDeletedOnlyOnASecondWord) {
    program.launch();
    program.tap("*SETTINGS_B*");
    program.waitForDialog<client::settings::SettingsDialog>();
    program.shoot("settings-farewell");
    // The first word merely opens the prompt; the second, in the prompt, sends the wish to the
    // server.
    program.tap("Delete Account");
    program.waitForDialog<client::settings::SettingsDeleteAccountPromptDialog>();
    program.shoot("delete-account");
    program.tap("Delete My Account");
    program.waitForDialog<client::ui::dialogs::error::ErrorDialog>();
    program.shoot("delete-account-sent");
    EXPECT_FALSE(program.shows("OK"));
    // Asked of the server's saved player, because the dialog alone would not prove that the wish
    // has arrived.
    EXPECT_GT(program.server.player().saved()["farewell"]["asked"].whole(), 0);
}

}  // namespace
