/*
 * Maps the executor factory interface to one shared logging factory, so that whoever asks the
 * injector for the interface gets that one.
 */
#include "zel/rigwork/extensions/commandmap/CommandMapLoggingExtension.h"

#include "zel/rigwork/extensions/commandmap/LoggingCommandExecutorFactory.h"

namespace zel::rigwork::extensions::commandmap {

void CommandMapLoggingExtension::extend(::rigwork::Context& context) {
    context.injector().mapSingleton<::rigwork::ICommandExecutorFactory, LoggingCommandExecutorFactory>();
}

}  // namespace zel::rigwork::extensions::commandmap
