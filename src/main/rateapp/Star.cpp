/*
 * Builds one clickable star from a lit picture, a dull picture and a number label, and tells its
 * listeners when it is clicked.
 */
#include "main/rateapp/Star.h"

namespace client::rateapp {

Star::Star(int number, const IThemeHelper& theme, const std::shared_ptr<TextureGroup>& textureGroup)
    : UIBox(nullptr, std::to_string(number)),
      _number(number),
      _lit(theme.picture("dialogs.rateapp.star")),
      _dull(theme.picture("dialogs.rateapp.stardull")),
      _label(theme.text(textureGroup, std::to_string(number), "RateAppDialog_star")) {}

void Star::setUp() {
    with(sharedFrom(this), {_dull, _lit, _label});
    setActive(false);
    getDisplay()->setTouch(true);
    // The star passes itself along, so one listener can serve several stars and read number().
    // Other swipe events are ignored.
    getDisplay()->signalTouch.add(this, [this](const SwipeEvent& event) {
        if (event.getType() == SwipeEvent::CLICK) signalStarClicked.dispatch(*this);
    });
}

// Lit and dull are always opposite, and the number shows only with the dull picture.
void Star::setActive(bool active) {
    _lit->setVisible(active);
    _dull->setVisible(!active);
    _label->setVisible(!active);
}

}  // namespace client::rateapp
