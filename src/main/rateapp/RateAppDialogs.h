/*
 * Lets callers open the rating dialogs without including them, as the types are only declared. To
 * use a dialog's own members, a caller must include its header as well.
 */
#pragma once
#include "main/Dialog.h"

namespace client::rateapp {
class RateAppDialog;
class RateAppDirectFlowDialog;
class RateAppNegativeFeedbackDialog;
class RateAppStoreOpeningDialog;
}  // namespace client::rateapp

namespace client::Dialog {

Opened<rateapp::RateAppDialog> openRateAppDialog(std::int64_t rewardCoins, bool isNewPlayer);
Opened<rateapp::RateAppDirectFlowDialog> openRateAppDirectFlowDialog();
Opened<rateapp::RateAppNegativeFeedbackDialog> openRateNegativeFeedbackDialog();
Opened<rateapp::RateAppStoreOpeningDialog> openRateAppStoreOpeningDialog();

}  // namespace client::Dialog
