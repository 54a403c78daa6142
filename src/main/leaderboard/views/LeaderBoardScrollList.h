#pragma once
#include "main/leaderboard/enums/LeaderBoardStageMovementEnum.h"
#include "main/leaderboard/views/LeaderBoardScrollListItem.h"
#include "main/leaderboard/vos/FBLeaderboardProfileImageVO.h"
#include "main/leaderboard/vos/LeaderBoardTierVO.h"
#include "main/ui/scrollbar/ScrollPane.h"

namespace client::leaderboard::views {

// The rows of a board, in the server's order. It begins where the player stands, or at the end if he isn't on it. With
// his tier, bars tell where the zones of promotion and demotion lie.
class LeaderBoardScrollList : public UIBox {
public:
    LeaderBoardScrollList(const IThemeHelper& theme, std::shared_ptr<TextureGroup> textureGroup,
                          const LeaderBoardRows& rows, const LeaderBoardTierVO* tier, double width, double height);

    Signal<LeaderBoardItemVO> itemTouchedSignal;

    void onImageLoaded(const FBLeaderboardProfileImageVO& image);

    // Of the bar that follows a row; null if none does. Promotion closes its zone, demotion opens it.
    static const enums::LeaderBoardStageMovementEnum* zoneAfter(const LeaderBoardRows& rows, std::size_t index);

private:
    std::shared_ptr<UIObject> createZone(const enums::LeaderBoardStageMovementEnum& zone, const LeaderBoardTierVO& tier,
                                         double width) const;

    const IThemeHelper& _theme;
    const std::shared_ptr<TextureGroup> _textureGroup;
    std::vector<std::shared_ptr<LeaderBoardScrollListItem>> _items;
};

}  // namespace client::leaderboard::views
