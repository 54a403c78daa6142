#include "zel/gpustage/texture/MovieCache.h"

#include "platform/drawing/VectorMovie.h"
#include "zel/gpustage/texture/MovieFrameGrabber.h"
#include "zel/gpustage/texture/TextureGroup.h"
#include "zel/gpustage/texture/source/FrameSource.h"

namespace zel::gpustage::texture {

MovieCache::MovieCache(std::shared_ptr<MovieFrameGrabber> frameGrabber, std::shared_ptr<TextureGroup> textureGroup,
                       const std::optional<base::geom::Rectangle>& displayBounds)
    : _frameGrabber(std::move(frameGrabber)),
      _textureGroup(std::move(textureGroup)),
      _displayBounds(displayBounds ? *displayBounds : _frameGrabber->getBaseMovie()->bounds()),
      _frameTextureList(std::size_t(_frameGrabber->getFrameCount())) {}

int MovieCache::getFrameSkip() const {
    return _frameGrabber->getFrameSkip();
}

std::shared_ptr<platform::drawing::DisplayObject> MovieCache::getFrameDisplay(int frame) {
    return _frameGrabber->getFrameDisplay(frame);
}

std::shared_ptr<CoreTexture> MovieCache::getFrameTexture(int frame) {
    std::shared_ptr<CoreTexture>& texture = _frameTextureList.at(std::size_t(frame));
    if (!texture) {
        texture =
            _textureGroup->createTexture(std::make_shared<source::FrameSource>(_frameGrabber, frame, _displayBounds));
    }
    return texture;
}

void MovieCache::cacheAllFrames() {
    while (!cacheNextFrame()) continue;
}

bool MovieCache::cacheNextFrame() {
    const auto empty = std::find(_frameTextureList.begin(), _frameTextureList.end(), nullptr);
    if (empty == _frameTextureList.end()) return true;
    getFrameTexture(int(empty - _frameTextureList.begin()));
    return false;
}

}  // namespace zel::gpustage::texture
