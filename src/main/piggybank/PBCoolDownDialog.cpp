/*
 * Counts down to the moment when the broken bank is whole again, and offers the shop as the
 * quicker way. initialise() lays out an empty countdown, which tick() fills from the model's
 * remaining seconds. The dialog ends by itself on COOL_DOWN_END, or through the button that leads
 * to the shop.
 */
#include "main/piggybank/PBCoolDownDialog.h"

#include "main/Core.h"
#include "main/piggybank/PBAccountEvent.h"
#include "main/shop/ShopPages.h"
#include "main/shop/events/ShopDialogEvent.h"
#include "zel/convert/TimeConvert.h"

namespace client::piggybank {

void PBCoolDownDialog::initialise() {
    const IThemeHelper& theme = themeHelper();
    Core::eventBus->add(PBAccountEvent::COOL_DOWN_END, this, closing());
    _countdown = theme.text(_textureGroup, "",
                            TextLook{.mode = TextMode::UNDEFINED, .id = "PBCoolDownDialog_countdown", .dynamic = true});
    const std::string note = local(
        "Ooink! If you make any coins purchase in the shop, we'll also fill the piggy bank with the same coins amount "
        "you purchased, and you get that piggy back instantly!");
    initialiseChrome(
        column(8, {_countdown, theme.picture("piggy.broken", "PBCoolDownDialog_picture"),
                   theme.text(_textureGroup, note, "PBCoolDownDialog_note"), space(2),
                   button(local("Go to Shop"), [this] { goToShop(); }, {.mode = DefaultButtonModes::PURCHASE})}));
}

void PBCoolDownDialog::tick(double dt) {
    ChromeUIDialog::tick(dt);
    const std::int64_t left = _model.secondsUntilMended();
    // Rewrites the text only when the whole second changes, not on each frame. _shownSeconds
    // starts at -1 and the model gives 0 or more, so the first tick writes too.
    if (std::exchange(_shownSeconds, left) == left) return;
    const std::string time = zel::convert::TimeConvert::niceFormatTimeChar(static_cast<double>(left));
    _countdown->setText(Core::localString->loadString(
        "We're putting your piggy bank back together. It'll be ready in {time}", time, "{time}"));
}

void PBCoolDownDialog::goToShop() {
    // Holds the dialog until the method returns, as close() may let go of it.
    const Hold hold(*this);
    close();
    Core::eventBus->dispatchEvent(ShopDialogEvent(ShopDialogEvent::OPEN, "hud_button", shop::ShopPages::COINS));
}

}  // namespace client::piggybank
