#pragma once

namespace platform::window {

struct WindowSize {
    int width;
    int height;
};

// The largest window of 16:9 that leaves room around it on the desktop, up to 1920 x 1080; `unseen` without a desktop.
WindowSize befittingSize(WindowSize unseen);

}  // namespace platform::window
