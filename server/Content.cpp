#include "server/Content.h"

#include <filesystem>
#include <fstream>
#include <future>
#include <stdexcept>

#include "server/Digest.h"

namespace server {

namespace fs = std::filesystem;

namespace {

constexpr std::int64_t LARGE_FILE = 4 << 20;  // worth a thread for its checksum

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

}  // namespace

const std::map<std::string, Content::File, std::less<>>& Content::files() {
    std::map<std::string, File, std::less<>> found;
    std::map<std::string, std::future<std::string>> checksums;
    std::error_code error;
    for (fs::recursive_directory_iterator entry(_folder, error), end; !error && entry != end; entry.increment(error)) {
        File file = look(*entry);
        if (file.path.empty()) continue;
        const std::string name = entry->path().lexically_relative(_folder).generic_string();
        if (name.starts_with(PRIVATE)) continue;
        const auto known = _files.find(name);
        if (known != _files.end() && same(known->second, file)) {
            file.checksum = known->second.checksum;
        } else {
            const auto when = file.size > LARGE_FILE ? std::launch::async : std::launch::deferred;
            checksums[name] = std::async(when, md5File, file.path);
        }
        found.emplace(name, std::move(file));
    }
    for (auto& [name, checksum] : checksums) found[name].checksum = checksum.get();
    _files = std::move(found);
    return _files;
}

const Content::File* Content::find(std::string_view name) {
    auto found = _files.find(name);
    if (found == _files.end() || !same(found->second, look(fs::directory_entry(found->second.path)))) {
        files();
        found = _files.find(name);
    }
    return found == _files.end() ? nullptr : &found->second;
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
