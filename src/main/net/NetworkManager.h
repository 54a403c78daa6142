#pragma once
#include "Vocabulary.h"
#include "platform/Loop.h"
#include "zel/Host.h"

namespace client::net {

// The one place where the outcome of traffic with the server is answered: every reply of the game channel passes here
// before a feature hears of it, and every failure becomes a dialog that offers another try or a restart.
class NetworkManager : public Object, public zel::IConnectionSupervisor {
public:
    NetworkManager() { zel::Host::fill(this); }
    ~NetworkManager() override { zel::Host::fill(static_cast<IConnectionSupervisor*>(nullptr)); }

    void initGameRequestManager();  // at every log-in, from its configuration
    void gameSoftReset();

    void clickH();         // anywhere on the screen: a lost connection is brought back
    void displayRetry();   // offers to connect again
    void resendPending();  // after an absence that the connection will hardly have outlasted

    void lockClicks(bool locked) override;
    void automateRestart() override;
    void closeConnectionLostDialogue() override;
    void onConnectionLost(zel::net::ObjectProtocol& protocol) override;
    void forceSwtichToSocket() override;
    void downloadInterrupted(zel::cache::request::CacheRequest& request) override;
    void downloadResumed() override;

protected:
    void setUp() override;

private:
    using Prompt = std::weak_ptr<DisplayDialog>;

    void gameReplyH(zel::net::ObjectRequest& request);
    void reconnectAfter(Milliseconds delay);

    void askForTap();
    void gameRetryH();
    void gameErrorH();
    void httpCompleteH(const ServerRequest& request);
    void httpRetryH();
    void httpErrorH(const ServerRequest& request);
    void noteReconnection(const std::string& kind);
    void offerRetry(Prompt& prompt, int& attempts, std::function<void()> retry, std::string message = {},
                    std::string button = {});

    bool _areClicksLocked = true;
    platform::Timer _reconnectTimer;
    platform::Timer _tapTimer;  // while only a tap brings the connection back
    // One answer sends all that waits on its road, so each road asks only once at a time.
    Prompt _gamePrompt;
    Prompt _httpPrompt;
    Prompt _downloadPrompt;
    int _downloadAttempts = 0;
};

}  // namespace client::net
