#pragma once
#include "platform/files/Files.h"

namespace platform::files {

// Where the application's files stand, and where the device lets it keep its things. All paths are absolute.
class Folders {
public:
    static const Path& application();  // what was installed with it: fonts, sounds, pictures, texts
    static void setApplication(Path folder);

    static const Path& storage();  // private to the application
    static Path records();         // in there: the records of settings, which no clearing of a cache touches

    static void setStorage(Path folder);

    // Larger than the private storage, and open to other programs. Empty where the device has none, as on a desktop.
    static const Path& shared();
    static void setShared(Path folder);

    static Path documents();  // the user's own files
};

}  // namespace platform::files
