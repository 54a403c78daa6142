/*
 * Wraps std::filesystem, file streams and fsync so that a failure comes back as false, as no
 * value, as zero or as a shorter list. write() fills a draft beside the file and renames it into
 * place; it doesn't wait for the disk, so a caller who needs that calls sync() afterwards. copy()
 * lists a folder first and then hands its entries to copyOne() one by one.
 */
#include "platform/files/Files.h"

#include <fcntl.h>
#include <unistd.h>

#include <algorithm>
#include <atomic>
#include <fstream>
#include <random>
#include <system_error>

#include "base/Number.h"
#include "base/Text.h"
#include "base/Url.h"

namespace platform::files {

namespace fs = std::filesystem;

namespace {

// Opened for reading only, since a folder can't be opened for writing and sync() passes folders
// too.
bool syncOne(const Path& path) {
    const int handle = ::open(path.c_str(), O_RDONLY | O_CLOEXEC);
    if (handle < 0) return false;
    const bool isSynced = ::fsync(handle) == 0;
    ::close(handle);
    return isSynced;
}

// A file, a link, or a folder without what is in it.
bool copyOne(const Path& from, fs::file_status kind, const Path& to) {
    std::error_code failed;
    // A link at the target goes first, or copy_file would write through it into the file it points
    // to. A link to be copied needs the place empty, as copy_symlink replaces nothing.
    if (fs::is_symlink(to, failed) || fs::is_symlink(kind)) fs::remove(to, failed);
    if (fs::is_directory(kind)) return makeFolder(to);
    if (fs::is_symlink(kind)) {
        fs::copy_symlink(from, to, failed);
    } else {
        fs::copy_file(from, to, fs::copy_options::overwrite_existing, failed);
    }
    return !failed;
}

}  // namespace

std::optional<std::string> read(const Path& file) {
    if (isFolder(file)) return std::nullopt;
    std::ifstream in(file, std::ios::binary);
    if (!in) return std::nullopt;
    // The size is only a first guess: a file under /proc tells 0 and is then read wholly by the
    // loop below.
    std::string content(size(file).value_or(0), '\0');
    in.read(content.data(), static_cast<std::streamsize>(content.size()));
    content.resize(static_cast<std::size_t>(in.gcount()));
    // Some files grow, or don't tell their size.
    char more[4096];
    while (in.read(more, sizeof more), in.gcount() > 0) content.append(more, static_cast<std::size_t>(in.gcount()));
    if (in.bad()) return std::nullopt;
    return content;
}

std::optional<std::string> readPart(const Path& file, std::uint64_t offset, std::uint64_t size) {
    const std::uint64_t length = files::size(file).value_or(0);
    std::ifstream in(file, std::ios::binary);
    if (!in) return std::nullopt;
    // The inner min keeps the subtraction from wrapping below zero. Of 100 bytes, offset 90 and
    // size 50 give 10 bytes; offset 200 gives an empty part, not a failure.
    std::string part(std::min(size, length - std::min(offset, length)), '\0');
    in.seekg(static_cast<std::streamoff>(offset));
    in.read(part.data(), static_cast<std::streamsize>(part.size()));
    part.resize(static_cast<std::size_t>(in.gcount()));
    return part;
}

bool write(const Path& file, std::string_view content) {
    // A draft for each thread: two never meet in one, and what a kill leaves behind is written over later.
    static std::atomic<std::int64_t> threads = 0;
    thread_local const std::int64_t thread = ++threads;
    if (file.has_parent_path() && !makeFolder(file.parent_path())) return false;
    Path draft = file;
    // The draft stands in the same folder, as a rename replaces a file in one step only within one
    // file system. The third thread to write makes "a.json.3.part".
    draft += "." + base::number::toText(thread) + ".part";
    std::ofstream out(draft, std::ios::binary | std::ios::trunc);
    out.write(content.data(), static_cast<std::streamsize>(content.size()));
    // Closing flushes the rest, so a full disk may show only here; the stream is asked after it.
    out.close();
    std::error_code failed;
    if (out) fs::rename(draft, file, failed);
    if (out && !failed) return true;
    fs::remove(draft, failed);
    return false;
}

bool sync(const Path& file) {
    // A new name is an entry of the folder, which needs an fsync of its own.
    return syncOne(file) && syncOne(file.has_parent_path() ? file.parent_path() : ".");
}

bool setAside(const Path& file) {
    const std::string name = file.string() + ".damaged";
    Path aside = name;
    for (std::int64_t number = 2; files::exists(aside); ++number) aside = name + base::number::toText(number);
    return files::move(file, aside);
}

bool exists(const Path& path) {
    std::error_code ignored;
    return fs::exists(path, ignored);
}

bool isFolder(const Path& path) {
    std::error_code ignored;
    return fs::is_directory(path, ignored);
}

std::optional<std::uint64_t> size(const Path& file) {
    std::error_code failed;
    const auto bytes = fs::file_size(file, failed);
    if (failed) return std::nullopt;
    return bytes;
}

std::vector<Path> list(const Path& folder) {
    std::vector<Path> found;
    std::error_code failed;
    for (fs::directory_iterator at(folder, failed), end; !failed && at != end; at.increment(failed)) {
        found.push_back(at->path());
    }
    std::sort(found.begin(), found.end());
    return found;
}

std::vector<Path> listAll(const Path& folder) {
    std::vector<Path> found;
    std::error_code failed;
    for (fs::recursive_directory_iterator at(folder, failed), end; !failed && at != end; at.increment(failed)) {
        // The walk doesn't enter links to folders, while isFolder() follows them: such a link is
        // neither walked nor listed.
        if (!isFolder(at->path())) found.push_back(at->path());
    }
    std::sort(found.begin(), found.end());
    return found;
}

bool makeFolder(const Path& folder) {
    std::error_code ignored;
    fs::create_directories(folder, ignored);
    // create_directories also answers false for a folder that was there before, so the disk is
    // asked instead.
    return isFolder(folder);
}

bool copy(const Path& from, const Path& to) {
    std::error_code failed;
    // This follows a link, so a link given as `from` itself is copied as what it points to.
    const fs::file_status kind = fs::status(from, failed);
    if (failed || fs::weakly_canonical(from, failed) == fs::weakly_canonical(to, failed)) return false;
    if (!fs::is_directory(kind)) return copyOne(from, kind, to);

    // All is listed first: the copy may stand within the original.
    std::vector<std::pair<Path, fs::file_status>> entries;
    for (fs::recursive_directory_iterator at(from, failed), end; !failed && at != end; at.increment(failed)) {
        entries.emplace_back(at->path(), at->symlink_status(failed));
    }
    return !failed && makeFolder(to) && std::ranges::all_of(entries, [&](const auto& entry) {
        // A folder is listed before what is in it, so it exists by the time its files come. The
        // first failure ends the copy, and what was copied stays.
        return copyOne(entry.first, entry.second, to / entry.first.lexically_relative(from));
    });
}

bool move(const Path& from, const Path& to) {
    std::error_code failed;
    fs::rename(from, to, failed);
    return !failed;
}

bool remove(const Path& path) {
    std::error_code failed;
    fs::remove_all(path, failed);
    return !failed;
}

std::uint64_t freeSpace(const Path& folder) {
    std::error_code failed;
    const auto space = fs::space(folder, failed);
    // On failure the fields hold the greatest number, which would pass for endless space.
    return failed ? 0 : space.available;
}

std::optional<Path> below(const Path& folder, std::string_view relative) {
    const Path inside = Path(relative).lexically_normal();
    // "a/../b" becomes "b" and may pass, "a/../../b" becomes "../b" and may not. An absolute path
    // would replace the folder in the join below.
    const bool leadsOut = inside.empty() || inside.is_absolute() || inside == "." || *inside.begin() == "..";
    if (leadsOut || relative.find('\0') != std::string_view::npos) return std::nullopt;
    return folder / inside;
}

std::string toUrl(const Path& path) {
    std::vector<std::string> segments = base::text::split(path.generic_string(), "/");
    for (std::string& segment : segments) segment = base::url::encode(segment);
    return "file://" + base::text::join(segments, "/");
}

Path fromUrl(std::string_view url) {
    constexpr std::string_view SCHEME = "file://";
    return url.starts_with(SCHEME) ? Path(base::url::decode(url.substr(SCHEME.size()))) : Path(url);
}

Path temporary(std::string_view extension) {
    std::error_code failed;
    const Path folder = fs::temp_directory_path(failed);
    std::random_device random;
    Path path;
    do {
        path = folder / ("vq" + base::number::toRadix(random(), 36) + base::number::toRadix(random(), 36));
        // The dot is added where the extension lacks it; an empty one adds nothing.
        path.replace_extension(extension);
    } while (files::exists(path));
    return path;
}

}  // namespace platform::files
