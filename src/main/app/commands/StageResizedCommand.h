#pragma once
#include "Vocabulary.h"

namespace client::app::commands {

// Lays everything out anew for the stage as it is now.
class StageResizedCommand : public Command {
public:
    explicit StageResizedCommand(MainBase& mainBase) : _mainBase(mainBase) {}

    void execute() override;

private:
    MainBase& _mainBase;
};

}  // namespace client::app::commands
