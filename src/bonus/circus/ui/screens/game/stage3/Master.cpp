/*
 * Runs the trick as a chain of animations, each started from a frame of the one before.
 * showPrize() starts the digging, whose last frame calls dugH(); the animal's label then calls
 * animalShownH(), which leads to signalCompleted. Only one animation plays at a time, held in
 * _sequence, and tick() drives it along with the timeline of the prize.
 */
#include "bonus/circus/ui/screens/game/stage3/Master.h"

#include "bonus/circus/ui/screens/Lettering.h"

namespace bonus::circus::ui::screens::game::stage3 {

namespace {

struct Animal {
    const char* sequence;
    bool isCheered;
};

// By the prize's id.
constexpr Animal ANIMALS[] = {
    {"MasterFish", false}, {"MasterChicken", false}, {"MasterPigeon", true}, {"MasterRabbit", true}};
constexpr const char* SHOWN_LABEL = "shown";  // from which the animal's sequence loops
constexpr double POP_IN_SECONDS = 0.6;
constexpr double HOLD_SECONDS = 1;

}  // namespace

void Master::play(const char* sequence, bool loop) {
    if (_sequence) _sequence->removeSelf();
    _sequence = _props.resources.createAnimation(sequence, loop);
    addChild(_sequence);
}

void Master::showPrize(std::int64_t prizeId, std::optional<std::int64_t> amount) {
    // Keeps the index inside ANIMALS: an id of 7 gives 3, the rabbit, and -1 gives 0, the fish.
    _animal = static_cast<std::size_t>(std::clamp<std::int64_t>(prizeId, 0, std::ssize(ANIMALS) - 1));
    _amount = amount;
    _props.sfx.circusMasterPickS->play();
    play("MasterDig");
    _sequence->setFrameCallback(_sequence->getFrameCount() - 1, this, &Master::dugH);
}

void Master::dugH() {
    play(ANIMALS[_animal].sequence);
    _sequence->setLabelCallback(SHOWN_LABEL, this, &Master::animalShownH);
    _sequence->setFrameCallback(_sequence->getFrameCount() - 1, this,
                                [this] { _sequence->gotoAndPlay(_sequence->getLabelFrameId(SHOWN_LABEL)); });
}

void Master::animalShownH() {
    // The loop comes back to this label; left in place, the callback would add the prize and send
    // the signals again.
    _sequence->clearFrameCallback(_sequence->getLabelFrameId(SHOWN_LABEL));
    // Asks whether there is an amount at all, so a 0 is still shown.
    if (!_amount) return signalCompleted.dispatch();
    const auto prize = _props.amount(_timeline, *_amount, prizeStyle(), 130, {238, 150}, 50, POP_IN_SECONDS);
    prize->setScaleX(getScaleX());  // he may be mirrored
    addChild(prize);
    // Runs beside the pop-in, not after it: 0.6 + 1 makes 1.6 seconds from now.
    _timeline.wait(POP_IN_SECONDS + HOLD_SECONDS).call(this, [this] { signalCompleted.dispatch(); });
    if (!ANIMALS[_animal].isCheered) return;
    _props.sfx.cheer2->play();
    signalCheered.dispatch();
}

void Master::tick(double dt) {
    const auto sequence = _sequence;  // the next one may take its place
    sequence->tick(dt);
    _timeline.tick(dt);
}

}  // namespace bonus::circus::ui::screens::game::stage3
