#pragma once
#include "main/leaderboard/vos/LeaderBoardTierVO.h"
#include "main/theming/IThemeHelper.h"

namespace client::leaderboard::views {

// The player's tier and stage, on a band of the tier's metal, and what it adds to his coins.
class LeaderBoardTierHeader : public UIBox {
public:
    static constexpr double HEIGHT = 34;

    LeaderBoardTierHeader(const IThemeHelper& theme, const std::shared_ptr<TextureGroup>& textureGroup,
                          const LeaderBoardTierVO& tier, double width);
};

// The coins that the first places share. They grow each second.
class LeaderBoardPrizePool : public UIHBox {
public:
    LeaderBoardPrizePool(const IThemeHelper& theme, const std::shared_ptr<TextureGroup>& textureGroup);

    void show(std::int64_t coins);

private:
    const IThemeHelper::Text _amount;
};

}  // namespace client::leaderboard::views
