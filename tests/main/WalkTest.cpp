/*
 * Walks one new player from the splash screen through lobby, shop, machines and features to a
 * restart, with each station as a method and the single test at the end giving their order. The
 * stations build on each other: coins, level, keys, the chosen bet and the open screen carry over
 * from one to the next. Nearly all input goes through touch(), which demands a sound in answer,
 * and most stations end in rest(), which clears away dialogs and checks the books. Along the way
 * see() saves numbered pictures, while the ear hears the sounds and the tape records them with
 * marks.
 */
#include <gmock/gmock.h>

#include "bonus/ui/screens/end/BaseEndScreen.h"
#include "main/benefit/BenefitDialog.h"
#include "main/chests/views/ChestOpenDialog.h"
#include "main/jackpots/views/JackpotWinDialog.h"
#include "main/leaderboard/models/LeaderBoardModel.h"
#include "main/leaderboard/views/LeaderDialog.h"
#include "main/paytable/views/PayTableDialog.h"
#include "main/quests/views/QuestDialog.h"
#include "main/quests/views/RewardDialog.h"
#include "main/ui/dialogs/levelup/AbstractLevelUpDialog.h"
#include "server/Economy.h"
#include "support/Ear.h"
#include "support/NewPlayer.h"
#include "support/StoreSheet.h"
#include "support/Tape.h"
#include "zel/sound/SoundPlayList.h"

namespace {

using client::ui::dialogs::levelup::AbstractLevelUpDialog;
using support::Ear;
using support::Query;

// VQ_WALK="4_3 fr_FR" sends him over another screen, or in another language.
bool isAskedFor(std::string_view name) {
    // The name may stand anywhere in the variable, so a screen and a language can be asked for
    // together, in either order.
    const char* const asked = std::getenv("VQ_WALK");
    return asked && std::string_view(asked).find(name) != std::string_view::npos;
}

// If both shapes are named, the tablet wins as the first in the list; if neither is, he gets the
// television.
support::Shape askedShape() {
    for (const support::Shape& shape : {support::TABLET, support::LONG_PHONE}) {
        if (isAskedFor(shape.name)) return shape;
    }
    return support::TELEVISION;
}

// The way of a new player through the whole program, by touches alone; only the reels are told where to stop. It leaves
// pictures and a recording. Every feature adds its station.
class WalkTest : public testing::Test, public support::NewPlayer {
protected:
    void arrive() {
        language = isAskedFor("fr_FR") ? "fr_FR" : "en_US";
        server.setSurprises(server::allSurprises());
        knowsHints = false;
        start(askedShape());
        // Core::app is still null in the first frames, so it is tested before it is asked.
        waitUntil([] { return Core::app && Core::app->guiEmbedTexturesLoaded(); }, "the splash screen");
        run(0.1);
        see("splash");
        waitUntilLoaded();
        // The ear and the tape start only after loading. The splash picture is taken before that,
        // which is why see() has to ask whether there is a tape.
        _ear.emplace(*this);
        _tape.emplace("walk");
        _ear->onEnd([this](const std::string& name, double volume, double seconds) {
            _tape->mark(name + " " + base::number::toFixed(volume, 2), seconds);
        });
    }

    void turnTheDailyWheel() {
        // Noted before the wheel pays, so that the last line can tell that the coins really
        // arrived.
        const std::int64_t before = coins();
        run(3);
        see("daily-wheel");
        idleUntil("Collect");
        run(1);
        see("daily-reward");
        touch("Collect");
        run(0.6);
        see("daily-coins");
        waitFor("Continue");
        run(1.5);
        see("welcome");
        touch("Continue");
        waitForNoDialog();
        EXPECT_GT(coins(), before);
    }

    void followTheHostess() {
        waitFor("Hello, and welcome! Which game would you like to play?");
        run(2);
        see("hostess");
        touch("Tile_floral");
        run(0.5);
        see("floral-loading");
        waitFor("Press the big button three times, and you will win a prize box.");
        idleUntil("SPIN");
        run(1);
        see("first-spin");
        // Three spins, just as the hostess asks. After the third the level-up dialog has to come
        // by itself, and it leads on to the box, the card and the paytable.
        for (const char* forced : {LOSS, SMALL_WIN, LOSS}) {
            idleUntil("SPIN");
            pull(forced);
            waitForReels();
        }
        waitForDialog<AbstractLevelUpDialog>();
        run(1.5);
        see("level-up");
        idleUntil("Collect");
        touch("Collect");
        openTheFirstBox();
        fillTheFirstCard();
        waitFor("Great job! Do you want to know what a game pays? Open the settings, and look at the Paytable.");
        readThePaytable();
        // No hint may be left over once the paytable has been read.
        EXPECT_EQ(step(), "");
        EXPECT_EQ(textOf("Level"), "2");
    }

    void lookAroundTheLobby() {
        see("lobby");
        touch("3 Reel");
        // A locked machine answers with a sound of its own instead of the click, and explains
        // itself instead of opening.
        touch("Tile_wildcometstar", "LobbyMachineLockedS");
        waitFor("You need keys to unlock this game.\nLevel up to earn keys.\nYou can also buy keys in the shop.");
        run(0.5);
        see("locked");
        // Back to the tab with the floral machine, where he sits down after the shop.
        touch("5 Reel");
    }

    void visitTheShop() {
        touch("BUY");
        waitFor("FreeBox");
        run(1);
        see("shop");
        touch("FreeBox", "BoxLandOpenS");
        takeLoot("free-box");
        waitFor("FREE COINS!");
        run(1);
        see("free-coins");
        touch("Skip");
        // Read only after the free box and the free coins, so that the wait below can end through
        // the purchase alone.
        const std::int64_t before = server.player().coins;
        touch("ShopTile_5");
        support::StoreSheet::answer(*this, true);
        run(1);
        see("shop-bought");
        waitUntil([&] { return server.player().coins > before; }, "the coins");
        run(4);
        touch("*ShopDialog-CLOSE");
        waitForNoDialog();
        rest();
    }

    void sitDownAt(const std::string& machine) {
        touch("Tile_" + machine);
        run(0.5);
        see(machine + "-loading");
        idleUntil("BetHitZone");
        run(1);
        see(machine);
    }

    void betAndSpin() {
        // The grid of bets is open when he has just sat down, so the bet can be touched at once;
        // winTheJackpot has to open it first.
        touch("Bet_300", NOTE);
        EXPECT_EQ(textOf("Bet"), "300");
        const std::int64_t before = coins();
        pull(LOSS);
        run(0.8);
        see("spin");
        rest();
        // A forced loss pays nothing, so the balance falls by the bet of 300 and by nothing else.
        EXPECT_EQ(coins(), before - 300);

        pull(SMALL_WIN);
        run(0.4);
        touch("StopButton", "ReelStop");
        // The stop button has to end the spin within a second; runUntil gives false if the time
        // runs out.
        EXPECT_TRUE(runUntil([this] { return !machine().isSpinning(); }, 1));
        waitFor("GamePays");
        run(1);
        see("win");
        rest();
    }

    void openTheFirstBox() {
        waitFor("Silver Star Box Awarded!");
        run(1);
        see("box-awarded");
        waitFor("Unlock");
        run(1.5);
        see("tray");
        // The same box is touched twice: the first touch starts the unlocking, the second opens
        // the box. The two sounds tell them apart.
        touch("PrizeBox_0", "StartBakeS");
        touch("PrizeBox_0", "BoxLandOpenS");
        takeLoot("box-opened");
    }

    void takeLoot(const char* station) {
        waitForDialog<client::chests::views::ChestOpenDialog>();
        run(3);
        see(station);
        // The number of cards isn't fixed here, so he taps the middle of the screen until the
        // dialog has gone.
        while (dialog<client::chests::views::ChestOpenDialog>()) {
            tapAt({Core::screenWidth / 2, Core::screenHeight / 2});
            run(1);
        }
    }

    // The box held just what it asks for.
    void fillTheFirstCard() {
        touch("GOALS", "LobbyMenuSlideOpen");
        waitForDialog<client::benefit::BenefitDialog>();
        run(3);
        see("goals");
        touch(Query("Open", 0));
        waitForDialog<client::quests::views::QuestDialog>();
        for (const int id : server::economy::FIRST_BOX_STICKERS) {
            const std::string number = std::to_string(id);
            const Rectangle from = boundsOf("Sticker_" + number);
            // Stickers count from 1 and slots from 0, so sticker 3 belongs in Slot_2.
            const Rectangle to = boundsOf("Slot_" + std::to_string(id - 1));
            // The drag takes a starting point and a distance, not a target. A sticker at x 100, 40
            // wide, starts at 120; for a slot at x 300, 60 wide, the distance is 300 + 30 - 100 -
            // 20 = 210, which ends at 330, the middle of the slot.
            dragAt({from.x + from.width / 2, from.y + from.height / 2},
                   {to.x + to.width / 2 - from.x - from.width / 2, to.y + to.height / 2 - from.y - from.height / 2});
            run(0.5);
        }
        waitForDialog<client::quests::views::RewardDialog>();
        run(2);
        see("reward");
        idleUntil("OK");
        touch("OK");
    }

    void spinAutomatically() {
        // Counted before the hold: from 10 spins on, the second automatic one makes 12. He then
        // switches off, and at rest the count must still be 12, or the machine has gone on by
        // itself.
        const int last = Core::spinCount + 2;
        for (const char* forced : {LOSS, LOSS}) server.forceSpin(forced);
        hold("SPIN", 1.3);
        waitUntil([&] { return Core::spinCount == last; }, "a spin by itself");
        see("auto-spin");
        tap("AUTO");  // it makes no sound
        rest();
        EXPECT_EQ(Core::spinCount, last);
    }

    void readThePaytable() {
        touch(Gui::CONTAINER_ID_SETTINGS_BUTTON);
        run(1);
        see("settings");
        touch("SettingsPayTableButton");
        waitForDialog<client::paytable::views::PayTableDialog>();
        see("paytable");
        touch("Lines");
        // The paytable lies over the settings, so the two are closed in reverse order.
        touch("*PayTableDialog-CLOSE");
        touch("*SettingsDialog-CLOSE");
        rest();
    }

    void winBig() {
        pull(R"({"bw": 1, "mbw": 0, "fiar": 0, "fsw": 0, "cp": 0})");
        waitFor("BIG WIN!");
        run(2.5);
        see("big-win");
        rest();
    }

    void winTheJackpot() {
        touch("BetHitZone", "LobbyMenuSlideOpen");
        touch("Bet_600", NOTE);
        pull(R"({"jackpot": 1, "gp": 0, "fsw": 0, "cp": 0})");
        waitForDialog<client::jackpots::views::JackpotWinDialog>();
        run(6);
        see("jackpot");
        waitFor("YOU HAVE WON THE");
        run(1);
        see("jackpot-amount");
        rest();
    }

    void spinForFree() {
        pull(FREE_SPINS);
        waitFor("FreeSpinsBand");
        run(10);
        see("free-spins");
        // Waits until the free spins have played themselves out and the end screen offers its
        // button.
        idleUntil("Skip");
        run(1.5);
        see("free-spins-end");
        rest();
    }

    void playTheBonusGame() {
        pull(R"({"bgw": 1, "fsw": 0, "cp": 0})");
        waitFor("BonusGame");
        for (int turn = 0; turn < MOST_TURNS && !shows(BaseEndScreen::WIN_ID); ++turn) {
            // He goes round the nine pots, so turn 10 tries pot 1 again. When a pot can't be
            // tapped, he taps the reels instead to move the game on. The end screen stops the
            // loop, or else the limit of turns.
            const Query pot("PickItem", turn % POTS);
            canTap(pot) ? tap(pot) : tapReels();
            run(1);
            if (turn == 6) see("bonus");
        }
        run(3);
        see("bonus-end");
        touch(BaseEndScreen::SKIP_ID, "CoinEmitS");
        waitUntilGone("BonusGame");
        rest();
    }

    // A win of many bets gives him a rank.
    void climbInTheTournament() {
        pull(R"({"winRatioMin": 8, "winRatioMax": 12, "fsw": 0, "cp": 0})");
        // The rank is read only when the win has been counted and all is still.
        rest();
        EXPECT_GT(Core::injector->getInstance<LeaderBoardModel>().rank(), 0);
        see("rank");
        touch("TOURNAMENT");
        waitForDialog<client::leaderboard::views::LeaderDialog>();
        run(1);
        see("tournament");
        touch("*LeaderDialog-CLOSE");
        rest();
    }

    void gamble() {
        pull(SMALL_WIN);
        touch("DOUBLE!", "EnterDoubleUpS");
        run(1);
        see("gamble");
        touch("RED");
        run(3);
        // Nothing here decides how the gamble ends, and the button is there only if something is
        // left to collect.
        if (canTap("COLLECT")) touch("COLLECT");
        rest();
    }

    // At the highest bet that each level allows.
    void earnKeys(int keys) {
        for (int turn = 0; turn < MOST_TURNS && server.player().keys < keys; ++turn) {
            // Raises the bet step by step until the button is disabled or the highest bet is
            // reached; what is allowed can grow with his level, so this is done anew before every
            // spin.
            for (auto bet = machine().getCurrentTotalBet(); canTap(PLUS) && bet < HIGHEST_BET;) {
                touch(PLUS, NOTE);
                // The exchange hands out the old bet and stores the new one. From 600 to 900 it
                // compares 600 < 900; a touch that changes nothing would compare 600 < 600 and
                // leave this method, instead of looping for ever.
                ASSERT_LT(std::exchange(bet, machine().getCurrentTotalBet()), machine().getCurrentTotalBet());
            }
            pull(turn % 2 == 0 ? SMALL_WIN : LOSS);
            rest();
        }
    }

    void goHome() {
        touch("HomeButton", "LobbyMenuSlideClose");
        waitFor("KeyMeter");
        rest();
        run(3);
        see("home");
        // Exactly one sound may be left, the lobby's music. Whatever the machine was still playing
        // must have stopped by now.
        EXPECT_THAT(Ear::sounding(), testing::ElementsAre(Core::lobbyMusicPlayList->current_snd()));
    }

    void unlock(const std::string& machine) {
        // Counted before the touch, because the opened lock is recognised by there being one
        // padlock fewer.
        const std::size_t locks = support::Sight().find("Padlock").size();
        touch("Tile_" + machine, "LobbyApplyKeyS");
        run(1.2);
        see("unlocking");
        waitUntil([&] { return support::Sight().find("Padlock").size() < locks; }, "the lock to open");
        rest();
        // Opening the machine takes all the keys he has earned, on the screen as well as on the
        // server.
        EXPECT_EQ(textOf("KeyMeter"), "0");
        EXPECT_EQ(server.player().keys, 0);
    }

    void quitAndComeBack() {
        const std::string balance = textOf("Balance");
        const std::string coins = Core::localString->calculateCurrency(server.player().coins);
        EXPECT_EQ(balance, base::text::replaceAll(coins, "\u00A0", " "));  // as in French
        // The whole walk must have been heard, yet never too loud: the peak lies between 0.2375
        // and 0.95.
        EXPECT_THAT(_tape->peakSince(0), testing::AllOf(testing::Gt(LOUDEST / 4), testing::Lt(LOUDEST)));
        end();
        run(0.2);
        // The sound gets 0.2 seconds to die away. From this moment on the tape must hold pure
        // silence for a second.
        const double ended = _tape->now();
        run(1);
        EXPECT_EQ(_tape->peakSince(ended), 0) << "it sounds on";

        comeBack();
        run(2);
        see("back");
        EXPECT_FALSE(dialog());
        EXPECT_EQ(textOf("Balance"), balance);
        EXPECT_EQ(textOf("Level"), std::to_string(server.player().level));
    }

    // A tap, which must be answered by a sound of its own, whatever else starts: one whose name matches `answer`.
    void touch(const Query& what, const char* answer = CLICK, Caller caller = Caller::current()) {
        waitUntil([&] { return canTap(what); }, what.toString(), caller);
        // Empties the ear, so that sounds from before the tap can't pass for its answer.
        _ear->take();
        tap(what, caller);
        const auto answers = testing::Contains(testing::MatchesRegex(answer));
        Ear::Names heard;
        const auto isAnswered = [&] {
            // Each take brings only what is new since the last, so the names are gathered over the
            // frames. The pattern has to match a whole name.
            std::ranges::copy(_ear->take(), std::back_inserter(heard));
            return testing::Value(heard, answers);
        };
        // The result isn't needed: when the half second is over, the expectation below judges what
        // was heard, after the tape has noted it.
        runUntil(isAnswered, ANSWER_SECONDS);
        _tape->mark(what.toString() + ": " + base::text::join(heard, " "));
        EXPECT_THAT(heard, answers) << what.toString() << " is silent in line " << caller.line();
    }

    void pull(const char* forced, Caller caller = Caller::current()) {
        // The outcome has to be with the server before the tap asks for it.
        server.forceSpin(forced);
        touch("SPIN", "SpinStart", caller);
    }

    // For long waits: looking at every frame costs more than the game does.
    void idleUntil(const Query& button) {
        // Looks once a second, for 200 seconds at most, and gives up without a word; the touch
        // that follows then reports the missing button.
        for (int turn = 0; turn < MOST_TURNS && !canTap(button); ++turn) run(1);
    }

    // He takes what is handed to him, until nothing more comes.
    void rest(Caller caller = Caller::current()) {
        // One quiet second isn't enough, as the next dialog may just be on its way. Calm has to
        // hold for two turns running, and any unrest starts the count again.
        for (int turn = 0, calm = 0; calm < 2; ++turn) {
            ASSERT_LT(turn, MOST_TURNS) << "no rest in line " << caller.line();
            run(1);
            for (const char* button : {"Collect", "OK", "Skip"}) {
                const bool isHanded = dialog() || Core::app->isMachineOpen();  // else it is the lobby's way to the shop
                if (isHanded && canTap(button)) touch(button, CLICK, caller);
            }
            calm = isAtRest() ? calm + 1 : 0;
        }
        // Reached only at rest; if the turns run out, the assertion has already left the method.
        expectBalancedBooks(caller);
    }

private:
    static constexpr const char* CLICK = "Lobby(Button|Cancel)Click";
    static constexpr const char* NOTE = "[ceg][0-4]S";
    static constexpr const char* PLUS = "ButtonIDs_BET_SELECTOR_PLUS_BTN";
    static constexpr int HIGHEST_BET = 3000;
    static constexpr int POTS = 9;
    // The limit for every loop that waits on the game, so that a stuck program ends the test
    // instead of hanging it.
    static constexpr int MOST_TURNS = 200;
    static constexpr double ANSWER_SECONDS = 0.5;
    static constexpr float LOUDEST = 0.95f;  // the mixer rounds off from 0.8 on; nearer to 1 that is heard

    void see(const std::string& station, Caller caller = Caller::current()) {
        ++_stations;
        // The leading zero keeps the pictures in the order of the walk when sorted by name:
        // walk-09 comes before walk-10.
        shoot((_stations < 10 ? "walk-0" : "walk-") + std::to_string(_stations) + "-" + station, Checks::ALL, caller);
        if (_tape) _tape->mark("(" + station + ")");
    }

    int _stations = 0;
    std::optional<Ear> _ear;
    std::optional<support::Tape> _tape;
};

TEST_F(WalkTest, APlayerComesForTheFirstTime) {
    arrive();
    turnTheDailyWheel();
    followTheHostess();

    goHome();
    lookAroundTheLobby();
    visitTheShop();

    sitDownAt("floral");
    betAndSpin();
    spinAutomatically();
    winBig();
    winTheJackpot();
    spinForFree();
    playTheBonusGame();
    gamble();
    // These are the keys that unlock() spends later; fewer would leave the second machine shut.
    earnKeys(6);
    climbInTheTournament();
    goHome();

    touch("3 Reel");
    unlock("wildcometstar");
    sitDownAt("wildcometstar");
    tapAt({700, 60});  // closes the grid of bets
    pull(SMALL_WIN);
    waitForReels();
    goHome();  // while the win still sounds

    quitAndComeBack();
}

}  // namespace
