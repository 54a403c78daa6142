#pragma once
#include "Vocabulary.h"
#include "zel/Host.h"

namespace client::app {

// What the framework may know of the player's profile in the social network.
class SocialProfile : public zel::ISocialProfile {
public:
    SocialProfile() { zel::Host::fill(this); }
    ~SocialProfile() override { zel::Host::fill(static_cast<ISocialProfile*>(nullptr)); }

    std::vector<std::string> permissions() const override;
    void setPermissions(const std::vector<std::string>& names) override;
};

}  // namespace client::app
