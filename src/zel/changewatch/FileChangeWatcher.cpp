/*
 * Polls a file's modification time with a timer and dispatches a signal when it differs from the
 * last one seen.
 */
#include "zel/changewatch/FileChangeWatcher.h"

#include "rigwork/EventDispatcher.h"

namespace zel::changewatch {

namespace {

constexpr ::rigwork::EventType<::rigwork::Event> SOFT_RESET{"AppEvent_SOFT_RESET"};

}  // namespace

void FileChangeWatcher::setUp() {
    _eventBus.add(SOFT_RESET, this, [this] {
        // Set as well as stopping, so that a later start() does nothing.
        _isSpent = true;
        stop();
    });
}

std::optional<std::filesystem::file_time_type> FileChangeWatcher::modificationTime() const {
    std::error_code error;
    const auto time = std::filesystem::last_write_time(_file, error);
    return error ? std::nullopt : std::optional(time);
}

void FileChangeWatcher::start() {
    if (_isSpent || isWatching()) return;
    // Only changes after this moment are told. If the file is missing now, its first appearance
    // counts as one.
    _lastTime = modificationTime();
    _timer.every(_interval, [this] { tickH(); });
}

void FileChangeWatcher::tickH() {
    const auto time = modificationTime();
    if (!time || time == _lastTime) return;
    _lastTime = time;
    fileChanged.dispatch(_file);
}

}  // namespace zel::changewatch
