/*
 * Shows the free box either as ready to collect or as waiting, and asks for it to be opened at a
 * click. The model decides which face is built, and an event from the bus rebuilds it. Two members
 * tell the faces apart: the glow exists only while the box is ready, the countdown text only while
 * it waits, and the methods for each do nothing without theirs. A click sends an event and then
 * blocks further clicks until the update arrives.
 */
#include "main/shop/views/balancebar/FreeBoxField.h"

#include "main/Core.h"
#include "main/chests/events/FreeChestEvent.h"
#include "main/managers/sound/SFXEngine.h"
#include "main/ui/dialogs/Anchor.h"
#include "vq/sfx/Sounds.h"
#include "zel/convert/TimeConvert.h"

namespace client::shop::views::balancebar {

using chests::events::FreeChestEvent;
using chests::events::FreeChestUpdateCooldownEvent;

namespace {

constexpr double FIELD_SLICE = 21;
// About 1.67 seconds for one sweep across the field.
constexpr double SWEEP_SECONDS = 1 / 0.6;
constexpr double SWEEP_REST = 0.5;
// The sweep's value runs between -1 and 1, so the light moves from -50 to 50 and back.
constexpr double SWEEP_REACH = 50;

}  // namespace

FreeBoxField::FreeBoxField(const IThemeHelper& theme, std::shared_ptr<TextureGroup> textureGroup,
                           const FreeChestsModel& model, EventDispatcher& eventBus)
    : UIBox(nullptr, "FreeBox"),
      _theme(theme),
      _textureGroup(std::move(textureGroup)),
      _model(model),
      _eventBus(eventBus),
      _sweep(GameTween::fromTo(-1, 1, SWEEP_SECONDS)) {}

void FreeBoxField::setUp() {
    UIBox::setUp();
    getContainer()->setTouch(true);
    getContainer()->signalTouch.add(this, &FreeBoxField::touchH);
    _eventBus.add(FreeChestEvent::IS_UPDATED, this, [this] {
        // The answer to a click ends the block on clicks, whatever state the model is in now.
        _isOpening = false;
        updateChests();
    });
    _eventBus.add(FreeChestUpdateCooldownEvent::UPDATE, this, &FreeBoxField::updateCoolDownLabel);
    updateChests();
}

void FreeBoxField::updateChests() {
    // Both faces are built from nothing. The two resets go with the removal, or tick() and the
    // label's update would go on working on children that are no longer shown.
    removeChildren();
    _countDown.reset();
    _glow.reset();
    _model.isCollectable() ? showReady() : showWait();
}

void FreeBoxField::showReady() {
    const auto word = [this](const char* label, std::string_view id) {
        return _theme.text(_textureGroup, Core::localString->load(label), id);
    };
    // The mask keeps the light within the field's round corners.
    const TextureGroup& pictures = IThemeHelper::globalGuiTextureGroup();
    _glow = GpuHelper::quad2dFromTexture(pictures.getTextureId("shop.balancebar.WhiteGlow"));
    // Light, mask and clip take the field's size as it is at this moment, so the field must have
    // its size before this face is built.
    _glow->setDimensions(getWidth(), getHeight());
    const auto mask = GpuHelper::quad2dFromTexture(pictures.getTextureId("shop.balancebar.FreeChestsContainerMask"));
    mask->setDimensions(getWidth(), getHeight());
    const auto light = create<Container2d>();
    light->addChild(_glow);
    light->setMask(mask);
    light->setScissorRectangle(Rectangle{0, 0, getWidth(), getHeight()});
    const auto lightBox = create<UIBox>(light);
    lightBox->setFixedSize(getWidth(), getHeight());

    // The hop starts over with each new box, but the sweep is kept and goes on from where it was.
    _bounce = {};
    _box = ui::dialogs::anchor({_theme.picture("shop.balancebar.FreeChest", UIObjectIDs::SHOPDIALOG_BALANCEBAR_CHEST)});
    const auto words =
        with(create<UIVBox>(), {word("Hourly Bonus", TextStyleIDs::SHOPDIALOG_BALANCEBAR_FREECHEST_HILIGHT),
                                word("COLLECT", TextStyleIDs::SHOPDIALOG_BALANCEBAR_FREECHEST_OPEN)});
    with(sharedFrom(this), {_theme.nineSlice("shop.balancebar.FreeChestsBalanceContainerHilight", FIELD_SLICE),
                            lightBox, _theme.styled(words, UIObjectIDs::SHOPDIALOG_BALANCEBAR_CHEST_CONTAINER),
                            _theme.styled(with(create<UIBox>(), {_box}), "FreeBoxField_box")});
    // Puts the box and the light in their places before the first real tick.
    tick(0);
}

void FreeBoxField::showWait() {
    _countDown = _theme.text(
        _textureGroup, "",
        {.mode = TextMode::UNDEFINED, .id = TextStyleIDs::SHOPDIALOG_BALANCEBAR_FREECHEST, .dynamic = true});
    _box = ui::dialogs::anchor(
        {_theme.picture("shop.balancebar.FreeChestDisabled", UIObjectIDs::SHOPDIALOG_BALANCEBAR_CHEST)});
    with(sharedFrom(this),
         {_theme.nineSlice("shop.balancebar.FreeChestsBalanceContainer", FIELD_SLICE),
          _theme.styled(with(create<UIBox>(), {_countDown}), UIObjectIDs::SHOPDIALOG_BALANCEBAR_CHEST_CONTAINER),
          _theme.styled(with(create<UIBox>(), {_box}), "FreeBoxField_box")});
    // The text was made empty, so it is filled now and does not wait for the next cooldown event.
    updateCoolDownLabel();
}

void FreeBoxField::updateCoolDownLabel() {
    // The event also comes while the box is ready, when there is no text to set.
    if (!_countDown) return;
    const std::string time = zel::convert::TimeConvert::formatTimeChar(
        static_cast<double>(std::max<std::int64_t>(_model.secondsLeft(), 1)), false, true, true, true);
    _countDown->setText(Core::localString->loadString("Next in: {time}", time, "{time}"));
}

void FreeBoxField::touchH(const SwipeEvent& event) {
    // Asks the model again and not the face, as the two can differ until the next update. The flag
    // stops a second click from sending another request for the same box.
    if (event.getType() != SwipeEvent::CLICK || _isOpening || !_model.isCollectable()) return;
    // Set before the event goes out: if the answer comes during the dispatch, it clears the flag,
    // and setting it afterwards would block all later clicks.
    _isOpening = true;
    Core::sfxEngine->playQuickSfx(vq::sfx::LobbyButtonClick);
    _eventBus.dispatchEvent(FreeChestEvent(FreeChestEvent::OPEN));
}

void FreeBoxField::tick(double dt) {
    // Also guards the lines below, as only the ready box hops.
    if (!_glow) return;
    _bounce.tick(dt);
    _box->setOffset(0, _bounce.getValue());
    _sweep.tick(dt);
    if (_sweep.isComplete()) {
        const double end = _sweep.getEndValue();
        // Turns round at each end: a sweep that ended at 1 is followed by one from 1 to -1, and
        // that by one from -1 to 1. The delay lets the light rest for half a second between them;
        // the first sweep has none.
        _sweep = GameTween::fromTo(end, -end, SWEEP_SECONDS);
        _sweep.setDelay(SWEEP_REST);
    }
    _glow->setPosition(0, _sweep.getValue() * SWEEP_REACH);
}

}  // namespace client::shop::views::balancebar
