#pragma once
#include <map>
#include <memory>
#include <set>
#include <string>
#include <string_view>
#include <vector>

#include "base/Object.h"
#include "base/Value.h"
#include "platform/Clock.h"
#include "zel/signals/Signal.h"

namespace zel::gpustage::texture {

namespace source {
class TextureSourceI;
}
namespace allocator {
class DynamicAtlas;
class SingleAllocator;
}  // namespace allocator
namespace allocator::atlas {
class FileAtlas;
class BinaryBitmapFont;
}  // namespace allocator::atlas
namespace allocator::atlas::animation {
class AtlasAnimation;
struct FrameMovie;
}  // namespace allocator::atlas::animation
class CoreTexture;
class IBaseTexture;
class TextureManager;

// The textures of one screen, dialog or machine: from atlas files by id, and made at run time from sources. Destroying
// the group frees them all.
class TextureGroup : public base::Object {
public:
    using Texture = std::shared_ptr<CoreTexture>;

    TextureGroup(TextureManager& manager, double scale, std::string id = {});
    ~TextureGroup() override;

    signals::Signal<TextureGroup&> signalTextureGroupClear;

    const std::string& getId() const { return _id; }
    double scale() const { return _scale; }  // texture pixels a layout unit, of what is drawn at run time

    // Pixels exist only from the next frame's texture work on; in a group that was destroyed, never.
    Texture createTexture(std::shared_ptr<source::TextureSourceI> source);

    void loadAtlasFromBytes(std::string_view packed);
    void loadAtlasFromFile(const std::string& path);
    Texture getTextureId(const std::string& id, bool required = true) const;
    std::vector<Texture> getTextureList(const std::string& id) const;
    std::shared_ptr<const allocator::atlas::BinaryBitmapFont> getFont(const std::string& id) const;
    const std::map<std::string, std::shared_ptr<const allocator::atlas::BinaryBitmapFont>>& getFonts() const;
    std::shared_ptr<const allocator::atlas::animation::AtlasAnimation> getAnimation(const std::string& id) const;
    std::shared_ptr<const allocator::atlas::animation::FrameMovie> getFrameMovie(const std::string& id) const;
    void setMetaData(const std::string& id, base::Value value);
    base::Value getMetaData(const std::string& id) const;
    void outputMetaDataToConsole() const;

    void loadPack(const std::string& packId);
    void unloadPack(const std::string& packId);

    void setQuality(double quality) { _quality = quality; }
    double getQuality() const { return _quality; }

    // A hidden screen releases its group: its pages leave the GPU once nobody draws them.
    void release() { _released = true; }
    void restore() { _released = false; }
    bool isReleased() const { return _released || _destroyed; }
    void destroy();
    void clear();

    // Called by the manager, once a frame.
    void packDynamic();
    bool preRender(platform::Milliseconds stopTime);
    void cleanup();
    void resetContext();
    bool isDestroyed() const { return _destroyed; }

    allocator::atlas::FileAtlas& getFileAllocator() const { return *_file; }
    allocator::DynamicAtlas& getStackAllocator() const { return *_dynamic; }
    allocator::SingleAllocator& getSingleAllocator() const { return *_single; }
    void appendUsedBaseTextures(std::vector<const IBaseTexture*>& pages) const;
    base::Value getDebugInfo() const;

private:
    TextureManager& _manager;
    double _scale;
    std::string _id;
    std::unique_ptr<allocator::DynamicAtlas> _dynamic;
    std::unique_ptr<allocator::SingleAllocator> _single;
    std::unique_ptr<allocator::atlas::FileAtlas> _file;
    std::set<std::string> _loadedPacks{""};
    double _quality = 1;
    bool _released = false;
    bool _destroyed = false;
};

}  // namespace zel::gpustage::texture
