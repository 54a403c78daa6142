/*
 * Hands out a new RtResLoader on each call of produce, built on the file manager and tick provider
 * given at construction.
 */
#pragma once
#include "main/loading/res/IResLoaderFactory.h"
#include "main/loading/res/RtResLoader.h"

namespace client::loading::res {

// Makes loaders that go through the file cache.
class RtResLoaderFactory : public IResLoaderFactory {
public:
    RtResLoaderFactory(IFileManager& fileManager, TickProvider& tickProvider)
        : _fileManager(fileManager), _tickProvider(tickProvider) {}

    std::shared_ptr<IResLoader> produce() const override { return create<RtResLoader>(_fileManager, _tickProvider); }

private:
    // Held by reference, so both must outlive the loaders too.
    IFileManager& _fileManager;
    TickProvider& _tickProvider;
};

}  // namespace client::loading::res
