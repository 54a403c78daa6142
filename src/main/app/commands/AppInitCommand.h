#pragma once
#include "rigwork/Command.h"

namespace client::app::commands {

// Binds what the application keeps from run to run.
class AppInitCommand : public rigwork::Command {
public:
    void execute() override;
};

}  // namespace client::app::commands
