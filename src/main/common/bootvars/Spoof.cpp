#include "main/common/bootvars/Spoof.h"

#include "base/Json.h"
#include "devconfig/DevConfig.h"

namespace client::common::bootvars {

namespace {

// By developer id: members that replace those of the start-up configuration.
constexpr std::pair<std::string_view, std::string_view> SPOOFED_BOOT_VARS[] = {
    {"effects", R"({"deviceQualitySettings": {"enableBackgroundAnimation": true, "enableVibration": true}})"},
    {"connect", R"({"ac_check": true, "fbcc": 1234567})"},
};

}  // namespace

void Spoof::overrideBootVars(Value vars) {
    for (const auto& [developer, json] : SPOOFED_BOOT_VARS) {
        if (developer != devconfig::DevConfig::id) continue;
        const Value spoofed = base::json::parse(json).value_or(Value());
        for (const auto& [name, value] : spoofed.members()) vars.set(name, value);
    }
}

}  // namespace client::common::bootvars
