/*
 * Stacks the player's picture, a frame and a star with his level, added in that order so that the
 * later ones lie on top. The picture can be changed through show(), while the level is fixed when
 * the portrait is built.
 */
#include "main/leaderboard/views/ProfilePortrait.h"

#include "main/leaderboard/vos/FBLeaderboardProfileImageVO.h"

namespace client::leaderboard::views {

ProfilePortrait::ProfilePortrait(const IThemeHelper& theme, const std::shared_ptr<TextureGroup>& textureGroup,
                                 const std::string& level)
    : _picture(create<ProfilePicture>(theme, textureGroup, FBLeaderboardProfileImageVO::LARGE_FB_IMAGE_SIZE)) {
    const auto star = with(create<UIBox>(), {theme.picture("dialogs.levelup.legacystar"),
                                             theme.text(textureGroup, level, TextStyleIDs::LB_PROFILE_OTHER_XP_TEXT)});
    star->setIgnoreSize();
    addChild(_picture);
    addChild(theme.picture("leaderboard.profiles.frame"));
    addChild(theme.styled(star, UIObjectIDs::LB_PROFILE_OTHER_PROFILE_STAR_UIBOX));
}

}  // namespace client::leaderboard::views
