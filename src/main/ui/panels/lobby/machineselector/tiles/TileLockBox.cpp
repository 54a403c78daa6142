/*
 * Builds the layers over a locked picture and animates them. setUp() makes the parts that the
 * other methods use without a null check, so it has to run first. open() and burst() only start
 * things; tick() carries them on and tells whether the tile still needs drawing.
 */
#include "main/ui/panels/lobby/machineselector/tiles/TileLockBox.h"

namespace client::ui::panels::lobby::machineselector::tiles {

void TileLockBox::setUp() {
    const TextureGroup& gui = _theme.globalGuiTextureGroup();
    // Without a size the box is a point, and its layers spread around that point.
    setFixedSize(0, 0);
    _veil = _theme.picture("lobby.tileAssets.lockVeil");
    _veil->attachCenterV(-0.75);
    _sheen = create<AtlasAnimation2d>(gui.getAnimation("UnlockingTileSheenAnim"));
    _sheen->setId("Sheen");
    _sheen->setAlpha(0.7);
    _sheen->setVisible(false);
    _padlock = create<AtlasAnimation2d>(gui.getAnimation("UnlockingTilePadlockAnim"), false);
    // Stands still, closed, until open() plays it.
    _padlock->stop();
    _keysNumber = _theme.text(_textureGroup, "", TextStyleIDs::LOBBY_TILES_LOCKED_KEYS_NUMBER_TEXT);

    _padlockBox->setFixedSize(0, 0);
    _padlockBox->attachCenterH(58);
    _padlockBox->attachCenterV(-8);
    with(_padlockBox, {create<UIBox>(_padlock), _keysNumber});
    with(sharedFrom(this), {_veil, create<UIBox>(_sheen), _padlockBox});
}

void TileLockBox::setKeysNumber(int keys) {
    _keysNumber->setText(std::to_string(keys));
    // At 0 or below there is no price to show.
    _keysNumber->setVisible(keys > 0);
}

void TileLockBox::burst() {
    // Made once and then started again for each later burst.
    if (!_starBurst) {
        _starBurst.emplace(*_textureGroup, Point{}, true);
        _starBurst->getDisplay()->setScale(0.15, 0.15);
        _padlockBox->getContainer()->addChild(_starBurst->getDisplay());
    }
    _starBurst->start(30);
}

void TileLockBox::open() {
    burst();
    _keysNumber->setVisible(false);
    _padlock->play();
    _veilFade = GameTween::fromTo(1, 0, 1);
}

bool TileLockBox::tick(double dt) {
    if (_sheen->getVisible()) _sheen->tick(dt);
    _padlock->tick(dt);
    if (_starBurst) _starBurst->tick(dt);
    if (_veilFade) {
        _veilFade->tick(dt);
        _veil->alpha(_veilFade->getValue());
    }
    // The padlock and the veil need no test of their own: open(), which sets them going, calls
    // burst() first, so _starBurst exists by then.
    return _sheen->getVisible() || _starBurst;
}

}  // namespace client::ui::panels::lobby::machineselector::tiles
