/*
 * Offers a fixed choice of Core's values to the debugger by name. memberNames() and member() both
 * build the table anew through facts(), so they agree on the names and show the values of the
 * moment. A value of Core that facts() doesn't list can't be reached this way.
 */
#pragma once
#include "main/Core.h"
#include "rigwork/LogSecrets.h"

namespace debug {

// What a command may read of the locator, as in "Core.bootVars.fid".
class CoreInspector : public Object, public base::Inspectable {
public:
    std::vector<std::string> memberNames() const override {
        // The local keeps the table alive while the loop goes over its members.
        const Value all = facts();
        std::vector<std::string> names;
        for (const auto& [name, value] : all.members()) names.push_back(name);
        return names;
    }
    Value member(std::string_view name) const override { return facts()[name]; }

private:
    static Value facts() {
        // The whole object passes through withoutSecrets(), so config and bootVars do too; an
        // entry added here is readable and listed at once.
        return rigwork::withoutSecrets(Value::object({{"uid", Core::uid},
                                                      {"naid", Core::naid},
                                                      {"localMode", Core::localMode},
                                                      {"isAdmin", Core::isAdmin},
                                                      {"serverPath", Core::serverPath},
                                                      {"cdnAssetPath", Core::cdnAssetPath},
                                                      {"screenWidth", Core::screenWidth},
                                                      {"screenHeight", Core::screenHeight},
                                                      {"dpiScale", Core::dpiScale},
                                                      {"spinCount", Core::spinCount},
                                                      {"config", Core::config},
                                                      {"bootVars", Core::bootVars}}));
    }
};

}  // namespace debug
