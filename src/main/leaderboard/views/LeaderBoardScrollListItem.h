#pragma once
#include "main/leaderboard/views/ProfilePicture.h"
#include "main/leaderboard/vos/LeaderBoardItemVO.h"

namespace client::leaderboard::views {

// A player's row on a board: his rank, who he is, what he has scored and what that would win him. The own one has a
// frame.
class LeaderBoardScrollListItem : public UIBox {
public:
    static constexpr double HEIGHT = 41;

    LeaderBoardScrollListItem(const IThemeHelper& theme, const std::shared_ptr<TextureGroup>& textureGroup,
                              LeaderBoardItemVO row, int rank, double width);

    Signal<LeaderBoardItemVO> touchedSignal;

    const LeaderBoardItemVO& leaderBoardVO() const { return _row; }
    void updateAvatar(const std::shared_ptr<platform::drawing::Bitmap>& photo) { _picture->show(0, photo); }

private:
    void addRank(int rank);
    void addPlayer();
    void addReward();
    void markAsOwn();
    void add(const std::string& label, std::string_view styleId);

    const IThemeHelper& _theme;
    const std::shared_ptr<TextureGroup> _textureGroup;
    const LeaderBoardItemVO _row;
    const std::shared_ptr<ProfilePicture> _picture;
    const std::shared_ptr<BaseButton> _button;
};

}  // namespace client::leaderboard::views
