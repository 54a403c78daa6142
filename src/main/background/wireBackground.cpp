/*
 * Connects the background to the game's events. One animation model is shared by the boot
 * variables command, the soft reset and the mediator, which knows its view only as IBgUIBox.
 */
#include "Vocabulary.h"
#include "main/app/events/AppEvent.h"
#include "main/background/BGSoftResetCommand.h"
#include "main/background/BgAnimationProcessBootVarsCommand.h"
#include "main/background/BgUIBoxMediator.h"
#include "main/background/IBgUIBox.h"
#include "main/common/bootvars/BootvarsEvent.h"

namespace client {

using app::events::AppEvent;
using common::bootvars::BootvarsEvent;

void wireBackground(Wiring& w) {
    w.single<background::BgAnimationModel>();
    w.on<background::BgAnimationProcessBootVarsCommand>(BootvarsEvent::PROCESS);
    // This clears only the playing flag; the permission stays until boot variables are processed
    // again.
    w.on<background::BGSoftResetCommand>(AppEvent::SOFT_RESET);
    w.mediate<background::IBgUIBox, background::BgUIBoxMediator>();
}

}  // namespace client
