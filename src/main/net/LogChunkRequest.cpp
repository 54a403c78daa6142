/*
 * Sends one piece of a log, compressed as it first goes out, and on completion passes the next
 * piece to the server manager, so the chain moves one request at a time.
 */
#include "main/net/LogChunkRequest.h"

#include "main/net/ServerManager.h"
#include "platform/Zlib.h"

namespace client::net {

LogChunkRequest::LogChunkRequest(std::string url, std::string data, ServerManager& serverManager, bool monitored)
    : ServerRequest(std::move(url), /*ignoreResponse=*/false, /*ignoreError=*/!monitored),
      _data(std::move(data)),
      _serverManager(serverManager) {}

void LogChunkRequest::setUp() {
    signalComplete.addOnce(this, &LogChunkRequest::completeH);
}

void LogChunkRequest::execute(Seconds timeout) {
    // Taking the data out makes a second execute() send the body that is already compressed.
    if (const auto data = std::exchange(_data, std::nullopt)) {
        addGetVar("compressed", "1");
        setPostData(platform::zlib::compress(*data), "binary/octet-stream");
    }
    ServerRequest::execute(timeout);
}

void LogChunkRequest::completeH() {
    if (const auto next = std::exchange(_nextRequest, nullptr)) _serverManager.executeRequest(next);
}

}  // namespace client::net
