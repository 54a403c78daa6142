/*
 * Fetches a pack in steps: a worker removes a damaged copy from the cache, the file manager runs
 * the request, and the atlas is then unpacked bit by bit until the promise resolves with the
 * request. Progress goes out with each tick from load() until the loader settles, fails or deletes
 * its file.
 */
#include "main/loading/res/RtResLoader.h"

#include "main/managers/files/IFileManager.h"
#include "platform/Worker.h"

namespace client::loading::res {

Promise<IResLoader::Pack> RtResLoader::load(const std::string& path, const std::string& contentName,
                                            unsigned loadFailMax) {
    _tickProvider.tickSignal.add(this, &RtResLoader::tickH);
    _contentName = contentName;
    _request = create<RTResourceCacheRequest>(path, loadFailMax);
    _request->signalLoadError.add(this, &RtResLoader::failedH);
    _request->signalLoadComplete.add(this, &RtResLoader::downloadedH);
    // The check runs on the worker and so captures only the file, not the loader. The request
    // starts in the callback, after the check, so that it can't pick up a damaged copy.
    const auto inspect = [package = _fileManager.getCacheFile(path)] {
        RTResourceCacheRequest::removeIfDamaged(package);
        return true;
    };
    _inspection = platform::Worker::get().run(inspect, [this](bool) { _fileManager.execute(_request); });
    return _loaded.promise();
}

void RtResLoader::tickH() {
    signalProgress.dispatch(_request->getLoadProgress());
}

void RtResLoader::failedH() {
    _tickProvider.tickSignal.removeOwner(*this);
    _loaded.reject(_request->getError());
    _request->cancel(true);
}

void RtResLoader::downloadedH() {
    // With content name "a" and a pack named "b" this gives a/b.ztex, a/b.temp and a/b.tex.
    const auto file = [this](const char* extension) {
        return _request->getContentFile(_contentName + "/" + _request->noExtensionName + extension);
    };
    _queue.addItem(
        std::make_unique<zel::data::BlockCompression>(file(".ztex"), file(".temp"), file(".tex"), _fileManager));
    _next.once(0ms, [this] { extractNext(); });
}

void RtResLoader::extractNext() {
    // A busy queue is left alone and asked again after 1 ms, which leaves the thread free in
    // between.
    if (!_queue.isBusy() && _queue.uncompressNext()) return settle();
    _next.once(1ms, [this] { extractNext(); });
}

void RtResLoader::settle() {
    Log::debug(this, "startLoading");
    _tickProvider.tickSignal.removeOwner(*this);
    _loaded.resolve(_request);
}

void RtResLoader::destroyFile() {
    // Before load() there is no request, and so nothing to delete.
    if (!_request) return;
    _tickProvider.tickSignal.removeOwner(*this);
    // The next unpacking step is called off before the folder goes, or it would reach for files
    // already removed.
    _next.stop();
    _inspection.reset();
    if (!_request->isComplete()) _request->cancel(true);
    const std::string& name = _request->noExtensionName;
    if (platform::files::exists(_fileManager.getBaseLocation() / name)) _fileManager.removeFolder(name);
}

}  // namespace client::loading::res
