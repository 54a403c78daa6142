#include "bonus/floral/ui/screens/game/GameItem.h"

#include "base/Random.h"
#include "bonus/Click.h"
#include "bonus/floral/ui/screens/Lettering.h"
#include "bonus/pick/Amount.h"

namespace bonus::floral::ui::screens::game {

namespace {

constexpr double ACTIVITY_FPS = 15;
constexpr double AMOUNT_WIDTH = 130;

// Seconds of the growth.
struct Ramp {
    double start, end;

    double at(double time) const { return std::clamp((time - start) / (end - start), 0.0, 1.0); }
};

struct GrowStage {
    Ramp in, out;
};

constexpr Ramp SPROUTING{0, 0.3};
constexpr double GROWN = 2.2;
constexpr GrowStage GROW_STAGES[] = {
    {{-1, 0}, {0.7, 0.9}},    {{0.5, 0.9}, {1.2, 1.4}}, {{1, 1.4}, {1.7, 1.9}},
    {{1.5, 1.9}, {2, GROWN}}, {{2, GROWN}, {9, 10}},
};

}  // namespace

void GameItem::setUp() {
    _display->setId(ID);
    _display->addChild(_resources.createQuad("GameItem"));
    _display->setTounchBounds(Rectangle{-40, -20, 80, 100});
    onClick(*_display, this, [this] { signalClicked.dispatch(); });
}

void GameItem::runClickResult(std::int64_t value) {
    _value = value;
    _sounds["Dig"].play();
    disable();
    playActivity("GamePlanting", {{18, "Fertilise"}, {35, "Water"}}, &GameItem::plantedH);
}

void GameItem::playActivity(const char* frames, std::initializer_list<Cue> cues, void (GameItem::*done)()) {
    if (_activityMovie) _activityMovie->removeSelf();
    _activityMovie = _resources.createMovie(frames, ACTIVITY_FPS);
    for (const Cue cue : cues)
        _activityMovie->setFrameCallback(cue.frame, this, [this, cue] { _sounds[cue.sound].play(); });
    _activityMovie->setFrameCallback(_activityMovie->getFrameCount() - 1, this, done);
    _display->addChild(_activityMovie);
}

void GameItem::plantedH() {
    const bool isWeed = base::random() > 0.5;
    playActivity(isWeed ? "GameWeed" : "GameBug", {{isWeed ? 12 : 8, "Spray"}}, &GameItem::showResultH);

    const std::string flower = "Flower" + std::to_string(_flowerId) + "_";
    for (const std::string& id :
         {flower + "0", flower + "1", flower + "2", flower + "3", _value != 0 ? flower + "Good" : "FlowerBad"}) {
        _display->addChild(_growStageList.emplace_back(_resources.createQuad(id)));
    }
    grow(0);
}

void GameItem::showResultH() {
    signalRevealed.dispatch();
    _sounds[_value != 0 ? "GoodPick" : "BadPick"].play();
    if (_value == 0) return;
    const auto text = _screen.text(pick::amountText(_value), script(30, 0xFFFF00, {OUTLINE}), AMOUNT_WIDTH);
    _amount = create<pick::FloatingText>(text, Point{0, 60}, 30, 0.7);
    _display->addChild(_amount);
}

void GameItem::revealResult(std::int64_t value) {
    if (value == 0) return;
    const auto text = _screen.text(pick::amountText(value), script(20, WHITE, {OUTLINE}), AMOUNT_WIDTH);
    _amount = create<pick::FloatingText>(text, Point{0, 20}, 0, 0.1);
    _display->addChild(_amount);
}

void GameItem::tick(double dt) {
    if (_activityMovie) _activityMovie->tick(dt);
    if (_amount) _amount->tick(dt);
    if (!_growStageList.empty()) grow(dt);
}

void GameItem::grow(double dt) {
    _growStageList.front()->setScale(SPROUTING.at(_growTime), SPROUTING.at(_growTime));
    for (std::size_t stage = 0; stage < _growStageList.size(); ++stage) {
        const auto& [in, out] = GROW_STAGES[stage];
        const double alpha = in.at(_growTime) - out.at(_growTime);
        _growStageList[stage]->alpha(alpha);
        _growStageList[stage]->setVisible(alpha > 0);
    }
    if (_growTime > GROWN) _growStageList.clear();
    _growTime += dt;
}

}  // namespace bonus::floral::ui::screens::game
