/*
 * Runs one HTTP transfer at a time and hands it to the subclass in steps. load() opens the stream,
 * step() runs with each report and each tick of a timer, and ended() follows once the transfer is
 * over and nothing is left to take. _processed counts the bytes taken; it outlives the stream, so
 * that a later load can ask for the rest. Errors and timeouts lead through retry() to doRetry(),
 * which loads again or gives up.
 */
#include "zel/cache/loader/StreamCacheLoader.h"

#include "Log.h"
#include "base/Number.h"
#include "zel/cache/request/CacheRequest.h"

namespace zel::cache::loader {

using platform::net::Failure;
using platform::net::HttpCall;
using platform::net::HttpStatus;
using platform::net::HttpStream;

namespace {

constexpr auto TIMEOUT = 20s;
constexpr auto RETRY_AFTER_TIMEOUT = 500ms;
constexpr int UNBEARABLE = 2;  // interruptions: a single one may be over by the next try
constexpr int OK = 200;
constexpr int PARTIAL = 206;
constexpr int RANGE_REFUSED = 416;

}  // namespace

StreamCacheLoader::StreamCacheLoader(std::string url, unsigned maxFails, platform::Milliseconds pace)
    : CacheLoader(std::move(url)), _maxFails(maxFails), _pace(pace) {}

void StreamCacheLoader::load() {
    if (isPaused() || isComplete() || _isCancelled) return;
    killLoader();
    if (_isWhole) return ended();  // it was held between its last byte and its end
    Log::debug(this, "start load: " + urlForLog(), getLocalFile().string(), _processed);
    if (!_supportsResume) _processed = 0;
    if (_processed == 0) restart();
    HttpCall call{getUrl()};
    if (_processed > 0) {
        // Offsets count from 0, so after 1000 bytes taken the rest begins at "bytes=1000-".
        call.headers.emplace_back("range", "bytes=" + base::number::toText(_processed) + "-");
        // If the content has changed, the server answers with the whole file and 200 instead of
        // 206, and statusH begins again.
        if (!_version.empty()) call.headers.emplace_back("If-Range", _version);
    }
    _hasArrived = false;
    _stream = std::make_unique<HttpStream>(
        std::move(call),
        HttpStream::Handlers{.status = [this](const HttpStatus& status) { statusH(status); },
                             .progress = [this](std::int64_t, std::int64_t total) { progressH(total); },
                             .completed = [this] { completeH(); },
                             .failed = [this](const Failure& failure) { failedH(failure); }});
    _timeoutTimer.once(TIMEOUT, [this] { timeoutH(); });
    _processTimer.every(_pace, [this] { step(); });
}

void StreamCacheLoader::pause() {
    killLoader();
    _retryTimer.stop();
    CacheLoader::pause();
}

void StreamCacheLoader::unpause() {
    CacheLoader::unpause();
    load();
}

void StreamCacheLoader::cancel() {
    // Nothing sets this back, so load() has no effect from here on.
    _isCancelled = true;
    killLoader();
    _retryTimer.stop();
}

void StreamCacheLoader::killLoader() {
    _timeoutTimer.stop();
    _processTimer.stop();
    // Bytes that arrived but were not taken go with the stream. _processed does not count them, so
    // they are asked for again.
    _stream.reset();
}

double StreamCacheLoader::getProgress() const {
    return _length > 0 ? static_cast<double>(_processed) / static_cast<double>(_length) : 0;
}

void StreamCacheLoader::retry(platform::Milliseconds delay) {
    // A retry that is already waiting keeps its time; further failures don't push it back.
    if (_retryTimer.isRunning()) return;
    killLoader();
    _retryTimer.once(delay, [this] { doRetry(); });
}

void StreamCacheLoader::retryNow() {
    _interruptions = 0;
    if (!_retryTimer.isRunning()) return;
    _retryTimer.stop();
    doRetry();
}

void StreamCacheLoader::noteInterruptions(int count) {
    _interruptions += count;
    if (_interruptions >= UNBEARABLE) tellRequests(&request::CacheRequest::signalInterrupted);
}

void StreamCacheLoader::startOver() {
    killLoader();
    _processed = 0;
    _isWhole = false;
}

void StreamCacheLoader::doRetry() {
    if (_fails < _maxFails) {
        load();
    } else {
        failRetries();
    }
}

void StreamCacheLoader::failRetries() {
    // A listener may let go of this loader, and giveUp() still has to run on it.
    const base::Hold hold(*this);
    signalRetryFail.dispatch();
    giveUp(ERROR_LOAD_ERROR);
}

void StreamCacheLoader::giveUp(std::string_view code) {
    killLoader();
    _retryTimer.stop();
    dispatchError(code);
}

void StreamCacheLoader::tryAnew() {
    _fails = 0;
    load();
}

std::string StreamCacheLoader::take(std::size_t most) {
    std::string taken = _stream->read(most);
    _processed += static_cast<std::int64_t>(taken.size());
    return taken;
}

void StreamCacheLoader::collect(std::string& buffer) {
    // Tests for a full step before taking one: a buffer of more than 536,870,912 - 204,800 =
    // 536,666,112 bytes is refused, however little is still to come.
    if (buffer.size() + MAX_WRITE > MAX_SIZE) {
        Log::error(this, "File too large: " + urlForLog());
        giveUp(ERROR_LOAD_ERROR);
    } else {
        buffer += take(MAX_WRITE);
    }
}

void StreamCacheLoader::statusH(const HttpStatus& status) {
    if (status.code != OK && status.code != PARTIAL) {
        Log::debug(this, "Bad response status: ", status.code);
        if (status.url != getUrl()) {
            Log::debug(this, "Bad response status: event.responseURL: ", withoutQuery(status.url));
        }
        // The server can't serve that range, so the next try asks for the whole file.
        if (status.code == RANGE_REFUSED) _processed = 0;
        return handleBadResponse(status);
    }
    if (status.header("Accept-Ranges") == "bytes") _supportsResume = true;
    _version = status.header("ETag");
    if (_version.starts_with("W/")) _version.clear();  // names files that are merely alike
    if (_processed > 0 && status.code == OK) {         // all of it again, although we asked for the rest
        _processed = 0;
        restart();
    }
    // A partial answer tells only the length of the rest: 600 taken and 400 announced make 1000,
    // which must equal the length known from before.
    const std::int64_t length = status.length < 0 ? -1 : _processed + status.length;
    if (_processed > 0 && length != _length) {  // another file by now
        startOver();
        return load();
    }
    _length = length;
}

void StreamCacheLoader::progressH(std::int64_t total) {
    if (_length < 0 && _processed == 0) _length = total;  // a local file has no status that tells
    _timeoutTimer.once(TIMEOUT, [this] { timeoutH(); });
    // Anything that comes ends the count, but the requests hear of it only if they were told of
    // the interruption.
    if (std::exchange(_interruptions, 0) >= UNBEARABLE) tellRequests(&request::CacheRequest::signalResumed);
    step();
}

void StreamCacheLoader::completeH() {
    _hasArrived = true;
    _timeoutTimer.stop();
    step();
}

void StreamCacheLoader::failedH(const Failure& failure) {
    const base::Hold hold(*this);
    Log::error(this, "url load error: ", urlForLog(), failure.text);
    // What has come until now need not come again.
    for (std::size_t left = available() + 1; available() > 0 && available() < left;) {
        // Stops once a step leaves as much as it found, as happens while a block is being closed;
        // otherwise this would never end.
        left = available();
        process();
    }
    // The steps above may have completed the file or given up, and then there is nothing left to
    // retry.
    if (!_stream) return;
    handleLoadError(failure);
    noteInterruptions(1);
}

void StreamCacheLoader::timeoutH() {
    Log::debug(this, "Timeout, trying again: " + urlForLog());
    // All bytes are here and only wait to be taken, so another transfer would gain nothing.
    if (_length >= 0 && _length == _processed + static_cast<std::int64_t>(available())) return;
    retry(RETRY_AFTER_TIMEOUT);
    noteInterruptions(UNBEARABLE);  // he has waited long enough
}

void StreamCacheLoader::step() {
    const base::Hold hold(*this);
    process();
    if (!_stream || !_hasArrived || available() > 0) return;
    // Set before ended(), so that a load() after a pause goes straight to ended() instead of
    // asking for bytes behind the last one.
    _isWhole = true;
    killLoader();
    ended();
}

void StreamCacheLoader::handleBadResponse(const HttpStatus&) {
    addFail();
    retry(RETRY_AFTER_ERROR);
}

void StreamCacheLoader::handleLoadError(const Failure&) {
    // Adds no fail, unlike a bad response: a server out of reach is tried again without limit.
    retry(RETRY_AFTER_ERROR);
}

}  // namespace zel::cache::loader
