/*
 * Plays the rolls of the result on the prize wheel. A click on wheel or clown makes the clown
 * swing, his hammer starts the wheel, and its signal brings control to wheelSpunH(), which pays
 * the slot. That opens the next roll or, after the last, shows the verdict and starts the finish.
 * _roll stays put from click to payment, so both steps read the same roll.
 */
#include "bonus/circus/ui/screens/game/stage2/Stage2Screen.h"

#include "bonus/circus/ui/screens/Lettering.h"
#include "main/Core.h"

namespace bonus::circus::ui::screens::game::stage2 {

namespace {

constexpr double CLOWN_SCALE = 0.755554;
constexpr Point HUB{524, 298};
constexpr Point HINT{170, 88};
constexpr double FINISH_SECONDS = 3;

}  // namespace

void Stage2Screen::init() {
    for (const SymbolData& slot : _result.slots) offer(slot.value);
    addChild(_props.picture("GameBg1"));
    _wheel->setPosition(HUB.x, HUB.y);
    _wheel->signalWheelSpun.add(this, &Stage2Screen::wheelSpunH);
    addChild(_wheel);
    onClick(*_wheel, this, [this] { clickedH(); });
    _clown->setPosition(HUB.x - 5, HUB.y + 4);
    _clown->setScale(CLOWN_SCALE, CLOWN_SCALE);
    _clown->signalHammerConnect.add(this, [this] { _wheel->rollTo(_result.rolls[_roll]); });
    addChild(_clown);
    onClick(*_clown, this, [this] { clickedH(); });
    _hint = addPlaque(HINT, Core::localString->load("HAT UNLOCKS FINAL ROUND"), kabel(22, WHITE, {}));
    _hintHat->setPosition(HINT.x - 182, HINT.y);
    addChild(_hintHat);
    addCounter({HUB.x, 580});
    inviteTap(HUB);
}

void Stage2Screen::showVerdict(const std::string& words, std::uint32_t color) {
    _hintHat->removeSelf();
    _hint->setTextColor(color);
    _hint->write(words);
}

void Stage2Screen::clickedH() {
    // Takes one click for each roll; wheelSpunH() opens the scene again if there is another.
    if (!std::exchange(_sceneEnabled, false)) return;
    endInvitation();
    _clown->kick();
}

void Stage2Screen::wheelSpunH() {
    // A roll is an index into the slots, not a value.
    const SymbolData& slot = _result.slots[_result.rolls[_roll]];
    addToTotalWin(slot.value);
    if (slot.getType() == SymbolData::Type::COLLECT) _isCollected = true;
    if (slot.getType() == SymbolData::Type::HAT) {
        _props.sfx.cheer1->play();
        throwConfetti();
    }
    // With 2 rolls, the first leaves _roll at 1 and opens the scene, the second leaves it at 2 and
    // ends the stage.
    _sceneEnabled = ++_roll < _result.rolls.size();
    if (_sceneEnabled) return inviteTap(HUB);
    if (slot.isHat) {
        showVerdict(Core::localString->load("FINAL ROUND UNLOCKED!"), GREEN);
    } else {
        showVerdict(Core::localString->load("GAME OVER!"), WHITE);
    }
    // These 3 seconds outlast the longest count-up with its time to read, 2 + 0.6.
    finishIn(FINISH_SECONDS);
}

void Stage2Screen::tick(double dt) {
    _wheel->tick(dt);
    _clown->tick(dt);
    StageScreen::tick(dt);
}

}  // namespace bonus::circus::ui::screens::game::stage2
