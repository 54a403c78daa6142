/*
 * Maps the application and the command map as singletons, so the map listens to the same
 * application that others get from the injector.
 */
#include "zel/rigwork/extensions/nativecommandmap/NativeEventCommandMapExtension.h"

#include "zel/rigwork/extensions/nativecommandmap/NativeEventCommandMap.h"

namespace zel::rigwork::extensions::nativecommandmap {

void NativeEventCommandMapExtension::extend(::rigwork::Context& context) {
    context.injector().mapSingleton<NativeApplication>();
    context.injector().mapSingleton<INativeEventCommandMap, NativeEventCommandMap>();
}

}  // namespace zel::rigwork::extensions::nativecommandmap
