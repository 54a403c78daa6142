#pragma once
#include "platform/files/Files.h"
#include "zel/signals/Signal.h"

namespace zel::changewatch {

// Tells whenever a file was saved, from start() to stop().
class IFileChangeWatcher {
public:
    virtual ~IFileChangeWatcher() = default;

    virtual void start() = 0;
    virtual void stop() = 0;
    virtual bool isWatching() const = 0;
    virtual const platform::files::Path& file() const = 0;

    signals::Signal<const platform::files::Path&> fileChanged;
};

}  // namespace zel::changewatch
