#pragma once
#include "main/genericassets/events/GenericAssetsEvent.h"
#include "main/genericassets/models/GenericAssetsModel.h"

namespace client::genericassets::commands {

// Unloads an asset pack, unless it is still loading. Of one that is not known, what an earlier run has left is deleted.
class UnLoadGenericAssetsCommand : public Command {
public:
    UnLoadGenericAssetsCommand(const events::GenericAssetsEvent& event, models::GenericAssetsModel& model,
                               IFileManager& fileManager)
        : _assetID(event.assetID), _model(model), _fileManager(fileManager) {}

    void execute() override;

private:
    void removeUnlinked(const platform::files::Path& path, const char* what) const;

    const std::string _assetID;
    models::GenericAssetsModel& _model;
    IFileManager& _fileManager;
};

}  // namespace client::genericassets::commands
