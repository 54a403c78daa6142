/*
 * Builds the question with its stars and turns the player's choice into a RateAppUserActionEvent.
 * A click on a star sets _rating and unlocks SUBMIT; submitH() then sends RATED with that number,
 * and the close button sends CANCELLED without one. Both call close() before the event goes out,
 * so whatever the event opens comes after this dialog has been told to close.
 */
#include "main/rateapp/RateAppDialog.h"

#include "main/Core.h"
#include "main/managers/sound/SFXEngine.h"
#include "main/rateapp/RateAppEvent.h"
#include "main/ui/dialogs/HostessLayer.h"
#include "vq/sfx/Sounds.h"

namespace client::rateapp {

namespace {

// Its length also sets the number of stars in createStars(): a sixth sound would bring a sixth
// star.
constexpr std::array STAR_SOUNDS{vq::sfx::StarRate1S, vq::sfx::StarRate2S, vq::sfx::StarRate3S, vq::sfx::StarRate4S,
                                 vq::sfx::StarRate5S};
constexpr double TEXT_WIDTH = 320;

}  // namespace

void RateAppDialog::initialise() {
    _submitButton = button(local("SUBMIT"), [this] { submitH(); },
                           {.mode = DefaultButtonModes::EARN, .id = ButtonIDs::RTA_SUBMIT_BTN});
    // Locked until a star is clicked, so that submitH() does not send the initial 0.
    _submitButton->setActive(false);
    const std::string reward =
        Core::localString->loadNumber("{coins} COINS!", static_cast<double>(_rewardCoins), false, "{coins}");
    const auto question =
        column(10, {
                       heading(local(_isNewPlayer ? "Rate the app!" : "Rate this update of the app!")),
                       column(0, {createPraise(), createStars()}),
                       text(local("Submit your rating and receive a participation reward!"), 17, CREAM, TEXT_WIDTH),
                       text(reward, 26, ACCENT),
                       _submitButton,
                   });
    initialiseChrome(themeHelper().styled(question, UIObjectIDs::NEW_MACHINE_BOX));
    _chromeUI->addChild(
        ui::dialogs::createHostessLayer(*_textureGroup, {getInnerBorderWidth(), getInnerBorderHeight()}));
}

// Above the last star, to which its arrow points.
std::shared_ptr<UIObject> RateAppDialog::createPraise() const {
    const auto praise = row(4, {text(local("Great :)"), 18, ACCENT), themeHelper().picture("dialogs.rateapp.arrow")});
    return themeHelper().styled(praise, "RateAppDialog_praise");
}

std::shared_ptr<UIObject> RateAppDialog::createStars() {
    const auto stars = row(4, {});
    for (int number = 1; number <= std::ssize(STAR_SOUNDS); ++number) {
        const auto star = _stars.emplace_back(create<Star>(number, themeHelper(), _textureGroup));
        star->signalStarClicked.add(this, &RateAppDialog::starClickedH);
        stars->addChild(star);
    }
    return stars;
}

void RateAppDialog::starClickedH(const Star& clicked) {
    _rating = clicked.number();
    // A click on 3 makes stars 1 to 3 active and 4 and 5 inactive, and plays the sound at index 2.
    // A later click on a lower star lowers the rating.
    for (const auto& star : _stars) star->setActive(star->number() <= _rating);
    Core::sfxEngine->playQuickSfx(STAR_SOUNDS[static_cast<std::size_t>(_rating - 1)]);
    _submitButton->setActive(true);
}

void RateAppDialog::submitH() {
    // Copied before close(), so that no member is read after it.
    const int stars = _rating;
    close();
    Core::eventBus->dispatchEvent(RateAppUserActionEvent(RateAppUserActionEvent::RATED, stars));
}

void RateAppDialog::closeButtonClickedH() {
    close();
    Core::eventBus->dispatchEvent(RateAppUserActionEvent(RateAppUserActionEvent::CANCELLED));
}

}  // namespace client::rateapp
