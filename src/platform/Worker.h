#pragma once
#include <condition_variable>
#include <deque>
#include <functional>
#include <memory>
#include <mutex>
#include <thread>
#include <type_traits>
#include <utility>

#include "platform/Loop.h"

namespace platform {

// Work that would hold up frames: disk, decoding. One piece after another runs on a thread beside the game; it carries
// plain data and no game objects.
class Worker {
public:
    static Worker& get();

    void run(std::function<void()> work);

    // `done` gets what `work` returned, on the game's thread. Whoever drops the answer hears nothing more.
    template <class Work, class Done>
    [[nodiscard]] std::shared_ptr<void> run(Work work, Done done) {
        const auto holder = std::make_shared<Done>(std::move(done));
        run([work = std::move(work), to = std::weak_ptr<Done>(holder)]() mutable {
            using Result = std::invoke_result_t<Work&>;
            const auto result = std::make_shared<Result>(work());
            Loop::post([result, to = std::move(to)] {
                if (const auto hears = to.lock()) (*hears)(std::move(*result));
            });
        });
        return holder;
    }

private:
    Worker();
    ~Worker();

    void work();

    std::mutex _lock;
    std::condition_variable _arrived;
    std::deque<std::function<void()>> _waiting;
    bool _ending = false;
    std::thread _thread;  // last: it uses all of the above
};

}  // namespace platform
