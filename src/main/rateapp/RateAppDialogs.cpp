/*
 * Opens the four rating dialogs, each with Turn::LAST. The dialogs' own headers are included here
 * because open() is given the complete types, while the header of this file only declares them.
 */
#include "main/rateapp/RateAppDialogs.h"

#include "main/rateapp/RateAppDialog.h"
#include "main/rateapp/RateAppDirectFlowDialog.h"
#include "main/rateapp/RateAppNegativeFeedbackDialog.h"
#include "main/rateapp/RateAppStoreOpeningDialog.h"

namespace client::Dialog {

Opened<rateapp::RateAppDialog> openRateAppDialog(std::int64_t rewardCoins, bool isNewPlayer) {
    // The arguments keep the order of the RateAppDialog constructor.
    return open<rateapp::RateAppDialog>(Turn::LAST, rewardCoins, isNewPlayer);
}

Opened<rateapp::RateAppDirectFlowDialog> openRateAppDirectFlowDialog() {
    return open<rateapp::RateAppDirectFlowDialog>(Turn::LAST);
}

Opened<rateapp::RateAppNegativeFeedbackDialog> openRateNegativeFeedbackDialog() {
    return open<rateapp::RateAppNegativeFeedbackDialog>(Turn::LAST);
}

Opened<rateapp::RateAppStoreOpeningDialog> openRateAppStoreOpeningDialog() {
    return open<rateapp::RateAppStoreOpeningDialog>(Turn::LAST);
}

}  // namespace client::Dialog
