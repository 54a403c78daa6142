/*
 * Keeps the chosen rating until it is submitted; the reward and the wording for new players are
 * fixed when the dialog is made.
 */
#pragma once
#include "main/rateapp/Star.h"
#include "main/ui/dialogs/ChromeUIDialog.h"

namespace client::rateapp {

// Asks for one to five stars, between two spins.
class RateAppDialog : public ChromeUIDialog {
public:
    RateAppDialog(std::int64_t rewardCoins, bool isNewPlayer) : _rewardCoins(rewardCoins), _isNewPlayer(isNewPlayer) {}

    void initialise() override;

private:
    std::shared_ptr<UIObject> createPraise() const;
    std::shared_ptr<UIObject> createStars();
    void starClickedH(const Star& clicked);
    void submitH();
    void closeButtonClickedH() override;

    const std::int64_t _rewardCoins;
    const bool _isNewPlayer;
    std::vector<std::shared_ptr<Star>> _stars;
    std::shared_ptr<IButton> _submitButton;
    // 0 until a star is clicked, then 1 to 5.
    int _rating = 0;
};

}  // namespace client::rateapp
