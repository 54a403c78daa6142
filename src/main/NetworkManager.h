#pragma once
#include "Vocabulary.h"
#include "platform/Loop.h"
#include "zel/Host.h"

namespace client {

// The one place where the outcome of traffic with the server is answered: every reply of the game channel passes here
// before a feature hears of it, and every failure becomes a dialog that offers another try or a restart.
class NetworkManager : public Object, public zel::IConnectionSupervisor {
public:
    NetworkManager() { zel::Host::fill(this); }
    ~NetworkManager() override { zel::Host::fill(static_cast<IConnectionSupervisor*>(nullptr)); }

    void initGameRequestManager();  // at every log-in, from its configuration
    void gameSoftReset();

    void clickH();  // anywhere on the screen: a lost connection is brought back
    void lockClicks(bool locked) override { _areClicksLocked = locked; }
    void automateRestart() override;
    void forceSwtichToSocket() override;

private:
    void gameReplyH(zel::net::ObjectRequest& request);
    void reconnectAfter(double milliseconds);

    bool _areClicksLocked = true;
    platform::Timer _reconnectTimer;
};

}  // namespace client
