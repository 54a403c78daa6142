/*
 * Shows one balance as an icon and a number, and animates both when the balance changes. A change
 * starts two tweens, one for the number and one for the size of the icon, and tick() moves them on
 * and drops each when it is done. All output of the number goes through show(), which remembers
 * the last whole value so that the text is set only when it differs.
 */
#include "main/shop/views/balancebar/BalanceField.h"

#include "main/Core.h"
#include "main/ui/dialogs/Anchor.h"

namespace client::shop::views::balancebar {

namespace {

constexpr double SLICE = 21;
constexpr double COUNT_UP_SECONDS = 0.9;
// So short that a falling balance shows its new value practically at once, while a rising one
// takes 0.9 seconds.
constexpr double COUNT_DOWN_SECONDS = 0.01;
constexpr double PULSE = 1.7;
constexpr double PULSE_SECONDS = 0.2;

}  // namespace

BalanceField::BalanceField(const IThemeHelper& theme, const std::shared_ptr<TextureGroup>& textureGroup,
                           std::shared_ptr<ActiveNumber> balance, const Look& look)
    : _balance(std::move(balance)),
      _icon(theme.styled(ui::dialogs::anchor({theme.picture(look.icon)}), look.iconId)),
      _text(theme.text(textureGroup, "", {.mode = TextMode::UNDEFINED, .id = look.textId, .dynamic = true})) {
    id = look.icon;
    addChild(theme.nineSlice("shop.balancebar.BalanceContainer", SLICE));
}

void BalanceField::setUp() {
    UIBox::setUp();
    addChild(_text);
    addChild(_icon);
    // The first value is shown without a count or a pulse, since only later updates go through
    // balanceH().
    show(_balance->get());
    _balance->signalUpdated().add(this, &BalanceField::balanceH);
}

void BalanceField::balanceH() {
    const double balance = _balance->get();
    // A change during a count goes on from the number reached. If a count from 100 to 200 stands
    // at 150 when the balance becomes 300, the new one runs from 150 to 300, with no jump.
    const double start = _count ? _count->getValue() : _shown;
    _pulse = GameTween::fromTo(PULSE, 1, PULSE_SECONDS, TweenFcn::inSine);
    _count = GameTween::fromTo(start, balance, balance > start ? COUNT_UP_SECONDS : COUNT_DOWN_SECONDS);
    // No time passes, but the icon takes its first size of 1.7 now and not at the next tick.
    tick(0);
}

void BalanceField::tick(double dt) {
    if (_pulse) {
        _pulse->tick(dt);
        _icon->setScale(_pulse->getValue(), _pulse->getValue());
        if (_pulse->isComplete()) _pulse.reset();
    }
    if (_count) {
        _count->tick(dt);
        show(_count->getValue());
        // Dropped only after its last value has been shown, so the text ends on the balance
        // itself.
        if (_count->isComplete()) _count.reset();
    }
}

void BalanceField::show(double amount) {
    const double whole = std::round(amount);
    // Stores the new value and compares it with the old in one step. A count that moves from 10.1
    // to 10.4 rounds to 10 both times and leaves the text alone.
    if (whole == std::exchange(_shown, whole)) return;
    _text->setText(Core::localString->calculateCurrency(whole));
}

Point BalanceField::iconPlace() const {
    return _icon->getGlobalPosition();
}

}  // namespace client::shop::views::balancebar
