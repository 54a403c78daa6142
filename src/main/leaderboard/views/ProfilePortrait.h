#pragma once
#include "main/leaderboard/views/ProfilePicture.h"

namespace client::leaderboard::views {

// A player's picture in a golden frame, with his level on a star.
class ProfilePortrait : public UIBox {
public:
    ProfilePortrait(const IThemeHelper& theme, const std::shared_ptr<TextureGroup>& textureGroup,
                    const std::string& level);

    void show(int avatar, const std::shared_ptr<platform::drawing::Bitmap>& photo) { _picture->show(avatar, photo); }

private:
    const std::shared_ptr<ProfilePicture> _picture;
};

}  // namespace client::leaderboard::views
