/*
 * Keeps the merged contents of a group's atlas files and brings their pages in over time. Loading
 * lets an AtlasReader fill tables of its own, gives its pages their source, and only then has
 * take() move everything into the atlas. The lookups read those tables. preRender() goes through
 * the pages at each call, finishing those in use and reading a few others ahead.
 */
#include "zel/gpustage/texture/allocator/atlas/FileAtlas.h"

#include <algorithm>

#include "Log.h"
#include "base/Error.h"
#include "base/Json.h"
#include "base/Text.h"
#include "platform/files/Files.h"
#include "zel/data/ByteBlockCompression.h"
#include "zel/gpustage/texture/allocator/atlas/AtlasReader.h"
#include "zel/gpustage/texture/allocator/atlas/FileAtlasPage.h"

namespace zel::gpustage::texture::allocator::atlas {

namespace {

constexpr std::size_t READ_AHEAD = 3;  // pages
constexpr auto ALREADY_OVER = 1ms;     // a stop time that allows one step

// An unknown id gives a default value: a null pointer or an empty Value.
template <class Table>
typename Table::mapped_type find(const Table& table, const std::string& id) {
    const auto at = table.find(id);
    return at == table.end() ? typename Table::mapped_type{} : at->second;
}

// The cast holds because take() adds nothing but FileAtlasPages to the list.
FileAtlasPage& filePage(const std::unique_ptr<Page>& page) {
    return static_cast<FileAtlasPage&>(*page);
}

}  // namespace

void FileAtlas::loadAtlasFromFile(const std::string& path) {
    // Noted before the test below, so a path that is asked for again is listed again.
    debugFileHistory.insert(debugFileHistory.begin(), path);
    // A file counts as loaded while one of its pages is not marked for destruction. One whose
    // pages are all marked is read anew.
    const bool isLoaded = std::any_of(_pages.begin(), _pages.end(), [&](const auto& page) {
        return !page->isDestroyMarked() && filePage(page).getFileSource() == path;
    });
    if (isLoaded) return;
    // An Error thrown below leaves the flag set, which is how the handler can tell.
    debugErrorFlag = true;
    const auto header = platform::files::readPart(path, 0, AtlasReader::HEADER);
    if (!header) throw base::Error("Atlas file can't be read: " + path);
    // The pages, nearly all of the file, are read later, beside the game's thread.
    const std::string records = platform::files::readPart(path, 0, AtlasReader::recordsEnd(*header)).value_or("");
    // If the size can't be found it counts as 0, and the reader then refuses any page that has
    // data.
    AtlasReader reader(records, platform::files::size(path).value_or(0), *this);
    reader.read();
    for (const auto& page : reader.pages) page->setFileSource(path);
    take(reader);
    debugErrorFlag = false;
}

void FileAtlas::loadAtlasFromBytes(std::string_view packed) {
    const std::string image = data::ByteBlockCompression::uncompress(packed);
    AtlasReader reader(image, image.size(), *this);
    reader.read();
    // Each page copies its own block out of the image, which ends with this call.
    for (const auto& page : reader.pages) page->setByteSource(image);
    take(reader);
}

void FileAtlas::take(AtlasReader& reader) {
    // merge() moves over just those entries whose id was not read anew. With old A and B and new B
    // and C, the result is the old A and the new B and C.
    const auto replace = [](auto& table, auto& read) {
        read.merge(table);
        table = std::move(read);
    };
    replace(_tables.textures, reader.tables.textures);
    replace(_tables.animations, reader.tables.animations);
    replace(_tables.movies, reader.tables.movies);
    replace(_tables.fonts, reader.tables.fonts);
    replace(_tables.metadata, reader.tables.metadata);
    for (auto& page : reader.pages) {
        // A page needs the current packs at once, as updateLoadedPacks() reaches only pages
        // already listed.
        page->updateLoadedPacks(_packs);
        _pages.push_back(std::move(page));
    }
}

FileAtlas::Texture FileAtlas::getTexture(const std::string& id) const {
    return find(_tables.textures, id);
}

// Ends at the first gap: with ID_0, ID_1 and ID_3 the list has two entries.
std::vector<FileAtlas::Texture> FileAtlas::getTextureList(const std::string& id) const {
    std::vector<Texture> list;
    while (Texture texture = getTexture(id + "_" + std::to_string(list.size()))) list.push_back(std::move(texture));
    return list;
}

std::string FileAtlas::getTextureIdList() const {
    std::vector<std::string> ids;
    for (const auto& [id, texture] : _tables.textures) ids.push_back(id);
    return base::text::join(ids, ",");
}

std::shared_ptr<const animation::AtlasAnimation> FileAtlas::getAnimationData(const std::string& id) const {
    return find(_tables.animations, id);
}

std::shared_ptr<const animation::FrameMovie> FileAtlas::getFrameMovieData(const std::string& id) const {
    return find(_tables.movies, id);
}

std::shared_ptr<const BinaryBitmapFont> FileAtlas::getFont(const std::string& id) const {
    return find(_tables.fonts, id);
}

base::Value FileAtlas::getMetaData(const std::string& id) const {
    return find(_tables.metadata, id);
}

void FileAtlas::outputMetaDataToConsole() const {
    base::Value all = base::Value::object();
    for (const auto& [id, value] : _tables.metadata) all.set(id, value);
    Log::debug(this, base::json::write(all));
}

// Only what is being drawn holds up the picture. The other pages come in beside the frames, a strip at a time.
bool FileAtlas::preRender(platform::Milliseconds stopTime) {
    // A stop time of 0 means no limit, so this is left to the plain walk of PageList.
    if (stopTime == 0ms) return PageList::preRender(stopTime);
    std::size_t ahead = 0;
    bool isUploading = false;
    for (const auto& each : _pages) {
        FileAtlasPage& page = filePage(each);
        if (page.isLoaded()) continue;
        if (!page.isWanted()) {
            page.discardWork();  // read for a screen that was hidden before it could be uploaded
        } else if (page.isInUse()) {
            // Running out of time here ends the walk, so pages further on get no turn before this
            // one is finished.
            if (!page.preRender(stopTime)) return false;
        } else if (ahead++ < READ_AHEAD) {
            // Up to three such pages are prepared, counting those already read. Once an upload is
            // left unfinished, no other is started in this pass. The stop time is 1 ms and not 0,
            // which would mean unlimited time.
            page.prepare();
            if (!isUploading && page.isPrepared()) isUploading = !page.preRender(ALREADY_OVER);
        }
    }
    return true;
}

// The packs are kept, so files loaded afterwards still learn of them.
void FileAtlas::clear() {
    _tables = {};
    PageList::clear();
}

// Remembered for pages that take() adds later.
void FileAtlas::updateLoadedPacks(const std::set<std::string>& packs) {
    _packs = packs;
    for (const auto& page : _pages) filePage(page).updateLoadedPacks(packs);
}

base::Value FileAtlas::getDebugInfo() const {
    base::Value info = PageList::getDebugInfo();
    base::Value ids = base::Value::list();
    for (const auto& [id, texture] : _tables.textures) ids.push(id);
    info.set("textureIdList", ids);
    return info;
}

void FileAtlas::writeDump(const std::string& folder) const {
    const platform::files::Path path(folder);
    const auto writeIds = [&](const char* name, const auto& table) {
        std::string ids;
        for (const auto& [id, entry] : table) ids += id + "\n";
        platform::files::write(path / name, ids);
    };
    writeIds("TextureList.txt", _tables.textures);
    writeIds("AnimationList.txt", _tables.animations);
    writeIds("FrameMovieList.txt", _tables.movies);
    writeIds("FontList.txt", _tables.fonts);
    writeIds("MetaDataList.txt", _tables.metadata);
    // The file names are positions in the list, so they change with what is loaded.
    for (std::size_t i = 0; i < _pages.size(); ++i) {
        filePage(_pages[i]).writeGtb((path / (std::to_string(i) + ".gtb")).string());
    }
}

}  // namespace zel::gpustage::texture::allocator::atlas
