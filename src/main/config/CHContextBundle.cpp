/*
 * Adds the application's extensions to a context in one chain of calls, each install returning the
 * object on which the next is called.
 */
#include "main/config/CHContextBundle.h"

#include "zel/rigwork/extensions/commandmap/CommandMapLoggingExtension.h"
#include "zel/rigwork/extensions/eventdispatching/LoggingEventDispatcherExtension.h"
#include "zel/rigwork/extensions/logging/KestRuneLoggingExtension.h"
#include "zel/rigwork/extensions/mediation/DialogMediationExtension.h"
#include "zel/rigwork/extensions/mediation/UIObjectMediationExtension.h"
#include "zel/rigwork/extensions/nativecommandmap/NativeEventCommandMapExtension.h"
#include "zel/rigwork/extensions/stage/StageMappingExtension.h"

namespace client::config {

using namespace zel::rigwork::extensions;

// The lines of the chain run from top to bottom, so a line's place is its order of installation.
// An extension that needs another one has to stand below it.
void CHContextBundle::extend(Context& context) {
    context.install<eventdispatching::LoggingEventDispatcherExtension>()
        .install<mediation::DialogMediationExtension>()
        .install<mediation::UIObjectMediationExtension>()
        .install<logging::KestRuneLoggingExtension>()
        .install<stage::StageMappingExtension>()
        .install<commandmap::CommandMapLoggingExtension>()
        .install<nativecommandmap::NativeEventCommandMapExtension>();
}

}  // namespace client::config
