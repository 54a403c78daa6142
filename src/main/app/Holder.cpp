#include "main/app/Holder.h"

#include "base/Gate.h"

namespace client::app {

void Holder::clear() {
    while (!_held.empty()) {
        Held held = std::move(_held.back());
        _held.pop_back();
        held.emptyField();
        base::Gate::keep(std::move(held.object));  // it may be in a call of its own
    }
}

}  // namespace client::app
