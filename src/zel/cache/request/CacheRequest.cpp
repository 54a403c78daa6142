/*
 * Ties a request for one file to the loader that fetches it. The loader's pauses are passed on as
 * signals of the request, and markComplete() tells the listeners that the file is there.
 * Cancelling takes the request off its loader, which may then be ended or paused if it is
 * orphaned. The loader stays set after completion, because the file's path is asked of it.
 */
#include "zel/cache/request/CacheRequest.h"

#include <algorithm>

#include "zel/Host.h"
#include "zel/cache/loader/FileCacheLoader.h"
#include "zel/net/NetworkStatus.h"

namespace zel::cache::request {

using net::NetworkStatus;

CacheRequest::CacheRequest(std::string url) : _url(std::move(url)), _source(NetworkStatus::REMOTE) {}

void CacheRequest::setDownloadParameters(std::string tag, unsigned sources, std::vector<std::string> waitList) {
    _tag = std::move(tag);
    _source = sources;
    _waitList = std::move(waitList);
}

void CacheRequest::setLocalSource() {
    _source = NetworkStatus::LOCAL;
}

void CacheRequest::setEssential() {
    signalLoadError.add(this, [] {
        Host::failures().showRestart({.text = "Download error please restart",
                                      .title = "",
                                      .continueLabel = "Restart",
                                      .hasReportButton = false});
    });
    signalInterrupted.add(this, [this] { Host::connection().downloadInterrupted(*this); });
    signalResumed.add(this, [] { Host::connection().downloadResumed(); });
}

bool CacheRequest::matchInWaitList(const std::unordered_set<std::string>& tags) const {
    // An empty wait list matches nothing, so such a request waits for no tag.
    return std::any_of(_waitList.begin(), _waitList.end(), [&](const auto& tag) { return tags.contains(tag); });
}

void CacheRequest::cancel(bool cancelOrphanedLoader) {
    const auto self = shared_from_this();  // the loader may hold it last
    if (!_loader) return;
    _loader->removeRequest(*this);
    if (cancelOrphanedLoader) _loader->cancelOrphanedLoader();
}

void CacheRequest::pauseCancel() {
    const auto self = shared_from_this();
    if (!_loader) return;
    _loader->removeRequest(*this);
    _loader->pauseOrphanedLoader();
}

double CacheRequest::getLoadProgress() const {
    if (_loader) return _loader->getProgress();
    // Without a loader there is no share to tell, only done or not done.
    return _isComplete ? 1 : 0;
}

void CacheRequest::retryNow() {
    if (_loader) _loader->retryNow();
}

void CacheRequest::destroyFile() {
    if (_loader) Host::fileManager().removeFile(_loader->getLocalFile());
}

void CacheRequest::setCacheLoader(std::shared_ptr<loader::CacheLoader> loader) {
    if (_loader) {
        // Otherwise the former loader would go on reporting its pauses through this request.
        _loader->signalPause.removeOwner(*this);
        _loader->signalUnpause.removeOwner(*this);
    }
    _loader = std::move(loader);
    // The new loader is used at once, so it must not be null.
    _loader->signalPause.add(this, [this] { signalPause.dispatch(*this); });
    _loader->signalUnpause.add(this, [this] { signalUnpause.dispatch(*this); });
}

std::shared_ptr<loader::CacheLoader> CacheRequest::createLoader(const std::string& url) {
    return base::create<loader::FileCacheLoader>(url);
}

void CacheRequest::markComplete() {
    // Set before the signal, so that a listener that asks isComplete() gets true.
    _isComplete = true;
    signalLoadComplete.dispatch(*this);
}

}  // namespace zel::cache::request
