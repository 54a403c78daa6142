#pragma once
#include <map>
#include <memory>
#include <string>
#include <vector>

#include "base/Object.h"
#include "base/Value.h"
#include "platform/Clock.h"
#include "platform/gpu/GpuContext.h"
#include "zel/signals/Signal.h"

namespace zel::gpustage::texture {

class IBaseTexture;
class TextureGroup;

// The one registry of texture groups. Once a frame, before anything is drawn, the stage has it finish pending texture
// work within a time budget.
class TextureManager : public base::Object {
public:
    signals::Signal<int> signalContextKilled;  // with the error's id

    void init(double scale);                         // texture pixels per layout unit
    void setScale(double scale) { _scale = scale; }  // for the groups that are made or cleared from now on
    double scale() const { return _scale; }
    void setContext(std::shared_ptr<platform::gpu::GpuContext> context);
    int getMaxTextureSize() const { return _maxTextureSize; }

    std::shared_ptr<TextureGroup> createTextureGroup(const std::string& id = {});
    void addCustomTextureGroup(std::shared_ptr<TextureGroup> group);
    std::shared_ptr<TextureGroup> getTextureGroupByID(const std::string& id) const;

    // False if work is left; `stopTime` is a time of platform::Clock, 0 means no limit.
    bool preRender(platform::Milliseconds stopTime, bool delayCleanup);

    void release() { _released = true; }
    void restore() { _released = false; }
    bool isReleased() const { return _released; }
    void resetContext();  // after a lost context was replaced
    void killContext(int errorId);

    // Pages make their GPU textures here, so that a leaked one can be named.
    std::shared_ptr<platform::gpu::Texture> createRawTexture(int width, int height, platform::gpu::TextureFormat format,
                                                             const IBaseTexture* owner);
    void destroyRawTexture(const std::shared_ptr<platform::gpu::Texture>& texture);

    void initTextureGroupTest();
    void runCompareTextureGroupTest();
    void clearTextureGroupTest();
    base::Value getDebugInfo() const;

private:
    // Page counts, to find what grows.
    struct PageCounts {
        std::size_t file;
        std::size_t single;
        std::size_t dynamic;

        std::size_t total() const { return file + single + dynamic; }
    };
    static PageCounts countPages(const TextureGroup& group);
    void tidyHeap();

    std::shared_ptr<platform::gpu::GpuContext> _context;
    std::vector<std::shared_ptr<TextureGroup>> _groups;
    std::map<std::shared_ptr<platform::gpu::Texture>, const IBaseTexture*> _rawTextures;
    std::vector<std::pair<std::weak_ptr<TextureGroup>, PageCounts>> _benchmark;
    std::int64_t _pixels = 0;  // on the GPU
    std::int64_t _pixelsWhenTidy = 0;
    int _calmFrames = 0;
    int _maxTextureSize = 2048;
    double _scale = 1;
    bool _released = false;
};

}  // namespace zel::gpustage::texture
