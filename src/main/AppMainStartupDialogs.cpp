// What the player is shown and told when the lobby has come.
#include "main/AppMain.h"

namespace client {

void AppMain::showDialogsUponAppReady(std::size_t /*firstStep*/) {}

}  // namespace client
