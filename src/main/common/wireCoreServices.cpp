#include "main/app/settings/AppSettings.h"
#include "main/common/time/TimeManager.h"
#include "rigwork/Wiring.h"
#include "zel/tick/TickProvider.h"

namespace client {

void wireCoreServices(rigwork::Wiring& w) {
    w.single<zel::tick::TickProvider>();
    w.single<app::settings::AppSettings>();
    w.single<common::time::TimeManager>();
}

}  // namespace client
