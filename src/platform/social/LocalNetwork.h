#pragma once
#include <optional>
#include <set>
#include <string_view>

#include "platform/social/LocalFriend.h"
#include "platform/social/SocialNetwork.h"

namespace platform::window {
class NativeStage;
}

namespace platform::social {

class LocalDialog;

// Stands in for the social network where there is none: the player, known on this device only, and friends whom the
// computer plays. Its dialogs and their names say so. What is shared or sent reaches no person.
class LocalNetwork : public SocialNetwork {
public:
    // What a test may want of it. It holds until the test takes it back.
    struct Orders {
        int friends = LocalFriend::COUNT;
        std::set<std::string> refusedPermissions;  // by the player, at his next log-in
        int failures = 0;                          // of the next questions
        bool hasExpired = false;                   // the session, until the next log-in
    };
    static Orders orders;

    explicit LocalNetwork(window::NativeStage& stage);

    bool isSupported() const override { return true; }
    std::string describe() const override { return "local social network, nobody but computers is on it"; }

    const Session* session() const override { return _session && !orders.hasExpired ? &*_session : nullptr; }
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
    base::Value profile() const;
    base::Value friends(const std::vector<std::string>& fields, const base::Value& parameters) const;
    base::Value people(const std::vector<std::string>& fields, std::string_view ids) const;
    GraphReply answer(std::string_view path, const std::vector<std::string>& fields,
                      const base::Value& parameters) const;

    window::NativeStage& _stage;
    std::optional<Session> _session;
    base::Signal<> _signalDecline;
};

}  // namespace platform::social
