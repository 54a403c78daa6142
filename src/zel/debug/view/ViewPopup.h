#pragma once
#include "zel/debug/view/ViewOpener.h"

namespace zel::debug {
class DebugRegister;
}

namespace zel::debug::view {

class GroupClass;

// Opens another group beside it, a new one at each click.
class ViewPopup : public ViewOpener {
public:
    ViewPopup(std::string label, int width) : ViewOpener(std::move(label), width) {}

    std::shared_ptr<ViewPopup> setGroupClass(std::shared_ptr<GroupClass> groupClass);
    // Where the class is found at each click, unless one was set.
    std::shared_ptr<ViewPopup> setGroupClassRegister(const std::string& registerName);

protected:
    void open(bool flipH, bool flipV) override;

private:
    std::shared_ptr<GroupClass> _groupClass;
    DebugRegister* _register = nullptr;
};

}  // namespace zel::debug::view
