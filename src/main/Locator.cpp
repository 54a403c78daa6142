#include "main/Locator.h"

#include <cstring>

namespace client {

namespace {

// Never destroyed, like the fields that it holds: other static objects may read them to the last.
std::vector<std::function<void()>>& emptiers() {
    static auto& all = *new std::vector<std::function<void()>>;
    return all;
}

}  // namespace

void Locator::emptyAll() {
    for (const auto& empty : emptiers()) empty();
}

Value& Locator::objectField() {
    auto* const value = new Value(Value::object());
    add([value] { *value = Value::object(); });
    return *value;
}

void* Locator::addPointer() {
    void* const pointer = operator new(sizeof(void*));
    add([pointer] { std::memset(pointer, 0, sizeof(void*)); });
    return pointer;
}

void Locator::add(std::function<void()> empty) {
    emptiers().push_back(std::move(empty));
}

}  // namespace client
