#pragma once
#include "rigwork/Context.h"

namespace zel::rigwork::extensions::nativecommandmap {

// Lets a configuration map commands to the device's own events.
class NativeEventCommandMapExtension : public ::rigwork::IExtension {
public:
    void extend(::rigwork::Context& context) override;
};

}  // namespace zel::rigwork::extensions::nativecommandmap
