#pragma once
#include "zel/rigwork/extensions/nativecommandmap/INativeEventCommandMap.h"
#include "zel/rigwork/extensions/nativecommandmap/NativeApplication.h"

namespace zel::rigwork::extensions::nativecommandmap {

// Which commands answer the device's own events, such as its keys. They run inside the device's call, so they can keep
// it from its own answer.
class NativeEventCommandMap : public INativeEventCommandMap {
public:
    NativeEventCommandMap(::rigwork::Injector& injector, NativeApplication& application)
        : INativeEventCommandMap(injector, application) {}
};

}  // namespace zel::rigwork::extensions::nativecommandmap
