#pragma once
#include "zel/rigwork/extensions/commandmap/LoggingCommandExecutor.h"

namespace zel::rigwork::extensions::commandmap {

// Gives each command map an executor that logs.
class LoggingCommandExecutorFactory : public ::rigwork::ICommandExecutorFactory {
public:
    std::unique_ptr<::rigwork::ICommandExecutor> produce(::rigwork::Injector& injector) override {
        return std::make_unique<LoggingCommandExecutor>(injector);
    }
};

}  // namespace zel::rigwork::extensions::commandmap
