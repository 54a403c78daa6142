#pragma once
#include "main/net/AskingCommand.h"
#include "main/net/ServerManager.h"

namespace client::settings {

// Asks the server to delete the account. It waits for thirty days, and for a spin that takes the wish back.
class SettingsDeleteAccountCommand : public AskingCommand {
public:
    SettingsDeleteAccountCommand(ServerManager& server, Context& context) : AskingCommand(context), _server(server) {}

    void execute() override;

private:
    void repliedH(const Value& reply) override;
    void failedH(const Value& error) override;

    ServerManager& _server;
};

}  // namespace client::settings
