#pragma once
#include <cstdint>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "platform/files/Files.h"

namespace zel::helper {

// The forms of the game's own small files, and work on whole folders. False or none: the device refused.
class FileHelper {
public:
    using Path = platform::files::Path;

    static FileHelper& getInstance();  // for who wants to pass it on; it holds nothing

    static Path produceFile(std::string_view nativePath) { return nativePath; }

    static bool writeBytes(const Path& file, std::string_view data) { return platform::files::write(file, data); }
    static std::optional<std::string> readBytes(const Path& file) { return platform::files::read(file); }

    // A whole file of UTF-8 text. Where a missing file is as good as an empty one, readStringBytes() serves.
    static std::optional<std::string> readByteString(const Path& file);
    static std::string readStringBytes(const Path& file) { return readByteString(file).value_or(""); }
    static bool writeStringBytes(const Path& file, std::string_view data) { return writeBytes(file, data); }
    static bool writeByteString(const Path& file, std::string_view data) { return writeBytes(file, data); }

    // One text behind its length in two bytes, so of 65535 bytes at most.
    static bool writeString(const Path& file, std::string_view data);
    static std::optional<std::string> readString(const Path& file);

    // One number in four bytes, the highest first.
    static bool writeUInt(const Path& file, std::uint32_t data);
    static std::optional<std::uint32_t> readUInt(const Path& file, std::size_t offset = 0);

    // "c.png" of "a/b/c.png", and "c" without its extension; paths of other systems too.
    static std::string getFileNameFromPath(std::string_view path, bool extension = true);
    static std::string getFilenameWithoutExtension(const Path& file) { return file.stem().string(); }

    // A new file with that extension, and a path at which nothing stands, both in the device's temporary folder.
    static std::optional<Path> getTempFile(std::string_view extension);
    static Path getTempFileLocation() { return platform::files::temporary(); }

    static void appendFileList(const Path& folder, std::vector<Path>& list);
    static bool areEqual(const Path& file1, const Path& file2);

    // Empties folders, up to the first that isn't one.
    static void clean(const std::vector<Path>& directories);

    // Lays a folder over another: what both have is replaced, what only the target has stays.
    static bool overlay(const Path& source, const Path& target);

    // The same entry by entry; without `overwrite` it ends at the first that is there already.
    static bool copyContents(const Path& src, const Path& target, bool overwrite = true);
};

}  // namespace zel::helper
