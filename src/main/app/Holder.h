#pragma once
#include "Vocabulary.h"

namespace client::app {

// Owns objects for fields of Core and Gui, and empties each field before its object ends; the youngest goes first.
class Holder {
public:
    ~Holder() { clear(); }

    template <class Field, class T>
    T& hold(Field*& field, std::shared_ptr<T> object) {
        field = object.get();
        _held.push_back({object, [&field] { field = nullptr; }});
        return *object;
    }
    void clear();

private:
    struct Held {
        std::shared_ptr<void> object;
        std::function<void()> emptyField;
    };

    std::vector<Held> _held;
};

}  // namespace client::app
