#pragma once
#include "main/net/ServerRequest.h"

namespace client::net {

class LogChunkRequest;

// A report to the game's makers. This request announces it; once the server has given it an id, the logs follow in
// compressed chunks, one after another. Add the report's own form variables, then hand it to the server manager.
class LogRequest : public ServerRequest {
public:
    static constexpr const char* ERROR_TYPE = "MSG_MOBILE_ERR";
    static constexpr const char* REPORT_TYPE = "MSG_MOBILE_REPORT";
    static constexpr std::size_t FINE_CHUNK_SIZE = 51'200;  // bytes: so that a progress bar moves early
    static constexpr std::size_t COARSE_CHUNK_SIZE = 512'000;

    // A report with all the logs of the device, monitored, and with these form variables; it has yet to be run.
    static std::shared_ptr<LogRequest> report(std::string dbg, const Value& variables);

    // With `monitorFirstLog` somebody watches the first log go out.
    LogRequest(std::vector<std::string> logDataList, ServerManager& serverManager, std::string type, std::string dbg,
               bool monitorFirstLog = false, bool splitLog = true);

    double getFirstLogProgress() const;  // 0 to 1
    bool outlivesLogin() const override { return true; }

    Signal<LogRequest&> signalFirstLogProgress;
    Signal<LogRequest&> signalFirstLogComplete;

protected:
    void setUp() override;

private:
    using Chunks = std::vector<std::shared_ptr<LogChunkRequest>>;

    void announcedH();
    void cutLog(std::string_view log, bool isMonitored, Chunks& chunks);
    void chunkSentH();
    void tellProgress();

    std::vector<std::string> _logDataList;
    ServerManager& _serverManager;
    const std::string _type;
    const std::string _dbg;
    const bool _monitorFirstLog;
    const bool _splitLog;
    std::optional<int> _firstLogChunkCount;  // once the report is announced
    int _firstLogChunkCompleteCount = 0;
};

}  // namespace client::net
