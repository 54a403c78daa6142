#pragma once

namespace client::background {

// Whether the background may move, and whether it does.
class BgAnimationModel {
public:
    bool enableBackgroundAnimation() const { return _enableBackgroundAnimation; }
    void enableBackgroundAnimation(bool value) { _enableBackgroundAnimation = value; }
    bool isPlaying() const { return _isPlaying; }
    void isPlaying(bool value) { _isPlaying = value; }

private:
    bool _enableBackgroundAnimation = false;
    bool _isPlaying = false;
};

}  // namespace client::background
