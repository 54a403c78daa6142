/*
 * Maps the dialog manager as a singleton but fetches it only after the context has initialised.
 * The matching stop is registered right after listening begins, so it runs before the context is
 * destroyed.
 */
#include "zel/rigwork/extensions/mediation/DialogMediationExtension.h"

#include "zel/rigwork/extensions/mediation/DialogMediationManager.h"

namespace zel::rigwork::extensions::mediation {

void DialogMediationExtension::extend(::rigwork::Context& context) {
    context.injector().mapSingleton<DialogMediationManager>();
    context.afterInitializing([&context] {
        auto& manager = context.injector().getInstance<DialogMediationManager>();
        manager.beginListening();
        context.beforeDestroying([&manager] { manager.stopListening(); });
    });
}

}  // namespace zel::rigwork::extensions::mediation
