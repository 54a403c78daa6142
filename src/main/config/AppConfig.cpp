#include "main/config/AppConfig.h"

namespace client {

void wireSharedServices(Wiring& w);
void wireStyleSheets(Wiring& w);
void wireServerAndSound(Wiring& w);
void wireBackground(Wiring& w);
void wireAppStart(Wiring& w);
void wireCoreServices(Wiring& w);
void wireAppLifecycle(Wiring& w);
void wireLiveObjects(Wiring& w);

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
