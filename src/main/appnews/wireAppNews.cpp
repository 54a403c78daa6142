/*
 * Registers one news model and binds two commands to their events: the boot variables fill the
 * model, and the start-up event, which has to come after them, shows it.
 */
#include "Vocabulary.h"
#include "main/appnews/AppNewEvent.h"
#include "main/appnews/AppNewsProcessBootVarsCommand.h"
#include "main/appnews/AppNewsShowOnStartupCommand.h"

namespace client {

void wireAppNews(Wiring& w) {
    using namespace appnews;
    w.single<AppNewsModel>();
    w.on<AppNewsProcessBootVarsCommand>(common::bootvars::BootvarsEvent::PROCESS);
    w.on<AppNewsShowOnStartupCommand>(AppNewEvent::SHOW_NEWS_ON_STARTUP);
}

}  // namespace client
