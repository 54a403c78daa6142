/*
 * Runs a transfer on the network's thread and tells the game's thread how it goes. libcurl's
 * callbacks gather status and body in Transfer under its lock, and tell() posts a delivery to the
 * loop. There deliver() copies the state and calls the handlers with the lock released. read()
 * empties the buffer and resumes a transfer that had paused because it was full. Listener owns
 * Transfer, which points back only weakly, so that neither keeps the other alive.
 */
#include "platform/net/HttpStream.h"

#include <algorithm>
#include <mutex>

#include "base/Error.h"
#include "base/Text.h"
#include "platform/Loop.h"
#include "platform/net/NetworkThread.h"

namespace platform::net {

Failure HttpStatus::asFailure() const {
    return {base::Error::STREAM, "HTTP status " + std::to_string(code)};
}

// The first match wins where a name occurs twice. The view points into `headers` and lasts no
// longer than they do.
std::string_view HttpStatus::header(std::string_view name) const {
    const std::string wanted = base::text::toLower(name);
    const auto found = std::find_if(headers.begin(), headers.end(),
                                    [&](const auto& header) { return base::text::toLower(header.first) == wanted; });
    return found == headers.end() ? std::string_view{} : found->second;
}

// What the two threads share.
struct HttpStream::Transfer : NetworkThread::Transfer {
    Transfer(HttpCall asked, std::weak_ptr<Listener> told) : call(std::move(asked)), listener(std::move(told)) {
        set(CURLOPT_URL, base::text::replaceAll(call.url, " ", "%20").c_str());
        // A proxy that the environment names is for the world outside: it would look for our server on itself.
        if (call.url.starts_with("http://127.0.0.1")) set(CURLOPT_PROXY, "");
        set(CURLOPT_PROTOCOLS_STR, "http,https,file");
        set(CURLOPT_REDIR_PROTOCOLS_STR, "http,https");
        set(CURLOPT_FOLLOWLOCATION, 1L);
        set(CURLOPT_MAXREDIRS, 10L);
        set(CURLOPT_CONNECTTIMEOUT, 30L);
        set(CURLOPT_LOW_SPEED_LIMIT, 1L);  // a server that has gone silent for a minute won't speak again
        set(CURLOPT_LOW_SPEED_TIME, 60L);
        set(CURLOPT_ERRORBUFFER, errorText);
        set(CURLOPT_WRITEFUNCTION, &Transfer::bodyH);
        set(CURLOPT_WRITEDATA, this);
        set(CURLOPT_HEADERFUNCTION, &Transfer::headerH);
        set(CURLOPT_HEADERDATA, this);
        if (call.whole) set(CURLOPT_ACCEPT_ENCODING, "");  // whatever libcurl can unpack
        // libcurl keeps a pointer to these bytes and makes no copy, so `call` has to stay
        // unchanged as long as the transfer. The size is given because a body may contain zero
        // bytes.
        if (call.body) {
            set(CURLOPT_POSTFIELDSIZE_LARGE, static_cast<curl_off_t>(call.body->size()));
            set(CURLOPT_POSTFIELDS, call.body->data());
            addHeader("Expect:");  // don't ask first whether a long body is welcome
        }
        if (!call.method.empty()) set(CURLOPT_CUSTOMREQUEST, call.method.c_str());
        for (const auto& [name, value] : call.headers) addHeader(name + ": " + value);
        set(CURLOPT_HTTPHEADER, sent);
    }
    ~Transfer() override { curl_slist_free_all(sent); }

    bool isLocal() const { return call.url.starts_with("file:"); }

    void addHeader(std::string line) {
        // A line break within a value would start another header: "a\r\nB: c" becomes "aB: c". A
        // zero would cut the line short in c_str().
        std::erase_if(line, [](char c) { return c == '\r' || c == '\n' || c == '\0'; });
        sent = curl_slist_append(sent, line.c_str());
    }

    static std::size_t headerH(const char* data, std::size_t, std::size_t size, Transfer* transfer) {
        const std::string_view line = base::text::trim({data, size});
        // True only after an empty line. The first line of the next answer, after a redirection,
        // makes it false again.
        transfer->hasHead = line.empty();
        if (line.starts_with("HTTP/")) {
            transfer->arriving.clear();  // an earlier answer was a redirection
        } else if (const auto colon = line.find(':'); colon != std::string_view::npos) {
            transfer->arriving.emplace_back(line.substr(0, colon), base::text::trim(line.substr(colon + 1)));
        }
        // Any other number would make libcurl fail the transfer.
        return size;
    }

    static std::size_t bodyH(const char* data, std::size_t, std::size_t size, Transfer* transfer) {
        return transfer->take({data, size});
    }

    std::size_t take(std::string_view data) {
        const std::lock_guard guard(lock);
        // Taking 0 of a piece that has bytes makes libcurl give up with a write error, which
        // ended() then reports as a failure.
        if (call.whole && waiting.size() + data.size() > MAX_REPLY) return 0;
        const bool canPause = !isLocal();  // libcurl reads a local file in one go
        // Looked at before the piece is added, so the last one may pass the limit: with 262143
        // bytes waiting, a piece of 16384 still goes in.
        if (!call.whole && canPause && waiting.size() >= MAX_WAITING) {
            paused = true;
            // libcurl keeps this piece and offers it again after resume(), so nothing of it may be
            // stored or counted here.
            return CURL_WRITEFUNC_PAUSE;
        }
        // Before the bytes are counted, so that the delivery which tells of the first of them has
        // the status too.
        noteStatus();
        waiting += data;
        loaded += static_cast<std::int64_t>(data.size());
        progressed = true;
        tell();
        return data.size();
    }

    void ended(CURLcode result) override {
        const std::lock_guard guard(lock);
        // libcurl takes an answer that breaks off within its head for a whole one, with an empty body.
        const bool isHeadless = !statusNoted && !hasHead && !isLocal();
        if (isHeadless && result == CURLE_OK) result = CURLE_PARTIAL_FILE;
        // An answer without a body, such as a 204, never came through take(); its status is noted
        // here.
        if (!isHeadless) noteStatus();
        finished = true;
        if (result != CURLE_OK) {
            const bool forbidden = result == CURLE_UNSUPPORTED_PROTOCOL || result == CURLE_URL_MALFORMAT;
            const bool certificate = result == CURLE_PEER_FAILED_VERIFICATION || result == CURLE_SSL_ISSUER_ERROR ||
                                     result == CURLE_SSL_INVALIDCERTSTATUS;
            // The buffer holds libcurl's detailed message, but may be empty; then the code's
            // general text serves.
            const std::string text = errorText[0] ? errorText : curl_easy_strerror(result);
            failure = {forbidden || certificate ? base::Error::SECURITY : base::Error::STREAM, text, certificate};
        }
        tell();
    }

    // The last answer's status, once its body or its end has come.
    void noteStatus() {
        if (statusNoted) return;
        statusNoted = true;
        long code = 0;
        curl_easy_getinfo(_easy, CURLINFO_RESPONSE_CODE, &code);
        curl_off_t announced = -1;
        curl_easy_getinfo(_easy, CURLINFO_CONTENT_LENGTH_DOWNLOAD_T, &announced);
        total = announced;
        // Local files have no status code. Their length has been kept in `total` all the same, for
        // the progress handler.
        if (code == 0) return;
        const char* url = nullptr;
        curl_easy_getinfo(_easy, CURLINFO_EFFECTIVE_URL, &url);
        status = HttpStatus{static_cast<int>(code), url ? url : call.url, std::move(arriving), total};
    }

    // One call to the game for all that arrives until it has been heard.
    void tell() {
        // Three pieces that arrive before the loop gets round to it make one delivery. deliver()
        // clears the flag under the lock, so that whatever comes later posts again.
        if (std::exchange(told, true)) return;
        Loop::post([to = listener] { deliver(to); });
    }
    static void deliver(const std::weak_ptr<Listener>& to);

    const HttpCall call;
    const std::weak_ptr<Listener> listener;  // never locked on the network's thread: it must not end there
    curl_slist* sent = nullptr;
    char errorText[CURL_ERROR_SIZE] = {};
    Headers arriving;
    bool hasHead = false;  // up to its empty line
    bool statusNoted = false;

    std::mutex lock;  // of what follows
    std::string waiting;
    std::optional<HttpStatus> status;
    std::int64_t loaded = 0;
    std::int64_t total = -1;
    bool progressed = false;
    bool finished = false;
    bool paused = false;
    bool told = false;
    std::optional<Failure> failure;
};

// What belongs to the game's thread. It outlives a stream that ends in its own handler.
struct HttpStream::Listener {
    Handlers handlers;
    std::shared_ptr<Transfer> transfer;
    // Used on the game's thread only, like `ended`, and therefore without the lock.
    bool isReadable = false;
    bool ended = false;

    void call(const auto& handler, const auto&... arguments) const {
        // Asked before each handler, since the one before may have destroyed the stream.
        if (!ended && handler) handler(arguments...);
    }
};

void HttpStream::Transfer::deliver(const std::weak_ptr<Listener>& to) {
    // Holds the Listener, and through it the Transfer, until the last handler has returned, even
    // if one of them destroys the stream.
    const auto listener = to.lock();
    if (!listener || listener->ended) return;
    Transfer& transfer = *listener->transfer;
    std::unique_lock guard(transfer.lock);
    transfer.told = false;
    const auto status = std::exchange(transfer.status, {});
    const bool progressed = std::exchange(transfer.progressed, false);
    const std::int64_t loaded = transfer.loaded;
    const std::int64_t total = transfer.total;
    const bool finished = transfer.finished;
    const auto failure = transfer.failure;
    // Handlers may call read() or available(), which take this same lock; holding it on would
    // block the thread for good.
    guard.unlock();

    if (status) listener->call(listener->handlers.status, *status);
    // Only after the status handler: within it available() still answers 0.
    listener->isReadable = true;
    if (progressed) listener->call(listener->handlers.progress, loaded, total);
    if (finished && failure) listener->call(listener->handlers.failed, *failure);
    if (finished && !failure) listener->call(listener->handlers.completed);
}

HttpStream::HttpStream(HttpCall call, Handlers handlers)
    : _listener(std::make_shared<Listener>(Listener{std::move(handlers)})) {
    // Made second, as it needs a weak pointer to a Listener that already exists.
    _listener->transfer = std::make_shared<Transfer>(std::move(call), _listener);
    NetworkThread::get().start(_listener->transfer);
}

HttpStream::~HttpStream() {
    // Deliveries that are already posted find this flag and call nothing. stop() merely queues its
    // task, which holds the Transfer until it has run.
    _listener->ended = true;
    NetworkThread::get().stop(_listener->transfer);
}

std::size_t HttpStream::available() const {
    if (!_listener->isReadable) return 0;
    const std::lock_guard guard(_listener->transfer->lock);
    return _listener->transfer->waiting.size();
}

std::string HttpStream::read(std::size_t most) {
    if (!_listener->isReadable) return {};
    const auto& transfer = _listener->transfer;
    const std::lock_guard guard(transfer->lock);
    std::string taken;
    if (most >= transfer->waiting.size()) {
        taken.swap(transfer->waiting);
    } else {
        taken = transfer->waiting.substr(0, most);
        transfer->waiting.erase(0, most);
    }
    // The counterpart of the test in take(), which pauses at 262144 bytes: reading a single one of
    // them is enough to go on. Clearing the flag keeps the next read() from queuing a second
    // resume.
    if (transfer->paused && transfer->waiting.size() < MAX_WAITING) {
        transfer->paused = false;
        NetworkThread::get().resume(transfer);
    }
    return taken;
}

}  // namespace platform::net
