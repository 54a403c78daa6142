/*
 * Shows the pictures a player can choose from as a scrolling grid with one marked, and announces
 * the choice on OK. The constructor fixes the list of numbers, initialise builds a tile for each,
 * and select moves the mark between them. The choice stays inside the dialog until okH sends the
 * event.
 */
#include "main/leaderboard/views/AvatarSelectDialog.h"

#include "main/Core.h"
#include "main/leaderboard/events/LeaderboardCustomProfileEvent.h"
#include "main/leaderboard/views/ProfilePicture.h"
#include "main/leaderboard/vos/FBLeaderboardProfileImageVO.h"
#include "main/ui/scrollbar/ScrollPane.h"

namespace client::leaderboard::views {

using Image = FBLeaderboardProfileImageVO;

namespace {

constexpr double ROOM = 78;  // of a picture

}  // namespace

AvatarSelectDialog::AvatarSelectDialog(int current, const std::vector<LeaderBoardItemAvatarVO>& avatars, Photo photo)
    : _photo(std::move(photo)), _selected(current) {
    if (!Core::localMode) _avatars.push_back(Image::PIC_SUPPLIED_VAL_FOR_FB_IMG);
    // From the back, so the last avatar given comes first, after the social network's picture and
    // before the three stock ones.
    for (auto avatar = avatars.rbegin(); avatar != avatars.rend(); ++avatar) _avatars.push_back(avatar->id);
    for (const int stock :
         {Image::DEFAULT_ANON_PIC_GENDERLESS_ID, Image::DEFAULT_ANON_PIC_FEMALE_ID, Image::DEFAULT_ANON_PIC_MALE_ID}) {
        _avatars.push_back(stock);
    }
}

void AvatarSelectDialog::initialise() {
    constexpr std::size_t IN_ROW = 6;
    constexpr double GAP = 4;
    constexpr double WIDTH = 528;
    constexpr double HEIGHT = 241.875;
    enableDefaultClose();
    const auto rows = create<UIVBox>();
    rows->setGap(GAP);
    std::shared_ptr<UIHBox> row;
    for (std::size_t index = 0; index < _avatars.size(); ++index) {
        // Starts a row at 0, 6, 12 and so on: 13 pictures give rows of 6, 6 and 1.
        if (index % IN_ROW == 0) {
            row = create<UIHBox>();
            row->setGap(GAP);
            row->attachLeft();
            rows->addChild(row);
        }
        row->addChild(createTile(_avatars[index]));
    }
    const auto pane = create<ui::scrollbar::ScrollPane>(*_textureGroup, rows, WIDTH, HEIGHT, ROOM + GAP);
    pane->fadeOut("leaderboard.ListMask");
    initTitleDialog(column(12, {pane, mainButton(local("OK"), [this] { okH(); })}), "Select your avatar!",
                    {.hasCloseButton = true});
    // Needs the frames that createTile has stored, so it comes after the tiles.
    select(_selected);
}

std::shared_ptr<UIObject> AvatarSelectDialog::createTile(int avatar) {
    constexpr double SIZE = 71.5325;
    const auto picture = create<ProfilePicture>(themeHelper(), _textureGroup, SIZE);
    picture->show(avatar, _photo);
    // The numbers have to differ: one frame is kept for each, and a repeated number would put the
    // earlier frame out of select's reach.
    const auto frame = _frames[avatar] = themeHelper().picture("leaderboard.profiles.selected");
    const auto tile = with(create<UIBox>(), {picture, frame});
    tile->id = "AVATAR_" + std::to_string(avatar);
    tile->setFixedSize(ROOM, ROOM);
    const auto button = create<BaseButton>(tile->getDisplay());
    button->signalClicked.add(this, [this, avatar] { select(avatar); });
    _buttons.push_back(button);
    return tile;
}

void AvatarSelectDialog::select(int avatar) {
    _selected = avatar;
    for (const auto& [each, frame] : _frames) frame->setVisible(each == avatar);
}

void AvatarSelectDialog::okH() {
    const Hold hold(*this);
    // The current picture may not be on offer, such as the social network's in local mode; if
    // nothing else was picked, OK just closes.
    if (_frames.contains(_selected)) {
        Core::eventBus->dispatchEvent(events::LeaderboardCustomProfileEvent(_selected));
    }
    close();
}

}  // namespace client::leaderboard::views
