/*
 * Plays one pick out of four hats. init() builds the table and binds each hat to its index;
 * hatClickedH() takes the picked hat out of _hats and hands the prize to the magician. His
 * signalCompleted starts revealNextHat(), which calls itself by timer until the hats left in _hats
 * are done, and then books the win and finishes the stage.
 */
#include "bonus/circus/ui/screens/game/stage3/Stage3Screen.h"

#include "bonus/circus/ui/screens/Lettering.h"
#include "main/Core.h"

namespace bonus::circus::ui::screens::game::stage3 {

namespace {

struct HatPlace {
    Point hat;
    Point master;
    double facing;  // -1 mirrors both
};

// He stands 168 or so to one side of his hat and faces it: 354 - 522 = -168 goes with -1, and 391
// - 223 = 168 with 1. The two points have to be moved together.
constexpr HatPlace HAT_PLACES[] = {{{248.85, 314.4}, {417, 77}, -1},
                                   {{354, 334.5}, {522, 96}, -1},
                                   {{391, 334}, {223, 96}, 1},
                                   {{500, 315}, {332, 77}, 1}};
constexpr double REVEAL_SECONDS = 0.3;
constexpr double FINISH_SECONDS = 3.5;

void put(Display2d& node, Point at, double facing) {
    node.setPosition(at.x, at.y);
    node.setScaleX(facing);
}

}  // namespace

void Stage3Screen::init() {
    offer(amount());
    for (const std::int64_t other : _result.hats->others) offer(other);
    addChild(_props.picture("GameBg2"));
    addPlaque({375, 88}, Core::localString->load("PICK A HAT!"), kabel(26, WHITE, {}));
    _master->setPosition(200, 96);
    _master->signalCheered.add(this, [this] { throwConfetti(); });
    _master->signalCompleted.addOnce(this, &Stage3Screen::revealNextHat);
    addChild(_master);
    // Added after him, so the table lies in front of him.
    addChild(_props.picture("Table", {0, 21}));
    for (std::size_t index = 0; index < std::size(HAT_PLACES); ++index) {
        const auto hat = _hats.emplace_back(create<Container2d>());
        hat->setId(HAT_ID);
        hat->addChild(_props.picture("Hat"));
        put(*hat, HAT_PLACES[index].hat, HAT_PLACES[index].facing);
        addChild(hat);
        onClick(*hat, this, [this, index] { hatClickedH(index); });
    }
    addChild(_sparkles);
    addCounter({375, 580});
}

// His hand goes into the hat: its back is a part of him, and its front is put over him.
void Stage3Screen::hatClickedH(std::size_t index) {
    const HatPlace& place = HAT_PLACES[index];
    // The indices were bound while _hats was whole. A second click after the erase below would
    // meet the wrong hat, or none.
    for (const auto& hat : _hats) hat->setTouch(false);
    _sparkles->visible(false);
    _hats[index]->removeSelf();
    _hats.erase(_hats.begin() + static_cast<std::ptrdiff_t>(index));
    const auto front = _props.picture("CutHat");
    put(*front, place.hat, place.facing);
    addChild(front);
    put(*_master, place.master, place.facing);
    _master->showPrize(_result.hats->prizeId, _result.hats->amount);
}

// With three hats left, the calls at 0, 0.3 and 0.6 seconds each deal with one hat, and the call
// at 0.9 ends the stage.
void Stage3Screen::revealNextHat() {
    if (_revealed == _hats.size()) {
        if (amount() != 0) _signalInGameWin.dispatch(amount());
        addToTotalWin(amount());
        return finishIn(FINISH_SECONDS);
    }
    // With fewer values than hats, the last hats stay bare but still take their time.
    if (_revealed < _result.hats->others.size()) {
        const auto value =
            _props.amount(_timeline, _result.hats->others[_revealed], kabel(30), 90, {45, 52}, 0, REVEAL_SECONDS);
        // A mirrored hat has -1, and -1 on -1 gives 1, so the digits read the right way round.
        value->setScaleX(_hats[_revealed]->getScaleX());
        _hats[_revealed]->addChild(value);
        _props.sfx.wheelClicks[0]->play();
    }
    ++_revealed;
    _tickTimeout.add(REVEAL_SECONDS, this, &Stage3Screen::revealNextHat);
}

void Stage3Screen::tick(double dt) {
    _sparkles->tick(dt);
    _master->tick(dt);
    StageScreen::tick(dt);
}

}  // namespace bonus::circus::ui::screens::game::stage3
