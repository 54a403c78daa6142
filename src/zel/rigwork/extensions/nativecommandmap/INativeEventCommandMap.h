#pragma once
#include "rigwork/EventCommandMap.h"

namespace zel::rigwork::extensions::nativecommandmap {

// A command map like the event bus's, under a key of its own.
class INativeEventCommandMap : public ::rigwork::EventCommandMap {
protected:
    using EventCommandMap::EventCommandMap;
};

}  // namespace zel::rigwork::extensions::nativecommandmap
