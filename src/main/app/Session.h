#pragma once
#include "Vocabulary.h"
#include "zel/Host.h"

namespace client::app {

// What the framework may know of the player's session.
class Session : public zel::ISession {
public:
    Value bootVars() const override;
    bool isAdmin() const override;
    std::string userId() const override;
    std::string languageCode() const override;
    std::int64_t serverTimeSec() const override;
};

}  // namespace client::app
