/*
 * Turns the records of one atlas file into tables and pages for a FileAtlas to take over. read()
 * goes through the bytes strictly in sequence: pages with their textures, animations, frame
 * movies, fonts, then metadata. Since the position is the sole guide, each field must be consumed
 * even if its value is not needed. Later records look up earlier ones in this file's tables first
 * and in the atlas second. Damage that is detected raises an Error, and the atlas itself is not
 * changed here.
 */
#include "zel/gpustage/texture/allocator/atlas/AtlasReader.h"

#include <cmath>

#include "Log.h"
#include "base/Error.h"
#include "base/Json.h"
#include "base/Number.h"
#include "platform/gpu/Etc.h"
#include "zel/Host.h"
#include "zel/gpustage/texture/allocator/atlas/BinaryBitmapFont.h"
#include "zel/gpustage/texture/allocator/atlas/FileAtlasPage.h"
#include "zel/gpustage/texture/allocator/atlas/FileAtlasTexture.h"
#include "zel/gpustage/texture/allocator/atlas/animation/AtlasAnimation.h"
#include "zel/gpustage/texture/allocator/atlas/animation/FrameMovie.h"

namespace zel::gpustage::texture::allocator::atlas {

namespace {

constexpr std::uint32_t OLDEST_VERSION = 8;
constexpr std::uint32_t SOURCE_NAME_VERSION = 9;
constexpr int LARGEST_PAGE = 8192;
constexpr int MOST_LAYERS = 4096;          // a few animations, each twice in the next, would fill any memory
constexpr int MOST_MOVIE_FRAMES = 65'536;  // in one file: a record of a few bytes may claim that many

// Raw pixels take four bytes each, so a page of 64 by 32 needs exactly 8192. Compressed sizes
// follow from the dimensions as well.
bool fits(std::size_t size, int width, int height, int format) {
    if (format == CoreTexture::BGRA) return size > 0;  // a picture that tells its own size
    if (format == CoreTexture::COMPRESSED || format == CoreTexture::COMPRESSED_ALPHA) {
        return size == platform::gpu::etc::packedSize(width, height, format == CoreTexture::COMPRESSED_ALPHA);
    }
    return size == std::size_t(width) * std::size_t(height) * 4;
}

// "ID@fr_FR" stands in for "ID" where the game speaks French, whichever of the two comes first.
template <class Table>
void enter(Table& table, const std::string& id, typename Table::mapped_type entry) {
    // In French, "logo@fr_FR" is entered under both "logo" and its full name, replacing a "logo"
    // read before. A "logo" that comes after finds the full name in the table and is dropped.
    const std::string spoken = "@" + Host::session().languageCode();
    if (id.ends_with(spoken)) table[id.substr(0, id.size() - spoken.size())] = entry;
    if (!table.contains(id + spoken)) table[id] = std::move(entry);
}

}  // namespace

FileAtlas::Texture AtlasReader::findTexture(const std::string& id) const {
    const auto at = tables.textures.find(id);
    return at != tables.textures.end() ? at->second : _atlas.getTexture(id);
}

// The length of the records stands behind the version and the checksum, at byte 8, and does not
// count the header. It needs the full header.
std::size_t AtlasReader::recordsEnd(std::string_view header) {
    base::ByteReader bytes(header);
    bytes.setPosition(8);
    return HEADER + bytes.u32();
}

void AtlasReader::read() {
    const std::uint32_t version = _bytes.u32();
    _bytes.u32();  // a checksum, for whoever unpacked the file
    if (version < OLDEST_VERSION) {
        throw base::Error("Texture file version is old, rebuild with latest sheetsmith!");
    }
    Log::debug(this, "version: " + std::to_string(version));
    // The pages' data starts right behind the records, and readPage moves this offset on from page
    // to page.
    std::size_t blockOffset = HEADER + _bytes.u32();
    std::string sourceName;
    // Files of version 8 have no such field, and reading one would shift all that follows.
    if (version >= SOURCE_NAME_VERSION) {
        sourceName = text();
        Log::debug(this, "SrcInfoName: " + sourceName);
    }
    for (int count = _bytes.u16(); count > 0; --count) readPage(blockOffset, sourceName);
    Log::debug(this, "anim ");
    for (int count = _bytes.u16(); count > 0; --count) readAnimation();
    for (int count = _bytes.u16(); count > 0; --count) readFrameMovie();
    for (int count = _bytes.u16(); count > 0; --count) readFont();
    for (std::uint32_t count = _bytes.u32(); count > 0; --count) {
        const std::string key = text();
        const auto value = base::json::parse(_bytes.bytes(_bytes.u32()));
        if (!value) throw base::Error("Damaged metadata: " + key);
        tables.metadata[key] = *value;
    }
}

// The data blocks lie one behind another in the order of the page records, so a block's place is
// the sum of the sizes before it.
void AtlasReader::readPage(std::size_t& blockOffset, const std::string& sourceName) {
    const std::size_t size = _bytes.u32();
    const int width = _bytes.u16();
    const int height = _bytes.u16();
    const int format = _bytes.u8();
    // Tested before a page exists. The dimensions come first because fits() relies on them, and
    // the last test refuses a block that would run past the end of the file.
    if (width == 0 || height == 0 || width > LARGEST_PAGE || height > LARGEST_PAGE ||
        format > CoreTexture::COMPRESSED_ALPHA || !fits(size, width, height, format) ||
        blockOffset + size > _fileSize) {
        throw base::Error("Texture page does not fit its data");
    }
    // The braces make the arguments evaluate from left to right, and text() reads the string that
    // follows the format.
    auto& page = *pages.emplace_back(std::make_unique<FileAtlasPage>(
        _atlas._manager, _atlas._group, FileAtlasPage::Block{blockOffset, size, width, height, format, text()}));
    blockOffset += size;
    for (int count = _bytes.u16(); count > 0; --count) readTexture(page, format, sourceName);
}

void AtlasReader::readTexture(FileAtlasPage& page, int format, const std::string& sourceName) {
    const std::string id = text();
    double numbers[7];
    // Seven floats in the order of the names bound below. One that is infinite or not a number
    // would spread into the rectangles.
    for (double& number : numbers) {
        number = static_cast<double>(_bytes.f32());
        if (!std::isfinite(number)) throw base::Error("Damaged texture: " + id);
    }
    const auto& [scale, x, y, width, height, offsetX, offsetY] = numbers;
    if (scale <= 0) throw base::Error("Damaged texture: " + id);
    auto source =
        std::make_shared<source::FileSource>(id, base::geom::Rectangle{offsetX, offsetY, width, height}, scale);
    source->setSrcFileName(sourceName);
    // The place on the page is given in pixels and becomes a fraction: x 128 on a page 512 wide
    // gives 0.25.
    auto texture = std::make_shared<FileAtlasTexture>(
        std::move(source), id, base::number::toInt32(width), base::number::toInt32(height), format,
        base::geom::Rectangle{x / page.width(), y / page.height(), width / page.width(), height / page.height()});
    page.add(texture);
    enter(tables.textures, id, std::move(texture));
}

// The animation is entered only after its groups are read, so it can't find itself in this file's
// table, and nesting can't loop within it.
void AtlasReader::readAnimation() {
    auto animation = std::make_shared<animation::AtlasAnimation>();
    animation->id = text();
    animation->fps = _bytes.u8();
    animation->frameCount = _bytes.u16();
    for (int count = _bytes.u16(); count > 0; --count) {
        std::string name = text();
        animation->labels.push_back({std::move(name), _bytes.u16()});
    }
    for (int count = _bytes.u16(); count > 0; --count) {
        const animation::AtlasGroup& group = animation->groups.emplace_back(readGroup());
        // A nested animation counts as itself plus its layers: one with 10 adds 11. Checking after
        // each group stops the growth early, as sums can double from one animation to the next.
        animation->layerCount += group.animation ? 1 + group.animation->layerCount : 1;
        if (animation->layerCount > MOST_LAYERS) throw base::Error("Too many nested layers: " + animation->id);
    }
    enter(tables.animations, animation->id, animation);
}

// The option bits tell which fields are present, for the group and for each of its frames.
animation::AtlasGroup AtlasReader::readGroup() {
    using animation::AtlasGroup;
    AtlasGroup group;
    const int type = _bytes.u8();
    const int options = _bytes.u8();
    if (type > AtlasGroup::TYPE_ANIMATION) throw base::Error("Unknown animation group: " + std::to_string(type));
    group.type = static_cast<AtlasGroup::Type>(type);
    const std::string target = text();
    if (group.type == AtlasGroup::TYPE_ANIMATION) {
        const auto at = tables.animations.find(target);
        // An unknown target leaves a null pointer, which readAnimation counts as one plain layer.
        group.animation = at != tables.animations.end() ? at->second : _atlas.getAnimationData(target);
    } else {
        group.textureId = target;
        group.texture = findTexture(target);
    }
    if (group.type == AtlasGroup::TYPE_MASK) {
        group.maskCount = _bytes.u16();
        // Steps over two bytes for each masked layer: just the count is kept.
        _bytes.bytes(static_cast<std::size_t>(group.maskCount) * 2);
    }
    if (options & AtlasGroup::OPTION_ID) group.custom_id = text();
    for (int count = _bytes.u16(); count > 0; --count) {
        animation::AtlasGroupFrame frame;
        frame.frameId = _bytes.u16();
        if (options & AtlasGroup::OPTION_TRANSFORM) {
            base::geom::Matrix4 transform;
            // The file has the six entries of a flat transform: two axes of two numbers, then the
            // shift. The rest stay as Matrix4 sets them up.
            for (const std::size_t entry : {0, 1, 4, 5, 12, 13}) transform.m[entry] = _bytes.f32();
            frame.transform = transform;
        }
        if (options & AtlasGroup::OPTION_ALPHA) frame.alpha = static_cast<double>(_bytes.f32());
        group.frames.push_back(std::move(frame));
    }
    return group;
}

void AtlasReader::readFrameMovie() {
    auto movie = std::make_shared<animation::FrameMovie>();
    movie->id = text();
    movie->fps = _bytes.u8();
    // A stored 0 becomes 1, so a movie's frameSkip is at least 1.
    movie->frameSkip = std::max<int>(1, _bytes.u16());
    const int frames = _bytes.u16();
    // The total runs over all movies of the file and is checked before any frame is added.
    _movieFrames += frames;
    if (_movieFrames > MOST_MOVIE_FRAMES) throw base::Error("Too many movie frames: " + movie->id);
    for (int count = _bytes.u16(); count > 0; --count) {
        std::string name = text();
        movie->labels.push_back({std::move(name), _bytes.u16()});
    }
    // Frames are found by name, "ID_0" onwards. A missing texture leaves a null entry, so the
    // later frames keep their numbers.
    for (int i = 0; i < frames; ++i) movie->frames.push_back(findTexture(movie->id + "_" + std::to_string(i)));
    tables.movies[movie->id] = std::move(movie);
}

void AtlasReader::readFont() {
    const std::string id = text();
    const auto real = [&] { return static_cast<double>(_bytes.f32()); };
    // Read into a variable first: with two reads among the arguments of one call, C++ would not
    // fix which comes first.
    const double lineSpacing = real();
    auto font = std::make_shared<BinaryBitmapFont>(findTexture(id), lineSpacing, real());
    // The count is signed, and a negative one reads no glyphs. The fields below are listed in the
    // order of the file.
    for (std::int32_t count = _bytes.i32(); count > 0; --count) {
        const std::int32_t code = _bytes.i32();
        BinaryBitmapFontChar glyph;
        for (double* field : {&glyph.boundL, &glyph.boundT, &glyph.boundR, &glyph.boundB, &glyph.uvL, &glyph.uvT,
                              &glyph.uvR, &glyph.uvB, &glyph.advance}) {
            *field = real();
        }
        font->addChar(code, glyph);
    }
    for (std::int32_t count = _bytes.i32(); count > 0; --count) {
        // Both codes are read before the call, so that the amount is the last of the three.
        const std::int32_t previous = _bytes.i32();
        const std::int32_t code = _bytes.i32();
        font->addKerning(previous, code, real());
    }
    tables.fonts[id] = std::move(font);
}

}  // namespace zel::gpustage::texture::allocator::atlas
