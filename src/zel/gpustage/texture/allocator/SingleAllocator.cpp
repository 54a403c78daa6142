/*
 * Builds a power-of-two page around one source drawing. SingleAllocator::getTexture chooses the
 * size, tells the texture its place and puts a SinglePage on the list. The page draws into a
 * bitmap when it is made and uploads that, possibly over several calls. The texture and its page
 * share the destroyed flag, by which the page learns that it can go.
 */
#include "zel/gpustage/texture/allocator/SingleAllocator.h"

#include <algorithm>

#include "platform/drawing/Bitmap.h"
#include "zel/gpustage/texture/TextureGroup.h"
#include "zel/gpustage/texture/TextureManager.h"
#include "zel/gpustage/texture/allocator/RenderedTexture.h"
#include "zel/helper/BitHelper.h"

namespace zel::gpustage::texture::allocator {

namespace {

class SingleTexture final : public RenderedTexture {
public:
    using RenderedTexture::RenderedTexture;
    void destroy() override { destroyed = true; }

    bool destroyed = false;
};

class SinglePage final : public Page {
public:
    SinglePage(TextureManager& manager, const TextureGroup& group, int width, int height,
               std::shared_ptr<SingleTexture> texture)
        : Page(manager, group, width, height), _texture(*texture) {
        addTexture(std::move(texture));
    }

    base::Value getDebugInfo() const override {
        base::Value info = Page::getDebugInfo();
        info.set("texture", base::Value::object({{"source", _texture.getSource()->getDebugInfo()}}));
        return info;
    }

private:
    // The bitmap outlives an upload that runs out of time, so the next call continues without
    // drawing again.
    bool make(platform::Milliseconds stopTime) override {
        if (!_bitmap) {
            _bitmap = std::make_unique<platform::drawing::Bitmap>(width(), height());
            _texture.render(*_bitmap);
        }
        if (!upload(_bitmap->pixels(), stopTime)) return false;
        _bitmap.reset();
        return true;
    }
    void discardWork() override { _bitmap.reset(); }
    // A use count of 1 means that the page's own list holds the last reference.
    bool isAbandoned() const override { return _texture.destroyed || getTextureList().front().use_count() == 1; }
    const char* typeName() const override { return "Single"; }

    SingleTexture& _texture;
    std::unique_ptr<platform::drawing::Bitmap> _bitmap;
};

}  // namespace

std::shared_ptr<CoreTexture> SingleAllocator::getTexture(std::shared_ptr<source::RenderSourceI> source, bool fill) {
    const int most = _manager.getMaxTextureSize();
    // A cap of 0 means none. A cap of 256 leaves 250, so that 250 + 4 of padding still rounds up
    // to 256.
    const auto limit = [&](double cap) {
        return (cap != 0 ? std::min<double>(most, cap) : most) - 2 * RenderedTexture::PADDING - 2;
    };
    RenderedTexture::Size size =
        RenderedTexture::fit(*source, _group.scale(), limit(source->textureWidthCap), limit(source->textureHeightCap));
    const int border = fill ? 0 : 2 * RenderedTexture::PADDING;
    // Rounding up may pass the largest texture size where that is no power of two, hence the min.
    const int width = std::min<int>(helper::BitHelper::ceilTwoPower(size.width + border), most);
    const int height = std::min<int>(helper::BitHelper::ceilTwoPower(size.height + border), most);
    if (fill) size = {width, height, size.scale};

    auto texture = std::make_shared<SingleTexture>(std::move(source), size);
    const double pageWidth = width;
    const double pageHeight = height;
    if (fill) {
        texture->setupSubTexture({0, 0, 1, 1}, {0, 0, pageWidth, pageHeight});
    } else {
        // A drawing of 100 by 50 gets a page of 128 by 64: it starts at 2/128 and 2/64, spans
        // 100/128 and 50/64, and may paint 104 by 54 pixels.
        texture->setupSubTexture({RenderedTexture::PADDING / pageWidth, RenderedTexture::PADDING / pageHeight,
                                  size.width / pageWidth, size.height / pageHeight},
                                 {0, 0, double(size.width + border), double(size.height + border)});
    }
    _pages.push_back(std::make_unique<SinglePage>(_manager, _group, width, height, texture));
    return texture;
}

}  // namespace zel::gpustage::texture::allocator
