#pragma once
#include "rigwork/Context.h"
#include "rigwork/Wiring.h"

namespace client::config {

// What depends on the device's platform.
class AndroidAppConfig : public rigwork::IConfig {
public:
    AndroidAppConfig(rigwork::Injector& injector, rigwork::EventCommandMap& commands, rigwork::MediatorMap& mediators)
        : _wiring{injector, commands, mediators} {}

    void configure() override;

private:
    rigwork::Wiring _wiring;
};

}  // namespace client::config
