#pragma once
#include <curl/curl.h>

#include <functional>
#include <memory>
#include <mutex>
#include <thread>
#include <unordered_map>
#include <vector>

namespace platform::net {

// The one thread that waits for the network, behind HttpStream and Socket: libcurl's transfers, and connections that
// stand. What it runs carries plain data and hands over to the game through the loop.
class NetworkThread {
public:
    // A transfer of libcurl, set up by whoever makes it, and the thread's alone from start() on.
    class Transfer {
    public:
        Transfer();
        Transfer(const Transfer&) = delete;
        Transfer& operator=(const Transfer&) = delete;
        virtual ~Transfer();

        virtual void ended(CURLcode result) = 0;

    protected:
        void set(CURLoption option, const auto& value) { curl_easy_setopt(_easy, option, value); }

        CURL* const _easy;

    private:
        friend class NetworkThread;
    };

    // A connection that sends and receives by itself.
    class Connection {
    public:
        virtual ~Connection() = default;
        // Moves what can be moved. Answers what to wait for (CURL_WAIT_POLLIN, CURL_WAIT_POLLOUT), or GONE.
        static constexpr short GONE = -1;
        virtual short pump() = 0;

        virtual curl_socket_t handle() const = 0;
    };

    static NetworkThread& get();

    // From any thread.
    void start(std::shared_ptr<Transfer> transfer);
    void stop(std::shared_ptr<Transfer> transfer);    // it does not end any more, unless it just has
    void resume(std::shared_ptr<Transfer> transfer);  // one that its writing function had paused
    void run(std::function<void()> task);
    void wake() { curl_multi_wakeup(_multi); }

    // From this thread.
    void watch(std::shared_ptr<Connection> connection) { _connections.push_back(std::move(connection)); }

private:
    NetworkThread();
    ~NetworkThread();

    void work();
    void endTransfers();

    CURLM* const _multi;
    std::unordered_map<CURL*, std::shared_ptr<Transfer>> _transfers;
    std::vector<std::shared_ptr<Connection>> _connections;
    bool _ending = false;

    std::mutex _lock;  // of the tasks
    std::vector<std::function<void()>> _tasks;

    std::thread _thread;  // last: it uses all of the above
};

}  // namespace platform::net
