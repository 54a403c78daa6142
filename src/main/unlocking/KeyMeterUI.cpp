/*
 * Shows a number of keys with a tooltip, and animates a second key picture from the meter to a
 * given point. setUp() makes the parts, the flying key hidden among them, and has to run before
 * setMeter() or sendKeyToPoint(). The latter starts a flight, tick() moves the key along, and
 * signalKeySentToPostion reports its end.
 */
#include "main/unlocking/KeyMeterUI.h"

#include "main/Core.h"
#include "main/Gui.h"
#include "main/ui/panels/hud/HudControls.h"
#include "main/ui/panels/tip/mousetip/MouseTipManagerPanel.h"

namespace client::unlocking {

using ui::panels::tip::mousetip::MouseTipItem;

void KeyMeterUI::setUp() {
    constexpr const char* KEY = "panels.hud.key";
    setFixedSize(101.25, 42);
    _key = _theme.picture(KEY, UIObjectIDs::KEY_METER_UI_KEY_QUAD);
    _txt = _theme.text(_textureGroup, "",
                       {.mode = TextMode::UNDEFINED, .id = TextStyleIDs::KEY_METER_HUD_TXT, .dynamic = true});
    with(sharedFrom(this), {_theme.nineSlice("lobby.KeyMeterA", 15), _key, _txt});

    _spawnKey = GpuHelper::quad2dFromTexture(_theme.globalGuiTextureGroup().getTextureId(KEY));
    _spawnKey->setId("FlyingKey");
    _spawnKey->setScale(1.1, 1.1);
    _spawnKey->setVisible(false);
    getContainer()->addChild(_spawnKey);
    getContainer()->setTouch(true);

    const MouseTipItem::Options options{.textWidth = 260, .autoDeactivate = true, .autoDeactivateTimeSeconds = 2s};
    _tooltip = Gui::mouseTip->addMouseTip(create<MouseTipItem>("", sharedFrom(this), options));
}

void KeyMeterUI::setMeter(int value) {
    _txt->setText(std::to_string(value));
    _tooltip->setMessage(Core::localString->loadNumber("You have {number} unlock keys.", value));
}

void KeyMeterUI::destroy() {
    _tooltip->destroy();
    MediatedUIBox::destroy();
}

void KeyMeterUI::sendKeyToPoint(Point machineToUnlockUIPosition) {
    constexpr double FLIGHT_SECONDS = 0.5;
    // The key is a child of the meter, so a point at (500, 400) with the container at (300, 10)
    // becomes (200, 390).
    _flightEnd = machineToUnlockUIPosition - getContainerPosition();
    // A call in mid-flight replaces the flight, and the signal then comes once, for the later one.
    _flight = GameTween::fromTo(0, 1, FLIGHT_SECONDS);
    _spawnKey->setVisible(true);
    // Puts the key at its start at once; otherwise it would appear where it was last.
    tick(0);
}

void KeyMeterUI::tick(double dt) {
    if (!_flight) return;
    _flight->tick(dt);
    const Point start = _key->getQuad().getPosition();
    const double share = _flight->getValue();
    _spawnKey->setPosition(std::lerp(start.x, _flightEnd.x, share), std::lerp(start.y, _flightEnd.y, share));
    if (!_flight->isComplete()) return;
    // Cleared before the signal, so that a listener can start another flight without losing it
    // here.
    _flight.reset();
    _spawnKey->setVisible(false);
    signalKeySentToPostion.dispatch();
}

}  // namespace client::unlocking

namespace client {

HudControl createKeyMeter(const HudParts& parts) {
    const auto meter = create<unlocking::KeyMeterUI>(parts.textureGroup, parts.theme);
    meter->attachTop(0.5);
    return meter;
}

}  // namespace client
