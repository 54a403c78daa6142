#pragma once
#include "Vocabulary.h"
#include "main/stats/LocalStats.h"

namespace client::app::commands {

// Binds what the application keeps from run to run.
class AppInitCommand : public Command {
public:
    explicit AppInitCommand(LocalStats& localStats) : _localStats(localStats) {}

    void execute() override;

private:
    LocalStats& _localStats;
};

}  // namespace client::app::commands
