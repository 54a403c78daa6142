#pragma once
#include "main/chests/vos/ChestVO.h"
#include "main/leaderboard/enums/LeaderBoardTierTypesEnum.h"
#include "main/ui/components/subpages/BaseSubpage.h"

namespace client::leaderboard::views {

// A kind of box, and how many prizes it holds.
class TierPerkTile : public UIVBox {
public:
    TierPerkTile(std::string_view boxType, int prizes, const std::shared_ptr<TextureGroup>& textureGroup,
                 const IThemeHelper& theme, bool isNamed = true);
};

// What players of a tier find in the boxes.
class TierSubpage : public ui::components::subpages::BaseSubpage {
public:
    TierSubpage(const IThemeHelper& theme, const LeaderBoardTierTypesEnum& tier, std::vector<ChestVO> boxes)
        : BaseSubpage(std::string(tier.name) + " Tier", theme), _tier(tier), _boxes(std::move(boxes)) {}

protected:
    void createContent() override;

private:
    const LeaderBoardTierTypesEnum& _tier;
    const std::vector<ChestVO> _boxes;
};

}  // namespace client::leaderboard::views
