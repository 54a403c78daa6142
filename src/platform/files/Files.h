#pragma once
#include <cstdint>
#include <filesystem>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

// Files and folders of the device. Nothing here throws: a missing file, a full disk or a refused access is an answer.
namespace platform::files {

using Path = std::filesystem::path;

// The whole file; none if it is missing or can't be read.
std::optional<std::string> read(const Path& file);

// `size` bytes from `offset` on, or as many as there are; none if the file can't be read.
std::optional<std::string> readPart(const Path& file, std::uint64_t offset, std::uint64_t size);

// Replaces the whole file, and makes its folder where that is missing. The file holds the old content or the new one,
// never a part.
bool write(const Path& file, std::string_view content);

// Waits until a file that was written, and its name, would outlast a loss of power.
bool sync(const Path& file);

// Renames a file that can't be used, so that nothing replaces it: "a.json" becomes "a.json.damaged", or
// "a.json.damaged2" and so on.
bool setAside(const Path& file);

bool exists(const Path& path);
bool isFolder(const Path& path);
std::optional<std::uint64_t> size(const Path& file);

// What stands directly in a folder, by name; nothing if there is no such folder.
std::vector<Path> list(const Path& folder);

// Every file below a folder, in the order of list().
std::vector<Path> listAll(const Path& folder);

bool makeFolder(const Path& folder);  // with those above it

// A file, or a folder with everything in it. Files that stand there are replaced, folders are filled up. Links
// in the folder are copied as links, and none that stands in the way is followed.
bool copy(const Path& from, const Path& to);

// Puts a file or folder elsewhere, in place of a file that is there.
bool move(const Path& from, const Path& to);

// A file, or a folder with everything in it; true if nothing is there any longer.
bool remove(const Path& path);

// What is free for the application on the volume of a folder, in bytes.
std::uint64_t freeSpace(const Path& folder);

// A path given by others, inside of a folder; none if it leads out of it, or to the folder itself.
std::optional<Path> below(const Path& folder, std::string_view relative);

// "file:///folder/a%20b.png", and the way back; any other text is taken as a path.
std::string toUrl(const Path& path);
Path fromUrl(std::string_view url);

// A path in the device's temporary folder at which nothing stands yet.
Path temporary(std::string_view extension = {});

}  // namespace platform::files
