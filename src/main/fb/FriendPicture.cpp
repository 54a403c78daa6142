/*
 * Shows a default picture at once and puts the photo in its place when the request brings it. The
 * first try comes with setUp(), and later ones with updates of the user's profile.
 */
#include "main/fb/FriendPicture.h"

#include "base/Url.h"
#include "main/Core.h"
#include "main/data/UserData.h"
#include "main/managers/files/IFileManager.h"
#include "platform/drawing/Picture.h"
#include "zel/cache/request/BitmapCacheRequest.h"

namespace client::fb {

using zel::cache::request::BitmapCacheRequest;

namespace {

constexpr auto KEPT = 7 * 24h;

}  // namespace

FriendPicture::FriendPicture(UserData& user, std::shared_ptr<TextureGroup> textureGroup, double size)
    : _user(user), _textureGroup(std::move(textureGroup)) {
    setFixedSize(size, size);
}

void FriendPicture::setUp() {
    show(Core::injector->getInstance<IThemeHelper>().picture("leaderboard.fb_default_avatar"));
    load();
    _user.getFbData().signalUpdated.add(this, [this] {
        // While the profile has no image address, load() leaves _request null and the next update
        // tries again. Once a request exists, further updates change nothing.
        if (!_request) load();
    });
}

void FriendPicture::load() {
    const std::string address = _user.getFbData().getSquareImage();
    if (address.empty()) return;
    _request = create<BitmapCacheRequest>(address);
    // The name depends on the user's id alone, whatever the address is. The id is encoded because
    // it becomes part of a file name.
    _request->setLocalNameOverride("friend_" + base::url::encode(_user.getId()) + ".png");
    _request->setExpireTime(KEPT);
    _request->signalBitmapComplete.add(this, [this](const BitmapCacheRequest& request) {
        const auto photo = create<platform::drawing::Picture>(request.getBitmap());
        show(create<UIQuad>(GpuHelper::quad2dFromDisplay(photo, *_textureGroup)));
    });
    Core::fileManager->execute(_request);
}

void FriendPicture::show(std::shared_ptr<UIQuad> picture) {
    picture->setFixedSize(getWidth(), getHeight());
    // The former picture goes first, so the box holds one at a time.
    removeChildren();
    addChild(std::move(picture));
}

}  // namespace client::fb
