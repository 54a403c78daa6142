/*
 * Opens the dialog with the amounts in the order its constructor takes them: the won coins, then
 * the video's.
 */
#include "machine/component/tapmenow/TapMeDialogs.h"

#include "machine/component/tapmenow/RewardVideoTapMeDialog.h"

namespace client::Dialog {

using ::machine::component::tapmenow::RewardVideoTapMeDialog;

Opened<RewardVideoTapMeDialog> openRewardVideoTapMeDialg(std::int64_t crAmount, std::int64_t videoAmount) {
    return open<RewardVideoTapMeDialog>(Turn::PRIORITY, crAmount, videoAmount);
}

}  // namespace client::Dialog
