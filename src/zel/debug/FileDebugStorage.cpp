/*
 * Scrambles the current run's log into a file of its own and gives logs back as plain text.
 * setUp() clears out old files before it opens the new one, so the run's own file is neither
 * counted nor removed. From then on appendText() writes through _file, while reads go by path
 * through _current. Opening dialogs lead to truncateCurrentLog(), which shortens the file behind
 * the still open handle.
 */
#include "zel/debug/FileDebugStorage.h"

#include <algorithm>
#include <cmath>
#include <fstream>

#include "Log.h"
#include "base/Number.h"
#include "platform/Clock.h"
#include "rigwork/EventDispatcher.h"
#include "zel/ui/dialog/DialogEvent.h"

namespace zel::debug {

namespace {

namespace files = platform::files;

constexpr char KEY = 0x5A;
constexpr std::uint64_t MOST_KEPT = 10 << 20;
constexpr auto OLDEST_KEPT = 48h;
constexpr std::string_view BANNER = "\r\n\n***** Log was truncated *****\r\n\n";

// XOR works on each byte alone, so the same call scrambles and restores: 'A' (0x41) becomes 0x1B,
// and 0x1B becomes 0x41 again. As a byte's place plays no part, a piece cut from anywhere in a log
// can be restored by itself.
void scramble(std::string_view from, std::string& to) {
    to.resize(from.size());
    std::transform(from.begin(), from.end(), to.begin(), [](char c) { return static_cast<char>(c ^ KEY); });
}

std::string scrambled(std::string_view bytes) {
    std::string text;
    scramble(bytes, text);
    return text;
}

// The last `most` bytes of a file, as they stand there.
std::string readEnd(const files::Path& file, std::uint64_t most) {
    // Limiting to the file's size keeps the seek from going before its start, and lets UINT64_MAX
    // mean the whole file. With 100 bytes and a `most` of 30, reading starts at byte 70.
    const std::uint64_t size = std::min(files::size(file).value_or(0), most);
    std::ifstream in(file, std::ios::binary);
    in.seekg(-static_cast<std::streamoff>(size), std::ios::end);
    std::string bytes(size, '\0');
    in.read(bytes.data(), static_cast<std::streamsize>(size));
    // A failed read leaves only the bytes that came, or an empty string.
    bytes.resize(static_cast<std::size_t>(std::max<std::streamsize>(in.gcount(), 0)));
    return bytes;
}

// When the run began, since 1970; NaN if the name does not tell.
platform::Milliseconds startOf(const files::Path& file) {
    const std::string name = file.stem().string();
    return platform::Milliseconds(name.empty() ? NAN : base::number::fromText(name));
}

}  // namespace

FileDebugStorage::FileDebugStorage(Path logPath, std::function<double()> serverTime,
                                   ::rigwork::EventDispatcher& eventBus,
                                   std::function<bool(const ui::dialog::DisplayDialog&)> isExcluded)
    : _logPath(std::move(logPath)),
      _serverTime(std::move(serverTime)),
      _eventBus(eventBus),
      _isExcluded(std::move(isExcluded)) {}

void FileDebugStorage::setUp() {
    files::makeFolder(_logPath);
    _eventBus.add(ui::dialog::DialogEvent::POST_OPENED, this, &FileDebugStorage::dialogOpenedH);
    cleanUp();
    open();
}

std::vector<FileDebugStorage::Path> FileDebugStorage::listLogs() const {
    std::vector<std::pair<platform::Milliseconds, Path>> logs;
    for (const Path& file : files::list(_logPath)) {
        if (files::isFolder(file) || (file.extension() != ".kes" && file.extension() != ".log")) continue;
        const platform::Milliseconds start = startOf(file);
        // NaN has no order and would upset the sort, so a file whose name gives no time counts as
        // the oldest.
        logs.emplace_back(std::isnan(start.count()) ? 0ms : start, file);
    }
    std::stable_sort(logs.begin(), logs.end(), [](const auto& a, const auto& b) { return a.first > b.first; });
    std::vector<Path> paths;
    for (auto& [start, file] : logs) paths.push_back(std::move(file));
    return paths;
}

void FileDebugStorage::cleanUp() {
    std::uint64_t total = 0;
    for (const Path& file : listLogs()) {
        // The total is tested before a file is added to it: of 6, 5 and 1 MiB, newest first, the
        // second brings it to 11 and stays, and the third is removed. An age of NaN compares
        // false, so such a file goes only because of the total.
        if (total > MOST_KEPT || platform::Clock::epoch() - startOf(file) > OLDEST_KEPT) {
            files::remove(file);
            continue;
        }
        total += files::size(file).value_or(0);
        if (file.extension() != ".log") continue;
        // A readable log from elsewhere joins the others.
        const auto content = files::read(file);
        // The original goes only once its scrambled copy is written; otherwise it stays for the
        // next clean-up.
        if (content && files::write(Path(file).replace_extension(".kes"), scrambled(*content))) files::remove(file);
    }
    Log::debug(this, "Total Log size : " + base::number::toText(static_cast<std::int64_t>(total)));
}

void FileDebugStorage::open() {
    // Two runs begun in the same millisecond must not share a file, so the number counts up until
    // a name is free: with 1700000000000 taken, 1700000000001 is tried.
    std::int64_t start = base::number::toInt64(platform::Clock::epoch().count());
    do {
        _current = _logPath / (base::number::toText(start++) + ".kes");
    } while (files::exists(_current));
    _file.reset(std::fopen(_current.c_str(), "ab"));
    // Nothing may wait in the program, which could crash.
    if (_file) std::setvbuf(_file.get(), nullptr, _IONBF, 0);
}

void FileDebugStorage::appendText(std::string_view bytes) {
    if (!_file) return;
    scramble(bytes, _scrambled);
    std::fwrite(_scrambled.data(), 1, _scrambled.size(), _file.get());
    std::clearerr(_file.get());  // a full disk may have room for the next line
}

std::string FileDebugStorage::getCurrentLog(std::uint64_t maxBytes) {
    return scrambled(readEnd(_current, maxBytes == 0 ? UINT64_MAX : maxBytes));
}

std::vector<std::string> FileDebugStorage::getLogList(std::size_t maxCount, std::int64_t maxSize) {
    const std::uint64_t budget = maxSize < 0 ? _limits.maxSendLogSize : static_cast<std::uint64_t>(maxSize);
    const auto entry = [](std::size_t number, const std::string& text) {
        const std::string name = "backtrace" + std::to_string(number);
        return name + "\n" + text + "\n*** End of " + name + " ***";
    };
    // The current log counts towards maxCount, so 6 allows five earlier ones.
    std::vector<std::string> list{entry(0, getCurrentLog(budget))};
    std::uint64_t total = list.front().size();
    const std::vector<Path> logs = listLogs();
    for (std::size_t i = 0; i < logs.size(); ++i) {
        if (logs[i] == _current) continue;
        // The size is added before the file is read, so a log that doesn't fit is not loaded. It
        // also ends the list: smaller, older ones behind it are not tried.
        total += files::size(logs[i]).value_or(0);
        if (total > budget || (maxCount != 0 && list.size() >= maxCount)) break;
        list.push_back(entry(i, scrambled(files::read(logs[i]).value_or(""))));
    }
    return list;
}

void FileDebugStorage::writeBackgendLogForDebug() {
    std::string text;
    for (const std::string& log : getLogList()) text += log;
    files::write(_logPath.parent_path() / "test" / "testoutput.kes", text);
}

void FileDebugStorage::setVars(const base::Value& vars) {
    // Falls back to a fresh Limits, not to the values in force, so an earlier call leaves nothing
    // behind. A negative number means the default too: -1 for maxSendLogSize gives 10 << 20 bytes.
    const auto take = [&](std::string_view key, std::uint64_t standard) {
        const double limit = vars[key].number(static_cast<double>(standard));
        return limit < 0 ? standard : static_cast<std::uint64_t>(base::number::toInt64(limit));
    };
    const Limits standard;
    _limits.maxCurrentLogSize = take("maxCurrentLogSize", standard.maxCurrentLogSize);
    _limits.sessionStartLogSize = take("sessionStartLogSize", standard.sessionStartLogSize);
    _limits.sessionEndLogSize = take("sessionEndLogSize", standard.sessionEndLogSize);
    _limits.logCheckTimePeriod = take("logCheckTimePeriod", standard.logCheckTimePeriod);
    _limits.maxSendLogSize = take("maxSendLogSize", standard.maxSendLogSize);
}

void FileDebugStorage::dialogOpenedH(const ui::dialog::DialogEvent& event) {
    if (_isExcluded && _isExcluded(event.dialog)) return;
    const double now = _serverTime();
    // With the default of 300, a check at 1000 lets the next one happen from 1300 on.
    if (now - _lastCheckTime < static_cast<double>(_limits.logCheckTimePeriod)) return;
    truncateCurrentLog();
    _lastCheckTime = now;
}

void FileDebugStorage::truncateCurrentLog() {
    std::error_code failed;
    const auto space = std::filesystem::space(_logPath, failed);
    Log::debug(this, "truncCurrentLog check ",
               "space available :" + base::number::toText(failed ? 0 : static_cast<std::int64_t>(space.available)));

    const std::uint64_t size = files::size(_current).value_or(0);
    const std::uint64_t start = _limits.sessionStartLogSize;
    // The second test makes sure there is a middle to lose, so the kept start and end can't
    // overlap. With the defaults, 40 MiB shrink to 2 MiB, the banner and another 2 MiB.
    if (size < _limits.maxCurrentLogSize || size <= start + _limits.sessionEndLogSize || !_file) return;
    // Has to be read before the resize cuts it off.
    const std::string end = readEnd(_current, _limits.sessionEndLogSize);
    std::filesystem::resize_file(_current, start, failed);
    if (failed) return;
    // The file is open for appending: what follows goes to its new end.
    appendText(BANNER);
    // These bytes came scrambled from the file, so they go in raw; appendText() would turn them
    // back into plain text.
    std::fwrite(end.data(), 1, end.size(), _file.get());
}

}  // namespace zel::debug
