#pragma once
#include "Vocabulary.h"
#include "machine/settings/XmlSection.h"
#include "main/ui/dialogs/GameDialog.h"

namespace client::ui::dialogs::spinwin::anounce {

// What a machine asks of every dialog that announces a result. Configurations name these dialogs by their class.
class AnnounceBaseDialog : public GameDialog {
public:
    // Whether the player cut it short, and whether its number had reached the win by then.
    enum ForceCloseState { STATE_FORCE_NONE, STATE_FORCE_CLOSE_BEFORE_COMPETE, STATE_FORCE_CLOSE_AFTER_COMPLETE };

    static constexpr double DEFAULT_WAIT_TIME = 2;  // seconds

    explicit AnnounceBaseDialog(XmlSection settings = {}) : _settings(std::move(settings)) {}

    Signal<> signalContinue;  // the player may spin, though it still shows

    // Before it opens: for how many seconds it stays after its count.
    void configureMachineAnnouncement(double defaultWaitTime) { _defaultWaitTime = defaultWaitTime; }

    virtual void forceFinish() { _forceFinished = true; }  // it hurries to its end, and closes itself
    bool isForceFinished() const { return _forceFinished; }
    virtual void killWinAnnouncementCountup() {}

    ForceCloseState forceCloseState() const {
        Log::debug(this, "get forceCloseState", nameOf(_forceCloseState));
        return _forceCloseState;
    }
    void forceCloseState(ForceCloseState state) {
        Log::debug(this, "set forceCloseState", nameOf(state));
        _forceCloseState = state;
    }

protected:
    const XmlSection _settings;  // the machine's, for this kind of announcement; a given name, for themes
    double _defaultWaitTime = DEFAULT_WAIT_TIME;

private:
    static const char* nameOf(ForceCloseState state) {
        static constexpr const char* NAMES[] = {"STATE_FORCE_NONE", "STATE_FORCE_CLOSE_BEFORE_COMPETE",
                                                "STATE_FORCE_CLOSE_AFTER_COMPLETE"};
        return NAMES[state];
    }

    ForceCloseState _forceCloseState = STATE_FORCE_NONE;
    bool _forceFinished = false;
};

}  // namespace client::ui::dialogs::spinwin::anounce

using client::ui::dialogs::spinwin::anounce::AnnounceBaseDialog;
