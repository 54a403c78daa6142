#pragma once
#include <cstddef>
#include <cstdint>
#include <functional>
#include <memory>
#include <optional>
#include <string>
#include <string_view>
#include <utility>
#include <vector>

#include "platform/net/Failure.h"

namespace platform::net {

using Headers = std::vector<std::pair<std::string, std::string>>;

struct HttpCall {
    std::string url;
    Headers headers;
    std::optional<std::string> body;  // makes it a POST, of a form unless the headers name another content type
    std::string method;               // in place of GET or POST
    // Read once it has completed: everything waits, up to HttpStream::MAX_REPLY. A stream that is read as it arrives
    // holds MAX_WAITING bytes at most, and lets the server wait meanwhile.
    bool whole = false;
};

struct HttpStatus {
    int code = 0;
    std::string url;  // after redirections
    Headers headers;
    std::int64_t length = -1;  // of the body, -1 if the server did not say

    bool isSuccess() const { return code >= 200 && code < 300; }
    Failure asFailure() const;
    std::string_view header(std::string_view name) const;  // in any letter case; empty if there is none
};

// One HTTP or HTTPS transfer, or the reading of a local file by its URL. It starts at once; what happens is told on the
// game's thread, through the handlers, and no handler is called any more once the stream has gone, which may happen
// inside one. Any status completes a transfer, also 404; a server whose certificate does not hold fails it.
class HttpStream {
public:
    static constexpr std::size_t MAX_WAITING = std::size_t{1} << 18;
    static constexpr std::size_t MAX_REPLY = std::size_t{64} << 20;

    struct Handlers {
        std::function<void(const HttpStatus&)> status;                          // not for local files
        std::function<void(std::int64_t loaded, std::int64_t total)> progress;  // total: -1 if unknown
        std::function<void()> completed;  // all has arrived; some may still wait to be read
        std::function<void(const Failure&)> failed;
    };

    HttpStream(HttpCall call, Handlers handlers);
    HttpStream(const HttpStream&) = delete;
    HttpStream& operator=(const HttpStream&) = delete;
    ~HttpStream();

    // Nothing before the status was told, without which nobody knows what the bytes are part of.
    std::size_t available() const;
    std::string read(std::size_t most = std::string::npos);

private:
    struct Transfer;
    struct Listener;

    std::shared_ptr<Listener> _listener;
};

}  // namespace platform::net
