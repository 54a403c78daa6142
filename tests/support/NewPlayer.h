/*
 * Walks a new player through the tutorial by reading the client's current stage and doing what
 * that stage asks for. learnUntil() repeats takeStep(), which acts and then waits until the name
 * of the step has changed. Most actions wait until their target can be tapped, so the animations
 * between the steps need no fixed pauses. Steps that don't end give up with their name in the
 * report.
 */
#pragma once
#include "main/chests/views/ChestOpenDialog.h"
#include "main/cheststutorial/models/ChestTutorialModel.h"
#include "main/quests/models/QuestsModel.h"
#include "main/quests/views/QuestDialog.h"
#include "main/quests/views/RewardDialog.h"
#include "server/Economy.h"
#include "support/MachineVisit.h"

namespace support {

// A player who does what the hostess tells him. His test names the surprise TUTORIAL.
class NewPlayer : public MachineVisit {
public:
    // Read just before the third spin, so a test has to set it before the "welcome" step gets that
    // far.
    const char* thirdSpin = LOSS;  // the one that wins the box

    static const ChestTutorialModel& tutorial() { return Core::injector->getInstance<ChestTutorialModel>(); }
    static std::string step() {
        const auto stage = tutorial().currentStage();
        return stage ? std::string(stage->name) : "";
    }

    // Others may have been dealt before it.
    static std::string firstCard() {
        const auto card = Core::injector->getInstance<client::quests::models::QuestsModel>().getTutorialQuest();
        // Without a tutorial quest in the model the name falls back to the first card.
        return card ? "Goal_" + std::to_string(card->id) : "Goal_1";
    }

    void learnUntil(const std::string& wanted, Caller caller = Caller::current()) {
        for (int steps = 0; step() != wanted; ++steps) {
            // As many steps as takeStep() has branches may be taken. A new branch needs a higher
            // MOST_STEPS.
            if (steps == MOST_STEPS) waitUntil([] { return false; }, "the step " + wanted + ", not " + step(), caller);
            takeStep(caller);
        }
    }
    void takeStep(Caller caller = Caller::current()) {
        // Kept as it was at the start: the actions below change the step, and a fresh look would
        // run into the next branch. A step without a branch is simply waited out.
        const std::string now = step();
        if (now == "machinepick") touch("Tile_floral", caller);
        if (now == "welcome") spinThrice(caller), waitForBox(caller);
        if (now == "gotBox") touch("PrizeBox_0", caller);
        if (now == "bakingBox") touch("PrizeBox_0", caller), takeLoot(caller);
        if (now == "gotPrizes") touch("GOALS", caller);
        if (now == "introducingCard") touch(Query("Open").in(firstCard()), caller);
        if (now == "introducingPrize") fillCard(caller);
        if (now == "infoButton") readPaytable(caller);
        if (now == "legacyPrizeToggle") tapReels();
        waitUntil([&] { return step() != now; }, "the end of the step " + now, caller);
    }

    // Those that he has made before a restart count too.
    void spinThrice(Caller caller = Caller::current()) {
        const auto& tray = Core::injector->getInstance<ChestsModel>();
        for (int made = 0; made < 3; ++made) {
            waitUntil([this] { return canTap("SPIN"); }, "SPIN", caller);
            // Only in the first pass, once SPIN can be tapped; afterwards the loop counts by
            // itself. A counter that starts with "1/" sets made to 1, so one LOSS follows and then
            // thirdSpin.
            if (made == 0) made = base::number::toInt32(base::text::split(tray.spinCounterString, "/")[0]);
            server.forceSpin(made < 2 ? LOSS : thirdSpin);
            const int before = Core::spinCount;
            tap("SPIN", caller);
            waitUntil([&] { return Core::spinCount > before; }, "a spin", caller);
            waitForReels(caller);
        }
    }
    // All else that his spins have won comes first.
    void waitForBox(Caller caller = Caller::current()) {
        // Both are needed: the step may be reached while something still covers the box.
        for (int second = 0; step() != "gotBox" || !canTap("PrizeBox_0"); ++second) {
            if (second == LONGEST_LUCK) waitUntil([] { return false; }, "the box", caller);
            run(1);
            if (Gui::bonus) canTap("BonusSkip") ? tap("BonusSkip") : tapAnywhere();
            for (const char* button : {"Collect", "OK", "COLLECT"}) {
                // The dialog is looked for again before each button, since the tap before may have
                // closed it.
                if (dialog() && canTap(button)) tap(button);
            }
        }
    }
    void takeLoot(Caller caller = Caller::current()) {
        waitForDialog<client::chests::views::ChestOpenDialog>(caller);
        // Looked for anew in each pass, so the taps stop once the box's dialog is gone.
        while (dialog<client::chests::views::ChestOpenDialog>()) {
            run(1);
            tapAt({Core::screenWidth / 2, Core::screenHeight / 2});
        }
    }
    // The box held just what it asks for.
    void fillCard(Caller caller = Caller::current()) {
        waitForDialog<client::quests::views::QuestDialog>(caller);
        for (const int id : server::economy::FIRST_BOX_STICKERS) {
            const std::string sticker = "Sticker_" + std::to_string(id);
            for (int tries = 0; tries < 5 && shows(sticker); ++tries) {  // the others may be moving up
                // Measured again in each try, as a sticker may have moved since the last one. One
                // that has found its slot is no longer shown, which ends the tries.
                const Point from = boundsOf(sticker, caller).middle();
                // Stickers count from 1 and slots from 0: Sticker_3 goes to Slot_2.
                dragAt(from, boundsOf("Slot_" + std::to_string(id - 1), caller).middle() - from);
                run(0.5);
            }
        }
        waitForDialog<client::quests::views::RewardDialog>(caller);
        touch("OK", caller);
    }
    void readPaytable(Caller caller = Caller::current()) {
        touch(Gui::CONTAINER_ID_SETTINGS_BUTTON, caller);
        touch("SettingsPayTableButton", caller);
        // Closed in the reverse order of opening, the paytable before the settings that led to it.
        touch("*PayTableDialog-CLOSE", caller);
        touch("*SettingsDialog-CLOSE", caller);
    }

private:
    static constexpr int MOST_STEPS = 9;
    static constexpr int LONGEST_LUCK = 300;  // seconds

    void touch(const Query& what, Caller caller) {
        // Being shown is not enough, as a thing can be visible before it takes a tap.
        waitUntil([&] { return canTap(what); }, what.toString(), caller);
        tap(what, caller);
    }
};

}  // namespace support
