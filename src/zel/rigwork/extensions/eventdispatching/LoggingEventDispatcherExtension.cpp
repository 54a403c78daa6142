/*
 * Maps one shared dispatcher under two keys, its own class and the general event dispatcher, so
 * whoever mutes it acts on the bus others dispatch on.
 */
#include "zel/rigwork/extensions/eventdispatching/LoggingEventDispatcherExtension.h"

#include "zel/rigwork/extensions/eventdispatching/LoggingEventDispatcher.h"

namespace zel::rigwork::extensions::eventdispatching {

void LoggingEventDispatcherExtension::extend(::rigwork::Context& context) {
    const auto dispatcher = base::create<LoggingEventDispatcher>();
    context.injector().mapValue(dispatcher);
    context.injector().mapValue<::rigwork::EventDispatcher>(dispatcher);
}

}  // namespace zel::rigwork::extensions::eventdispatching
