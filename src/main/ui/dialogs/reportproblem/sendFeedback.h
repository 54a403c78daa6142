#pragma once
#include "Vocabulary.h"

namespace client::ui::dialogs::reportproblem {

// Sends the game's makers what the player has written, with these form fields and logs. A dialog shows the progress;
// the upload goes on without it.
void sendFeedback(const std::string& message, const Value& fields, std::vector<std::string> logs);

}  // namespace client::ui::dialogs::reportproblem
