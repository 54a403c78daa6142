#include "bonus/circus/ui/screens/game/stage2/Stage2Screen.h"

#include "bonus/circus/ui/screens/Lettering.h"

namespace bonus::circus::ui::screens::game::stage2 {

namespace {

constexpr double CLOWN_SCALE = 0.755554;
constexpr Point HUB{524, 291};
constexpr double HINT_WIDTH = 330;
constexpr double FINISH_SECONDS = 3;

}  // namespace

void Stage2Screen::init() {
    for (const SymbolData& slot : _result.slots) offer(slot.value);
    addChild(_props.picture("GameBg1"));
    _wheel->setPosition(HUB.x, HUB.y);
    _wheel->signalWheelSpun.add(this, &Stage2Screen::wheelSpunH);
    addChild(_wheel);
    onClick(*_wheel, this, [this] { clickedH(); });
    _clown->setPosition(519, 295);
    _clown->setScale(CLOWN_SCALE, CLOWN_SCALE);
    _clown->signalHammerConnect.add(this, [this] { _wheel->rollTo(_result.rolls[_roll]); });
    addChild(_clown);
    onClick(*_clown, this, [this] { clickedH(); });
    _hint->setPosition(20, 90);
    addChild(_hint);
    showHint(Core::localString->load("HAT UNLOCKS FINAL ROUND"), WHITE, true);
    addCounter({735, 588});
    inviteTap(HUB);
}

void Stage2Screen::showHint(const std::string& words, std::uint32_t color, bool withHat) {
    const double indent = withHat ? 44 : 0;
    _hint->removeChildren();
    _hint->addChild(_props.picture("HintWell"));
    if (withHat) _hint->addChild(_props.picture("WheelHatGlow", {indent / 3, 0}));
    const double room = HINT_WIDTH - indent;
    _hint->addChild(_props.label(words, kabel(24, color, {}), room, {indent + room / 2, 0}));
}

void Stage2Screen::clickedH() {
    if (!std::exchange(_sceneEnabled, false)) return;
    endInvitation();
    _clown->kick();
}

void Stage2Screen::wheelSpunH() {
    const SymbolData& slot = _result.slots[_result.rolls[_roll]];
    addToTotalWin(slot.value);
    if (slot.getType() == SymbolData::Type::COLLECT) _isCollected = true;
    if (slot.getType() == SymbolData::Type::HAT) {
        _props.sfx.cheer1->play();
        throwConfetti();
    }
    _sceneEnabled = ++_roll < _result.rolls.size();
    if (_sceneEnabled) return inviteTap(HUB);
    if (slot.isHat) {
        showHint(Core::localString->load("FINAL ROUND UNLOCKED!"), 0x00FF00);
    } else {
        showHint(Core::localString->load("GAME OVER!"), WHITE);
    }
    finishIn(FINISH_SECONDS);
}

void Stage2Screen::tick(double dt) {
    _wheel->tick(dt);
    _clown->tick(dt);
    StageScreen::tick(dt);
}

}  // namespace bonus::circus::ui::screens::game::stage2
