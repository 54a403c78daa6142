/*
 * Loads the sale picture from its URL and adds it to the panel when it arrives. Without a URL
 * setUp() stops at once and the panel stays empty.
 */
#include "main/ui/panels/salebanner/LobbySaleBanner.h"

#include "main/Core.h"
#include "main/managers/files/IFileManager.h"
#include "platform/drawing/Picture.h"

namespace client::ui::panels::salebanner {

void LobbySaleBanner::setUp() {
    if (_url.empty()) return;
    getUI()->attachRight();
    getUI()->attachBottom(60);
    getUI()->getContainer()->setTouch(true);  // the tiles under it are out of reach

    const auto request = create<zel::cache::request::BitmapCacheRequest>(_url);
    // Connected before the request is run, so an answer that comes at once is not missed.
    request->signalBitmapComplete.addOnce(this, &LobbySaleBanner::bitmapCompleteH);
    Core::fileManager->execute(request);
}

void LobbySaleBanner::bitmapCompleteH(const zel::cache::request::BitmapCacheRequest& request) {
    // Loading takes time, and the panel may have been closed or its textures destroyed by then.
    if (!isOpen() || _textureGroup->isDestroyed()) return;
    constexpr double SCALE = 0.5;  // so that it is sharp on large screens
    const auto picture = create<platform::drawing::Picture>(request.getBitmap());
    const auto quad = create<UIQuad>(GpuHelper::quad2dFromDisplay(picture, *_textureGroup));
    // A bitmap of 400 by 200 takes up 200 by 100.
    quad->setScale(SCALE, SCALE);
    getUI()->addChild(quad);
}

}  // namespace client::ui::panels::salebanner
