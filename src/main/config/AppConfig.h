#pragma once
#include "rigwork/Context.h"
#include "rigwork/Wiring.h"

namespace client::config {

// The tables of everything that all builds share. Each feature has its rows in a function of its own, beside its
// classes; here they stand in the order in which they apply.
class AppConfig : public rigwork::IConfig {
public:
    AppConfig(rigwork::Injector& injector, rigwork::EventCommandMap& commands, rigwork::MediatorMap& mediators)
        : _wiring{injector, commands, mediators} {}

    void configure() override;

private:
    rigwork::Wiring _wiring;
};

}  // namespace client::config
