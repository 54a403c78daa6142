/*
 * Announces a report and then sends its logs in numbered chunks. The reply to the announcement
 * brings the id that the chunks carry, so the logs are cut only in announcedH(). That builds one
 * chain through all logs and starts its first chunk; each later one is started by the chunk before
 * it. Every finished chunk comes back to chunkSentH(), which drives the progress signals.
 */
#include "main/net/LogRequest.h"

#include "main/Core.h"
#include "main/app/settings/AppSettings.h"
#include "main/net/LogChunkRequest.h"
#include "main/net/ServerManager.h"
#include "platform/Device.h"
#include "zel/debug/IStorageDebugger.h"

namespace client::net {

namespace {

constexpr auto ANNOUNCE_RETRY = 30min;
constexpr std::size_t FINE_CHUNKS = 5;
constexpr std::size_t FIRST_CHUNK_PART = 2;  // the announcement is part 1

}  // namespace

std::shared_ptr<LogRequest> LogRequest::report(std::string dbg, const Value& variables) {
    auto request = create<LogRequest>(Core::storageDebugger->getLogList(), *Core::server, REPORT_TYPE, std::move(dbg),
                                      /*monitorFirstLog=*/true);
    request->appendPostObject(variables);
    return request;
}

LogRequest::LogRequest(std::vector<std::string> logDataList, ServerManager& serverManager, std::string type,
                       std::string dbg, bool monitorFirstLog, bool splitLog)
    : ServerRequest("remote/reportProblem.php", /*ignoreResponse=*/false, /*ignoreError=*/monitorFirstLog),
      _logDataList(std::move(logDataList)),
      _serverManager(serverManager),
      _type(std::move(type)),
      _dbg(std::move(dbg)),
      _monitorFirstLog(monitorFirstLog),
      _splitLog(splitLog) {}

void LogRequest::setUp() {
    appendPostObject(Value::object({{"type", _type},
                                    {"dbg", _dbg},
                                    {"os", platform::Device::operatingSystem()},
                                    {"dd", Core::deviceDescription},
                                    {"v", Core::settings->version},
                                    {"container", Core::container},
                                    {"part", 1}}));
    setRetries(-1, ANNOUNCE_RETRY);
    signalComplete.addOnce(this, &LogRequest::announcedH);
}

double LogRequest::getFirstLogProgress() const {
    if (!_firstLogChunkCount) return 0;
    // The announcement counts as one step. With 5 chunks the progress is 1/6 before the first has
    // arrived and 6/6 after the last. Chunks of later logs raise the same counter, so it needs the
    // upper limit.
    return std::min(1.0, (_firstLogChunkCompleteCount + 1.0) / (*_firstLogChunkCount + 1));
}

void LogRequest::announcedH() {
    Chunks chunks;
    for (const std::string& log : std::exchange(_logDataList, {})) {
        // The count is unset until the first log has been cut, even if that log was empty and gave
        // 0.
        const bool isFirst = !_firstLogChunkCount;
        cutLog(log, isFirst && _monitorFirstLog, chunks);
        if (isFirst) _firstLogChunkCount = static_cast<int>(chunks.size());
    }
    // Without any log the count becomes 0, and tellProgress() then reports completion at once, so
    // a listener does not wait in vain.
    _firstLogChunkCount = _firstLogChunkCount.value_or(0);
    if (!chunks.empty()) _serverManager.executeRequest(chunks.front());
    tellProgress();
}

void LogRequest::cutLog(std::string_view log, bool isMonitored, Chunks& chunks) {
    while (!log.empty()) {
        // A monitored log of 1,000,000 bytes gives five chunks of 51,200, then one of 512,000 and
        // one of 232,000: seven in all. Without splitting, the whole log is a single chunk.
        const bool isFine = isMonitored && chunks.size() < FINE_CHUNKS;
        const std::string_view bytes = _splitLog ? log.substr(0, isFine ? FINE_CHUNK_SIZE : COARSE_CHUNK_SIZE) : log;
        log.remove_prefix(bytes.size());

        const auto chunk = create<LogChunkRequest>(getUrl(), std::string(bytes), _serverManager, isMonitored);
        // `chunks` holds those of the earlier logs too, so the part numbers run on from log to
        // log, starting at 2.
        chunk->appendGetObject(Value::object({{"dbg_id", getJSONResponse()["dbg_id"]},
                                              {"part", FIRST_CHUNK_PART + chunks.size()},
                                              {"split_log", _splitLog ? 1 : 0},
                                              {"type", _type},
                                              {"dbg", _dbg}}));
        // The chunks that are still to go keep the report alive.
        chunk->signalComplete.addOnce(chunk.get(), [report = sharedFrom(this)] { report->chunkSentH(); });
        if (!chunks.empty()) chunks.back()->setNextRequest(chunk);
        chunks.push_back(chunk);
    }
}

void LogRequest::chunkSentH() {
    ++_firstLogChunkCompleteCount;
    tellProgress();
}

void LogRequest::tellProgress() {
    signalFirstLogProgress.dispatch(*this);
    // Equality holds for one value of the counter only: the chunks of later logs go past it and do
    // not signal completion again.
    if (_firstLogChunkCompleteCount == _firstLogChunkCount) signalFirstLogComplete.dispatch(*this);
}

}  // namespace client::net
