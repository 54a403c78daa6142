/*
 * Creates the meter and its pop-out when the machine gets a jackpot and drops both when it has
 * none, so the two exist together or not at all. setJackpot() drives this, and later values go
 * straight to the existing meter. Taps on the meter and the pop-out's close signal end in the same
 * toggle.
 */
#include "main/jackpots/views/JackpotMeterGroup.h"

#include "main/managers/sound/SFXEngine.h"
#include "vq/sfx/Sounds.h"
#include "zel/gpustage/GpuStage.h"

namespace client::jackpots::views {

void JackpotMeterGroup::setJackpot(const std::optional<Jackpot>& jackpot) {
    const bool wasShown = _meter != nullptr;
    if (jackpot) {
        if (!wasShown) createMeter();
        _meter->jackpotUpdated(*jackpot);
    } else if (wasShown) {
        removeChildren();
        setFixedSize(0, 0);
        _meter = nullptr;
        _popout = nullptr;
    }
    // Only coming and going is signalled; a mere change of value does not make the owner lay
    // things out again.
    if (wasShown != jackpot.has_value()) signalResize.dispatch();
}

void JackpotMeterGroup::setRoom(double width) {
    // Kept even while there is no meter, since createMeter() applies it to a new one.
    _room = std::min(width, WIDTH);
    // Shifts the bar by half the missing width: a room of 80 out of 92 gives 6.
    if (_meter) _meter->setBarX((WIDTH - _room) / 2);
}

void JackpotMeterGroup::createMeter() {
    constexpr double HEIGHT = 155;
    constexpr double METER_DROP = 9;  // the amount stands over the bar
    constexpr double POPOUT_RISE = 16;
    setFixedSize(WIDTH, HEIGHT);
    _popout = create<JackpotsMeterPopOut>(_textureGroup, _theme);
    _popout->hide();
    _popout->getUI()->attachRight();
    _popout->getUI()->attachCenterV(-POPOUT_RISE);
    _popout->signalClose.add(this, &JackpotMeterGroup::togglePopout);
    _meter = create<JackpotsMeter>(_theme, _textureGroup);
    _meter->attachCenterV(METER_DROP);
    _meter->signalClicked.add(this, &JackpotMeterGroup::togglePopout);
    with(sharedFrom(this), {_popout->getUI(), _meter});
    setRoom(_room);
}

void JackpotMeterGroup::togglePopout() {
    Core::gpuStage->ignoreSecondClick();  // it would undo the first
    // Read before the pop-out changes, so that the sound, the pop-out and the meter all follow the
    // same state.
    const bool opens = !_popout->isOpen();
    if (opens) Core::sfxEngine->playQuickSfx(vq::sfx::LobbyMenuSlideOpen);
    opens ? _popout->show() : _popout->hide();
    _meter->togglePopoutView(opens);
}

void JackpotMeterGroup::tick(double dt) {
    if (_meter) _meter->tick(dt);
}

}  // namespace client::jackpots::views
