#pragma once
#include "Vocabulary.h"
#include "rigwork/Context.h"

namespace theme::config {

// What this product looks and sounds like. It runs last, so its bindings win.
class VQAppConfig : public rigwork::IConfig {
public:
    explicit VQAppConfig(Injector& injector) : _injector(injector) {}

    void configure() override;

private:
    Injector& _injector;
};

}  // namespace theme::config
