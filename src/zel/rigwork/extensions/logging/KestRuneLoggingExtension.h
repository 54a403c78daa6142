#pragma once
#include "rigwork/Context.h"

namespace zel::rigwork::extensions::logging {

// Connects the Log facade to the context: to the developer's console and to the text debugger, behind the filter. What
// was logged before follows at once.
class KestRuneLoggingExtension : public ::rigwork::IExtension {
public:
    void extend(::rigwork::Context& context) override;
};

}  // namespace zel::rigwork::extensions::logging
