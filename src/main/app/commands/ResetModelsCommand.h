#pragma once
#include "Vocabulary.h"
#include "main/analytics/IAppsFlyerSDK.h"

namespace client::app::commands {

// At a restart: the models that have no command of their own for it forget the session.
class ResetModelsCommand : public Command {
public:
    explicit ResetModelsCommand(analytics::IAppsFlyerSDK& attribution) : _attribution(attribution) {}

    void execute() override { _attribution.destroy(); }

private:
    analytics::IAppsFlyerSDK& _attribution;
};

}  // namespace client::app::commands
