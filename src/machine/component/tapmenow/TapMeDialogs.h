/*
 * Declares the opener against a forward-declared dialog, so that including it does not pull in the
 * dialog's class.
 */
#pragma once
#include "main/Dialog.h"

namespace machine::component::tapmenow {
class RewardVideoTapMeDialog;
}

namespace client::Dialog {

Opened<::machine::component::tapmenow::RewardVideoTapMeDialog> openRewardVideoTapMeDialg(std::int64_t crAmount,
                                                                                         std::int64_t videoAmount);

}  // namespace client::Dialog
