/*
 * Shows the free spins left on a band and animates each step down. setFreeSpins() puts a count up
 * at once, and decrementFreeSpins() starts a roll from the old number to the new or, at zero, a
 * fade of the whole band. tick() drives both; an empty tween means that nothing is moving.
 */
#include "main/ui/panels/machine/hud/MachineSpinDisplay.h"

#include "machine/MachineBase.h"
#include "machine/settings/XmlMachineSettings.h"
#include "main/data/PlayableMachineThemeData.h"
#include "main/ui/panels/machine/hud/HudTheme.h"

namespace client::ui::panels::machine::hud {

namespace {

constexpr double ROLL_DISTANCE = 25;
constexpr double ROLL_SECONDS = 0.5;
constexpr double BAND_FADE_SECONDS = 0.5;
constexpr double COUNT_WIDTH = 30;  // a longer number reaches out to the left
constexpr double COUNT_GAP = 5;
constexpr std::string_view COUNT_TEXT = "TextIDs_FREE_SPINS_COUNT_TEXT";

}  // namespace

MachineSpinDisplay::MachineSpinDisplay(MachineBase& machine, const std::shared_ptr<TextureGroup>& textureGroup)
    : BasePanel(create<UIBox>(nullptr, "FreeSpinsBand")),
      _machine(machine),
      _band(theme().picture("panels.machine.hud.FreeSpinRepeatI")),
      _label(dynamicText(textureGroup, "TextIDs_FREE_SPINS_LABEL_TEXT")),
      _countText(dynamicText(textureGroup, COUNT_TEXT)),
      _rollText(dynamicText(textureGroup, COUNT_TEXT)) {}

void MachineSpinDisplay::setUp() {
    // Both numbers lie in one box so that they can pass over each other, and its fixed width keeps
    // the label still when the digits change.
    const auto countBox = with(create<UIBox>(), {_rollText, _countText});
    countBox->setFixedSize(COUNT_WIDTH, _band->getHeight());
    _countText->id = "FreeSpinsLeft";
    _countText->attachRight();
    _rollText->attachRight();
    const auto words = with(create<UIHBox>(), {countBox, _label});
    words->setGap(COUNT_GAP);
    with(getUI(), {_band, words});
    hide();
}

void MachineSpinDisplay::setWidth(double width) {
    _band->setFixedWidth(width);
}

// The plural S is added to the machine's own words too, and for 0 as well as for 3. With a
// multiplier of 2 and the default words, a count of 3 asks for "FREE SPINS – ALL WINS 2X".
void MachineSpinDisplay::updateLabel() {
    const PlayableMachineThemeData& entry = _machine.getPlayableThemeData();
    std::string words = _machine.xmlSettings().freeSpin()["FreeSpinsText"].text("FREE SPIN");
    if (_count != 1) words += "S";
    const int multiplier = _machine.showFreeSpinMultiplier() ? entry.getWonFreeSpinMulti() : 0;
    _label->setText(multiplier > 0
                        ? Core::localString->loadString(words + " – ALL WINS {string}X", std::to_string(multiplier))
                        : local(words));
}

void MachineSpinDisplay::setFreeSpins(int freeSpins) {
    _count = freeSpins;
    updateLabel();
    _countText->setText(std::to_string(_count));
    // Running tweens are dropped, or an old fade would go on to hide the band just shown.
    _roll.reset();
    _fade.reset();
    setRoll(1);
    getUI()->alpha(1);
    show();
}

void MachineSpinDisplay::decrementFreeSpins() {
    if (_count == 0) return;
    // The old number goes to the rolling text before the count drops: from 5, it shows 5 and the
    // other text 4.
    _rollText->setText(std::to_string(_count--));
    _countText->setText(std::to_string(_count));
    updateLabel();
    if (_count > 0) {
        _roll = GameTween::fromTo(0, 1, ROLL_SECONDS);
        // Set at once, or the new number would stand in its final place until the next tick.
        setRoll(0);
    } else {
        _fade = GameTween::fromTo(1, 0, BAND_FADE_SECONDS);
    }
}

// At 0 the old number is centred and opaque; at 1 the new one is. Halfway, they stand at offsets
// of 12.5 and -12.5, each at half alpha.
void MachineSpinDisplay::setRoll(double amount) {
    _rollText->attachCenterV(ROLL_DISTANCE * amount);
    _rollText->alpha(1 - amount);
    _countText->attachCenterV(ROLL_DISTANCE * (amount - 1));
    _countText->alpha(amount);
}

void MachineSpinDisplay::tick(double dt) {
    if (_roll) {
        _roll->tick(dt);
        setRoll(_roll->getValue());
        // Dropped only after its last value is applied, so the roll ends exactly at rest.
        if (_roll->isComplete()) _roll.reset();
    }
    if (!_fade) return;
    _fade->tick(dt);
    getUI()->alpha(_fade->getValue());
    if (!_fade->isComplete()) return;
    _fade.reset();
    // The alpha stays at 0 here; setFreeSpins() puts it back to 1.
    hide();
}

}  // namespace client::ui::panels::machine::hud
