#pragma once
#include "Vocabulary.h"
#include "main/app/IAppMain.h"

namespace client::app::commands {

// The player wants to leave the machine. What may hold him there has its say here.
class AttemptBackToLobbyCommand : public Command {
public:
    explicit AttemptBackToLobbyCommand(IAppMain& app) : _app(app) {}

    void execute() override { _app.gotoLobby(); }

private:
    IAppMain& _app;
};

}  // namespace client::app::commands
