#pragma once
#include "base/Value.h"

namespace base {

// The lists and objects that a walk through a value stands in. They are shared, so one may hold itself, several times
// even: the walk turns back where isEnd().
class Nesting {
public:
    Nesting(const Value& value, const Nesting* outer)
        : _value(value), _outer(outer), _depth(outer ? outer->_depth + 1 : 1) {}

    bool isEnd() const {
        if (_depth > DEEPEST) return true;
        for (const Nesting* around = _outer; around; around = around->_outer) {
            if (around->_value == _value) return true;
        }
        return false;
    }

private:
    static constexpr int DEEPEST = 256;

    const Value& _value;
    const Nesting* _outer;
    int _depth;
};

}  // namespace base
