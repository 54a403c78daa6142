#pragma once
#include "Vocabulary.h"
#include "main/net/ServerRequest.h"

namespace client::net {

// The log-in: it asks for the start-up configuration, which tells the player and the session. Making one decides at
// once as whom the program speaks to the server from then on.
class BootVarRequest : public ServerRequest {
public:
    BootVarRequest() : ServerRequest("", false, false, true) {}

    static std::shared_ptr<BootVarRequest> forNewInstall();
    static std::shared_ptr<BootVarRequest> forLocal(bool mergeMode);
    static std::shared_ptr<BootVarRequest> forMerge();  // of the local account into a social one
    // `meData` is the social network's record of the player, of which `id` is enough. How to speak of the player is
    // added to it.
    static std::shared_ptr<BootVarRequest> forFb(bool mergeMode, Value meData);

    const Value& getDataAsJSON() const { return getJSONResponse(); }  // the start-up configuration

protected:
    bool errorCheckResponse(const Value& raw) override;
    void sendSignalError() override;

private:
    struct Account {
        std::string uid;
        std::string ssig;
    };

    static std::shared_ptr<BootVarRequest> make(const Account& account, bool localMode);
    static std::shared_ptr<BootVarRequest> makeLocal(bool mergeMode);
    void describeDevice();
    void addLinkVariables();
};

}  // namespace client::net
