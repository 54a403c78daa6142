/*
 * Keeps one place of the tray in step with its slot. setState compares the new slot with the one
 * on show, swaps the view when the state or type differs, and then passes the fresh values to
 * whichever view is there.
 */
#include "main/chests/views/ChestsPanelTile.h"

#include "main/Core.h"
#include "main/managers/sound/SFXEngine.h"
#include "vq/sfx/Sounds.h"

namespace client::chests::views {

using State = ChestSlotStateTypesEnum;

// _burst is built from the member, which is declared before it; the parameter has been moved from
// by then.
ChestsPanelTile::ChestsPanelTile(int slotId, std::shared_ptr<TextureGroup> textureGroup, const IThemeHelper& theme)
    : _slotId(slotId), _textureGroup(std::move(textureGroup)), _theme(theme), _burst(*_textureGroup, {}, true) {}

void ChestsPanelTile::setUp() {
    id = "PrizeBox_" + base::number::toText(std::int64_t{_slotId});
    getDisplay()->setTouch(true);
    getDisplay()->signalTouch.add(this, [this](const SwipeEvent& event) {
        if (event.getType() == SwipeEvent::CLICK) signalTouched.dispatch(_slotId);
    });
}

void ChestsPanelTile::setState(const ChestSlotVO& slot, int bakingSlot) {
    const ChestSlotVO before = std::exchange(_slot, slot);
    // When just the time or price changes the view stays, so its animations run on.
    if (!_view || before.state != slot.state || before.type != slot.type) {
        removeChildren();
        _view = createView();
        addChild(_view);
        playChange(before.state);
    }
    // Needed for a new view too: its price and time texts start empty.
    _view->updateSlotVo(slot, bakingSlot);
}

std::shared_ptr<BaseChestsPanelTileState> ChestsPanelTile::createView() const {
    switch (_slot.state) {
        case State::LOCKED:
            return create<ChestsPanelTileStateLocked>(_textureGroup, _theme, _slot);
        case State::OPEN_NOW:
            return create<ChestsPanelTileStateOpenNow>(_textureGroup, _theme, _slot);
        case State::OPEN:
            return create<ChestsPanelTileStateOpen>(_textureGroup, _theme, _slot);
        default:
            return create<ChestsPanelTileStateEmpty>(_textureGroup, _theme);
    }
}

void ChestsPanelTile::playChange(State before) const {
    if (before == _slot.state) return;  // another box
    if (_slot.state == State::OPEN_NOW) Core::sfxEngine->playQuickSfx(vq::sfx::StartBakeS);
    // Any way out of OPEN_NOW sounds, whatever state follows. Both sounds can't play together, as
    // equal states returned above.
    if (before == State::OPEN_NOW) Core::sfxEngine->playQuickSfx(vq::sfx::BoxOpenEarlyS);
}

void ChestsPanelTile::triggerBurst() {
    constexpr int STARS = 30;
    constexpr double SCALE = 0.3;
    const auto& stars = _burst.getDisplay();
    getContainer()->raiseChild(stars);
    stars->setScale(SCALE, SCALE);
    stars->setPosition(getWidth() / 2, getHeight() / 2);
    _burst.start(STARS);
}

void ChestsPanelTile::tick(double dt, const TrayAnimators& shared) {
    // There is no view until the first setState.
    if (_view) _view->tick(dt, shared);
    _burst.tick(dt);
}

}  // namespace client::chests::views
