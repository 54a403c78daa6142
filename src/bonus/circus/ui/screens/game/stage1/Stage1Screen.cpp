/*
 * Spends the hits of the result one by one on four strikers. A click sends the strongman, his
 * hammer starts the puck with the next hit, and completedH() waits for both of them before it adds
 * the win and calls awaitHit(). That either opens the strikers again or starts the finish. _hit is
 * the index of the hit being played and moves on only in completedH(), so the handlers between
 * click and completion agree on it.
 */
#include "bonus/circus/ui/screens/game/stage1/Stage1Screen.h"

#include "bonus/circus/ui/screens/Lettering.h"

namespace bonus::circus::ui::screens::game::stage1 {

namespace {

struct Station {
    Point striker;
    Point strongman;
};

// The index of a station is also that of its striker in _strikers and _locked, and the look it is
// drawn with.
constexpr Station STATIONS[] = {{{271.65, 473.1}, {23.1, 599.1}},
                                {{399.65, 473.1}, {143.1, 599.1}},
                                {{527.65, 473.1}, {283.1, 599.1}},
                                {{661.65, 473.1}, {403.1, 599.1}}};
constexpr Point FIRST_TAP{528, 522};
constexpr double FINISH_SECONDS = 2;

}  // namespace

void Stage1Screen::init() {
    // Offers every hit before the first win, as the speed of a count-up depends on the smallest
    // and largest offer.
    for (const CircusResult::Hit& hit : _result.hits) offer(hit.value);
    addChild(_props.picture("GameBg1"));
    for (std::size_t index = 0; index < std::size(STATIONS); ++index) {
        const auto striker = _strikers.emplace_back(create<Highstrike>(_props, static_cast<int>(index)));
        striker->setPosition(STATIONS[index].striker.x, STATIONS[index].striker.y);
        striker->signalClownShown.add(this, [this] { throwConfetti(); });
        striker->signalAnimComplete.add(this, &Stage1Screen::completedH);
        addChild(striker);
        onClick(*striker, this, [this, index] { strikerClickedH(index); });
    }
    _strongman->signalHammerConnect.add(this, &Stage1Screen::hammerConnectH);
    _strongman->signalCompleted.add(this, &Stage1Screen::completedH);
    addChild(_strongman);
    addHitCounter();
    addCounter({467, 88});
    if (!_result.hits.empty()) inviteTap(FIRST_TAP);
    awaitHit();
}

void Stage1Screen::addHitCounter() {
    _hitsLeft =
        _props.label(std::to_string(_result.hits.size()), kabel(72, GOLDEN, {glow(INK), glow(WHITE, 8, 1)}), 70);
    _hitCounter->setId(HITS_ID);
    _hitCounter->setPosition(70, 125.15);
    _hitCounter->addChild(_props.picture("ScoreHammerGlow", {33.95, -33.95}));
    _hitCounter->addChild(_hitsLeft);
    addChild(_hitCounter);
}

void Stage1Screen::awaitHit() {
    if (_hit == _result.hits.size()) return finishIn(FINISH_SECONDS);
    for (std::size_t index = 0; index < _strikers.size(); ++index) _strikers[index]->setTouch(!_locked.contains(index));
}

void Stage1Screen::strikerClickedH(std::size_t index) {
    // With no hits at all awaitHit() leaves the touch of the strikers as it was, so a click may
    // still arrive. It must stop here, or `left` below would wrap around and _hits[_hit] would be
    // out of range.
    if (_hit == _result.hits.size()) return;
    // Closes all strikers until awaitHit(), so that _selected and _pending belong to one hit.
    for (const auto& striker : _strikers) striker->setTouch(false);
    endInvitation();
    _selected = index;
    _pending = 2;
    _strongman->kick(STATIONS[index].strongman);
    // The hit now under way counts as spent: with 5 hits the first click shows 4, and the last one
    // hides the counter.
    const std::size_t left = _result.hits.size() - _hit - 1;
    _hitsLeft->write(std::to_string(left));
    _hitCounter->visible(left > 0);
}

// However many clowns there are, one striker stays free for the hits that remain.
void Stage1Screen::hammerConnectH() {
    const CircusResult::Hit& hit = _result.hits[_hit];
    // With four strikers, the third clown still locks one, as 2 + 1 < 4, but a fourth does not.
    if (hit.strength == CircusResult::Strength::CLOWN && _locked.size() + 1 < _strikers.size()) {
        _locked.insert(_selected);
    }
    _strikers[_selected]->showStrike(hit);
}

void Stage1Screen::completedH() {
    if (--_pending > 0) return;
    // The win goes in before awaitHit(), whose finishIn() must see the count-up that this starts.
    addToTotalWin(_result.hits[_hit++].paid());
    awaitHit();
}

void Stage1Screen::tick(double dt) {
    // The pieces tick first, so a win they complete begins to count in the same tick.
    for (const auto& striker : _strikers) striker->tick(dt);
    _strongman->tick(dt);
    StageScreen::tick(dt);
}

}  // namespace bonus::circus::ui::screens::game::stage1
