#pragma once
#include <optional>
#include <string_view>

#include "platform/social/SocialNetwork.h"

namespace platform::window {
class NativeStage;
}

namespace platform::social {

class LocalDialog;

// Stands in for the social network where there is none: one person, the player, known on this device only. Its dialogs
// say so. What is shared or sent reaches nobody.
class LocalNetwork : public SocialNetwork {
public:
    explicit LocalNetwork(window::NativeStage& stage);

    bool isSupported() const override { return true; }
    std::string describe() const override { return "local social network, nobody else is on it"; }

    const Session* session() const override { return _session ? &*_session : nullptr; }
    void logIn(const std::vector<std::string>& permissions) override;
    void logOut() override;

    void ask(const std::string& path, const std::vector<std::string>& fields, const base::Value& parameters,
             std::function<void(const GraphReply&)> answered) override;

    bool share(const std::string& link) override;
    bool invite(Service service, const Invitation& invitation) override;
    void declineDialogs() override { _signalDecline.dispatch(); }

private:
    std::shared_ptr<LocalDialog> openDialog(const std::string& title, const std::string& text, const std::string& note,
                                            const std::string& accept);
    void openSession(const base::Value& account);
    base::Value profile(const std::vector<std::string>& fields) const;
    GraphReply answer(std::string_view path, const std::vector<std::string>& fields,
                      const base::Value& parameters) const;

    window::NativeStage& _stage;
    std::optional<Session> _session;
    base::Signal<> _signalDecline;
};

}  // namespace platform::social
