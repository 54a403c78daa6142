#pragma once
#include "Vocabulary.h"
#include "rigwork/Context.h"

namespace client::config {

// The tables of everything that all builds share. Each feature has its rows in a function of its own, beside its
// classes; here they stand in the order in which they apply.
class AppConfig : public rigwork::IConfig {
public:
    AppConfig(Injector& injector, rigwork::EventCommandMap& commands, rigwork::MediatorMap& mediators)
        : _wiring{injector, commands, mediators} {}

    void configure() override;

private:
    Wiring _wiring;
};

}  // namespace client::config
