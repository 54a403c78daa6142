#pragma once
#include "main/leaderboard/vos/LeaderBoardItemAvatarVO.h"
#include "main/ui/dialogs/titledialog/TitleDialog.h"

namespace platform::drawing {
class Bitmap;
}

namespace client::leaderboard::views {

// All pictures that the player may show in the tournament. OK announces the one that he has tapped last.
class AvatarSelectDialog : public TitleDialog {
public:
    using Photo = std::shared_ptr<platform::drawing::Bitmap>;  // his own in the social network; may be null

    AvatarSelectDialog(int current, const std::vector<LeaderBoardItemAvatarVO>& avatars, Photo photo);

    void initialise() override;

private:
    std::shared_ptr<UIObject> createTile(int avatar);
    void select(int avatar);
    void okH();

    const Photo _photo;
    std::vector<int> _avatars;  // in the order in which they show
    std::map<int, std::shared_ptr<UIQuad>> _frames;
    std::vector<std::shared_ptr<BaseButton>> _buttons;
    int _selected;
};

}  // namespace client::leaderboard::views
