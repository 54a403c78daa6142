/*
 * Waits for two things in either order, being added to the layout and the movie being loaded, then
 * builds the picture once and signals that layout can go on. The picture is a copy from the
 * request, given its filters, overlay and mask, and then turned into a scaled quad in the
 * subcontainer. AssetGenerator drives the loading side and is the one that calls destroy().
 */
#include "main/ui/AssetGeneratorItem.h"

#include "zel/cache/request/VcpCacheRequest.h"
#include "zel/cache/request/VcpCacheRequestItem.h"

namespace client::ui {

AssetGeneratorItem::AssetGeneratorItem(std::string definitionName, Request request, TextureGroup& textureGroup,
                                       double scaleFactor, Effects effects)
    : _definitionName(std::move(definitionName)),
      _request(std::move(request)),
      _textureGroup(weakFrom(&textureGroup)),
      _scaleFactor(scaleFactor),
      _effects(std::move(effects)) {
    getContainer()->addChild(_subcontainer);
    listenForAddedSignal();
    signalAdded.add(this, &AssetGeneratorItem::addedH);
}

void AssetGeneratorItem::addedH() {
    _isAdded = true;
    callLayoutFunction();
}

void AssetGeneratorItem::callLayoutFunction() {
    // Both addedH() and the generator come here, and whichever is last gets through. After
    // invalidateLayout() the signal can be sent again.
    if (!_isAdded || !_request->isLoaded() || _isLaidOut) return;
    // Set before the dispatch, so that a listener calling back into this method does not start a
    // second round.
    _isLaidOut = true;
    displayLoadedAsset();
    signalLayoutNeeded.dispatch();
}

void AssetGeneratorItem::displayLoadedAsset() {
    const auto textureGroup = _textureGroup.lock();
    // A picture already in place is kept, so a repeated layout does not build it twice. The
    // texture group is held weakly and may be gone by now.
    if (_subcontainer->getChildCount() > 0 || !textureGroup || textureGroup->isDestroyed()) return;
    _copy = _request->geVcpCacheRequestItem(_definitionName);
    // A name missing from the movie leaves the place empty, yet callLayoutFunction() still sends
    // its signal, so nobody waits for ever.
    if (!_copy) return;
    // Filters, overlay and mask go on the sprite before the quad is made from it.
    _copy->sprite()->filters = _effects.filters;
    if (_effects.overlay) addOverlay();
    if (_effects.mask) _copy->sprite()->setMask(_effects.mask);
    _quad = GpuHelper::quad2dFromDisplay(_copy->sprite(), *textureGroup);
    _quad->setScale(_scaleFactor, _scaleFactor);
    _subcontainer->addChild(_quad);
}

void AssetGeneratorItem::addOverlay() {
    platform::drawing::DisplayObject& overlay = *_effects.overlay;
    const Rectangle from = overlay.bounds();
    // Measured before the overlay becomes a child, so that the overlay does not count towards the
    // size it is fitted to.
    const Rectangle to = _copy->sprite()->bounds();
    // An empty overlay would make the divisions below divide by zero.
    if (from.isEmpty()) return;
    overlay.scaleX = to.width / from.width;
    overlay.scaleY = to.height / from.height;
    // Cancels the overlay's own offset after scaling. An overlay from 10 to 60 over a picture from
    // 0 to 100 gets scale 2 and x = 0 - 10 * 2 = -20, so its edges land on 0 and 100.
    overlay.x = to.x - from.x * overlay.scaleX;
    overlay.y = to.y - from.y * overlay.scaleY;
    _copy->sprite()->addChild(_effects.overlay);

    // A second copy of the same picture serves as the overlay's mask, since the first is the
    // sprite being shown and the overlay's parent.
    const auto silhouette = _request->geVcpCacheRequestItem(_definitionName);
    overlay.setMask(silhouette->sprite());
    _copy->addCopyBitmapReference(silhouette);
}

std::shared_ptr<Quad2d> AssetGeneratorItem::loadedassets() const {
    if (!_quad) Log::debug(this, "Tried accessing loaded assets of unloaded item:" + _definitionName);
    return _quad;
}

void AssetGeneratorItem::destroy() {
    _quad.reset();
    _isLaidOut = false;
    signalAdded.removeAll();
    // The member is emptied before the copy is destroyed, so a repeated call finds nothing left to
    // destroy.
    if (const auto copy = std::exchange(_copy, nullptr)) copy->destroy();
}

}  // namespace client::ui
