#pragma once
#include "rigwork/Context.h"

namespace zel::rigwork::extensions::nativecommandmap {

class NativeEventCommandMapExtension : public ::rigwork::IExtension {
public:
    void extend(::rigwork::Context& context) override;
};

}  // namespace zel::rigwork::extensions::nativecommandmap
