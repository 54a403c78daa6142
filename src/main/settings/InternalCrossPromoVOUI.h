/*
 * Shows one recommended game as a picture that can be touched and reports the touch together with
 * the game's data. The owner listens to signalClicked and decides what to do with it.
 */
#pragma once
#include "main/settings/SettingsModel.h"

namespace client::settings {

// The icon of a recommended game, to be touched.
class InternalCrossPromoVOUI : public UIBox {
public:
    // The base is initialised before the members, so app.name is still intact when UIBox reads it,
    // and only then is app moved.
    InternalCrossPromoVOUI(InfoPanelCrossPromoVO app, std::shared_ptr<CoreTexture> icon)
        : UIBox(nullptr, app.name), _app(std::move(app)), _icon(std::move(icon)) {}

    Signal<const InfoPanelCrossPromoVO&> signalClicked;

protected:
    void setUp() override {
        const auto picture = create<UIQuad>(GpuHelper::quad2dFromTexture(_icon));
        picture->scaleToHeight(HEIGHT);
        addChild(picture);
        _button = create<BaseButton>(getDisplay());
        _button->signalClicked.add(this, [this] { signalClicked.dispatch(_app); });
    }

private:
    static constexpr double HEIGHT = 38;

    const InfoPanelCrossPromoVO _app;
    const std::shared_ptr<CoreTexture> _icon;
    std::shared_ptr<BaseButton> _button;
};

}  // namespace client::settings
