/*
 * Plays out what happens to a pot, as a chain of movies in which the last frame of one starts the
 * next step. A click stores the value and starts the planting; its end starts the pest movie and
 * the growth side by side; the end of the pest movie reports the reveal and shows the amount. Pots
 * that were not picked skip the chain and show just their amount.
 */
#include "bonus/floral/ui/screens/game/GameItem.h"

#include "base/Random.h"
#include "bonus/floral/ui/screens/Lettering.h"

namespace bonus::floral::ui::screens::game {

namespace {

constexpr double ACTIVITY_FPS = 15;
constexpr double AMOUNT_WIDTH = 130;

// Of one picture of the growth, in seconds from its start.
struct GrowStage {
    double appears, isThere, fades, isGone;
};

constexpr GrowStage GROW_STAGES[] = {
    {0, 0, 0.7, 0.9}, {0.5, 0.9, 1.2, 1.4}, {1, 1.4, 1.7, 1.9}, {1.5, 1.9, 2, 2.2}, {2, 2.2, 0, 0},
};
constexpr double SPROUTING_TIME = 0.3;

}  // namespace

void GameItem::setUp() {
    PickItem::setUp();
    addPicture("GameItem");
    // Reaches 40 to either side of the pot's origin, 20 above it and 80 below.
    _display->setTounchBounds(Rectangle{-40, -20, 80, 100});
}

void GameItem::runClickResult(const Entry& entry) {
    // Kept because grow() and showResultH() need it long after this call has returned.
    _value = entry.value;
    play("Dig");
    playActivity("GamePlanting", {{18, "Fertilise"}, {35, "Water"}}, &GameItem::plantedH);
}

void GameItem::playActivity(const char* frames, std::initializer_list<Cue> cues, void (GameItem::*done)()) {
    if (_activityMovie) _activityMovie->removeSelf();
    _activityMovie = _screen.resources().createMovie(frames, ACTIVITY_FPS);
    for (const Cue cue : cues) _activityMovie->setFrameCallback(cue.frame, this, [this, cue] { play(cue.sound); });
    // Frames count from zero, hence the one less.
    _activityMovie->setFrameCallback(_activityMovie->getFrameCount() - 1, this, done);
    _display->addChild(_activityMovie);
}

void GameItem::plantedH() {
    // Chance picks the pest, whatever the pot is worth.
    const bool isWeed = base::random() > 0.5;
    playActivity(isWeed ? "GameWeed" : "GameBug", {{isWeed ? 12 : 8, "Spray"}}, &GameItem::showResultH);
    grow();
}

void GameItem::grow() {
    const std::string flower = "Flower" + std::to_string(_flowerId) + "_";
    for (std::size_t index = 0; const GrowStage& stage : GROW_STAGES) {
        // The index is raised here, before its use: the first four stages take pictures 0 to 3,
        // the fifth the good or the bad flower.
        const bool isLast = ++index == std::size(GROW_STAGES);
        const auto picture = addPicture(!isLast       ? flower + std::to_string(index - 1)
                                        : _value != 0 ? flower + "Good"
                                                      : "FlowerBad");
        if (index == 1) {
            picture->setScale(0, 0);
            _timeline.scale(picture, 1, SPROUTING_TIME, TweenFcn::linear);
        }
        // The table holds moments, the timeline wants durations: the second stage waits 0.5, fades
        // in for 0.4, stays for 0.3 and fades out for 0.2.
        auto& life = _timeline.wait(stage.appears).fadeIn(picture, stage.isThere - stage.appears, TweenFcn::linear);
        if (!isLast) {
            life.wait(stage.fades - stage.isThere).fadeOut(picture, stage.isGone - stage.fades, TweenFcn::linear);
        }
    }
}

void GameItem::showResultH() {
    signalRevealed.dispatch();
    play(_value != 0 ? "GoodPick" : "BadPick");
    if (_value != 0) addAmount(_value, script(30, 0xFFFF00, {OUTLINE}), AMOUNT_WIDTH, {0, 60}, 30, 0.7);
}

void GameItem::revealResult(const Entry& entry) {
    if (entry.value != 0) addAmount(entry.value, script(20, WHITE, {OUTLINE}), AMOUNT_WIDTH, {0, 20}, 0, 0.1);
}

void GameItem::tick(double dt) {
    // The movie's frame callbacks drive the whole chain, so without this tick a clicked pot would
    // stay at its planting.
    if (_activityMovie) _activityMovie->tick(dt);
    PickItem::tick(dt);
}

}  // namespace bonus::floral::ui::screens::game
