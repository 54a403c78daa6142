#pragma once
#include <cstdint>
#include <memory>
#include <string>

#include "platform/Loop.h"
#include "platform/net/HttpStream.h"
#include "zel/cache/loader/CacheLoader.h"

namespace zel::cache::loader {

// The transfer over HTTP that the downloading loaders share. It ends one that has gone silent, tries again, and goes on
// where it stopped when the server can do that; what comes is taken in small steps.
class StreamCacheLoader : public CacheLoader {
public:
    void load() override;
    void pause() override;
    void unpause() override;
    void retryNow() override;
    double getProgress() const override;

    signals::Signal<> signalRetryFail;  // the retries are used up; signalError follows

protected:
    static constexpr std::size_t MAX_WRITE = 204'800;              // bytes taken in one step
    static constexpr std::size_t MAX_SIZE = std::size_t{1} << 29;  // of a file that is collected in memory

    static constexpr auto RETRY_AFTER_ERROR = 5s;

    // A step comes with every report of the transfer, and after each `pace`.
    StreamCacheLoader(std::string url, unsigned maxFails, platform::Milliseconds pace);

    // For the kinds of loader.
    virtual void restart() = 0;  // the file comes from its first byte on: forget what was taken
    virtual void process() = 0;  // one step
    virtual void ended() = 0;    // all of the file was taken
    virtual void handleBadResponse(const platform::net::HttpStatus& status);
    virtual void handleLoadError(const platform::net::Failure& failure);
    virtual void doRetry();  // the delay of a retry has passed

    void cancel() override;
    void tryAnew() override;
    void giveUp(std::string_view code);
    void killLoader();  // keeps what is needed to go on
    void retry(platform::Milliseconds delay);
    void failRetries();
    void startOver();  // from the first byte, when it loads next

    std::size_t available() const { return _stream ? _stream->available() : 0; }
    bool hasArrived() const { return _hasArrived; }  // nothing will come beside what is available
    std::string take(std::size_t most);
    void collect(std::string& buffer);  // one step into memory

    std::int64_t processed() const { return _processed; }
    unsigned maxFails() const { return _maxFails; }
    unsigned fails() const { return _fails; }
    void addFail() { ++_fails; }

private:
    void statusH(const platform::net::HttpStatus& status);
    void progressH(std::int64_t total);
    void completeH();
    void failedH(const platform::net::Failure& failure);
    void timeoutH();
    void noteInterruptions(int count);
    void step();

    const unsigned _maxFails;
    const platform::Milliseconds _pace;
    unsigned _fails = 0;
    int _interruptions = 0;     // since something has come
    std::int64_t _length = -1;  // of the whole file, once a server has told
    std::int64_t _processed = 0;
    bool _supportsResume = false;
    std::string _version;      // the server's name for the very content that it sends, if it has any
    bool _hasArrived = false;  // the transfer has ended; some may still wait to be taken
    bool _isWhole = false;
    bool _isCancelled = false;

    std::unique_ptr<platform::net::HttpStream> _stream;
    platform::Timer _timeoutTimer;
    platform::Timer _processTimer;
    platform::Timer _retryTimer;
};

}  // namespace zel::cache::loader
