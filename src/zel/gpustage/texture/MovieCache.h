#pragma once
#include <optional>
#include <vector>

#include "zel/gpustage/texture/MovieCacheI.h"

namespace zel::gpustage::texture {

class MovieFrameGrabber;
class TextureGroup;

// Makes one texture a frame, when it is first asked for or ahead of time. The textures live as long as their group.
class MovieCache : public MovieCacheI {
public:
    // All frames cover the given bounds, else those of the movie as it is now.
    MovieCache(std::shared_ptr<MovieFrameGrabber> frameGrabber, std::shared_ptr<TextureGroup> textureGroup,
               const std::optional<base::geom::Rectangle>& displayBounds = std::nullopt);

    int getFrameSkip() const override;
    std::shared_ptr<platform::drawing::DisplayObject> getFrameDisplay(int frame) override;
    std::shared_ptr<CoreTexture> getFrameTexture(int frame) override;
    int getFrameCount() const override { return int(_frameTextureList.size()); }
    base::geom::Rectangle getBounds() const override { return _displayBounds; }

    void cacheAllFrames();
    bool cacheNextFrame();  // true once there is none left to make

private:
    std::shared_ptr<MovieFrameGrabber> _frameGrabber;
    std::shared_ptr<TextureGroup> _textureGroup;
    base::geom::Rectangle _displayBounds;
    std::vector<std::shared_ptr<CoreTexture>> _frameTextureList;
};

}  // namespace zel::gpustage::texture
