#pragma once
#include "platform/files/Files.h"

namespace platform::files {

// Where the device lets the application keep its things.
class Folders {
public:
    static const Path& storage();  // private to the application
    static Path records();         // in there: the records of settings, which no clearing of a cache touches

    static void setStorage(Path folder);
};

}  // namespace platform::files
