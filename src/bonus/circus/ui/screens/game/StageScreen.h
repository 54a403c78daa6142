#pragma once
#include "bonus/Click.h"
#include "bonus/circus/CircusResult.h"
#include "bonus/circus/ui/screens/game/Props.h"

namespace bonus::circus::ui::screens::game {

// One stage of the show, with the counter of all that was won so far. A stage builds its scene in init(), in units that
// count from the upper left of the ring.
class StageScreen : public Container2d {
public:
    static constexpr const char* TOTAL_ID = "TotalWin";

    Signal<> signalFinishTimer;  // once

    void start(std::int64_t gameTotalWin);
    virtual void tick(double dt);
    std::int64_t totalWin() const { return _totalWin; }
    virtual bool endedWell() const { return true; }

protected:
    StageScreen(const Props& props, const CircusResult& result) : _props(props), _result(result) {}

    virtual void init() = 0;
    std::shared_ptr<Label> addPlaque(Point middle, const std::string& words, const TextStyle& style);
    void addCounter(Point middle);
    void offer(std::int64_t value);  // each that the stage may pay: the larger ones count up faster
    void addToTotalWin(std::int64_t value);
    void inviteTap(Point at);  // a finger shows where
    void endInvitation() { _finger->removeSelf(); }
    void throwConfetti();
    void finishIn(double seconds);

    const Props _props;
    const CircusResult& _result;
    TickTimeout _tickTimeout;
    Timeline _timeline;

private:
    void showTotal(double total);

    std::int64_t _totalWin = 0;
    std::int64_t _smallest = std::numeric_limits<std::int64_t>::max();
    std::int64_t _largest = 0;
    double _shown = 0;
    std::optional<GameTween> _countUp;
    std::shared_ptr<Label> _counter;
    GameTween _entrance = GameTween::fromTo(0, 1, 0.35);
    const std::shared_ptr<AtlasAnimation2d> _finger = _props.resources.createAnimation("TapHere");
    std::shared_ptr<AtlasAnimation2d> _confetti;
};

}  // namespace bonus::circus::ui::screens::game
