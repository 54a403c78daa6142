/*
 * Ties the two commands to their events and has them share a single model, through which one hands
 * the page to the other.
 */
#include "Vocabulary.h"
#include "main/externalnews/ExternalNewsCommands.h"
#include "main/externalnews/ExternalNewsEvent.h"

namespace client {

void wireExternalNews(Wiring& w) {
    using namespace externalnews;
    w.single<ExternalNewsModel>();
    w.on<ExternalNewsProcessBootVarsCommand>(common::bootvars::BootvarsEvent::PROCESS);
    w.on<ExternalNewsShowOnStartupCommand>(ExternalNewsEvent::SHOW_EXTERNAL_NEWS_DIALOG);
}

}  // namespace client
