#include "main/loading/res/RtResLoader.h"

#include "main/managers/files/IFileManager.h"

namespace client::loading::res {

namespace {

// Milliseconds, in which the screen gets its frames.
constexpr double BEFORE_SETTLING = 100;
constexpr double AROUND_EXTRACTION = 200;
constexpr double BETWEEN_BLOCKS = 50;

}  // namespace

Promise<IResLoader::Pack> RtResLoader::load(const std::string& path, const std::string& contentName,
                                            unsigned loadFailMax) {
    _tickProvider.tickSignal.add(this, &RtResLoader::tickH);
    _contentName = contentName;
    _request = create<RTResourceCacheRequest>(path, loadFailMax);
    _request->signalLoadError.add(this, &RtResLoader::failedH);
    _request->signalLoadComplete.add(this, &RtResLoader::downloadedH);
    _fileManager.execute(_request);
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
    const auto file = [this](const char* extension) {
        return _request->getContentFile(_contentName + "/" + _request->noExtensionName + extension);
    };
    _queue.addItem(
        std::make_unique<zel::data::BlockCompression>(file(".ztex"), file(".temp"), file(".tex"), _fileManager));
    if (_queue.getProgress() == 1) return _next.once(BEFORE_SETTLING, [this] { settle(); });
    _next.once(AROUND_EXTRACTION, [this] { extractNext(); });
}

void RtResLoader::extractNext() {
    if (_queue.uncompressNext()) return _next.once(AROUND_EXTRACTION, [this] { settle(); });
    _next.once(BETWEEN_BLOCKS, [this] { extractNext(); });
}

void RtResLoader::settle() {
    Log::debug(this, "startLoading");
    _tickProvider.tickSignal.removeOwner(*this);
    _loaded.resolve(_request);
}

void RtResLoader::destroyFile() {
    if (!_request) return;
    _tickProvider.tickSignal.removeOwner(*this);
    _next.stop();
    if (!_request->isComplete()) _request->cancel(true);
    const std::string& name = _request->noExtensionName;
    if (platform::files::exists(_fileManager.getBaseLocation() / name)) _fileManager.removeFolder(name);
}

}  // namespace client::loading::res
