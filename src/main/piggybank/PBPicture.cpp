/*
 * Draws a bank's picture: the game's own at first, then the one from the given address once it has
 * loaded. preload() sends the same kind of request ahead of time, so that the cache can have the
 * picture before a dialog needs it. Both go through requestFor(), which gives them the same expiry
 * time.
 */
#include "main/piggybank/PBPicture.h"

#include "main/Core.h"
#include "main/managers/files/IFileManager.h"
#include "main/theming/IThemeHelper.h"
#include "platform/drawing/Picture.h"
#include "zel/cache/request/BitmapCacheRequest.h"
#include "zel/convert/TimeHelper.h"

namespace client::piggybank {

using zel::cache::request::BitmapCacheRequest;

namespace {

std::shared_ptr<BitmapCacheRequest> requestFor(const std::string& url) {
    auto request = create<BitmapCacheRequest>(url);
    request->setExpireTime(Seconds(zel::convert::TimeHelper::SEC_PCM_MONTH));
    return request;
}

}  // namespace

void PBPicture::preload(const std::string& url) {
    if (!url.empty()) Core::fileManager->execute(requestFor(url));
}

PBPicture::PBPicture(std::shared_ptr<TextureGroup> textureGroup, const std::string& url, const std::string& ownPicture,
                     double height)
    : _textureGroup(std::move(textureGroup)), _request(requestFor(url)), _ownPicture(ownPicture), _height(height) {}

void PBPicture::setUp() {
    showPicture(GpuHelper::quad2dFromTexture(IThemeHelper::globalGuiTextureGroup().getTextureId(_ownPicture)));
    if (_request->getUrl().empty()) return;
    // Listens before the request is started, so that a picture which is there at once is not
    // missed.
    _request->signalBitmapComplete.addOnce(this, &PBPicture::loadedH);
    Core::fileManager->execute(_request);
}

void PBPicture::loadedH() {
    // The picture can arrive after its texture group has been destroyed, and then there is nothing
    // left to draw it into.
    if (_textureGroup->isDestroyed()) return;
    showPicture(
        GpuHelper::quad2dFromDisplay(create<platform::drawing::Picture>(_request->getBitmap()), *_textureGroup));
}

void PBPicture::showPicture(const std::shared_ptr<Quad2d>& quad) {
    removeChildren();
    const auto picture = create<UIQuad>(quad);
    // Both pictures are brought to the same height, whatever their own size, so the swap does not
    // change it.
    picture->scaleToHeight(_height);
    addChild(picture);
}

}  // namespace client::piggybank
