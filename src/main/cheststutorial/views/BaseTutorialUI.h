#pragma once
#include "main/theming/IThemeHelper.h"
#include "zel/layout/MediatedUIBox.h"

namespace client::cheststutorial::views {

// A pointing hand, and a few words. They come, stay until they are told to go, and report when they have gone. What
// they are about is a step of the tutorial or a hint, by its name. Whoever mediates it also ticks and ends it.
class BaseTutorialUI : public zel::layout::MediatedUIBox {
public:
    BaseTutorialUI();

    Signal<> signalEndAnimationComplete;

    void startAnimation(std::string_view id);
    void startEndAnimation(std::string_view id);
    void resize();  // the screen has another shape
    void fade(bool fadeIn);
    virtual void tick(double dt);
    void destroy() override;

protected:
    void setUp() override;

    // Placed by its middle. It has her portrait.
    virtual std::shared_ptr<UIBox> createBubble(const char* words) const;
    std::shared_ptr<UIBox> createWords(const char* words, double leftPadding = PADDING) const;
    const std::shared_ptr<AtlasAnimation2d>& hand() const { return _hand; }

private:
    static constexpr double PADDING = 14;

    void endedH();

    const IThemeHelper& _theme;
    std::shared_ptr<AtlasAnimation2d> _player;
    std::shared_ptr<AtlasAnimation2d> _hand;
    std::shared_ptr<UIBox> _bubble;
    std::optional<GameTween> _fade;
    int _side = 0;            // of the screen, where it stands: 1 is the right one, 0 the place that it is styled for
    bool _isRunning = false;  // from its start to its end, also while it is hidden
};

}  // namespace client::cheststutorial::views
