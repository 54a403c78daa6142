/*
 * Runs a two-picture switch: exactly one icon shows, according to _value. A touch flips the value
 * before signalUpdated goes out, so listeners read the new one. setValue() sends no signal, so a
 * listener may call it without starting a loop.
 */
#include "main/settings/IconToggle.h"

#include "main/Core.h"
#include "zel/gpustage/GpuStage.h"

namespace client::settings {

namespace {

constexpr double DISABLED_BRIGHTNESS = 0.7;

}  // namespace

IconToggle::IconToggle(bool status, std::shared_ptr<CoreTexture> onTexture, std::shared_ptr<CoreTexture> offTexture)
    : _onIcon(create<UIQuad>(GpuHelper::quad2dFromTexture(std::move(onTexture)))),
      _offIcon(create<UIQuad>(GpuHelper::quad2dFromTexture(std::move(offTexture)))),
      _value(status) {}

void IconToggle::setUp() {
    const auto icons = with(create<UIBox>(), {_onIcon, _offIcon});
    _ui->addChild(icons);
    _button = create<BaseButton>(icons->getDisplay());
    _button->signalClicked.add(this, &IconToggle::clickedH);
    // Sets the icons to match the starting value, as the constructor only stores it.
    setValue(_value);
}

void IconToggle::setValue(bool value) {
    // To set a value and disable the switch, set the value first.
    if (!_enabled) return;
    _value = value;
    _onIcon->setVisible(value);
    _offIcon->setVisible(!value);
}

void IconToggle::setEnabled(bool enabled) {
    _enabled = enabled;
    // A disabled switch is dimmed to 0.7 in all three colour channels and returns to 1 when
    // enabled.
    const double brightness = enabled ? 1 : DISABLED_BRIGHTNESS;
    _ui->getDisplay()->setColor(brightness, brightness, brightness);
}

void IconToggle::clickedH() {
    if (!_enabled) return;
    Core::gpuStage->ignoreSecondClick();  // it would undo the first
    setValue(!_value);
    signalUpdated.dispatch(*this);
}

}  // namespace client::settings
