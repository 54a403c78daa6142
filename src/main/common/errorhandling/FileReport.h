#pragma once
#include "Vocabulary.h"
#include "platform/files/Files.h"

namespace client::common::errorhandling {

// Logs what the files that a reader had worked on when it failed look like, so that damaged ones can be told.
class FileReport {
public:
    using Path = platform::files::Path;

    static void log(std::string_view heading, const std::vector<Path>& newestFirst);
    static std::string describe(const Path& file);
};

}  // namespace client::common::errorhandling
