#pragma once
#include <filesystem>
#include <optional>

#include "base/Object.h"
#include "platform/Loop.h"
#include "zel/changewatch/IFileChangeWatcher.h"

namespace rigwork {
class EventDispatcher;
}

namespace zel::changewatch {

// Looks now and then at a file's modification time. A soft reset of the application ends it for good. A file that has
// gone for a moment, as editors do when they save, has not changed until it is back.
class FileChangeWatcher : public base::Object, public IFileChangeWatcher {
public:
    FileChangeWatcher(platform::files::Path file, platform::Milliseconds interval, ::rigwork::EventDispatcher& eventBus)
        : _file(std::move(file)), _interval(interval), _eventBus(eventBus) {}

    void start() override;
    void stop() override { _timer.stop(); }
    bool isWatching() const override { return _timer.isRunning(); }
    const platform::files::Path& file() const override { return _file; }

protected:
    void setUp() override;

private:
    std::optional<std::filesystem::file_time_type> modificationTime() const;
    void tickH();

    platform::files::Path _file;
    platform::Milliseconds _interval;
    ::rigwork::EventDispatcher& _eventBus;
    platform::Timer _timer;
    std::optional<std::filesystem::file_time_type> _lastTime;
    bool _isSpent = false;
};

}  // namespace zel::changewatch
