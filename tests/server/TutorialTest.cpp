/*
 * Leads new players through the tutorial: three spins on a machine bring a silver box, its
 * stickers fill a card, the card pays, and a last hint about the paytable ends it. The fixture
 * lets a new player in, and its helpers send the client's requests and find the tutorial's card in
 * the reply to getInitData. The tests follow the card's stage over restarts, odd orders of steps
 * and players who should not see it. The last test needs no player's session and checks which
 * voice packs a start names.
 */
#include "server/Economy.h"
#include "server/features/Boxes.h"
#include "server/features/QuestCards.h"
#include "server/features/Spins.h"
#include "server/features/Stickers.h"
#include "tests/server/Session.h"
#include "tests/server/SmallMachine.h"

namespace {

using base::json::write;
using server::Player;
using server::Surprise;
using server::features::Boxes;
using server::features::Card;

// The second of the two machines, so a card that merely named the first one would be noticed.
constexpr int MACHINE = 2;

// A new player, in the lobby of a house with two machines.
class TutorialTest : public Session {
protected:
    TutorialTest() {
        server.with([](server::Game& game) {
            for (int id = 1; id <= 2; ++id) game.catalogue.add(smallMachine(id));
        });
        come({Surprise::TUTORIAL, Surprise::CARDS, Surprise::BOXES, Surprise::STICKERS, Surprise::SALES});
    }

    // Surprises are set before the start, since a player who begins without the tutorial doesn't
    // get it later. Each call starts a new player, so a test may call this again to begin afresh.
    void come(const server::Surprises& surprises) {
        server.setSurprises(surprises);
        enter(client->startUp());
    }
    Value openMachine() { return ask("getMachine", {{"sm", MACHINE}}); }
    Value spin(const char* forced = NOTHING) {
        server.forceSpin(forced);
        return ask("spin", {{"sm", MACHINE}, {"tbet", BET}});
    }
    // Two gems are offered, though the tutorial's box is free; that none is taken is seen where
    // the gems are compared at the end of the lesson.
    Value open() { return ask("openChest", {{"numGems", 2}, {"chestIdx", 0}, {"type", "silver"}}); }
    // Slots is a list with one object for each place on the card, from the sticker's id to 1 if it
    // is put there now and 0 if not. The card's id is asked for first, so there must be a tutorial
    // card.
    Value apply(const char* slots) {
        const int id = int(tutorialCard()["id"].whole());
        return ask("applyStickersToQuest",
                   {{"type", "Tutorial"}, {"questId", id}, {"stickersApplied", base::json::parse(slots).value()}});
    }

    Value cards() { return ask("getInitData")["userQuestData"]; }
    // As the start of the client finds it; missing if there is none.
    Value tutorialCard() {
        const Value quests = cards();
        for (const auto& [id, card] : quests["aq"].members()) {
            if (card["t"].whole() != Card::TUTORIAL) continue;
            EXPECT_EQ(quests["sortOrder"][0].toText(), id) << "the list can't be scrolled yet";
            Value found = card;
            // The id is only the card's key in the reply, so it is written into the copy for those
            // who have to send it back.
            found.set("id", quests["sortOrder"][0]);
            return found;
        }
        return {};
    }
};

// A day passes first, because the board doesn't open on a player's first day anyway. Three visits
// are made, as it opens on one in three on average.
TEST_F(TutorialTest, NoBoardOpensBeforeTheHostess) {
    come({Surprise::TUTORIAL, Surprise::CARDS, Surprise::BOXES, Surprise::TOURNAMENT});
    openMachine();
    server.passTime(std::chrono::days(1));
    for (int visit = 0; visit < 3; ++visit) {
        restart();
        EXPECT_FALSE(configuration["enableLbPopupOnFirstGameLoad"].flag());
    }
}

// The steps build on each other and can't be reordered. After each one the client starts anew, and
// the card must come back at the stage given. The last step tries to swap the card and lets ten
// days pass; neither may remove it.
TEST_F(TutorialTest, WhoeverQuitsGoesOnWhereHeWas) {
    const std::int64_t gems = server.player().gems;
    const struct {
        const char* stage;  // after the step and a restart; empty for a player in the lobby
        std::function<void()> step;
    } steps[] = {
        {"", [] {}},
        {"welcome", [&] { EXPECT_EQ(openMachine()["cscs"].text(), "0/3"); }},
        {"welcome", [&] { EXPECT_EQ(spin()["cscs"].text(), "1/3"); }},
        {"welcome", [&] { EXPECT_EQ(spin()["cscs"].text(), "2/3"); }},
        {"gotBox",
         [&] {
             const Value reply = spin();
             EXPECT_EQ(reply["cscs"].text(), "3/3");
             const Value box = reply["userQuestData"]["nfcs"]["0"];
             EXPECT_EQ(box["t"].text(), "silver");
             EXPECT_TRUE(box["immediatelyFree"].flag());
         }},
        {"bakingBox",
         [&] {
             ask("startChestBake", {{"chestIdx", 0}});
         }},
        {"gotPrizes",
         [&] { EXPECT_EQ(write(open()["chestContents"]["stickers"]), R"(["1","2","3","4"])") << "the card's"; }},
        {"gotPrizes", [&] { apply(R"([{"1":1},{"2":0},{"3":1},{"4":0}])"); }},
        {"gotPrizes",
         [&] {
             ask("replaceQuest", {{"questId", tutorialCard()["id"]}});
             server.passTime(std::chrono::days(10));
         }},
    };
    for (const auto& [stage, step] : steps) {
        step();
        restart();
        EXPECT_TRUE(configuration["tutorialEnabled"].flag());
        EXPECT_FALSE(configuration["tutorialQuestCompleted"].flag());
        // The default is true, so a setting that is absent fails here as one that is on would.
        EXPECT_FALSE(configuration["allowPrizeSystemToggle"].flag(true));
        EXPECT_FALSE(configuration.has("psale")) << "nothing is offered yet";
        const Value card = tutorialCard();
        EXPECT_EQ(card["stage"].text(), stage);
        if (*stage) {
            EXPECT_EQ(card["sm"].whole(), MACHINE);
        }
    }

    const std::int64_t before = coins();
    // Stickers 1 and 3 were put on the card before, so this call adds just 2 and 4. That it pays
    // shows that the first two were kept over the restarts and the ten days.
    const Value reward = apply(R"([{"1":0},{"2":1},{"3":0},{"4":1}])")["rewardGiven"];
    EXPECT_EQ(reward["cr"].whole(), server::economy::TUTORIAL_CARD.coins);
    EXPECT_EQ(coins() - before, reward["cr"].whole());
    EXPECT_EQ(server.player().gems - gems, reward["gems"].whole()) << "the box cost nothing";
    restart();
    EXPECT_TRUE(configuration["tutorialEnabled"].flag()) << "she still has to show him the paytable";
    const Value others = cards();
    // With the card paid, another one leads the list and points to a machine for the paytable.
    // Opening a machine settles this last hint, and after the next spin the tutorial counts as
    // completed.
    const Value leading = others["aq"][others["sortOrder"][0].toText()];
    EXPECT_EQ(leading["stage"].text(), "infoButton");
    EXPECT_GT(leading["sm"].whole(), 0);
    openMachine();
    EXPECT_TRUE(tutorialCard().isMissing());
    spin();
    for (int day = 0; day < 2; ++day) {
        restart();
        EXPECT_FALSE(configuration["tutorialEnabled"].flag(true));
        EXPECT_TRUE(configuration["tutorialQuestCompleted"].flag());
        openMachine();
        EXPECT_TRUE(tutorialCard().isMissing()) << "once in a life";
        server.passTime(std::chrono::days(1));
    }
}

// Each of the three forced results is brought by the third spin of a new player. The spin must
// still count, and exactly one box must lie in the tray.
TEST_F(TutorialTest, WhateverTheThirdSpinBringsTheBoxComes) {
    for (const char* forced : {R"({"fsw": 1})", R"({"bgw": 1})", R"({"bw": 1})"}) {
        come({Surprise::TUTORIAL});
        openMachine();
        spin();
        spin();
        EXPECT_EQ(spin(forced)["cscs"].text(), "3/3") << forced;
        EXPECT_EQ(server.player().record<Boxes>().tray.size(), 1u) << forced;
        EXPECT_EQ(tutorialCard()["stage"].text(), "gotBox") << forced;
    }
}

TEST_F(TutorialTest, NoSpinDropsAStickerUntilTheCardHasPaid) {
    openMachine();
    // Counts the spins that dropped stickers, not the stickers themselves.
    const auto stickersOf = [&](int spins) {
        int stickers = 0;
        for (; spins > 0; --spins) stickers += int(spin()["spinRes"].has("stickers"));
        return stickers;
    };
    // The box comes with the third of these spins and stays closed. The other 97 show that the
    // drop waits for the card's payment, not for the box.
    EXPECT_EQ(stickersOf(100), 0);
    open();
    apply(R"([{"1":1},{"2":1},{"3":1},{"4":1}])");
    EXPECT_GT(stickersOf(100), 0);
}

// The stickers are put into his record directly, which lets him fill the card with no spin and no
// box. Opening the machine again must not start a second card.
TEST_F(TutorialTest, WhoeverFillsTheCardBeforeHisFirstSpinGetsNoOther) {
    openMachine();
    server.changePlayer([](Player& player) {
        for (const int id : server::economy::FIRST_BOX_STICKERS) {
            player.record<server::features::Stickers>().add(id, NOON);
        }
    });
    EXPECT_TRUE(apply(R"([{"1":1},{"2":1},{"3":1},{"4":1}])").has("rewardGiven"));
    openMachine();
    EXPECT_TRUE(tutorialCard().isMissing());
}

// He begins while the tutorial is switched off and plays a spin. Switching everything on
// afterwards must not send him back to the lessons, while a player who starts then gets them.
TEST_F(TutorialTest, WhoPlaysAlreadyNeverSeesIt) {
    come({Surprise::CARDS, Surprise::BOXES});
    EXPECT_FALSE(configuration["tutorialEnabled"].flag(true));
    openMachine();
    spin();
    server.setSurprises(server::allSurprises());
    restart();
    EXPECT_FALSE(configuration["tutorialEnabled"].flag(true));
    openMachine();
    EXPECT_TRUE(tutorialCard().isMissing());

    enter(client->startUp());
    EXPECT_TRUE(configuration["tutorialEnabled"].flag()) << "a new one does";
}

TEST(HostessVoiceTest, SheSpeaksEnglishIfHerPacksAreThere) {
    const Folder folder;
    const std::string lessons = "tutorial_us_female_queen_assets";
    const std::string words = "global_us_female_queen_assets";
    // The files are empty: it is enough that a pack's file is there.
    for (const std::string& pack : {lessons, words}) folder.write("genericBuilder/" + pack + "/" + pack + ".res", "");
    // Each call runs a server of its own, since the folder of the content is given when one is
    // made.
    const auto startUp = [](const std::string& content, const std::string& language) {
        server::GameServer server({.content = content});
        server.start();
        server.setSurprises({Surprise::TUTORIAL});
        const std::string page = "/slots/remote/bootvars.php?fb_sig_network=fallback_sn&installId=i1&fb_sig_user=-1";
        return Client(server).http("POST", page + "&lang=" + language, "dinfo=%7B%7D").json();
    };
    const base::Value english = startUp(folder.path, "en_US");
    EXPECT_EQ(english["tutorialVoiceAssetsId"].text(), lessons);
    EXPECT_EQ(english["globalVoiceOverAssetsID"].text(), words);
    // French with the packs and English without them must both stay silent. The second id must be
    // present and empty; the default "missing" tells an absent one from an empty one.
    for (const base::Value& silent : {startUp(folder.path, "fr_FR"), startUp("", "en_US")}) {
        EXPECT_FALSE(silent.has("tutorialVoiceAssetsId"));
        EXPECT_EQ(silent["globalVoiceOverAssetsID"].text("missing"), "") << "or the client names one by itself";
    }
}

}  // namespace
