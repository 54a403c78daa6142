#pragma once
#include "faults/Survivor.h"
#include "main/ui/dialogs/levelup/LevelUpDialog.h"
#include "support/NewPlayer.h"

namespace support {

// The new player whose game or server is killed while the hostess teaches him.
class Pupil : public Survivor {
public:
    static constexpr const char* STEPS[] = {"machinepick", "welcome",         "gotBox",           "bakingBox",
                                            "gotPrizes",   "introducingCard", "introducingPrize", "infoButton"};

    Pupil(NewPlayer& visit, unsigned seed, const Path& folder, const std::string& serverPath)
        : Survivor(visit, seed, folder, serverPath), _pupil(visit) {}

    // She waits for what else greets him.
    void answerGreetings() {
        comeToRest();
        orderLosses();
    }
    // Some time into this step, or at its end, `kill` is called: for every other one while he waits for a reply that
    // won't come.
    void learnInto(std::size_t step, const std::function<void()>& kill) {
        while (place() < step) takeStep();
        _step = place();
        const auto isKilled = std::make_shared<bool>(false);
        const bool isLearning = _step < std::size(STEPS);
        const bool awaitsMessage = isLearning && below(2) == 0;
        const double seconds = isLearning ? upTo(LENGTHS[_step]) / (awaitsMessage ? 2 : 1) : 0;
        _pupil.eachFrame([=, this, left = seconds](double dt) mutable {
            if (*isKilled) return;
            if (left > 0 && left <= dt && awaitsMessage) order("drop *");
            left -= dt;
            if (place() == _step && (left > 0 || (awaitsMessage && !isSending()))) return;
            *isKilled = true;
            if (awaitsMessage) order("clear");
            kill();
            orderLosses();
        });
        while (!*isKilled && place() < std::size(STEPS)) takeStep();
        _pupil.waitUntil([&] { return *isKilled; }, "the kill");
    }
    void learnAll() {
        while (place() < std::size(STEPS)) takeStep();
    }

    std::string whereabouts() const {
        return std::string("hostess-") + (_step < std::size(STEPS) ? STEPS[_step] : "gone");
    }

private:
    static constexpr double LENGTHS[] = {3, 25, 2, 8, 2, 2, 12, 5};  // seconds of each step, about

    void prepare(server::Player&) override {}
    // Without a server nothing goes on. What he had asked for may then come when he no longer expects it.
    void takeStep() {
        try {
            _pupil.takeStep();
        } catch (const Stuck&) {
            if (tapIfThere("Retry") || tapIfThere("OK")) return;
            if (_visit.dialog<client::chests::views::ChestOpenDialog>()) return _pupil.takeLoot();
            if (!_visit.dialog<client::ui::dialogs::levelup::LevelUpDialog>()) throw;
            _pupil.waitForBox();  // which the same spin has won
        }
    }
    // With luck, free spins and bonus games would come between.
    void orderLosses() {
        for (int spin = 0; spin < 3; ++spin) order(R"(spin {"gp": 0, "fsw": 0, "bgw": 0, "cp": 0})");
    }

    std::size_t place() const {
        return static_cast<std::size_t>(std::ranges::find(STEPS, _pupil.step()) - std::begin(STEPS));
    }

    NewPlayer& _pupil;
    std::size_t _step = 0;  // in which the kill is to come
};

}  // namespace support
