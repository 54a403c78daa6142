#pragma once
#include "base/Object.h"

namespace zel::debug::view {

class ViewGroup;

// A class of groups, as an object that a debug register can hold:
//
//     Debugger::instance().setRegister("machine_tests", GroupClass::of<ReelTests>());
class GroupClass : public base::Object {
public:
    template <class T>
    static std::shared_ptr<GroupClass> of();

    virtual std::shared_ptr<ViewGroup> make() const = 0;
};

template <class T>
std::shared_ptr<GroupClass> GroupClass::of() {
    struct Maker : GroupClass {
        std::shared_ptr<ViewGroup> make() const override { return base::create<T>(); }
    };
    return base::create<Maker>();
}

}  // namespace zel::debug::view
