#pragma once
#include "bonus/ui/screens/BaseScreen.h"

namespace bonus::ui::screens::end {

// Shows the win, until one of its buttons is tapped.
class BaseEndScreen : public BaseScreen {
public:
    static constexpr const char* WIN_ID = "BonusWin";  // of the text that tells the payout
    static constexpr const char* SKIP_ID = "BonusSkip";
    static constexpr const char* SHARE_ID = "BonusShare";

    Signal<> signalShareComplete;

    void setResultObject(const Value& resultObject) override;

protected:
    static std::string getShareButtonText();
    virtual std::string getShareLabelText() const;

    // It keeps the buttons.
    void setShareButton(std::shared_ptr<BaseButton> button);  // as Skip, where sharing is switched off
    void setSkipButton(std::shared_ptr<BaseButton> button);
    void setCloseButton(std::shared_ptr<BaseButton> button);  // only a player without the social network sees it

    std::int64_t _payout = 0;
    std::int64_t _betAmount = 0;
    double _prizeBonusFactor = 1;

private:
    void shareH();

    std::vector<std::shared_ptr<BaseButton>> _buttons;
};

}  // namespace bonus::ui::screens::end

using bonus::ui::screens::end::BaseEndScreen;
