#pragma once
#include "Vocabulary.h"

namespace client::app::commands {

// Binds what the application keeps from run to run.
class AppInitCommand : public Command {
public:
    void execute() override;
};

}  // namespace client::app::commands
