#pragma once
#include "main/ui/dialogs/titledialog/TitleDialog.h"

namespace machine::component::tapmenow {

// Offers the coins that were won, or more for watching a video. It only tells which was chosen: its opener pays, and
// closes it.
class RewardVideoTapMeDialog : public TitleDialog {
public:
    RewardVideoTapMeDialog(std::int64_t crAmount, std::int64_t videoAmount)
        : _crAmount(crAmount), _videoAmount(videoAmount) {}

    // With the place of that box on the screen.
    Signal<Point> coinsBoxClickedSignal;
    Signal<Point> videoBoxClickedSignal;

    void initialise() override;

private:
    std::shared_ptr<UIObject> createOffer(const std::string& textureId, std::int64_t amount, const std::string& label,
                                          std::string_view mode, Signal<Point>& chosen);

    const std::int64_t _crAmount;
    const std::int64_t _videoAmount;
};

}  // namespace machine::component::tapmenow
