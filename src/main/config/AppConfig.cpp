#include "main/config/AppConfig.h"

namespace client {

void wireSharedServices(rigwork::Wiring& w);
void wireCoreServices(rigwork::Wiring& w);
void wireAppLifecycle(rigwork::Wiring& w);

namespace config {

void AppConfig::configure() {
    wireSharedServices(_wiring);
    wireCoreServices(_wiring);
    wireAppLifecycle(_wiring);
}

}  // namespace config
}  // namespace client
