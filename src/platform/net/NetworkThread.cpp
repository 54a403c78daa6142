/*
 * Drives libcurl's transfers and the standing connections from one thread. Other threads only
 * queue tasks and wake it; work() runs these, so the list of transfers needs no lock. Each round
 * then moves the transfers, ends the finished ones, pumps the connections and waits for the next
 * event.
 */
#include "platform/net/NetworkThread.h"

#include <new>
#include <utility>

namespace platform::net {

NetworkThread::Transfer::Transfer() : _easy(curl_easy_init()) {
    if (!_easy) throw std::bad_alloc();
    set(CURLOPT_NOSIGNAL, 1L);
    set(CURLOPT_QUICK_EXIT, 1L);  // a transfer that is stopped does not wait for the look-up of its server's name
}

NetworkThread::Transfer::~Transfer() {
    curl_easy_cleanup(_easy);
}

NetworkThread& NetworkThread::get() {
    static NetworkThread thread;
    return thread;
}

NetworkThread::NetworkThread()
    : _multi((curl_global_init(CURL_GLOBAL_DEFAULT), curl_multi_init())), _thread([this] { work(); }) {}

NetworkThread::~NetworkThread() {
    // Set by a task, so that the flag stays with the thread and tasks queued earlier still run.
    run([this] { _ending = true; });
    _thread.join();
    for (const auto& [easy, transfer] : _transfers) curl_multi_remove_handle(_multi, easy);
    _transfers.clear();
    curl_multi_cleanup(_multi);
}

void NetworkThread::start(std::shared_ptr<Transfer> transfer) {
    run([this, transfer = std::move(transfer)] {
        _transfers.emplace(transfer->_easy, transfer);
        curl_multi_add_handle(_multi, transfer->_easy);
    });
}

void NetworkThread::stop(std::shared_ptr<Transfer> transfer) {
    run([this, transfer = std::move(transfer)] {
        // A transfer that has ended is no longer listed and was removed from libcurl then. The
        // task's own pointer keeps the handle valid after the erase.
        if (_transfers.erase(transfer->_easy) > 0) curl_multi_remove_handle(_multi, transfer->_easy);
    });
}

void NetworkThread::resume(std::shared_ptr<Transfer> transfer) {
    run([this, transfer = std::move(transfer)] {
        if (_transfers.contains(transfer->_easy)) curl_easy_pause(transfer->_easy, CURLPAUSE_CONT);
    });
}

void NetworkThread::run(std::function<void()> task) {
    {
        const std::lock_guard lock(_lock);
        _tasks.push_back(std::move(task));
    }
    wake();
}

void NetworkThread::work() {
    std::vector<std::function<void()>> tasks;
    std::vector<curl_waitfd> waiting;
    for (;;) {
        {
            const std::lock_guard lock(_lock);
            // Swapped out so that tasks run without the lock and may queue others, which wait for
            // the next round.
            tasks.swap(_tasks);
        }
        for (const auto& task : tasks) task();
        tasks.clear();
        if (_ending) return;

        int running = 0;
        curl_multi_perform(_multi, &running);
        endTransfers();

        waiting.clear();
        std::erase_if(_connections, [&](const auto& connection) {
            const short events = connection->pump();
            // With 0 a connection stays but is not waited for.
            if (events > 0) waiting.push_back({connection->handle(), events, 0});
            return events == Connection::GONE;
        });
        curl_multi_poll(_multi, waiting.data(), static_cast<unsigned>(waiting.size()), 60'000, nullptr);
    }
}

void NetworkThread::endTransfers() {
    int left = 0;
    while (const CURLMsg* message = curl_multi_info_read(_multi, &left)) {
        if (message->msg != CURLMSG_DONE) continue;
        CURL* const easy = message->easy_handle;
        const CURLcode result = message->data.result;  // the message goes with the handle
        // Taken off the list yet still owned here, so the handle lives until it is removed below.
        const auto transfer = _transfers.extract(easy);
        transfer.mapped()->ended(result);
        curl_multi_remove_handle(_multi, easy);
    }
}

}  // namespace platform::net
