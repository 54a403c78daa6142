/*
 * Runs one exchange with the server behind a loading dialog, and ends the same way after a reply
 * or an error.
 */
#include "main/shop/commands/ExchangeCommand.h"

#include "main/ui/dialogs/SystemDialogs.h"
#include "main/ui/dialogs/loading/LoadingDialog.h"

namespace client::shop::commands {

void ExchangeCommand::exchange(const std::string& message, Fields fields) {
    // The callbacks use this command after execute() has returned, so it's held until end()
    // releases it.
    _context.detain(*this);
    _wait = Dialog::openLoading(message);
    _requests.send(message, fields)
        .then(this,
              [this](const Value& reply) {
                  exchangedH(reply);
                  end();
              })
        .otherwise(this, [this, message](const Value& error) {
            Log::debug(this, "Error in", message, ". Reason: ", error);
            end();
        });
}

void ExchangeCommand::end() {
    if (const auto wait = _wait.lock()) wait->close();
    _context.release(*this);
}

}  // namespace client::shop::commands
