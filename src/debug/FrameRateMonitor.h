#pragma once
#include "Vocabulary.h"
#include "platform/drawing/DisplayContainer.h"
#include "platform/drawing/TextField.h"

namespace debug {

// Frames a second and the memory in use, above the game's picture.
class FrameRateMonitor : public platform::drawing::DisplayContainer {
protected:
    void setUp() override;

private:
    void frameH();
    void show(const std::string& frameRate);

    std::shared_ptr<platform::drawing::TextField> _text;
    std::shared_ptr<void> _counting;
    Milliseconds _since = 0ms;
    int _frames = 0;
};

}  // namespace debug
