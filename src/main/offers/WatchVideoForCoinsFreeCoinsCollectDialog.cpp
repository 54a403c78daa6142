/*
 * Asks whether the player wants to watch a video for extra coins, and starts one if he agrees.
 */
#include "main/offers/WatchVideoForCoinsFreeCoinsCollectDialog.h"

#include "main/data/UserData.h"
#include "main/offers/OfferManager.h"

namespace client::offers {

void WatchVideoForCoinsFreeCoinsCollectDialog::initialise() {
    const std::string question =
        Core::localString->loadCurrency("Watch short video for {number} extra coins?",
                                        static_cast<double>(Core::userData->getPlayerData().videoReward()));
    const auto watch = [this] {
        // Closes first, so this dialog is out of the way before the video's loading dialog opens.
        // If the video has gone meanwhile, showRewardedVideo() does nothing.
        close();
        Core::offerManager->showRewardedVideo(VideoSources::FREE_COINS);
    };
    const auto buttons = row(20, {button(local("No Thanks"), closing()),
                                  button(local("Watch"), watch, {.mode = DefaultButtonModes::PURCHASE})});
    initialiseChrome(
        column(14, {themeHelper().picture("dialogs.video.Cinema"), text(question, 22, CREAM, 460), buttons}),
        {.hasCloseButton = false});
}

}  // namespace client::offers
