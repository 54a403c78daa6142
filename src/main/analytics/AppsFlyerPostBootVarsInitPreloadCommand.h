/*
 * Initialises install attribution if the configuration allowed it. It must run after
 * AppsFlyerProcessBootVarsCommand, which sets the flag that is tested here.
 */
#pragma once
#include "Vocabulary.h"
#include "main/analytics/AppsFlyerModel.h"
#include "main/analytics/IAppsFlyerSDK.h"

namespace client::analytics {

// Starts install attribution once the player's level is known.
class AppsFlyerPostBootVarsInitPreloadCommand : public Command {
public:
    AppsFlyerPostBootVarsInitPreloadCommand(const AppsFlyerModel& model, IAppsFlyerSDK& attribution)
        : _model(model), _attribution(attribution) {}

    void execute() override {
        if (_model.enabled) _attribution.init();
    }

private:
    // A reference, so the flag is read when the command runs, not when it is made.
    const AppsFlyerModel& _model;
    IAppsFlyerSDK& _attribution;
};

}  // namespace client::analytics
