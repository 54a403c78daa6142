/*
 * Builds the dialog that tells the player how many coins a watched video has earned and may offer
 * a further one. initialise always adds a close button, while createAnotherButton decides whether
 * a second button stands beside it and may return null. Pressing that second button closes this
 * dialog first and then asks the offer manager for a new video.
 */
#include "main/common/offerack/VideoCongratulationsDialog.h"

#include "main/Core.h"
#include "main/offers/OfferManager.h"

namespace client::common::offerack {

void VideoCongratulationsDialog::initialise() {
    const std::string message = Core::localString->loadCurrency(
        "You have earned {number} coins for watching this video!", static_cast<double>(_reward->coinValue));
    const auto buttons = row(20, {cancelButton(local("Close"), closing()), createAnotherButton()});
    initTitleDialog(column(12, {themeHelper().picture("dialogs.video.Reward"), text(message, 22, CREAM, 440), buttons}),
                    "CONGRATULATIONS!", {.hasCloseButton = true});
}

// It comes once there is one to watch.
std::shared_ptr<IButton> VideoCongratulationsDialog::createAnotherButton() {
    // Only the presence of the boot variable counts here; its value is not read.
    if (!Core::bootVars.has("promote_videos_to_watch_again")) return nullptr;
    if (!Core::offerManager->canWatchVideosBasedOnOurRestrictions()) return nullptr;
    const auto another =
        button(local("Watch another video"), [this] { watchAnother(); }, {.mode = DefaultButtonModes::PURCHASE});
    another->getUI()->setVisible(Core::offerManager->canWatchVideos());
    // The handler can only reveal the button. It holds a raw pointer to the button's UI, so it is
    // registered under the button and not under the dialog.
    Core::offerManager->rewardVideosEnabledSignal.add(another.get(),
                                                      [ui = another->getUI().get()] { ui->setVisible(true); });
    return another;
}

void VideoCongratulationsDialog::watchAnother() {
    close();
    Core::offerManager->showRewardedVideo(offers::VideoSources::SHOP);
}

}  // namespace client::common::offerack
