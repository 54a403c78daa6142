#pragma once
#include "debug/groups/ToolGroup.h"
#include "debug/profiles/Profile.h"

namespace debug::groups {

// The menu that leads to the other profiles.
class ProfileGroup : public ToolGroup {
public:
    ProfileGroup() : ProfileGroup(Menu::PROFILE, "Profile", 7, "debug_profile") {}

protected:
    using Menu = profiles::Profile::Menu;

    ProfileGroup(Menu which, const char* title, int width, const char* registerName) {
        std::vector<Choice> choices;
        for (const auto& layout : profiles::Profile::layouts()) {
            if (layout.menu == which) choices.push_back({layout.label, Console::quoted(layout.name)});
        }
        menu({0, 0, width}, title, registerName, choices);
    }
};

// The same for the tests of single features.
class AdvancedTestsGroup : public ProfileGroup {
public:
    AdvancedTestsGroup() : ProfileGroup(Menu::ADVANCED_TESTS, "Advanced Tests", 6, "advanced_tests") {}
};

}  // namespace debug::groups
