/*
 * Plays through visits in each screen edition and checks when a hint may appear and when it must
 * stay away. see() waits for a hint's words, takes a picture and notes the words in _seen, and
 * expectEachShowsOnce() later looks for all of them again after a return. The second test covers a
 * hint that has not been followed yet: it comes back after each machine until the player has
 * opened the place it points to.
 */
#include "main/quests/events/QuestDialogEvent.h"
#include "main/quests/models/QuestsModel.h"
#include "main/quests/views/QuestDialog.h"
#include "server/features/Levels.h"
#include "support/MachineVisit.h"

namespace {

using client::quests::events::QuestDialogEvent;
using server::Surprise;

constexpr const char* WIN = R"({"winRatioMin": 8, "winRatioMax": 12, "fsw": 0, "cp": 0})";
constexpr const char* TOURNAMENT = "Have a look at the daily tournament!";

// What a player meets later for the first time.
class HintTest : public testing::TestWithParam<support::Edition>, public support::MachineVisit {
protected:
    HintTest() {
        knowsHints = false;
        language = GetParam().language;
        server.setSurprises({Surprise::CARDS, Surprise::STICKERS, Surprise::TOURNAMENT});
    }

    // Until he touches the screen, or the thing itself.
    void see(const std::string& hint, const char* words, Caller caller = Caller::current()) {
        waitFor(words, caller);
        run(1);
        shoot("hint-" + std::string(GetParam().shape.name) + "-" + hint, Checks::ALL, caller);
        // Keeps the pointer and not a copy, so the words must outlive the fixture, as string
        // literals do.
        _seen.push_back(words);
    }
    void expectEachShowsOnce() {
        for (const char* words : _seen) EXPECT_FALSE(shows(words)) << words;
    }
    std::size_t count() const { return _seen.size(); }

private:
    std::vector<const char*> _seen;
};

TEST_P(HintTest, EachShowsOnce) {
    server.changePlayer([](server::Player& player) {
        player.level = 4;
        // One point short of the span of level 4, so that the forced win lifts him a level and
        // brings the dialog with Collect.
        player.xp = server::features::Level::at(player.level).span - 1;
    });
    open(GetParam().shape);
    spin(WIN);
    waitUntil([this] { return canTap("Collect"); }, "a new level");
    tap("Collect");
    see("home", "You have new keys! They open another game in the lobby.");
    EXPECT_FALSE(shows(TOURNAMENT)) << "one after the other";

    // Read before the button is held: the two forced spins, a loss and then a win, must raise the
    // count by exactly two.
    const int last = Core::spinCount + 2;
    force({LOSS, WIN});
    // Holding the button starts spins that follow by themselves. The tap on AUTO below ends them,
    // so that the turn can complete.
    hold("SPIN", 1.3);
    waitUntil([&] { return Core::spinCount == last; }, "a spin by itself");
    run(0.5);
    EXPECT_FALSE(shows(TOURNAMENT)) << "over the reels";
    tap("AUTO");
    waitUntil([this] { return machine().isTurnComplete(); }, "the end of the turn");
    run(0.5);
    EXPECT_FALSE(shows(TOURNAMENT)) << "over the lines of the win";
    see("tournaments", TOURNAMENT);
    comeToRest();
    run(6);
    shoot("hint-" + std::string(GetParam().shape.name) + "-tournaments-read");
    EXPECT_FALSE(shows(TOURNAMENT)) << "its words have been read";
    tap("TOURNAMENT");
    see("profile", "Hello! What is your name?");
    tap("*LeaderDialog-CLOSE");
    tap("TOURNAMENT");
    see("leaders", "This is the daily tournament. Win more, and you will climb higher!");
    tap("*LeaderDialog-CLOSE");
    tap("GOALS");
    see("gameicon", "Tap the picture to play that game.");
    tap("*BenefitDialog-CLOSE");

    constexpr const char* CARD = "Tap the top of a card to open its game.";
    constexpr const char* ANY_CARD = "This card is good for any game. Play wherever you want!";
    const Quests cards = Core::injector->getInstance<client::quests::models::QuestsModel>().quests;
    for (const Quest& card : cards) {
        Core::eventBus->dispatchEvent(QuestDialogEvent(QuestDialogEvent::OPEN, card));
        waitForDialog<client::quests::views::QuestDialog>();
        run(1);
        // Which header hint appears depends on the card, so both are looked for at every one.
        // After its first showing a hint should be absent at the cards that follow.
        if (shows(CARD)) see("cardheader", CARD);
        if (shows(ANY_CARD)) see("anycardheader", ANY_CARD);
        tap("*QuestDialog-CLOSE");
        waitForNoDialog();
    }
    // Home, tournaments, profile, leaders, gameicon and the two card headers make seven. A header
    // shown at a second card would be noted again and raise the count.
    EXPECT_EQ(count(), 7u);

    comeBack();
    enter();
    tap("TOURNAMENT");
    run(2);
    expectEachShowsOnce();
}

TEST_P(HintTest, WhoReturnsToAPlaceOnTheBoardIsShownTheWayToIt) {
    setLevel(4);
    open(GetParam().shape);
    play(WIN);
    comeBack();
    for (const int machineId : {FLORAL, PEARL_PIRATES}) {  // until he has been there
        enter(machineId);
        run(3);
        EXPECT_FALSE(shows(TOURNAMENT)) << "under the bets";
        spin(LOSS);
        waitForReels();
        tap("BetHitZone");
        run(3);
        EXPECT_FALSE(shows(TOURNAMENT)) << "under the bets, opened again";
        back();
        waitFor(TOURNAMENT);
        run(1);
        shoot("hint-" + std::string(GetParam().shape.name) + "-tournaments-return");
        // Only the first round leaves here, so that the second can enter another machine. After
        // the second he stays where the hint is and follows it.
        if (machineId == FLORAL) leave();
    }
    tap("TOURNAMENT");
    run(1);
    back();
    waitForNoDialog();
    // He has been at the tournament now, so another visit to a machine and a lost spin must not
    // bring the hint back.
    leave();
    enter();
    play(LOSS);
    run(3);
    EXPECT_FALSE(shows(TOURNAMENT));
}

INSTANTIATE_TEST_SUITE_P(Screens, HintTest, support::EDITIONS, support::editionName);

}  // namespace
