#pragma once
#include "main/jackpots/views/JackpotsMeter.h"
#include "main/jackpots/views/JackpotsMeterPopOut.h"
#include "zel/layout/MediatedUIBox.h"

namespace client::jackpots::views {

// The meter beside the reels of a machine with a jackpot; without one there is none. A tap on it explains it.
class JackpotMeterGroup : public zel::layout::MediatedUIBox {
public:
    static constexpr double WIDTH = 92;  // of the amount; the bar below is narrower

    JackpotMeterGroup(std::string machineId, std::shared_ptr<TextureGroup> textureGroup, const IThemeHelper& theme)
        : MediatedUIBox(nullptr, "ProgressiveJackpotMeterComponent"),
          _machineId(std::move(machineId)),
          _textureGroup(std::move(textureGroup)),
          _theme(theme) {}

    Signal<> signalResize;  // it has come or gone

    const std::string& machineId() const { return _machineId; }
    void setJackpot(const std::optional<Jackpot>& jackpot);
    void setRoom(double width);  // beside the machine: its bar keeps to that
    void tick(double dt);

private:
    void createMeter();
    void togglePopout();

    const std::string _machineId;
    const std::shared_ptr<TextureGroup> _textureGroup;
    const IThemeHelper& _theme;
    std::shared_ptr<JackpotsMeter> _meter;
    std::shared_ptr<JackpotsMeterPopOut> _popout;
    double _room = WIDTH;
};

}  // namespace client::jackpots::views

using client::jackpots::views::JackpotMeterGroup;
