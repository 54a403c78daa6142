#pragma once
#include "Vocabulary.h"
#include "main/analytics/IAppsFlyerSDK.h"

namespace client::app::commands {

// The player has refused the conditions: those who count him are told to forget him.
class GDPRForgetMeCommand : public Command {
public:
    explicit GDPRForgetMeCommand(analytics::IAppsFlyerSDK& attribution) : _attribution(attribution) {}

    void execute() override { _attribution.forgetMe(); }

private:
    analytics::IAppsFlyerSDK& _attribution;
};

}  // namespace client::app::commands
