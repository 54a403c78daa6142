#pragma once
#include "main/theming/IThemeHelper.h"

namespace platform::drawing {
class Bitmap;
}

namespace client::leaderboard::views {

// A player's picture, in a square: an avatar, or the one of the social network once that has come.
class ProfilePicture : public UIBox {
public:
    ProfilePicture(const IThemeHelper& theme, std::shared_ptr<TextureGroup> textureGroup, double size);

    void show(int avatar, const std::shared_ptr<platform::drawing::Bitmap>& photo = nullptr);

private:
    const IThemeHelper& _theme;
    const std::shared_ptr<TextureGroup> _textureGroup;
};

}  // namespace client::leaderboard::views
