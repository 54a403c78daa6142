#pragma once
#include "Vocabulary.h"
#include "zel/debug/view/ViewProfile.h"

namespace zel::debug::view {
class ViewGroup;
}

namespace debug::profiles {

// One filling of the staff's menu. A feature's tools are a group, and a row in the table of Profile.cpp.
class Profile : public zel::debug::view::ViewProfile {
public:
    enum class Menu { NONE, PROFILE, ADVANCED_TESTS };

    struct Placement {
        std::shared_ptr<zel::debug::view::ViewGroup> (*make)();
        int anchor;  // of DebugView
        int row;     // cells from there
    };
    struct Layout {
        const char* name;
        Menu menu;          // that offers it
        const char* label;  // there
        std::vector<Placement> groups;
    };

    static const std::vector<Layout>& layouts();  // in the order of the menus

    explicit Profile(const Layout& layout) : _layout(layout) {}

    void apply(zel::debug::view::DebugView& view) override;

private:
    const Layout& _layout;
};

}  // namespace debug::profiles
