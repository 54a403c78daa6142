#pragma once
#include "Vocabulary.h"
#include "main/net/ServerManager.h"
#include "rigwork/Context.h"

namespace client::settings {

// Asks the server to delete the account. It waits for thirty days, and for a spin that takes the wish back.
class SettingsDeleteAccountCommand : public Command {
public:
    SettingsDeleteAccountCommand(ServerManager& server, Context& context) : _server(server), _context(context) {}

    void execute() override;

private:
    void requestedH();
    void failedH();

    ServerManager& _server;
    Context& _context;
};

}  // namespace client::settings
