/*
 * Ties one event dispatcher to the watchers it makes, so that callers name just a file and an
 * interval.
 */
#pragma once
#include "zel/changewatch/FileChangeWatcher.h"

namespace zel::changewatch {

// Makes watchers that end with the application's soft reset.
class FileChangeWatcherFactory {
public:
    // Kept by reference here and in each watcher, so the dispatcher must outlive them all.
    explicit FileChangeWatcherFactory(::rigwork::EventDispatcher& eventBus) : _eventBus(eventBus) {}

    std::shared_ptr<IFileChangeWatcher> produce(platform::files::Path file,
                                                platform::Milliseconds interval = 200ms) const {
        // It comes back idle, until start().
        return base::create<FileChangeWatcher>(std::move(file), interval, _eventBus);
    }

private:
    ::rigwork::EventDispatcher& _eventBus;
};

}  // namespace zel::changewatch
