#pragma once
#include <memory>

#include "base/geom/Matrix4.h"
#include "base/geom/Point.h"

namespace zel::gpustage::texture {

namespace source {
class TextureSourceI;
}
class IBaseTexture;

// A handle to one texture on a page. Nodes share handles; the page goes with the texture's group.
class CoreTexture {
public:
    enum Format { NATIVE = 0, BGRA = 1, COMPRESSED = 2, COMPRESSED_ALPHA = 3 };

    CoreTexture(std::shared_ptr<source::TextureSourceI> source, int width, int height, int format);
    CoreTexture(const CoreTexture&) = delete;
    CoreTexture& operator=(const CoreTexture&) = delete;
    virtual ~CoreTexture();

    // From the texture's own space, 0 to 1, to its page's.
    virtual base::geom::Point transformUV(const base::geom::Point& uv) const { return uv; }
    // Prepends the way from the page's space to the texture's own units, for masks.
    virtual void transformMask(base::geom::Matrix4&) const {}

    int getWidth() const { return _width; }  // pixels
    int getHeight() const { return _height; }
    int getFormat() const { return _format; }
    bool isPremultipliedAlpha() const { return _format == NATIVE; }
    const std::shared_ptr<source::TextureSourceI>& getSource() const { return _source; }

    // Null until the texture has its place, and again once its group has been cleared.
    IBaseTexture* getBaseTexture() const { return _baseTexture; }
    void setBaseTexture(IBaseTexture* page) { _baseTexture = page; }

    // Gives the texture up; most are freed only with their group.
    virtual void destroy() {}

private:
    std::shared_ptr<source::TextureSourceI> _source;
    IBaseTexture* _baseTexture = nullptr;
    int _width;
    int _height;
    int _format;
};

}  // namespace zel::gpustage::texture
