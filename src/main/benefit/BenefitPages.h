#pragma once
#include <string_view>

namespace client::benefit {

// By these ids the pages of the benefit dialog are asked for.
struct BenefitPages {
    static constexpr std::string_view GOALS = "TabPageQuests";
    static constexpr std::string_view VIP_BENEFITS = "TabPageVipBenefits";
    static constexpr std::string_view VIP_STATUS = "TabPageVipStatus";
};

}  // namespace client::benefit

using client::benefit::BenefitPages;
