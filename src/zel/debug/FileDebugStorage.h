#pragma once
#include <cstdio>
#include <functional>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "base/Object.h"
#include "platform/files/Files.h"
#include "zel/debug/IStorageDebugger.h"

namespace rigwork {
class EventDispatcher;
}
namespace zel::ui::dialog {
class DialogEvent;
class DisplayDialog;
}  // namespace zel::ui::dialog

namespace zel::debug {

// Keeps the log of each run in a file of its own, named after the time of its start ("1700000000000.kes"), every byte
// scrambled. A line is with the system once appendText() returns, so it survives a crash of the program. A folder that
// can't be written, or a full disk, costs log lines and nothing else.
//
// Old files go when the storage is made. The current one loses its middle when it has grown too large; that is looked
// up now and then, when a dialog opens.
class FileDebugStorage : public base::Object, public IStorageDebugger {
public:
    using Path = platform::files::Path;

    // `serverTime` tells seconds. Dialogs that `isExcluded` open at moments that must not be disturbed.
    FileDebugStorage(Path logPath, std::function<double()> serverTime, ::rigwork::EventDispatcher& eventBus,
                     std::function<bool(const ui::dialog::DisplayDialog&)> isExcluded);

    void appendText(std::string_view bytes) override;
    std::string getCurrentLog(std::uint64_t maxBytes = 0) override;
    std::vector<std::string> getLogList(std::size_t maxCount = 6, std::int64_t maxSize = -1) override;
    void writeBackgendLogForDebug() override;
    void setVars(const base::Value& vars) override;

protected:
    void setUp() override;

private:
    struct Limits {
        std::uint64_t maxCurrentLogSize = 40 << 20;
        std::uint64_t sessionStartLogSize = 2 << 20;
        std::uint64_t sessionEndLogSize = 2 << 20;
        std::uint64_t logCheckTimePeriod = 300;
        std::uint64_t maxSendLogSize = 10 << 20;
    };
    struct CloseFile {
        void operator()(std::FILE* file) const { std::fclose(file); }
    };

    std::vector<Path> listLogs() const;  // the newest first
    void cleanUp();
    void open();
    void dialogOpenedH(const ui::dialog::DialogEvent& event);
    void truncateCurrentLog();

    Path _logPath;
    Path _current;
    std::unique_ptr<std::FILE, CloseFile> _file;
    std::string _scrambled;
    std::function<double()> _serverTime;
    ::rigwork::EventDispatcher& _eventBus;
    std::function<bool(const ui::dialog::DisplayDialog&)> _isExcluded;
    double _lastCheckTime = 0;
    Limits _limits;
};

}  // namespace zel::debug
