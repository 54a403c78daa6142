/*
 * Plays whole days through the buttons of the game and writes down in a Day what each one brought.
 * live() begins a new Day, and spendDay() leads through the lobby, the errands, one machine and
 * the spins. Whenever the player waits or comes to rest, the base class may call back: opensH()
 * notes a dialog, and helpOn() gets rid of it. The flag _isAsked connects the two sides, as
 * dialogs that open while it is set are not noted. today() is the last entry of _days, so a Day
 * must be there before anything is noted.
 */
#pragma once
#include <set>

#include "faults/PatientPlayer.h"
#include "main/offers/OfferManager.h"
#include "main/quests/models/QuestsModel.h"
#include "main/quests/views/QuestDialog.h"
#include "main/ui/dialogs/dailyreward/DailyRewardDialog.h"
#include "support/NewPlayer.h"
#include "week/Diary.h"

namespace support {

// He comes each evening, takes what he is given, declines what he is offered, and plays. By touch, with everything on,
// and with the luck that the server draws. Only on the last day he pays for coins.
class Regular : PatientPlayer {
public:
    Regular(NewPlayer& visit, unsigned seed) : PatientPlayer(visit, seed), _visitor(visit) {
        _visit.server.setSurprises(server::allSurprises());
        _visit.server.seed(seed);
        waitForEvening();
    }

    // The first failure ends the run after its day. A Stuck is caught here and becomes a failure,
    // so the visit is still ended in order and the days so far are returned.
    std::vector<Day> live(int days, int spinsADay) {
        for (int number = 1; number <= days && !testing::Test::HasFailure(); ++number) {
            _days.emplace_back();
            _trail = "day " + std::to_string(number) + ":";
            try {
                spendDay(number, spinsADay, number == days);
            } catch (const Stuck& stuck) {
                ADD_FAILURE() << stuck.what();
            }
            // Fails a second time on purpose, to print the trail of buttons that led to the first
            // failure.
            EXPECT_FALSE(testing::Test::HasFailure()) << "in " << _trail;
            _visit.end();
            waitForOtherThreads();
            waitForEvening();
        }
        return _days;
    }

    const std::map<std::string, int>& met() const { return _met; }

private:
    static constexpr int SPINS_TO_A_BREAK = 25;
    static constexpr int BETS_IN_A_PURSE = 150;  // that he likes to have
    static constexpr double LONGEST_VIDEO = 7;
    static constexpr double TOUCH_PATIENCE = 4;

    void waitForEvening() {
        constexpr std::int64_t EVENING = 19 * 60 * 60;
        // Counted from 19:00, the rest of the division is the time since the last evening. At
        // 20:00 that is one hour, so 23 are left to wait; at 19:00 sharp it is a whole day, so two
        // visits never share an evening.
        const std::int64_t now = base::number::toInt64(Seconds(platform::Clock::epoch()).count()) - EVENING;
        passTime(std::chrono::seconds(server::Clock::DAY - now % server::Clock::DAY));
    }

    void spendDay(int number, int spins, bool isLast) {
        _visit.start();
        waitUntil(hasLoaded, "the game to load");
        rest();
        see("lobby");
        if (!NewPlayer::step().empty()) learn();
        goToLobby();
        for (const auto errand : {&Regular::takeFreeBox, &Regular::takeGifts, &Regular::watchVideo,
                                  &Regular::lookAtTournament, &Regular::useKeys}) {
            run(errand);
        }
        if (number == 2) run(&Regular::signIn);
        sitDown(number);
        for (int left = spins; left > 0; --left) {
            if (!canPay()) lookForCoins();
            // The assertion in lookForCoins() leaves only that method, so the day has to be ended
            // here.
            if (testing::Test::HasFailure()) return;
            play();
            // Counts what is left, so a break always follows the last spin. With 30 spins the
            // breaks come after the 5th (26 left before it) and the 30th (1 left).
            if (left % SPINS_TO_A_BREAK != 1) continue;
            run(&Regular::openBoxes);
            run(&Regular::fillCard);
            chooseBet();
        }
        see("machine");
        // Bought coins get into the closing coins below, but not into what play returned, which
        // only play() adds up.
        if (isLast) run(&Regular::buyCoins);
        expectBooks(_visit.server.player());
        const server::Player player = _visit.server.player();
        today().coins = player.coins;
        today().gems = player.gems;
        today().level = player.level;
    }

    // The lesson comes before the first spin, but its three are none of his own.
    void learn() {
        _isAsked = true;
        _visitor.learnUntil("");
        rest();
        _isAsked = false;
    }

    // What a later wait brings up belongs to the same rest.
    void rest() {
        for (int times = 0; times < 2; ++times) comeToRest();
    }
    void helpOn() override {
        const auto dialog = _visit.dialog();
        // The sheet above the game comes first, as it is no dialog and has none of the buttons
        // below.
        if (_visit.stage->overlays().front()) return back();
        if (!dialog) {
            // From here until the next spin opensH() notes nothing, because blind taps may open
            // things.
            if (Gui::bonus) _tapsBlindly = true;
            return PatientPlayer::helpOn();
        }
        const Day::Caller caller{base::shortClassName(typeid(*dialog))};
        // The insertion stands last, so a kind that came up only when asked for can still be
        // pictured later. Each kind is pictured once in all the days.
        if (!_isAsked && !caller.isCelebration() && _pictured.insert(caller.dialog).second) see(caller.dialog);
        // Twelve tries for one dialog; from the 13th on the base class has to find a way. opensH()
        // starts the count anew.
        if (++_tries > MOST_TRIES) return PatientPlayer::helpOn();
        using client::ui::dialogs::dailyreward::DailyRewardDialog;
        // While the wheel has no button to collect, only a tap on the reels' place is left to do.
        const bool isWheelTurning = _visit.dialog<DailyRewardDialog>() && !_visit.canTap("Collect");
        if (isWheelTurning || _visit.dialog<client::chests::views::ChestOpenDialog>()) return tapReels();
        // The order matters: a dialog with both a reward and a way to close gives its reward
        // first.
        for (const char* button :
             {"Collect", "Claim Rewards", "Continue", "OK", "*-CLOSE", "*_CLOSE", "Close", "No thanks"}) {
            if (tapIfThere(button)) return;
        }
        back();
    }
    void opensH(const DisplayDialog& dialog) override {
        const std::string name = base::shortClassName(typeid(dialog));
        // Before the return below, so that dialogs which are not noted get their full number of
        // tries too.
        _tries = 0;
        if (_isAsked || _tapsBlindly || name.find("Loading") != name.npos) return;
        const auto machine = MachineBase::open();
        // play() counts a spin before it taps, so a dialog during the first spin gets 1, and 0
        // means before any spin.
        today().callers.push_back({name, today().spins, machine && machine->isSpinning()});
    }

    // What he does beside playing. All that opens meanwhile he has asked for.
    void run(void (Regular::*errand)()) {
        _isAsked = true;
        (this->*errand)();
        while (Core::injector->getInstance<ChestsModel>().isTrayOpen) PatientPlayer::helpOn();
        // Still under the flag, so that what the errand brings up late counts as asked for.
        comeToRest();
        _isAsked = false;
    }
    bool press(const Query& what) {
        // Waits up to 16 times for the button. If it never comes, the answer is false and nothing
        // fails, so errands chain their presses with && and give up at the first one missing.
        for (double left = TOUCH_PATIENCE; left > 0 && !_visit.canTap(what); left -= 0.25) wait(0.25);
        wait(0.3);  // it may still be on its way
        const bool isThere = tapIfThere(what);
        if (isThere) _trail += " " + what.toString();
        wait(0.6);
        return isThere;
    }

    void takeFreeBox() {
        if (press("BUY") && press("FreeBox")) wait(2);
    }
    void takeGifts() {
        if (press("REQUESTS") && press("RequestsMenu")) press("Collect & Send *");
    }
    void watchVideo() {
        for (int second = 0; second < TOUCH_PATIENCE && !Core::offerManager->canWatchVideos(); ++second) wait(1);
        if (Core::offerManager->canWatchVideos() && press("ButtonIDs_VIDEO_BUTTON")) wait(LONGEST_VIDEO);
    }
    void lookAtTournament() { press("LEADERBOARDS"); }  // also for the last one's reward
    // The first lock that they open.
    void useKeys() {
        const std::int64_t keys = _visit.server.player().keys;
        for (const auto& machine : machines()) {
            const std::string tile = "Tile_" + machine->getIdName();
            if (machine->isPlayable() || machine->keysToUnlock() > keys || !_visit.canTap(tile)) continue;
            press(tile);
            return wait(4);
        }
    }
    void signIn() {
        if (!press(Gui::CONTAINER_ID_FBCONNECT_BUTTON)) return;
        acceptSheet();
        // The game had already loaded when the day began, so hasLoaded() alone would end this wait
        // before the new start.
        waitUntil([] { return !Core::localMode && hasLoaded(); }, "the new start");
        rest();
    }
    void buyCoins() {
        // Read before the first press, since the wait below compares the server's coins with it.
        const std::int64_t before = _visit.server.player().coins;
        if (!press("BUY") || !press("ShopTile_5")) return;
        acceptSheet();
        waitUntil([&] { return _visit.server.player().coins > before; }, "the coins");
        wait(2);
        see("bought");
    }

    // At his machine: the ready box first, then the next begins to unlock.
    void openBoxes() {
        using State = ChestSlotStateTypesEnum;
        const auto& tray = Core::injector->getInstance<ChestsModel>();
        for (const State state : {State::OPEN, State::LOCKED}) {
            const auto slot = std::ranges::find(tray.chestSlots, state, &ChestSlotVO::state);
            // Any slot from 0 up that is in progress keeps him from both steps.
            if (slot == tray.chestSlots.end() || tray.bakingSlotInProgress >= 0) continue;
            if (!tray.isTrayOpen) press("BOXES");
            press("PrizeBox_" + std::to_string(slot->slotId));
            if (_visit.dialog()) comeToRest();
        }
    }
    void fillCard() {
        using client::quests::views::QuestDialog;
        if (!press("GOALS") || !press("Open")) return;
        const auto dialog = _visit.dialog<QuestDialog>();
        const auto card =
            dialog ? Core::injector->getInstance<client::quests::models::QuestsModel>().getQuestByID(dialog->cardId())
                   : nullptr;
        if (!card) return;
        for (std::size_t slot = 0; slot < card->stickersRequired.size(); ++slot) {
            const Query sticker = "Sticker_" + card->stickersRequired[slot]->id;
            const Query place = "Slot_" + std::to_string(slot);
            // Skips stickers that he cannot take hold of, and all the rest once another dialog has
            // come up.
            if (!_visit.canTap(sticker) || _visit.dialog() != dialog) continue;
            const Point from = Sight().find(sticker).front()->middle();
            // The second argument is the way and not the goal: from (100, 300) to (400, 200) it is
            // (300, -100).
            _visit.dragAt(from, Sight().find(place).front()->middle() - from);
            wait(0.6);
        }
    }

    static const std::vector<MachinesModel::Playable>& machines() {
        return Core::injector->getInstance<MachinesModel>().playableMachineThemeDatas();
    }
    // Each day at another one.
    void sitDown(int day) {
        std::vector<std::string> open;
        for (const auto& machine : machines()) {
            const std::string tile = "Tile_" + machine->getIdName();
            if (machine->isPlayable() && _visit.canTap(tile)) open.push_back(tile);
        }
        // With three open machines, days 1, 2 and 3 take the second, the third and the first. With
        // a single one it is the same each day.
        press(open.at(static_cast<std::size_t>(day) % open.size()));
        waitUntil([] { return MachineBase::open() != nullptr; }, "the machine");
        comeToRest();
        chooseBet();
    }

    std::int64_t coins() const { return _visit.server.player().coins; }
    // Asks for the first bet on the list and not for the one now set, which play() lowers if need
    // be.
    bool canPay() const { return coins() >= _visit.machine().getTotalBetOptions().front(); }
    // What costs nothing brings him back into the game.
    void lookForCoins() {
        if (today().brokeAfter == 0) today().brokeAfter = today().spins;
        run(&Regular::watchVideo);
        run(&Regular::takeFreeBox);
        ASSERT_TRUE(canPay()) << "he has no way to coins";
    }
    void chooseBet() {
        // 30000 coins make a wish of 200. With bets of 100 and 250 he goes up to 250 and then back
        // to 100: the second loop takes back a step too far.
        const std::int64_t wish = coins() / BETS_IN_A_PURSE;
        const auto bet = [this] { return _visit.machine().getCurrentTotalBet(); };
        const auto step = [&](const char* button) {
            // A button that is missing or at its end leaves the bet as it is, and that ends the
            // loop.
            const std::int64_t last = bet();
            tapIfThere(button);
            wait(0.1);
            return bet() != last;
        };
        while (bet() < wish && step("ButtonIDs_BET_SELECTOR_PLUS_BTN")) continue;
        while (bet() > wish && step("ButtonIDs_BET_SELECTOR_MINUS_BTN")) continue;
        wait(0.6);
    }

    void play() {
        const std::int64_t before = coins();
        if (before < _visit.machine().getCurrentTotalBet()) chooseBet();
        const std::int64_t bet = _visit.machine().getCurrentTotalBet();
        const int count = Core::spinCount;
        ++today().spins;
        _tapsBlindly = false;
        // One tap may get lost or close something else, so he taps until the game has counted a
        // spin.
        for (int tries = 0; tries < MOST_TRIES && Core::spinCount == count; ++tries) {
            if (!tapIfThere("SPIN") && !tapIfThere("WinButton")) comeToRest();
            wait(0.3);
        }
        waitUntil([&] { return Core::spinCount > count; }, "a spin");
        comeToRest();
        today().bet = bet;
        today().staked += bet;
        // The bet has already been paid, so it is added again: from 1000 to 1030 coins with a bet
        // of 50, 80 came back.
        today().returned += coins() - before + bet;
    }

    void see(const std::string& what) {
        _visit.shoot("week-" + std::to_string(_days.size()) + "-" + what, Program::Checks::NONE);
    }
    Day& today() { return _days.back(); }

    static constexpr int MOST_TRIES = 12;

    // The same visit that the base class was given, kept as a NewPlayer for learnUntil().
    NewPlayer& _visitor;
    std::vector<Day> _days;
    bool _isAsked = false;            // what opens now, he has brought about
    bool _tapsBlindly = false;        // since the last spin, in a bonus game
    std::set<std::string> _pictured;  // kinds of dialogs
    int _tries = 0;                   // with the open one
};

}  // namespace support
