#pragma once
#include "platform/Loop.h"
#include "platform/files/Files.h"

namespace debug {

// For a program that plays the game in its window, with real clicks: a file that tells, several times a second, what
// is on the screen, where, and whether a click reaches it. `.ci/evening` reads it.
class Guide {
public:
    explicit Guide(platform::files::Path file);

private:
    void write() const;

    const platform::files::Path _file;
    platform::Timer _timer;
};

}  // namespace debug
