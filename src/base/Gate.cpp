/*
 * Counts how deeply calls into the game are nested and clears up when the outermost one ends.
 * Waiting calls run first, in order, including those they add themselves; then the kept objects
 * are let go. An error goes to the handler, or is stored and rethrown once the depth is back at 0.
 */
#include "base/Gate.h"

#include <deque>
#include <utility>
#include <vector>

namespace base {

namespace {

int depth = 0;
std::deque<std::function<void()>> waiting;
std::vector<std::shared_ptr<void>> kept;
Gate::ErrorHandler errorHandler;
std::exception_ptr unhandled;

}  // namespace

Gate::Entry::Entry() {
    ++depth;
}

Gate::Entry::~Entry() noexcept(false) {
    if (depth == 1) {
        while (!waiting.empty()) {
            const std::function<void()> call = std::move(waiting.front());
            waiting.pop_front();
            try {
                call();
            } catch (...) {
                failed(std::current_exception());
            }
        }
        // Ends may bring further ends.
        while (!kept.empty()) std::exchange(kept, {}).clear();
    }
    --depth;
    if (depth == 0 && unhandled) std::rethrow_exception(std::exchange(unhandled, nullptr));
}

bool Gate::isInside() {
    return depth > 0;
}

void Gate::later(std::function<void()> call) {
    waiting.push_back(std::move(call));
}

void Gate::dropWaiting() {
    std::exchange(waiting, {}).clear();
}

void Gate::keep(std::shared_ptr<void> ended) {
    if (depth > 0) kept.push_back(std::move(ended));
}

void Gate::setErrorHandler(ErrorHandler handler) {
    errorHandler = std::move(handler);
}

void Gate::failed(std::exception_ptr error) {
    if (witness) witness(error);
    if (errorHandler) {
        try {
            return errorHandler(error);
        } catch (...) {
            error = std::current_exception();
        }
    }
    // Only the first error is held until the outermost entry ends; later ones are dropped, as just
    // one exception can leave.
    if (!unhandled) unhandled = std::move(error);
}

}  // namespace base
