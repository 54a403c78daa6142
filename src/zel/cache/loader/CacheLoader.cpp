/*
 * Keeps the requests that wait for one location and turns their wishes into what the engine asks
 * about: tags, source mask, shortest expiry. A change made by addRequest or removeRequest goes
 * through updateDownloadParameters, which makes the engine judge all its loaders again. The end is
 * either processComplete, which empties the list, or dispatchError, which keeps the requests so
 * that a later try can still serve them.
 */
#include "zel/cache/loader/CacheLoader.h"

#include <algorithm>
#include <utility>

#include "Log.h"
#include "base/Gate.h"
#include "zel/cache/CacheEngine.h"
#include "zel/cache/request/CacheRequest.h"

namespace zel::cache::loader {

using request::CacheRequest;

void CacheLoader::setFileCache(CacheEngine& engine) {
    _engine = weakFrom(&engine);
}

void CacheLoader::pause() {
    _isPaused = true;
    signalPause.dispatch(*this);
}

void CacheLoader::unpause() {
    _isPaused = false;
    // Cleared before the signal, so that handlers see a loader that is trying again and whose tags
    // count once more.
    _error.clear();
    signalUnpause.dispatch(*this);
}

std::vector<std::string> CacheLoader::getFileList(const std::string& directory, const std::string& prefix) const {
    std::vector<std::string> files;
    for (const Path& entry : platform::files::list(getRelativeFile(prefix + "/" + directory))) {
        files.push_back(directory + "/" + entry.filename().string());
    }
    return files;
}

void CacheLoader::addRequest(std::shared_ptr<CacheRequest> request) {
    const platform::Seconds expires = request->getExpireTime();
    // Keeps the shortest time that isn't 0: after 0, 60 and 30 it is 30. It isn't raised again
    // when a request leaves.
    if (expires != 0s && (_minExpireTime == 0s || _minExpireTime > expires)) _minExpireTime = expires;
    if (std::ranges::find(_requests, request) == _requests.end()) _requests.push_back(std::move(request));
    // Taken out before the new try, so that an error raised by that try is not wiped.
    const bool hadGivenUp = !std::exchange(_error, {}).empty();
    if (hadGivenUp) tryAnew();
    updateDownloadParameters();
}

void CacheLoader::removeRequest(const CacheRequest& request) {
    if (std::erase_if(_requests, [&](const auto& waiting) { return waiting.get() == &request; }) > 0) {
        updateDownloadParameters();
    }
}

void CacheLoader::updateDownloadParameters() {
    if (!_requests.empty()) {
        // Any source that one request allows will do: 1 and 4 give 5. With no request left the
        // last mask stays, so that an orphaned transfer may go on.
        _source = 0;
        for (const auto& request : _requests) _source |= request->getDownloadSource();
    }
    if (const auto engine = _engine.lock()) engine->applyDownloadConditions();
}

void CacheLoader::appendTags(Tags& tags) const {
    if (!_error.empty()) return;  // nobody waits for a download that has given up
    for (const auto& request : _requests) {
        if (!request->getTag().empty()) tags.insert(request->getTag());
    }
}

bool CacheLoader::checkTagPriority(const Tags& activeTags) const {
    // all_of is true for an empty list, hence the first test: without it a loader that nobody
    // waits for would be held. One request that needn't wait lets the whole loader go.
    return !_requests.empty() && std::all_of(_requests.begin(), _requests.end(),
                                             [&](const auto& request) { return request->matchInWaitList(activeTags); });
}

bool CacheLoader::isPausedByTag(const Tags& pausedTags) const {
    return !_requests.empty() && std::all_of(_requests.begin(), _requests.end(), [&](const auto& request) {
        return pausedTags.contains(request->getTag());
    });
}

void CacheLoader::cancelOrphanedLoader() {
    if (!_requests.empty()) return;
    const auto self = shared_from_this();  // the engine may hold it last
    cancel();
    // Does nothing if the engine has already taken the loader out, as it has in its own cancel.
    if (const auto engine = _engine.lock()) engine->cancelLoader(*this);
}

void CacheLoader::pauseOrphanedLoader() {
    if (!_requests.empty()) return;
    if (!_isPaused) pause();
    // Stays set when a request joins, though it has no effect while one is there. Once the last
    // one leaves, the engine holds the loader again.
    _isPausedOrphan = true;
}

bool CacheLoader::checkFreeSpace(std::size_t bytes) const {
    const auto engine = _engine.lock();
    // A loader without an engine has no limit; otherwise the engine may ask for room to be made
    // before it says no.
    return !engine || engine->checkFreeSpace(bytes, true);
}

void CacheLoader::processComplete() {
    _isComplete = true;
    _isPausedOrphan = false;
    // A request that joins from a handler completes in the same pass. One that can't use the file raises its error:
    // it must not hold up the others, nor the loader, which whoever asks again would wait for.
    while (!_requests.empty()) {
        const auto request = _requests.front();
        // Taken out before it is told, so that its handler can change the list without disturbing
        // the loop.
        _requests.erase(_requests.begin());
        base::Gate::enter([&] { request->markComplete(); });
    }
    signalComplete.dispatch(*this);
}

void CacheLoader::dispatchError(std::string_view code) {
    const base::Hold hold(*this);
    Log::error(this, "Loader error: ", code, "url", urlForLog());
    // Set before the parameters are updated: appendTags then leaves this loader out, and those
    // that waited for its tags can start.
    _error = code;
    // Copied before any handler runs. A request that joins during signalError starts a new try and
    // must not be told of the old failure.
    const auto waiting = _requests;
    updateDownloadParameters();
    signalError.dispatch(*this);
    tell(waiting, &CacheRequest::signalLoadError);
}

void CacheLoader::tell(Requests requests, RequestSignal signal) {
    const base::Hold hold(*this);
    for (const auto& request : requests) {
        if (std::ranges::find(_requests, request) != _requests.end()) ((*request).*signal).dispatch(*request);
    }
}

}  // namespace zel::cache::loader
