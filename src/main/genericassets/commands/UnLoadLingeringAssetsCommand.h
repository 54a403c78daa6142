#pragma once
#include "main/genericassets/events/GenericAssetsEvent.h"
#include "main/genericassets/helpers/GenericAssetsName.h"
#include "main/managers/files/IFileManager.h"

namespace client::genericassets::commands {

// Deletes the files of an asset pack that will never be needed again, whether it is loaded or not.
class UnLoadLingeringAssetsCommand : public Command {
public:
    UnLoadLingeringAssetsCommand(const events::GenericAssetsEvent& event, IFileManager& fileManager)
        : _event(event), _fileManager(fileManager) {}

    void execute() override {
        if (const auto name = helpers::genericAssetsName(_event.assetID)) _fileManager.removeFolder(*name);
    }

private:
    const events::GenericAssetsEvent& _event;
    IFileManager& _fileManager;
};

}  // namespace client::genericassets::commands
