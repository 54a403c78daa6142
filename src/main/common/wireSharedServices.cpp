#include "rigwork/Wiring.h"
#include "theme/settings/ThemeSettings.h"

namespace client {

void wireSharedServices(rigwork::Wiring& w) {
    w.single<theme::settings::ThemeSettings>();
}

}  // namespace client
