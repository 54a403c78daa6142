/*
 * Registers the theme settings as one object for its users.
 */
#include "Vocabulary.h"
#include "theme/settings/ThemeSettings.h"

namespace client {

void wireSharedServices(Wiring& w) {
    w.single<theme::settings::ThemeSettings>();
}

}  // namespace client
