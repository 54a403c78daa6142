#pragma once
#include "Vocabulary.h"
#include "platform/Loop.h"

namespace client::common::errorhandling {

// Answers every error that nobody caught. By the error's id it repairs what can be repaired, tells the player, leads to
// a restart or ends the program, and reports. It relies on nothing: a step that can't be done is passed over.
class ErrorManager : public Object {
public:
    static constexpr int ERROR_LEVELUP = 10002;
    static constexpr int ERROR_THEME_BACKGROUND_LOAD = 10003;
    static constexpr int ERROR_USING_APPLICATION_STORAGE_WITH_LOW_SPACE = 10004;
    static constexpr int ERROR_CRITICAL_LOW_SPACE = 12345;

    ~ErrorManager() override;

    void init();  // from now on the gate hands its errors here
    void dialogEngineInitialised() { _errorDialogInitialised = true; }

    Signal<const base::Error&> signalUnCaughtError;  // before anything is done about it

private:
    void uncaughtH(const base::Error& error);
    bool attempt(const char* step, const std::function<void()>& work) const;  // false: it failed
    void announce(const base::Error& error);
    void tellPlayer(int id, bool hasDialogs);
    void handleGpuFailure(int id);
    void sendAutoReport(const std::string& description) const;
    void showLoadingPanel(const std::string& title, const std::string& advice, int id, const std::string& emailBody);

    platform::Timer _exitTimer;
    int _runtimeErrorCount = 0;
    bool _errorDialogInitialised = false;
    bool _renderDebugSent = false;
    bool _isPanelShown = false;  // nothing takes a panel away, so one is enough
    bool _isListening = false;
};

}  // namespace client::common::errorhandling

using client::common::errorhandling::ErrorManager;
