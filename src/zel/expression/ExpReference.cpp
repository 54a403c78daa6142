/*
 * Reads and writes the named member on each call, without caching. Program objects that are
 * Inspectable answer for themselves; other parents go through Value's own lookup.
 */
#include "zel/expression/ExpReference.h"

namespace zel::expression {

base::Value ExpReference::getValue() const {
    if (const auto object = parent.program<base::Inspectable>()) return object->member(name);
    return parent[name];
}

void ExpReference::setValue(const base::Value& value) {
    if (const auto object = parent.program<base::Inspectable>()) {
        object->setMember(name, value);
    } else {
        parent.set(name, value);
    }
}

}  // namespace zel::expression
