/*
 * Passes the injector and the two maps on to a wiring, which configure() then uses for its
 * registrations.
 */
#pragma once
#include "Vocabulary.h"
#include "rigwork/Context.h"

namespace client::config {

// What depends on the runtime.
class RtAppConfig : public rigwork::IConfig {
public:
    RtAppConfig(Injector& injector, rigwork::EventCommandMap& commands, rigwork::MediatorMap& mediators)
        : _wiring{injector, commands, mediators} {}

    void configure() override;

private:
    Wiring _wiring;
};

}  // namespace client::config
