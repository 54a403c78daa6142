#pragma once
#include "Vocabulary.h"
#include "rigwork/Context.h"

namespace client::config {

// What depends on the device's platform.
class AndroidAppConfig : public rigwork::IConfig {
public:
    AndroidAppConfig(Injector& injector, rigwork::EventCommandMap& commands, rigwork::MediatorMap& mediators)
        : _wiring{injector, commands, mediators} {}

    void configure() override;

private:
    Wiring _wiring;
};

}  // namespace client::config
