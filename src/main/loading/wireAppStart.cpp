/*
 * Registers AppStartLoadModel with the wiring it is given, and ties the soft reset event to
 * AppStartSoftResetCommand.
 */
#include "Vocabulary.h"
#include "main/app/events/AppEvent.h"
#include "main/loading/commands/AppStartSoftResetCommand.h"
#include "main/loading/models/AppStartLoadModel.h"

namespace client {

void wireAppStart(Wiring& w) {
    w.single<loading::models::AppStartLoadModel>();
    w.on<loading::commands::AppStartSoftResetCommand>(app::events::AppEvent::SOFT_RESET);
}

}  // namespace client
