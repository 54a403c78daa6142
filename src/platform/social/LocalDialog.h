#pragma once
#include <string>

#include "platform/Clock.h"
#include "platform/drawing/DisplayContainer.h"

namespace platform::window {
class NativeStage;
struct KeyEvent;
}  // namespace platform::window

namespace platform::social {

// A question in front of the game, with a button for yes and one for no, or a notice with one button that is a no. It
// stands over everything and closes itself.
class LocalDialog : public drawing::DisplayContainer {
public:
    struct Texts {
        std::string title;
        std::string text;
        std::string note;
        std::string accept;  // empty for a notice
        std::string decline = "NOT NOW";
    };

    static std::shared_ptr<LocalDialog> show(window::NativeStage& stage, Texts texts);
    // Like any part of the system, the stand-ins have their own texts and follow the device's language.
    static std::string translated(const std::string& text);
    static bool isFrench();

    LocalDialog(window::NativeStage& stage, Texts texts) : _stage(stage), _texts(std::move(texts)) {}

    base::Signal<bool> signalEnd;  // whether the player accepted
    void accept() { end(true); }
    void decline() { end(false); }

private:
    void build();  // for the size that the stage has now
    void addButton(const std::string& label, double left, bool isAccept, double scale);
    void keyH(const window::KeyEvent& event);
    void end(bool isAccepted);

    window::NativeStage& _stage;
    const Texts _texts;
    const Milliseconds _openedAt = Clock::now();
};

}  // namespace platform::social
