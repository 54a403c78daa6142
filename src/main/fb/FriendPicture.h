#pragma once
#include "main/theming/IThemeHelper.h"

namespace client::fb {

// A user's picture in the social network, in a square. Until it has come, and if it never does, somebody nameless is
// shown.
class FriendPicture : public UIBox {
public:
    FriendPicture(UserData& user, std::shared_ptr<TextureGroup> textureGroup, double size);

protected:
    void setUp() override;

private:
    void load();
    void show(std::shared_ptr<UIQuad> picture);

    UserData& _user;
    const std::shared_ptr<TextureGroup> _textureGroup;
    std::shared_ptr<zel::cache::request::BitmapCacheRequest> _request;
};

}  // namespace client::fb

using client::fb::FriendPicture;
