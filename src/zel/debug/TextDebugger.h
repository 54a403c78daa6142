#pragma once
#include <cstdint>
#include <memory>
#include <string>
#include <string_view>
#include <typeinfo>
#include <vector>

#include "zel/debug/Debugger.h"

namespace zel::debug {

class IStorageDebugger;
class RemoteDebugger;

// The debugger that writes log lines:
//
//     2[1700000000000] main::AppMain: machine opened|0|["id",5]|
//
// Every line goes to the desktop debugger, when there is one, and to the session's log; until that is there, lines wait
// for it.
class TextDebugger : public Debugger {
public:
    // `channel` is the class that logs. Group 0 is none.
    void log(const std::type_info& channel, std::string_view message, std::uint32_t group = 0);
    void logExtra(const std::type_info& channel, std::string_view message, const base::Value& extras,
                  std::uint32_t group = 0);
    void logMeta(std::string_view metaTag, const base::Value& metaData);

    // A number that marks several lines as one group.
    std::uint32_t createLogGroup() { return _nextGroup++; }

    void setStorageDebugger(std::shared_ptr<IStorageDebugger> storageDebugger);
    void setRemoteDebugger(std::shared_ptr<RemoteDebugger> remoteDebugger);

protected:
    void logCommand(std::string_view commandString) override;

private:
    void begin(int kind, std::string_view channel, std::string_view message);
    void add(std::string_view field);
    void finish();

    std::string _line;
    std::vector<std::string> _pending;
    std::shared_ptr<IStorageDebugger> _storage;
    std::shared_ptr<RemoteDebugger> _remote;
    std::uint32_t _nextGroup = 1;
};

}  // namespace zel::debug
