/*
 * Collects the textures made at run time and packs them into shared pages. getTexture() settles a
 * texture's size and queues it; pack() sorts the queue by area and fills page after page until
 * none is left. packPage() sizes a page and finds each texture a place in a tree. In later render
 * work the page draws its sources into one bitmap, piece by piece, and uploads that.
 */
#include "zel/gpustage/texture/allocator/DynamicAtlas.h"

#include <algorithm>

#include "base/Error.h"
#include "platform/drawing/Bitmap.h"
#include "zel/gpustage/texture/TextureGroup.h"
#include "zel/gpustage/texture/TextureManager.h"
#include "zel/gpustage/texture/allocator/DynamicAtlasNode.h"
#include "zel/gpustage/texture/allocator/RenderedTexture.h"
#include "zel/helper/BitHelper.h"

namespace zel::gpustage::texture::allocator {

namespace {

constexpr double SPARE_AREA = 1.3;  // what the packer needs to fit most of them

class DynamicPage final : public Page {
public:
    using Page::Page;
    // Takes nothing but RenderedTexture, which the cast in make() relies on.
    void add(std::shared_ptr<RenderedTexture> texture) { addTexture(std::move(texture)); }

    base::Value getDebugInfo() const override {
        base::Value info = Page::getDebugInfo();
        info.set("partialRenderBitmap", _bitmap != nullptr);
        info.set("partialRenderIndex", _drawn);
        base::Value textures = base::Value::list();
        for (const auto& texture : getTextureList()) {
            textures.push(base::Value::object({{"source", texture->getSource()->getDebugInfo()}}));
        }
        info.set("textureList", textures);
        return info;
    }

private:
    // One source at a time, then the upload.
    bool make(platform::Milliseconds stopTime) override {
        // Work begins, or begins anew after discardWork(), with a new bitmap, so drawing has to
        // start at the first texture again.
        if (!_bitmap) {
            _bitmap = std::make_unique<platform::drawing::Bitmap>(width(), height());
            _drawn = 0;
        }
        if (_drawn < getTextureList().size()) {
            // Returns after each source so that the caller can look at the clock: a page of 3
            // textures takes at least 4 calls, and the fourth is the first to upload.
            static_cast<const RenderedTexture&>(*getTextureList()[_drawn++]).render(*_bitmap);
            return false;
        }
        if (!upload(_bitmap->pixels(), stopTime)) return false;
        _bitmap.reset();
        return true;
    }
    void discardWork() override { _bitmap.reset(); }
    bool isAbandoned() const override {
        const auto& textures = getTextureList();
        return std::all_of(textures.begin(), textures.end(), [](const auto& t) { return t.use_count() == 1; });
    }
    const char* typeName() const override { return "Dynamic"; }

    std::unique_ptr<platform::drawing::Bitmap> _bitmap;
    std::size_t _drawn = 0;
};

}  // namespace

std::shared_ptr<CoreTexture> DynamicAtlas::getTexture(std::shared_ptr<source::RenderSourceI> source) {
    // Leaves room for the padding on both sides, as packPage() throws if a page would pass the
    // maximum size.
    const double limit = _manager.getMaxTextureSize() - 2 * RenderedTexture::PADDING - 2;
    const RenderedTexture::Size size = RenderedTexture::fit(*source, _group.scale(), limit, limit);
    return _pending.emplace_back(std::make_shared<RenderedTexture>(std::move(source), size));
}

void DynamicAtlas::pack() {
    if (_pending.empty()) return;
    // Moved out, not copied: a second reference would hide the count of 1 that is looked for next.
    Textures remaining = std::exchange(_pending, {});
    // Those that were given up before they had a place need none.
    std::erase_if(remaining, [](const auto& texture) { return texture.use_count() == 1; });
    std::stable_sort(remaining.begin(), remaining.end(),
                     [](const auto& a, const auto& b) { return a->getArea() > b->getArea(); });
    while (!remaining.empty()) packPage(remaining);
}

void DynamicAtlas::packPage(Textures& remaining) {
    int widest = 0;
    int highest = 0;
    double area = 0;
    for (const auto& texture : remaining) {
        texture->rotateFlat();
        widest = std::max(widest, texture->getRotatedWidth());
        highest = std::max(highest, texture->getRotatedHeight());
        area += texture->getArea();
    }
    const int most = _manager.getMaxTextureSize();
    int width = helper::BitHelper::ceilTwoPower(widest + 2 * RenderedTexture::PADDING);
    int height = helper::BitHelper::ceilTwoPower(highest + 2 * RenderedTexture::PADDING);
    if (width > most || height > most) throw base::Error("texture too big to pack");
    // Width grows first, then height, up to the limit. For an area of 100,000, 256 by 256 is
    // tight, as 65,536 is less than 130,000; 512 by 256 has 131,072 and will do.
    const auto isTight = [&] { return double(width) * height < SPARE_AREA * area; };
    while (isTight() && width < most) width *= 2;
    while (isTight() && height < most) height *= 2;

    auto page = std::make_unique<DynamicPage>(_manager, _group, width, height);
    DynamicAtlasNode tree({0, 0, double(width), double(height)});
    // What finds a place moves to the page, and the rest stays for the next one. The page is large
    // enough for the widest and the highest, so at least one texture fits and the loop in pack()
    // ends.
    std::erase_if(remaining, [&](const std::shared_ptr<RenderedTexture>& texture) {
        const int w = texture->getRotatedWidth();
        const int h = texture->getRotatedHeight();
        const DynamicAtlasNode* leaf = tree.insert(w + 2 * RenderedTexture::PADDING, h + 2 * RenderedTexture::PADDING);
        if (!leaf) return false;
        // The first rectangle is in fractions of the page, without padding; the leaf's is in
        // pixels, with it. A width of 128 on a page of 512 gives 0.25.
        texture->setupSubTexture(
            {(leaf->bounds.x + RenderedTexture::PADDING) / width, (leaf->bounds.y + RenderedTexture::PADDING) / height,
             double(w) / width, double(h) / height},
            leaf->bounds);
        page->add(texture);
        return true;
    });
    _pages.push_back(std::move(page));
}

}  // namespace zel::gpustage::texture::allocator
