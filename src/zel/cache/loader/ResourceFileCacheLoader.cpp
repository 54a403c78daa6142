/*
 * Writes the files of a pack to disk one after another and ends with the cache file, which lists
 * their checksums. The base class parses the stream and calls openBlock, writeBlock and closeBlock
 * in turn; closing reports through a callback, and blockClosedH then drives the next step. A file
 * that can't be placed below the unpack folder counts as damage, while a failed write or too
 * little space ends the download.
 */
#include "zel/cache/loader/ResourceFileCacheLoader.h"

#include <algorithm>

#include "base/Text.h"
#include "platform/files/Checksum.h"
#include "zel/cache/FileCacheEngine.h"

namespace zel::cache::loader {

namespace files = platform::files;

namespace {

// "CHECKSUM PATH", from the folder of the cache file.
std::string entryOf(const files::Path& folder, const std::string& path) {
    const auto checksum = files::checksum(folder / path);
    return (checksum ? std::to_string(*checksum) : "none") + " " + path;
}

}  // namespace

ResourceFileCacheLoader::ResourceFileCacheLoader(std::string url, unsigned maxFails)
    : ResourceCacheLoader(std::move(url), maxFails) {}

void ResourceFileCacheLoader::setTargetFile(Path file) {
    const std::string name = packName(getUrl());
    _unpackFolder = FileCacheEngine::isReserved(name) ? std::nullopt : files::below(file.parent_path(), name);
    ResourceCacheLoader::setTargetFile(std::move(file));
}

// Builds each line anew from the file that it names, so a changed or missing file no longer
// matches. The path begins behind the first space: "12 ui/a b.png" gives "ui/a b.png". The empty
// piece behind the last line break is passed over.
bool ResourceFileCacheLoader::isWhole(const Path& cacheFile) {
    const auto entries = files::read(cacheFile);
    return entries && std::ranges::all_of(base::text::split(*entries, "\n"), [&](const std::string& entry) {
               return entry.empty() || entry == entryOf(cacheFile.parent_path(), entry.substr(entry.find(' ') + 1));
           });
}

void ResourceFileCacheLoader::restart() {
    ResourceCacheLoader::restart();
    _files.clear();
    _block.reset();
}

void ResourceFileCacheLoader::cancel() {
    ResourceCacheLoader::cancel();
    _block.reset();
}

// With five fails allowed, the fifth still gets another load and the sixth ends it; the base class
// already stops at the fifth.
void ResourceFileCacheLoader::doRetry() {
    if (fails() <= maxFails()) {
        load();
    } else {
        failRetries();
    }
}

bool ResourceFileCacheLoader::openBlock(const std::string& folder, const std::string& name, std::size_t size) {
    const auto file =
        _unpackFolder ? files::below(*_unpackFolder, folder.empty() ? name : folder + "/" + name) : std::nullopt;
    if (!file) return giveUpDamaged(), false;
    if (!checkFreeSpace(size)) return lowSpace(), false;
    _files.push_back(*file);
    _block = std::make_unique<files::FileWriter>(*file);
    return true;
}

bool ResourceFileCacheLoader::writeBlock(std::size_t bytes) {
    if (_block->hasFailed() || !checkFreeSpace(bytes)) return lowSpace(), false;
    _block->write(take(bytes));
    return true;
}

void ResourceFileCacheLoader::closeBlock() {
    _block->close([this](bool isWritten) { blockClosedH(isWritten); });
}

void ResourceFileCacheLoader::blockClosedH(bool isWritten) {
    const base::Hold hold(*this);
    // Must come before process(): while _block is set, isBlockOpen() holds and no further header
    // is read.
    _block.reset();
    if (isWritten) {
        process();  // the next file may be there already
    } else {
        lowSpace();
    }
}

void ResourceFileCacheLoader::finish() {
    // Whoever made room meanwhile may have taken the first files for old ones.
    if (!std::ranges::all_of(_files, files::exists)) return giveUpDamaged();
    const Path folder = getLocalFile().parent_path().lexically_normal();
    std::string entries;
    for (const Path& file : _files) entries += entryOf(folder, file.lexically_relative(folder).string()) + "\n";
    if (files::write(getLocalFile(), entries)) {
        processComplete();
    } else {
        lowSpace();
    }
}

void ResourceFileCacheLoader::lowSpace() {
    // A later load then begins at the first byte and clears the list, instead of going on behind a
    // file that was never written.
    startOver();
    giveUp(ERROR_LOW_SPACE);
}

}  // namespace zel::cache::loader
