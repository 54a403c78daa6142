#include "platform/Worker.h"

#include <exception>

namespace platform {

Worker& Worker::get() {
    static Worker worker;
    return worker;
}

Worker::Worker() : _thread([this] { work(); }) {}

Worker::~Worker() {
    {
        const std::lock_guard lock(_lock);
        _ending = true;
    }
    _arrived.notify_one();
    _thread.join();  // what was handed over is still done
}

void Worker::run(std::function<void()> work) {
    {
        const std::lock_guard lock(_lock);
        _waiting.push_back(std::move(work));
    }
    _arrived.notify_one();
}

void Worker::work() {
    for (;;) {
        std::unique_lock lock(_lock);
        _arrived.wait(lock, [this] { return _ending || !_waiting.empty(); });
        if (_waiting.empty()) return;
        const auto next = std::move(_waiting.front());
        _waiting.pop_front();
        lock.unlock();
        try {
            next();
        } catch (...) {
            // Told on the game's thread, where the gate hands it to the handler of uncaught errors.
            Loop::post([error = std::current_exception()] { std::rethrow_exception(error); });
        }
    }
}

}  // namespace platform
