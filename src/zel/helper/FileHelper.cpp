/*
 * Reads and writes small files in a few fixed forms and does the folder work on top of
 * platform::files. Numbers and text lengths are written by bigEndian() and read back by
 * base::ByteReader, so both sides must agree on width and byte order. Reads check the size first
 * and give nothing for a file that is too short.
 */
#include "zel/helper/FileHelper.h"

#include "base/ByteReader.h"
#include "base/Error.h"
#include "base/Text.h"

namespace zel::helper {

namespace files = platform::files;

namespace {

constexpr std::size_t LONGEST_TEXT = 0xFFFF;

// Takes the highest byte first: 300 in a width of 2 has shifts 8 and 0 and gives the bytes 01 and
// 2C.
std::string bigEndian(std::uint32_t number, int width) {
    std::string bytes;
    for (int shift = 8 * (width - 1); shift >= 0; shift -= 8) bytes += static_cast<char>(number >> shift & 0xFF);
    return bytes;
}

}  // namespace

FileHelper& FileHelper::getInstance() {
    static FileHelper instance;
    return instance;
}

std::optional<std::string> FileHelper::readByteString(const Path& file) {
    const auto content = files::read(file);
    if (!content) return std::nullopt;
    return base::text::sanitise(*content);
}

bool FileHelper::writeString(const Path& file, std::string_view data) {
    // A longer text would lose the upper part of its length in the two bytes, so nothing is
    // written.
    if (data.size() > LONGEST_TEXT) return false;
    return files::write(file, bigEndian(static_cast<std::uint32_t>(data.size()), 2).append(data));
}

std::optional<std::string> FileHelper::readString(const Path& file) {
    const auto content = files::read(file);
    if (!content || content->size() < 2) return std::nullopt;
    const std::size_t length = base::ByteReader(*content).u16();
    // The length is compared with what follows its two bytes. More bytes than it asks for are
    // ignored.
    if (content->size() - 2 < length) return std::nullopt;
    return base::text::sanitise(content->substr(2, length));
}

bool FileHelper::writeUInt(const Path& file, std::uint32_t data) {
    return files::write(file, bigEndian(data, 4));
}

std::optional<std::uint32_t> FileHelper::readUInt(const Path& file, std::size_t offset) {
    const auto content = files::read(file);
    // The sizes are unsigned, so the check for 4 must come before the subtraction. A file of 10
    // bytes allows offsets up to 6.
    if (!content || content->size() < 4 || content->size() - 4 < offset) return std::nullopt;
    return base::ByteReader(std::string_view(*content).substr(offset)).u32();
}

std::string FileHelper::getFileNameFromPath(std::string_view path, bool extension) {
    auto separator = path.rfind('/');
    // Backslashes count only in a path without any slash.
    if (separator == path.npos) separator = path.rfind('\\');
    if (separator != path.npos) path.remove_prefix(separator + 1);
    return std::string(extension ? path : path.substr(0, path.rfind('.')));
}

std::optional<FileHelper::Path> FileHelper::getTempFile(std::string_view extension) {
    const Path file = files::temporary(extension);
    // Writing an empty text makes the file exist.
    return files::write(file, "") ? std::optional(file) : std::nullopt;
}

void FileHelper::appendFileList(const Path& folder, std::vector<Path>& list) {
    const auto found = files::listAll(folder);
    list.insert(list.end(), found.begin(), found.end());
}

bool FileHelper::areEqual(const Path& file1, const Path& file2) {
    const auto content = files::read(file1);
    // Two files that can't be read don't count as equal.
    return content && content == files::read(file2);
}

void FileHelper::clean(const std::vector<Path>& directories) {
    for (const Path& directory : directories) {
        if (!files::isFolder(directory)) return;
        for (const Path& entry : files::list(directory)) files::remove(entry);
    }
}

bool FileHelper::overlay(const Path& source, const Path& target) {
    if (!files::isFolder(source) || !files::isFolder(target)) {
        throw base::Error("Source and target must be directories");
    }
    return files::copy(source, target);
}

bool FileHelper::copyContents(const Path& src, const Path& target, bool overwrite) {
    if (!files::isFolder(src)) throw base::Error("Src must be a directory!");
    if (!files::isFolder(target)) throw base::Error("Target must be a directory!");
    for (const Path& entry : files::list(src)) {
        const Path copied = target / entry.filename();
        // Entries copied before a failure stay in the target.
        if ((!overwrite && files::exists(copied)) || !files::copy(entry, copied)) return false;
    }
    return true;
}

}  // namespace zel::helper
