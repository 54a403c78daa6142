#pragma once
#include "Vocabulary.h"
#include "main/theming/IThemeHelper.h"
#include "main/ui/dialogs/dailyreward/DailyReward.h"

namespace client::ui::dialogs::dailyreward {

// All that the daily reward shows, as it stands before its first stage. What moves, moves about its middle.
class DailyRewardView {
public:
    using Part = std::shared_ptr<UIObject>;
    using Text = IThemeHelper::Text;

    static constexpr double SECTOR_ANGLE = 360.0 / DailyReward::SECTORS;
    static constexpr double PICTURE_SCALE = 0.5;  // wheel and wedge are drawn at twice their size

    DailyRewardView(const DailyReward& reward, const IThemeHelper& theme, std::shared_ptr<TextureGroup> textureGroup,
                    Part claimButton);

    void fit(double width, double height) const;

    std::shared_ptr<UIBox> screen;
    Part background, wheel, wedge, result, starburst, fields, total, button;
    Part vipPercent, streakPercent, tomorrow;
    Text coinsAmount, vipAmount, streakAmount, totalAmount;

private:
    Part createWheel(const DailyReward& reward) const;
    Part createHeader() const;
    Part createResult(const DailyReward& reward);
    Part createFields(const DailyReward& reward);
    Part createTotal();
    Text label(const std::string& text, std::string_view styleId) const;
    Text amount(std::string_view styleId) const;

    const IThemeHelper& _theme;
    const std::shared_ptr<TextureGroup> _textureGroup;
};

}  // namespace client::ui::dialogs::dailyreward
