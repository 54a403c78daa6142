#pragma once
#include "main/Core.h"
#include "main/data/UserData.h"
#include "zel/Host.h"

namespace client::app {

// What the framework may know of the player's profile in the social network.
class SocialProfile : public zel::ISocialProfile {
public:
    SocialProfile() { zel::Host::fill(this); }
    ~SocialProfile() override { zel::Host::fill(static_cast<ISocialProfile*>(nullptr)); }

    std::vector<std::string> permissions() const override {
        return Core::userData ? Core::userData->getFbData().getAllPermissions() : std::vector<std::string>();
    }
    void setPermissions(const std::vector<std::string>& names) override {
        if (Core::userData) Core::userData->getFbData().setPermissions(names);
    }
};

}  // namespace client::app
