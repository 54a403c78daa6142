/*
 * Makes the reward video dialog from its two 64-bit amounts and queues it over whatever dialog is
 * on the screen.
 */
#include "machine/component/tapmenow/RewardVideoTapMeDialog.h"
#include "main/Dialog.h"

namespace client {

using ::machine::component::tapmenow::RewardVideoTapMeDialog;

Dialog::Opened<RewardVideoTapMeDialog> Dialog::openRewardVideoTapMeDialg(std::int64_t crAmount,
                                                                         std::int64_t videoAmount) {
    return open<RewardVideoTapMeDialog>(Turn::PRIORITY, crAmount, videoAmount);
}

}  // namespace client
