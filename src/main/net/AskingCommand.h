#pragma once
#include "main/net/GameRequestManager.h"
#include "platform/Loop.h"
#include "rigwork/Context.h"

namespace client::ui::dialogs::loading {
class LoadingDialog;
}

namespace client::net {

// A command that asks the server for something, and lives until it has the answer. Its wait is over when it hears that,
// since what it does then may restart the game.
class AskingCommand : public Command {
protected:
    explicit AskingCommand(Context& context) : _context(context) {}

    // The player waits behind a dialog until the answer has come; in the second case only if it takes long.
    ui::dialogs::loading::LoadingDialog& showWait(const std::string& id);
    void showWaitIfSlow(const std::string& id);
    bool hasShownWait() const { return _hasShownWait; }
    void await(const GameRequestManager::Reply& answer, std::string failure = "The server refused: ");

    virtual void repliedH(const Value& reply) = 0;
    virtual void failedH(const Value& /*error*/) {}  // it is in the log

    Context& _context;

private:
    void end();

    std::weak_ptr<ui::dialogs::loading::LoadingDialog> _wait;
    bool _hasShownWait = false;
    platform::Timer _patience;
};

}  // namespace client::net

using client::net::AskingCommand;
