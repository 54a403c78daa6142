#pragma once
#include <exception>
#include <functional>
#include <memory>

namespace base {

// The one way in: frames, timers, input, completions and C libraries' callbacks enter the game through enter(). What
// escapes the game's code goes to the handler of uncaught errors and the loop goes on; what ended during the call is
// released, and what waited for its end runs, once the outermost call has returned.
class Gate {
public:
    using ErrorHandler = std::function<void(std::exception_ptr)>;

    template <class F>
    static void enter(F&& call) {
        const Entry entry;
        try {
            call();
        } catch (...) {
            failed(std::current_exception());
        }
    }

    static bool isInside();

    // Runs after the current event, in order of arrival; outside of any, at the end of the next.
    static void later(std::function<void()> call);
    static void dropWaiting();

    // Keeps an object that ended in its own callback until the outermost call has returned.
    static void keep(std::shared_ptr<void> ended);

    // Without a handler (in tests), or when the handler itself fails, an error leaves enter() once its work is done.
    static void setErrorHandler(ErrorHandler handler);
    // For tests: sees every error before the handler, whichever that is.
    static inline void (*witness)(std::exception_ptr error) = nullptr;

private:
    struct Entry {
        Entry();
        ~Entry() noexcept(false);
    };
    static void failed(std::exception_ptr error);
};

}  // namespace base
