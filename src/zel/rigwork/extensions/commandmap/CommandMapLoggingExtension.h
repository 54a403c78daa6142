#pragma once
#include "rigwork/Context.h"

namespace zel::rigwork::extensions::commandmap {

// Lets every command map of the context log what it runs.
class CommandMapLoggingExtension : public ::rigwork::IExtension {
public:
    void extend(::rigwork::Context& context) override;
};

}  // namespace zel::rigwork::extensions::commandmap
