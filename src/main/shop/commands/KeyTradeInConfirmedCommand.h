#pragma once
#include "main/shop/events/KeyTradeInEvent.h"

namespace client::ui::dialogs::loading {
class LoadingDialog;
}

namespace client::shop::commands {

// Has the server take the keys, and pays the coins.
class KeyTradeInConfirmedCommand : public Command {
public:
    KeyTradeInConfirmedCommand(const events::KeyTradeInEvent& event, GameRequestManager& requests, UserManager& users,
                               Context& context)
        : _offer(event.keyTradeInVO), _requests(requests), _users(users), _context(context) {}

    void execute() override;

private:
    void repliedH();
    void end();

    const events::KeyTradeInEvent::KeyTradeInVO _offer;
    GameRequestManager& _requests;
    UserManager& _users;
    Context& _context;
    std::weak_ptr<ui::dialogs::loading::LoadingDialog> _wait;
};

}  // namespace client::shop::commands
