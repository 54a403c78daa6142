#pragma once
#include "main/data/UserManager.h"
#include "main/net/GameRequestManager.h"
#include "rigwork/Context.h"

namespace client::ui::dialogs::loading {
class LoadingDialog;
}

namespace client::shop::commands {

// Has the server give the player one thing for another. He waits for it, so that he can't spend the same twice.
class ExchangeCommand : public Command {
protected:
    using Fields = std::initializer_list<std::pair<std::string_view, Value>>;

    ExchangeCommand(GameRequestManager& requests, UserManager& users, Context& context)
        : _requests(requests), _users(users), _context(context) {}

    void exchange(const std::string& message, Fields fields);
    virtual void exchangedH(const Value& reply) = 0;
    PlayerData& player() const { return *_users.currentPlayer(); }

private:
    void end();

    GameRequestManager& _requests;
    UserManager& _users;
    Context& _context;
    std::weak_ptr<ui::dialogs::loading::LoadingDialog> _wait;
};

}  // namespace client::shop::commands
