/*
 * Runs the whole program against a test server to see which account a player ends up with: a new
 * one, a stored one, one from the cloud or a social one. Most tests log in, end or restart the
 * program, spoil or change something in between, such as a settings file, a key or a reply, and
 * compare Core::uid or Core::naid with the earlier value. Settings are kept in a record and in a
 * second copy, and several tests depend on that. Files are altered only while the program is
 * ended, so that it cannot write over the change.
 */
#include <gtest/gtest.h>

#include "backup/BackupManager.h"
#include "main/Core.h"
#include "main/app/RtAppMain.h"
#include "main/common/bootvars/BootvarsEvent.h"
#include "main/data/UserData.h"
#include "main/managers/files/IFileManager.h"
#include "main/net/BootVarRequest.h"
#include "main/net/ServerManager.h"
#include "main/prizes/models/PrizeRewardModel.h"
#include "main/ui/dialogs/SystemDialogs.h"
#include "platform/device/Preferences.h"
#include "rigwork/EventDispatcher.h"
#include "server/Game.h"
#include "support/Program.h"
#include "support/StoreSheet.h"
#include "zel/data/Cookie.h"
#include "zel/data/CookieData.h"
#include "zel/fb/FbNxManager.h"

namespace {

using client::Core;
using client::common::bootvars::BootvarsEvent;
using platform::device::Preferences;
namespace files = platform::files;

struct LoginTest : testing::Test {
    // Who has logged in; empty if nobody could.
    std::string start() {
        program.start();
        // Waits for the configuration only, not until the game is loaded. Tests that go on to use
        // the game need launch or waitUntilLoaded.
        program.runUntil([] { return !Core::bootVars.isNothing(); });
        return Core::naid;
    }
    void answerNetwork(bool accepts) { support::StoreSheet::answer(program, accepts); }
    void signIn() {
        Dialog::openFBLoadingDialog(false);
        answerNetwork(true);
        // The end of local mode is awaited first, because the guest's game is already loaded when
        // the log-in begins and waiting for loading alone could be over too soon.
        program.waitUntil([] { return !Core::localMode; }, "the social log-in");
        program.waitUntilLoaded();
    }
    // The settings with the account.
    static files::Path record() {
        // Needs an earlier start that has written the file, since the result of the search is
        // dereferenced as it is.
        const auto records = files::list(files::Folders::records());
        return *std::ranges::find_if(
            records, [](const files::Path& file) { return file.filename().string().starts_with("velvetqueensapp"); });
    }

    support::Program program;
};

TEST_F(LoginTest, ANewPlayerIsFoundAgainAtTheNextStart) {
    const std::string player = start();
    ASSERT_FALSE(player.empty());
    EXPECT_EQ(Core::localCookie->getData("uid")->get().text(), Core::uid);
    // A copy is taken because the next start sets Core::uid again.
    const std::string uid = Core::uid;
    EXPECT_EQ(start(), player);
    EXPECT_EQ(Core::uid, uid);

    // A damaged settings file: its copy has the account.
    program.end();
    // Cut off in the middle of a name, so it cannot be parsed as JSON.
    files::write(record(), "{\"localAcc");
    EXPECT_EQ(start(), player);
}

TEST_F(LoginTest, TheConfigurationSetsTheProgramUpBeforeTheFeaturesReadIt) {
    // The values are raw JSON, so a text brings its own quotes: "\"1\"" is the text 1, while
    // 2000000000 is a number.
    const auto server = [this](const char* name, const char* value) { program.server.configure(name, value); };
    server("globatriumvanex80617", "\"1\"");
    server("fbLoginEnabled", "\"0\"");
    server("time", "2000000000");
    server("fid", "77");
    program.start();
    std::vector<std::string> heard;
    const auto listen = [&](BootvarsEvent::Type type) {
        Core::eventBus->add(type, program.main.get(), [&](const BootvarsEvent& event) {
            EXPECT_TRUE(Core::isAdmin && Core::allowLocal && !Core::isFbLoginEnabled);
            EXPECT_EQ(Core::localCookie->getData("uid")->get(), event.vars["uid"]);
            EXPECT_EQ(Core::server->getAppParameters()["fid"].text(), "77");
            // The server's time is in seconds: 2000000000 becomes 2e12 milliseconds, with one
            // second allowed for what passes meanwhile.
            EXPECT_NEAR(Core::getTimeMS().count(), 2e12, 1000);
            heard.emplace_back(event.type());
        });
    };
    // PROCESS is registered first and must still be heard second, so the order comes from the
    // dispatching and not from the registration.
    listen(BootvarsEvent::PROCESS);
    listen(BootvarsEvent::PRE_PROCESS);
    program.runUntil([&] { return heard.size() == 2; });
    EXPECT_EQ(heard, (std::vector<std::string>{"BootvarsEvent_PRE_PROCESS", "BootvarsEvent_PROCESS"}));
}

TEST_F(LoginTest, AReplyWithoutAnAccountLeavesTheStoredOneAlone) {
    const std::string player = start();
    program.server.configure("uid", "null");
    program.allowError(".net::");
    program.start();
    // A fixed time, as no log-in can be waited for when the reply names no account.
    program.run(2);
    EXPECT_FALSE(Core::localCookie->getData("uid")->get().text().empty());
    // The server gets the uid back from the device's own cookie, so the last start proves that
    // this cookie still leads to the same player.
    program.server.configure("uid", "\"" + Core::localCookie->getData("uid")->get().text() + "\"");
    EXPECT_EQ(start(), player);
}

// What can still be read may name another account.
TEST_F(LoginTest, AnAccountThatTheServerRefusesDoesNotBarTheWay) {
    // Changes the first character of a member's value and keeps the length. For "ssig" the offset
    // is 4 + 4 = 8, the length of the name with its quotes, the colon and the opening quote. A 1
    // becomes 2 and anything else becomes 1, so the value always differs. The XOR is its own
    // inverse: the first pass uncovers the text, the second covers it again, and a scramble of 0
    // leaves the bytes alone.
    const auto forge = [](std::string bytes, char scramble, const std::string& member = "ssig") {
        for (char& byte : bytes) byte ^= scramble;
        char& first = bytes[bytes.find('"' + member + "\":\"") + member.size() + 4];
        first = first == '1' ? '2' : '1';
        for (char& byte : bytes) byte ^= scramble;
        return bytes;
    };
    const std::string player = start();
    // The second copy has the name of the record without its extension; ".edat" is appended where
    // it is used.
    const files::Path copy = files::Folders::storage() / "velvetqueensapp/cookie" / record().filename().stem();
    const auto restart = [this] {
        program.start();
        // A refused account holds the start up with a message, and loading goes on only after this
        // tap.
        program.tap("Continue");
        program.waitUntilLoaded();
        return Core::naid;
    };
    program.allowError(".net::");
    // Only the record is forged here, once in its key and once in its uid. The untouched copy must
    // bring the same player back both times.
    for (const char* member : {"ssig", "uid"}) {
        program.end();
        files::write(record(), forge(*files::read(record()), 0, member));
        EXPECT_EQ(restart(), player) << "by the other copy, of another " << member;
    }

    program.end();
    files::write(record(), forge(*files::read(record()), 0));
    // Now neither copy is accepted. The player has to become a new one, and that one must be found
    // again at the start after.
    files::write(copy.string() + ".edat", forge(*files::read(copy.string() + ".edat"), 0x5B));
    const std::string next = restart();
    EXPECT_NE(next, player);
    EXPECT_EQ(start(), next);
}

TEST_F(LoginTest, ADamagedTranslationFileIsFetchedAnew) {
    start();
    const files::Path texts = Core::fileManager->getBaseLocation() / "trans.mob.xml";
    // The file arrives some time after the log-in, so it is awaited before its content is taken as
    // the measure for the end.
    ASSERT_TRUE(program.runUntil([&] { return files::exists(texts); }));
    const auto content = files::read(texts);
    start();
    program.end();
    files::write(texts, "<html>a hotel's log-in page</html>");
    // Announced before the starts, because reading the damaged file reports this error.
    program.expectError("INVALID_XML");
    start();
    start();
    EXPECT_TRUE(program.runUntil([&] { return files::read(texts) == content; }));
}

TEST_F(LoginTest, AnAccountInTheCloudTakesThatOfTheDeviceOver) {
    struct Cloud : backup::BackupManager {
        Value getUser() const override { return Value::object({{"uid", "42"}, {"ssig", "key"}}); }
    } cloud;
    start();
    const std::string local = Core::uid;
    Core::backupManager = &cloud;
    // Building the request is what switches the account: Core::uid becomes that of the cloud, and
    // the former one travels along as cuid. That is why it was saved above.
    const Value sent = client::net::BootVarRequest::forLocal(false)->getSendData();
    EXPECT_EQ(Core::uid, "42");
    EXPECT_EQ(sent["action"].text(), "cmerge");
    EXPECT_EQ(sent["cuid"].text(), local);
}

TEST_F(LoginTest, ASocialAccountTakesTheLocalOneOverAndIsAskedForAfterALogout) {
    program.server.configure("fbLoginEnabled", R"("1")");
    program.server.changePlayer([](server::Player& player) { player.coins = 777; });
    program.launch();
    signIn();
    const std::string uid = Core::uid;
    EXPECT_TRUE(Core::localCookie->isEmpty());
    // The balance is the 777 coins from before the merge plus the amount that the reply names in
    // fbcc.
    EXPECT_EQ(Core::userData->getPlayerData().getCoins()->get(), 777 + Core::bootVars["fbcc"].whole());

    program.comeBack();
    EXPECT_EQ(Core::uid, uid);

    // One whose keys are refused is signed in anew.
    program.allowError(".net::");
    Core::fb->logout();
    Core::fbCookie->getData("ssig")->set("forged");
    // Committed so that the next start finds the forged key in the stored settings.
    Core::cookie->commit();
    program.start();
    program.tap("Continue");
    answerNetwork(true);
    program.waitUntilLoaded();
    EXPECT_EQ(Core::uid, uid);

    // A question that nobody waits for any longer goes.
    Core::fb->logout();
    Dialog::openFBLoadingDialog(false);
    // The question has to be on the screen before the restart, or its disappearance would prove
    // nothing. It must be gone as soon as restart returns.
    program.waitUntil([this] { return program.stage->overlays().front() != nullptr; }, "the network's question");
    Core::app->restart();
    EXPECT_EQ(program.stage->overlays().front(), nullptr);
    program.waitUntilLoaded();

    // The server knows whose device this is: there is no new local account.
    Core::app->logout();
    // Turning the network down leads to the message below and not to a guest; only connecting gets
    // the player further, to the same uid.
    answerNetwork(false);
    program.waitFor("You will need to log into Facebook to continue playing.");
    program.tap("CONNECT");
    answerNetwork(true);
    program.waitUntilLoaded();
    EXPECT_EQ(Core::uid, uid);
    EXPECT_EQ(Core::userData->getPlayerData().getCoins()->get(), 777 + Core::bootVars["fbcc"].whole());
}

TEST_F(LoginTest, AGuestWhoHasSignedInToAPlayedAccountIsThereAgainAfterALogout) {
    program.server.configure("fbLoginEnabled", R"("1")");
    program.launch();
    signIn();
    const std::string account = Core::uid;
    const std::string profile = Preferences::get("local_account");

    program.end();
    const files::Path secondDevice = files::temporary();
    // Another storage folder acts as a second device. It is switched while no program runs, and
    // the launch that follows creates a guest of its own there.
    files::Folders::setStorage(secondDevice);
    program.launch();
    const std::string guest = Core::uid;
    // Brings the first device's network profile along, so that signing in here leads to the
    // account that has already been played.
    Preferences::set("local_account", profile);
    // The second round shows that the guest outlasts a sign-in and a logout and can sign in again.
    for (int times = 0; times < 2; ++times) {
        signIn();
        EXPECT_EQ(Core::uid, account);
        program.comeBack();
        EXPECT_EQ(Core::uid, account);
        Core::app->logout();
        program.waitUntil([] { return Core::localMode; }, "the guest");
        program.waitUntilLoaded();
        EXPECT_EQ(Core::uid, guest);
    }

    // Who is refused as he signs in plays on as a guest.
    program.allowError(".net::");
    // Puts an x in front of the token, so "abc" would become "xabc", and the server refuses it.
    Preferences::set("local_account", base::text::replaceAll(profile, R"("token":")", R"("token":"x)"));
    Core::fb->logout();
    Dialog::openFBLoadingDialog(false);
    answerNetwork(true);
    program.tap("Continue");
    program.waitUntilLoaded();
    EXPECT_EQ(Core::uid, guest);
    // The good profile returns, since the next part needs a sign-in that succeeds.
    Preferences::set("local_account", profile);

    // An account whose keys are refused makes no guest of its owner, unless he wishes it.
    signIn();
    Core::fb->logout();
    Core::fbCookie->getData("ssig")->set("forged");
    Core::cookie->commit();
    program.start();
    program.tap("Continue");
    // The player turns the network's question down and then declines once more in the game. Only
    // after this does he become the guest.
    answerNetwork(false);
    program.tap("No thanks");
    program.waitUntilLoaded();
    EXPECT_EQ(Core::uid, guest);
    program.end();
    files::remove(secondDevice);
}

TEST_F(LoginTest, WhatWasNewsToOnePlayerIsNoneToTheNext) {
    // Asked for again at each check, because restarts lie between them.
    const auto prizes = [] { return Core::injector->getInstance<client::prizes::PrizeRewardModel>(); };
    program.server.configure("prizeSunsetDialogContents", R"("Your prizes end")");
    program.launch();
    program.server.configure("prizeSunsetDialogContents", "");
    Core::app->restart();
    program.waitUntilLoaded();
    // The same player keeps the text although the configuration has changed since. Clearing the
    // local cookie makes the next log-in another player's, and the text must not pass on to him.
    EXPECT_EQ(prizes().prizeSunsetDialogContents, "Your prizes end");
    Core::localCookie->clear();
    Core::app->restart();
    program.waitUntilLoaded();
    EXPECT_EQ(prizes().prizeSunsetDialogContents, "");
}

TEST_F(LoginTest, WhoQuitsBeforeHisSocialAccountHasAnsweredComesBackToIt) {
    using server::Fault;
    program.server.configure("fbLoginEnabled", R"("1")");
    program.server.changePlayer([](server::Player& player) { player.level = 20; });
    program.launch();
    program.tap("*SETTINGS_B*");
    program.shoot("login-offer");
    // The first request of the merge is answered, the second is carried out.
    program.server.faults().add({.kind = Fault::Kind::DELAY, .name = "remote/bootvars.php"});
    program.server.faults().add({.kind = Fault::Kind::DROP, .name = "remote/bootvars.php"});
    program.tap("SettingsFBButton");
    answerNetwork(true);
    // Looks at the server's own player, not at the program: the merge is done there while the
    // program still has no answer. Ending it now leaves the device unaware of its social account.
    program.waitUntil([this] { return program.server.player().isSocial; }, "the merge");

    program.end();
    program.launch();
    // The new launch has to find out by itself that the account is social, and the player's level
    // of 20 must have come through the merge.
    EXPECT_FALSE(Core::localMode);
    EXPECT_EQ(Core::userData->getPlayerData().getLevel()->get(), 20);
    program.waitFor("*25,000 coins*");
    program.run(1.2);
    program.shoot("login-gift");
}

}  // namespace
