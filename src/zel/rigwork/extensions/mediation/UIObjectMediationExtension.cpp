/*
 * Sets up the manager for layout objects in two stages: the singleton is mapped at once, but
 * fetched and started only after initialising. Its listeners are taken off the bus before the
 * context is destroyed.
 */
#include "zel/rigwork/extensions/mediation/UIObjectMediationExtension.h"

#include "zel/rigwork/extensions/mediation/UIObjectMediationManager.h"

namespace zel::rigwork::extensions::mediation {

void UIObjectMediationExtension::extend(::rigwork::Context& context) {
    context.injector().mapSingleton<UIObjectMediationManager>();
    context.afterInitializing([&context] {
        auto& manager = context.injector().getInstance<UIObjectMediationManager>();
        manager.beginListening();
        context.beforeDestroying([&manager] { manager.stopListening(); });
    });
}

}  // namespace zel::rigwork::extensions::mediation
