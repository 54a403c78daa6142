#pragma once
#include "main/ui/components/TimerCountDownUI.h"
#include "zel/layout/MediatedUIBox.h"

namespace client::offerbuttonsale {

// The button of the sale beside the reels: what is sold, in a light that comes and goes, and for how long. It takes no
// room while nothing is for sale.
class OfferButtonSaleButtonUI : public zel::layout::MediatedUIBox {
public:
    OfferButtonSaleButtonUI(std::shared_ptr<TextureGroup> textureGroup, const IThemeHelper& theme)
        : MediatedUIBox(nullptr, "OfferButtonSale"), _textureGroup(std::move(textureGroup)), _theme(theme) {}

    Signal<> signalResize;  // it has come or gone
    Signal<> signalClicked;

    void showOffer(const std::string& imgId);
    void hideOffer();
    void updateTime(std::int64_t secondsLeft);
    void showSpeechBubble();
    void setRoom(double width);  // beside the machine: it shrinks to that
    void tick(double dt);

private:
    void createFace();

    const std::shared_ptr<TextureGroup> _textureGroup;
    const IThemeHelper& _theme;
    std::shared_ptr<UIBox> _face;
    std::shared_ptr<BaseButton> _button;  // none while nothing is for sale
    std::shared_ptr<UIBox> _picture;
    std::shared_ptr<UIQuad> _light;
    std::shared_ptr<UIQuad> _bubble;
    std::shared_ptr<TimerCountDownUI> _clock;
    IThemeHelper::Text _countdown;
    double _room = 0;
    double _glowTime = 0;    // seconds, as the next
    double _bubbleTime = 0;  // since the bubble began to show
};

}  // namespace client::offerbuttonsale

using client::offerbuttonsale::OfferButtonSaleButtonUI;
