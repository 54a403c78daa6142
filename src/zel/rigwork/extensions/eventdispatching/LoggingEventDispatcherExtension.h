#pragma once
#include "rigwork/Context.h"

namespace zel::rigwork::extensions::eventdispatching {

// Makes a logging bus the context's event dispatcher. It comes before whatever asks for the event dispatcher.
class LoggingEventDispatcherExtension : public ::rigwork::IExtension {
public:
    void extend(::rigwork::Context& context) override;
};

}  // namespace zel::rigwork::extensions::eventdispatching
