#pragma once
#include "main/jackpots/views/JackpotCounter.h"
#include "main/ui/panels/BasePanel.h"
#include "main/ui/panels/machine/MachineLoadingHudPanel.h"
#include "zel/layout/core/TextLeaf.h"

namespace client::ui::panels::machine {

// What the player sees while a machine loads: its tile on a darkened screen, and below it the download as a bar and in
// percent or, where there is nothing to count, running dots.
class MachineLoadingPanel : public BasePanel {
public:
    MachineLoadingPanel(const std::shared_ptr<TextureGroup>& textureGroup, std::string machineIdName);

    IHudPanel& getHUD() { return _hud; }
    void playLoadingMusic() { _loop->play(); }
    void setProgress(double progress);
    void startLoadTextAnimation();
    void resizeH();
    void tick(double dt);
    void destroy() override;

protected:
    void setUp() override;

private:
    void addBar();
    void moveBar(double dt);
    void nextDot();

    const std::shared_ptr<TextureGroup> _textureGroup;
    const std::string _machineIdName;
    const std::shared_ptr<SoundItem> _loop;
    const std::shared_ptr<UIQuad> _shade;
    const std::shared_ptr<Quad2d> _rays;
    const std::shared_ptr<zel::layout::core::TextLeaf> _text;
    const std::shared_ptr<UIBox> _textWrap = create<UIBox>();
    const std::shared_ptr<Container2d> _barFill = create<Container2d>();
    const std::shared_ptr<Quad2d> _barSpark;
    std::shared_ptr<JackpotCounter> _jackpotCounter;  // only where there is one
    MachineLoadingHudPanel _hud;

    GameTween _shadeFade;
    std::optional<TickDelay> _dotsTimer;
    int _dotCount = 0;
    int _percent = -1;
    double _barProgress = 0;
    double _seconds = 0;
};

}  // namespace client::ui::panels::machine
