#pragma once
#include <tuple>

#include "base/Object.h"

namespace zel::debug::view {

class ViewGroup;

// A class of groups, as an object that a debug register can hold:
//
//     Debugger::instance().setRegister("machine_tests", GroupClass::of<ReelTests>());
class GroupClass : public base::Object {
public:
    template <class T, class... Args>
    static std::shared_ptr<GroupClass> of(Args... arguments);  // for each group that it makes

    virtual std::shared_ptr<ViewGroup> make() const = 0;
};

template <class T, class... Args>
std::shared_ptr<GroupClass> GroupClass::of(Args... arguments) {
    struct Maker : GroupClass {
        explicit Maker(std::tuple<Args...> given) : kept(std::move(given)) {}
        std::shared_ptr<ViewGroup> make() const override {
            return std::apply([](const Args&... each) { return base::create<T>(each...); }, kept);
        }

        const std::tuple<Args...> kept;
    };
    return base::create<Maker>(std::tuple(std::move(arguments)...));
}

}  // namespace zel::debug::view
