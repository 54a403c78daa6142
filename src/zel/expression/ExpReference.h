#pragma once
#include <string>

#include "base/Value.h"

namespace zel::expression {

// A member of an object, an element of a list, or a member that a program object shows: something to read or set.
class ExpReference : public base::Object {
public:
    ExpReference(base::Value parentValue, std::string memberName)
        : parent(std::move(parentValue)), name(std::move(memberName)) {}

    base::Value getValue() const;
    void setValue(const base::Value& value);

    base::Value parent;
    std::string name;
};

}  // namespace zel::expression
