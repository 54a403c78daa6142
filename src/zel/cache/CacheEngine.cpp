/*
 * Keeps the list of running loaders and settles which of them may transfer. Paused tags, the
 * source mask and changes of the list all lead to one pass, applyDownloadConditions, which
 * compares what a loader should do with what it does and switches it only if the two differ.
 * Loaders enter through listLoader and leave through cancelLoader, on completion too, or all
 * together through cancel.
 */
#include "zel/cache/CacheEngine.h"

#include <algorithm>

#include "base/Gate.h"
#include "zel/cache/loader/CacheLoader.h"

namespace zel::cache {

using loader::CacheLoader;

CacheEngine::~CacheEngine() {
    // Requests and loaders hold each other as long as a download is under way.
    for (const auto& loader : _loaders) loader->clearRequests();
}

void CacheEngine::pauseTag(const std::string& tag) {
    _pausedTags.insert(tag);
    applyDownloadConditions();
}

void CacheEngine::unpauseTag(const std::string& tag) {
    _pausedTags.erase(tag);
    applyDownloadConditions();
}

void CacheEngine::setDownloadSource(unsigned mask) {
    _source = mask;
    applyDownloadConditions();
}

void CacheEngine::applyDownloadConditions() {
    // Gathered from all loaders before any is judged, since the requests of one may wait for tags
    // that another carries.
    loader::Tags activeTags;
    for (const auto& loader : _loaders) loader->appendTags(activeTags);
    // Who hears of a pause may change the list.
    for (const auto& loader : std::vector(_loaders)) {
        const bool held = isHeld(*loader, activeTags);
        if (held == loader->isPaused()) continue;
        if (held) {
            loader->pause();
        } else {
            loader->unpause();
        }
    }
}

bool CacheEngine::isHeld(const CacheLoader& loader, const loader::Tags& activeTags) const {
    // One reason is enough to hold it. The masks must share a bit: source 2 against an allowed 5
    // gives 0 and holds, source 4 gives 4 and doesn't.
    return loader.checkTagPriority(activeTags) || loader.isPausedByTag(_pausedTags) ||
           (loader.getDownloadSource() & _source) == 0 || loader.checkPauseOrphan();
}

CacheLoader* CacheEngine::findLoader(const std::string& location) const {
    const auto found = std::find_if(_loaders.begin(), _loaders.end(),
                                    [&](const auto& loader) { return loader->matchLocation(location); });
    return found == _loaders.end() ? nullptr : found->get();
}

void CacheEngine::listLoader(const std::shared_ptr<CacheLoader>& loader) {
    loader->signalComplete.add(this, &CacheEngine::loaderCompleteH);
    _loaders.push_back(loader);
    // Told before the conditions are applied, as those may let the new loader go at once.
    if (_loaders.size() == 1) signalNetworkStart.dispatch(*this);
    applyDownloadConditions();
}

void CacheEngine::loaderCompleteH(CacheLoader& loader) {
    // The loader is still listed while handlers hear of it. If one of them takes it out,
    // cancelLoader finds nothing and returns.
    signalLoaderComplete.dispatch(loader);
    cancelLoader(loader);
}

void CacheEngine::cancelLoader(CacheLoader& loader) {
    const auto found =
        std::find_if(_loaders.begin(), _loaders.end(), [&](const auto& listed) { return listed.get() == &loader; });
    if (found == _loaders.end()) return;
    base::Gate::keep(*found);  // it may be inside a call of its own
    _loaders.erase(found);
    if (_loaders.empty()) signalNetworkStop.dispatch(*this);
    applyDownloadConditions();
}

void CacheEngine::cancel(bool cancelLoader) {
    for (const auto& loader : _loaders) loader->clearRequests();
    if (!cancelLoader || _loaders.empty()) return;
    // Taken out together, so that none starts because another has gone.
    for (const auto& loader : std::exchange(_loaders, {})) loader->cancelOrphanedLoader();
    // The cancelled loaders call cancelLoader themselves, but find the list empty there, so the
    // stop is told here.
    signalNetworkStop.dispatch(*this);
}

}  // namespace zel::cache
