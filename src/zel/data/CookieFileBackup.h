#pragma once
#include <optional>
#include <string>

#include "zel/data/Cookie.h"

namespace zel::data {

// The settings store with a second copy in a file of its own, scrambled. When the store's record comes up empty, the
// tree is restored from that file, or from an older, unscrambled one, which then goes. A copy that can't
// be read is set aside.
class CookieFileBackup : public Cookie {
public:
    using Path = platform::files::Path;

    CookieFileBackup(const std::string& name, const Path& folder);

    // The backup file of a store in a folder, else the older file; none if the folder holds neither.
    static std::optional<Path> getCookieFile(const std::string& name, const Path& folder);

protected:
    bool save(const std::string& tree) override;
    bool sync() override;

private:
    void restore(const Path& older);

    Path _backup;
};

}  // namespace zel::data
