/*
 * Builds a column of the won amount, the gain in percent and two offer boxes, which one helper
 * makes. The helper is given a signal for each box, and a click sends that box's position through
 * it.
 */
#include "machine/component/tapmenow/RewardVideoTapMeDialog.h"

#include "main/Core.h"

namespace machine::component::tapmenow {

void RewardVideoTapMeDialog::initialise() {
    const IThemeHelper& theme = themeHelper();
    ILocalString& strings = *Core::localString;
    const std::string won = strings.loadCurrency("+{number} Coins!", static_cast<double>(_crAmount));
    // The gain over the won coins, rounded down: 400 against 300 gives 33. The check avoids a
    // division by zero.
    const double percent = _crAmount > 0 ? std::floor((_videoAmount - _crAmount) * 100.0 / _crAmount) : 0;
    const std::string more = strings.loadNumber("{number}% more", percent);

    const auto arrow = with(create<UIBox>(), {theme.picture("dialogs.paytable.ArrowButtonEnabled")});
    // A scale of -1 mirrors the picture about its origin, which moves it out of its place; the
    // offset of one width brings it back.
    arrow->setScale(-1, 1);
    arrow->setOffset(arrow->getWidth(), 0);
    // Built before the column below, since the spacer by the separator takes its width from here.
    const auto offers = with(theme.styled(create<UIHBox>(), UIObjectIDs::RV_TAPME_HBOX),
                             {
                                 createOffer("shop.tabPageCoins.Coins_3", _crAmount, "No thanks",
                                             DefaultButtonModes::STANDARD, coinsBoxClickedSignal),
                                 createOffer("shop.tabPageCoins.Coins_2", _videoAmount, "Watch Ad",
                                             DefaultButtonModes::EARN, videoBoxClickedSignal),
                             });
    arrow->attachTop(14);

    initTitleDialog(
        column(0,
               {
                   theme.text(_textureGroup, won, TextStyleIDs::RV_TAPME_COINS_TXT),
                   theme.picture("shop.tabPageCoins.Coins_2"),
                   with(create<UIBox>(), {create<UISpacer>(offers->getWidth(), 10), theme.createSeparator()}),
                   theme.text(_textureGroup, more),
                   with(theme.styled(create<UIBox>(), UIObjectIDs::RV_TAPME_WRAP_HBOX), {offers, arrow}),
               }),
        "You won");
}

std::shared_ptr<UIObject> RewardVideoTapMeDialog::createOffer(const std::string& textureId, std::int64_t amount,
                                                              const std::string& label, std::string_view mode,
                                                              Signal<Point>& chosen) {
    constexpr double PICTURE_SCALE = 0.75;
    const auto picture = themeHelper().picture(textureId);
    picture->setScale(PICTURE_SCALE, PICTURE_SCALE);
    const std::string coins = Core::localString->loadNumber("{number} coins", static_cast<double>(amount));
    const auto box = column(4, {picture, themeHelper().text(_textureGroup, coins)});
    // The position is read at the click, not while the box is being built. The box is held by a
    // plain pointer, because its own button holds this handler and a shared pointer would make a
    // cycle. The signal is held by reference and must outlive the button.
    const auto choose = [&chosen, place = box.get()] { chosen.dispatch(place->getGlobalPosition()); };
    return with(box, {button(local(label), choose, {.mode = mode})->getUI()});
}

}  // namespace machine::component::tapmenow
