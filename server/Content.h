#pragma once
#include <chrono>
#include <cstdint>
#include <map>
#include <optional>
#include <string>
#include <string_view>

namespace server {

// The built files that clients download, by their path below the content folder ("machines/x.res"). No request
// can lead out of that folder, and hidden files are passed over.
class Content {
public:
    struct File {
        std::string path;  // on disk
        std::int64_t size = 0;
        std::int64_t time = 0;  // last change; with the size it tells whether the checksum still holds
        std::string checksum;
    };

    static constexpr std::string_view PRIVATE = "server/";  // what stands below is for the server alone

    explicit Content(std::string folder) : _folder(std::move(folder)) {}

    // The content may be built anew while the server runs, so the folder is looked at again, at most once a second.
    const std::map<std::string, File, std::less<>>& files();
    const File* find(const std::string& name);

    static std::string read(const File& file, std::int64_t from, std::int64_t size);

private:
    std::string _folder;
    std::map<std::string, File, std::less<>> _files;
    std::optional<std::chrono::steady_clock::time_point> _lookedAt;
};

}  // namespace server
