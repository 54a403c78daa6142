#pragma once
#include "rigwork/Context.h"

namespace zel::rigwork::extensions::stage {

// Lets everything that the injector builds take the native stage, once the context has initialised.
class StageMappingExtension : public ::rigwork::IExtension {
public:
    void extend(::rigwork::Context& context) override;
};

}  // namespace zel::rigwork::extensions::stage
