/*
 * Keeps a command alive from its question to the server until the reply or the refusal, with a
 * waiting dialog in between if asked for. Both outcomes take the same path: hold the command, end
 * the wait, call the subclass's handler.
 */
#include "main/net/AskingCommand.h"

#include "main/ui/dialogs/SystemDialogs.h"
#include "main/ui/dialogs/loading/LoadingDialog.h"

namespace client::net {

ui::dialogs::loading::LoadingDialog& AskingCommand::showWait(const std::string& id) {
    const auto wait = Dialog::openLoading(id);
    _wait = wait;
    _hasShownWait = true;
    return *wait;
}

void AskingCommand::showWaitIfSlow(const std::string& id) {
    _patience.once(600ms, [this, id] { showWait(id); });
}

void AskingCommand::await(const GameRequestManager::Reply& answer, std::string failure) {
    _context.detain(*this);
    answer
        .then(this,
              [this](const Value& reply) {
                  // end() releases the command from the context, so the hold must outlast
                  // repliedH.
                  const Hold hold(*this);
                  end();
                  repliedH(reply);
              })
        .otherwise(this, [this, failure = std::move(failure)](const Value& error) {
            const Hold hold(*this);
            end();
            Log::debug(this, failure, error);
            failedH(error);
        });
}

void AskingCommand::end() {
    _patience.stop();
    if (const auto wait = _wait.lock()) wait->close();
    _context.release(*this);
}

}  // namespace client::net
