#pragma once
#include <map>
#include <memory>
#include <set>
#include <string>
#include <string_view>
#include <vector>

#include "zel/gpustage/texture/allocator/PageList.h"

namespace zel::gpustage::texture::allocator::atlas {

namespace animation {
class AtlasAnimation;
struct FrameMovie;
}  // namespace animation
class AtlasReader;
class BinaryBitmapFont;

// What the atlas files of one group hold: textures, animations, movies, fonts and metadata by id, and their pages. An
// id that is read again replaces the former.
class FileAtlas : public PageList {
public:
    using Texture = std::shared_ptr<CoreTexture>;

    using PageList::PageList;

    // Both raise an Error if the file is damaged; nothing of it is kept then.
    void loadAtlasFromFile(const std::string& path);
    void loadAtlasFromBytes(std::string_view packed);  // block-compressed

    Texture getTexture(const std::string& id) const;
    std::vector<Texture> getTextureList(const std::string& id) const;  // ID_0, ID_1 and so on
    std::string getTextureIdList() const;
    std::shared_ptr<const animation::AtlasAnimation> getAnimationData(const std::string& id) const;
    std::shared_ptr<const animation::FrameMovie> getFrameMovieData(const std::string& id) const;
    std::shared_ptr<const BinaryBitmapFont> getFont(const std::string& id) const;
    const std::map<std::string, std::shared_ptr<const BinaryBitmapFont>>& fontLookup() const { return _tables.fonts; }
    void setMetaData(const std::string& id, base::Value value) { _tables.metadata[id] = std::move(value); }
    base::Value getMetaData(const std::string& id) const;
    void outputMetaDataToConsole() const;

    bool preRender(platform::Milliseconds stopTime) override;
    void clear() override;
    void updateLoadedPacks(const std::set<std::string>& packs);
    base::Value getDebugInfo() const override;

    // Writes the ids and the pages' data into a folder, for developers.
    void writeDump(const std::string& folder) const;

    // For the handler of uncaught errors: whether a file was being read, and those read so far, the latest first.
    static inline bool debugErrorFlag = false;
    static inline std::vector<std::string> debugFileHistory;

private:
    friend class AtlasReader;

    struct Tables {
        std::map<std::string, Texture> textures;
        std::map<std::string, std::shared_ptr<const animation::AtlasAnimation>> animations;
        std::map<std::string, std::shared_ptr<const animation::FrameMovie>> movies;
        std::map<std::string, std::shared_ptr<const BinaryBitmapFont>> fonts;
        std::map<std::string, base::Value> metadata;
    };

    void take(AtlasReader& reader);

    Tables _tables;
    std::set<std::string> _packs;
};

}  // namespace zel::gpustage::texture::allocator::atlas
