#include "main/config/AppConfig.h"

namespace client {

void wireSharedServices(rigwork::Wiring& w);
void wireStyleSheets(rigwork::Wiring& w);
void wireServerAndSound(rigwork::Wiring& w);
void wireBackground(rigwork::Wiring& w);
void wireAppStart(rigwork::Wiring& w);
void wireCoreServices(rigwork::Wiring& w);
void wireAppLifecycle(rigwork::Wiring& w);
void wireLiveObjects(rigwork::Wiring& w);

namespace config {

void AppConfig::configure() {
    wireSharedServices(_wiring);
    wireStyleSheets(_wiring);
    wireServerAndSound(_wiring);
    wireBackground(_wiring);
    wireAppStart(_wiring);
    wireCoreServices(_wiring);
    wireAppLifecycle(_wiring);
    wireLiveObjects(_wiring);
}

}  // namespace config
}  // namespace client
