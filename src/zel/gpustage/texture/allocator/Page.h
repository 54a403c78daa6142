#pragma once
#include <memory>
#include <vector>

#include "base/Value.h"
#include "platform/Clock.h"
#include "platform/gpu/GpuContext.h"
#include "zel/gpustage/texture/CoreTexture.h"
#include "zel/gpustage/texture/IBaseTexture.h"

namespace platform::drawing {
class Bitmap;
}

namespace zel::gpustage::texture {
class TextureGroup;
class TextureManager;
}  // namespace zel::gpustage::texture

namespace zel::gpustage::texture::allocator {

// The life that all pages share: made when wanted, within the frame's time budget; dropped by the first cleanup at
// which nobody wants it. A page is wanted while its group is shown, and for a second after it was last drawn.
class Page : public IBaseTexture {
public:
    using Texture = std::shared_ptr<CoreTexture>;

    Page(TextureManager& manager, const TextureGroup& group, int width, int height);
    Page(const Page&) = delete;
    Page& operator=(const Page&) = delete;
    ~Page() override;

    // True when nothing is left to do. `stopTime` is a time of the clock, 0 means no limit.
    bool preRender(platform::Milliseconds stopTime);
    void cleanup();
    void resetContext() { release(); }
    void destroyMark() { _destroyMarked = true; }
    bool isDestroyMarked() const { return _destroyMarked; }
    bool isLoaded() const { return _complete; }
    bool isWanted() const;
    bool isInUse() const;  // drawn within the last second
    bool isPostponed() const;

    platform::gpu::Texture* getRawTexture() override;
    platform::gpu::Texture* demandRawTexture() override;

    virtual base::Value getDebugInfo() const;
    base::Value getLeakInfo() const override;

    int width() const { return _width; }
    int height() const { return _height; }
    const std::vector<Texture>& getTextureList() const { return _textures; }

protected:
    static bool isSpent(platform::Milliseconds stopTime);

    // One piece of the work; true once the page is complete. It is called again until then.
    virtual bool make(platform::Milliseconds stopTime) = 0;
    virtual void discardWork() {}
    virtual bool isGroupWanted() const;
    // A page whose textures nobody holds any longer goes by itself.
    virtual bool isAbandoned() const { return false; }
    virtual const char* typeName() const = 0;

    void postpone();  // in make(): its pixels can't be had now, and it is tried again later
    void addTexture(Texture texture);
    platform::gpu::Texture* rawTexture(platform::gpu::TextureFormat format);
    // Uploads in strips, so that a large page keeps to its time; true after the last.
    bool upload(const std::uint32_t* pixels, platform::Milliseconds stopTime);

    TextureManager& _manager;
    const TextureGroup& _group;

private:
    void release();

    int _width;
    int _height;
    std::vector<Texture> _textures;
    std::shared_ptr<platform::gpu::Texture> _raw;
    int _uploadedRows = 0;
    bool _complete = false;
    bool _destroyMarked = false;
    platform::Milliseconds _demandExpiry = 0ms;
    platform::Milliseconds _postponedUntil = 0ms;
};

}  // namespace zel::gpustage::texture::allocator
