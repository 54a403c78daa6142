/*
 * Shows a count that swells and flashes each time it drops. pulse lowers the number and starts a
 * tween; tick plays that tween up and back down, and also runs the first fade-in.
 */
#include "main/chests/views/ChestLootItemCounter.h"

namespace client::chests::views {

ChestLootItemCounter::ChestLootItemCounter(int items, const std::shared_ptr<TextureGroup>& textureGroup,
                                           const IThemeHelper& theme)
    : _items(items),
      _background(theme.picture("dialogs.chestOpen.ChestItemCounterBkg")),
      _bright(theme.picture("dialogs.chestOpen.ChestItemCounterBkgBright")),
      _number(theme.text(textureGroup, std::to_string(items),
                         {.mode = TextMode::UNDEFINED, .id = TextStyleIDs::CHEST_LOOT_COUNTER_TEXT, .dynamic = true})) {
}

void ChestLootItemCounter::setUp() {
    setFixedSize(0, 0);
    with(sharedFrom(this), {_background, _bright, _number});
    _bright->alpha(0);
    alpha(0);
}

void ChestLootItemCounter::pulse() {
    _number->setText(std::to_string(--_items));
    // A new pulse replaces one that is still running.
    _pulse = GameTween::fromTo(0, 1, 0.15, TweenFcn::inBack);
}

void ChestLootItemCounter::tick(double dt) {
    if (alpha() < 1) alpha(std::min(alpha() + dt, 1.0));
    if (!_pulse) return;
    _pulse->tick(dt);
    const double swelling = _pulse->getValue();
    // inBack dips below 0 at first, hence the clamp. At the peak of 1 the bright picture reaches
    // an alpha of 0.5 and the scale 4/3.
    _bright->alpha(std::clamp(swelling - 0.5, 0.0, 1.0));
    setScale(1 + swelling / 3, 1 + swelling / 3);
    if (!_pulse->isComplete()) return;
    // The tween completes twice: at the top it is turned round, at the bottom it is dropped.
    swelling >= 0.9 ? _pulse->reverse() : _pulse.reset();
}

}  // namespace client::chests::views
