/*
 * Shows one square picture at a time: the photo, the drawn avatar of a given number, or a default
 * when neither is to be had. Each show() replaces the picture before, so it can be called again
 * once a photo has come.
 */
#include "main/leaderboard/views/ProfilePicture.h"

#include "main/leaderboard/vos/FBLeaderboardProfileImageVO.h"
#include "platform/drawing/Picture.h"

namespace client::leaderboard::views {

ProfilePicture::ProfilePicture(const IThemeHelper& theme, std::shared_ptr<TextureGroup> textureGroup, double size)
    : _theme(theme), _textureGroup(std::move(textureGroup)) {
    setFixedSize(size, size);
}

void ProfilePicture::show(int avatar, const std::shared_ptr<platform::drawing::Bitmap>& photo) {
    const bool isPhoto = avatar == FBLeaderboardProfileImageVO::PIC_SUPPLIED_VAL_FOR_FB_IMG;
    const std::string own = "leaderboard.profiles." + std::to_string(avatar);
    const bool isDrawn = !isPhoto && IThemeHelper::globalGuiTextureGroup().getTextureId(own, false);
    // A photo counts only with the number that stands for it: with any other number the drawn
    // avatar is shown, even if a photo is passed.
    const auto picture =
        isPhoto && photo
            ? create<UIQuad>(GpuHelper::quad2dFromDisplay(create<platform::drawing::Picture>(photo), *_textureGroup))
            : _theme.picture(isDrawn ? own : "leaderboard.fb_default_avatar");
    picture->setFixedSize(getWidth(), getHeight());
    removeChildren();
    addChild(picture);
}

}  // namespace client::leaderboard::views
