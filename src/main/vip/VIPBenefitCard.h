#pragma once
#include "main/theming/IThemeHelper.h"

namespace client::vip {

// One thing that VIPs get: its picture, what it is called, and a sentence; `value` stands large at the end.
class VIPBenefitCard : public UIBox {
public:
    struct Benefit {
        const char* picture;
        const char* heading;
        const char* sentence;
    };
    static constexpr Benefit MORE_COINS{"benefits.tabpagevip.Purchase", "MORE COINS",
                                        "Bonus coins with every purchase"};
    static constexpr Benefit BIGGER_DAILY_BONUS{"benefits.tabpagevip.DailyBonus", "BIGGER DAILY BONUS",
                                                "Increased Daily Bonus amount"};

    static constexpr double HEIGHT = 56;

    VIPBenefitCard(const IThemeHelper& theme, const std::shared_ptr<TextureGroup>& textureGroup, const Benefit& benefit,
                   double width, const std::string& value = {});
};

}  // namespace client::vip
