#include "server/Content.h"

#include <algorithm>
#include <filesystem>
#include <fstream>
#include <stdexcept>

#include "server/Digest.h"

namespace server {

namespace fs = std::filesystem;

namespace {

// The file's size and time as they are now, nothing if it is no file or has gone.
Content::File look(const fs::directory_entry& entry) {
    std::error_code error;
    if (!entry.is_regular_file(error)) return {};
    Content::File file{entry.path().string(), std::int64_t(entry.file_size(error)),
                       entry.last_write_time(error).time_since_epoch().count()};
    return error ? Content::File{} : file;
}

bool same(const Content::File& a, const Content::File& b) {
    return a.size == b.size && a.time == b.time;
}

// A plain path that neither leads out of the folder nor to what is for the server alone or hidden.
bool isServed(const std::string& name) {
    const fs::path path = name;
    const bool isPlain =
        path.is_relative() && path.lexically_normal().native() == name && name.find('\0') == std::string::npos;
    const auto isHidden = [](const fs::path& part) { return part.native().starts_with('.'); };
    return isPlain && std::ranges::none_of(path, isHidden) && !name.starts_with(Content::PRIVATE);
}

// Reading all the packs takes a second, so the content's build notes the checksum of each beside it. The note holds
// for as long as it bears the file's own time.
std::string checksumOf(const Content::File& file) {
    std::error_code error;
    const fs::path real = fs::canonical(file.path, error);
    const fs::path note = real.parent_path() / ("." + real.filename().string() + ".md5");
    std::string noted;
    if (look(fs::directory_entry(note, error)).time == file.time) std::ifstream(note) >> noted;
    return noted.empty() ? md5File(file.path) : noted;
}

}  // namespace

const std::map<std::string, Content::File, std::less<>>& Content::files() {
    const auto now = std::chrono::steady_clock::now();
    if (_lookedAt && now - *_lookedAt < std::chrono::seconds(1)) return _files;
    std::map<std::string, File, std::less<>> found;
    std::error_code error;
    for (fs::recursive_directory_iterator entry(_folder, error), end; !error && entry != end; entry.increment(error)) {
        File file = look(*entry);
        if (file.path.empty()) continue;
        const std::string name = entry->path().lexically_relative(_folder).generic_string();
        if (!isServed(name)) continue;
        const auto known = _files.find(name);
        file.checksum = known != _files.end() && same(known->second, file) ? known->second.checksum : checksumOf(file);
        found.emplace(name, std::move(file));
    }
    _files = std::move(found);
    _lookedAt = now;
    return _files;
}

// Anybody may ask for what there is not, so nothing but that one file is looked at.
const Content::File* Content::find(const std::string& name) {
    if (!isServed(name)) return nullptr;
    std::error_code error;
    File present = look(fs::directory_entry(_folder + '/' + name, error));
    if (present.path.empty()) return nullptr;
    File& known = _files[name];
    if (!same(known, present)) {
        present.checksum = checksumOf(present);
        known = std::move(present);
    }
    return &known;
}

std::string Content::read(const File& file, std::int64_t from, std::int64_t size) {
    std::string bytes(std::size_t(size), '\0');
    std::ifstream in(file.path, std::ios::binary);
    in.seekg(from);
    if (!in.read(bytes.data(), size) || !same(file, look(fs::directory_entry(file.path)))) {
        throw std::runtime_error("Content changed while it was read: " + file.path);
    }
    return bytes;
}

}  // namespace server
