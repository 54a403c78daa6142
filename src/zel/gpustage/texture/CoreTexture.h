#pragma once
#include <memory>

#include "base/geom/Matrix4.h"
#include "base/geom/Point.h"
#include "base/geom/Rectangle.h"

namespace zel::gpustage::texture {

namespace source {
class TextureSourceI;
}
class IBaseTexture;

// A handle to one texture on a page. Nodes share handles; the page goes with the texture's group.
class CoreTexture : public std::enable_shared_from_this<CoreTexture> {
public:
    enum Format { NATIVE = 0, BGRA = 1, COMPRESSED = 2, COMPRESSED_ALPHA = 3 };

    CoreTexture(std::shared_ptr<source::TextureSourceI> source, int width, int height, int format);
    CoreTexture(const CoreTexture&) = delete;
    CoreTexture& operator=(const CoreTexture&) = delete;
    virtual ~CoreTexture() = default;

    // From the texture's own space, 0 to 1, to its page's.
    void transformUV(float u, float v, float* result) const {
        result[0] = _uv.x + _uv.xByU * u + _uv.xByV * v;
        result[1] = _uv.y + _uv.yByU * u + _uv.yByV * v;
    }
    // Prepends the way from the page's space to the texture's own units, for masks.
    void transformMask(base::geom::Matrix4& matrix) const;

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

protected:
    // Where the texture lies on its page, as fractions of it; `transposed` with x and y exchanged.
    // `scale` is how many pixels one unit of the source takes.
    void place(const base::geom::Rectangle& uvBounds, bool transposed, double scale);

private:
    struct UvMap {
        float x = 0;
        float y = 0;
        float xByU = 1;
        float xByV = 0;
        float yByU = 0;
        float yByV = 1;
    };

    std::shared_ptr<source::TextureSourceI> _source;
    IBaseTexture* _baseTexture = nullptr;
    UvMap _uv;
    double _scale = 1;
    int _width;
    int _height;
    int _format;
};

}  // namespace zel::gpustage::texture
