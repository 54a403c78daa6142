#pragma once
#include "main/loading/res/IResLoader.h"
#include "main/loading/res/RTResourceCacheRequest.h"
#include "platform/Loop.h"
#include "zel/data/BlockCompressionQueue.h"

namespace client::loading::res {

// Loads a pack through the file cache, and unpacks its atlas a block at a time, so that frames go on. An archive that
// is missing or damaged is an error for the handler of uncaught errors.
class RtResLoader : public IResLoader {
public:
    RtResLoader(IFileManager& fileManager, TickProvider& tickProvider)
        : _fileManager(fileManager), _tickProvider(tickProvider) {}

    Promise<Pack> load(const std::string& path, const std::string& contentName, unsigned loadFailMax) override;
    void destroyFile() override;

private:
    void tickH();
    void downloadedH();
    void failedH();
    void extractNext();
    void settle();

    IFileManager& _fileManager;
    TickProvider& _tickProvider;
    std::shared_ptr<RTResourceCacheRequest> _request;
    std::string _contentName;
    zel::data::BlockCompressionQueue _queue;
    Deferred<Pack> _loaded;
    std::shared_ptr<void> _inspection;
    platform::Timer _next;
};

}  // namespace client::loading::res
