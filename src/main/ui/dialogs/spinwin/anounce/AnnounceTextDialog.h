#pragma once
#include "Vocabulary.h"
#include "main/ui/dialogs/spinwin/anounce/AnnounceBaseDialog.h"
#include "main/ui/dialogs/spinwin/anounce/AnnounceTextures.h"
#include "main/ui/dialogs/spinwin/anounce/GoldLettering.h"
#include "main/ui/dialogs/spinwin/anounce/IAnnounceHost.h"

namespace client::ui::dialogs::spinwin::anounce {

struct AnnounceLook {
    // Where the title stands on a machine of three reels, in that machine's own scale.
    struct Place {
        double factor;
        double depth;
    };

    std::string title{};  // translated by the dialog; may be empty, or have two lines
    double fontSize = 52;
    GoldLettering::Rim rim{0xFF868B, 0xD81B48};
    double burstScale = 1;  // 0: no burst
    bool isRoyal = false;   // a crown on the title, and a plaque under the number
    bool isModal = false;   // it keeps touches from the machine
    std::optional<Place> onThreeReels{};
};

// A tilted title pops up over a turning burst, pulses while it waits, then grows and fades away.
class AnnounceTextDialog : public AnnounceBaseDialog {
public:
    static constexpr const char* BURST = "AnnounceBurstA";
    static constexpr const char* RAYS = "AnnounceRaysA";

    explicit AnnounceTextDialog(AnnounceLook look, XmlSection settings = {});

    virtual AnnounceTextures setupGlobalTextures(const std::shared_ptr<TextureGroup>& textureGroup) const;

    void initialise() override;
    void forceFinish() override;

protected:
    virtual void celebrate() {}  // starts its effects and its signals, unless it was cut short before it opened
    virtual void showClosing(double growth);  // from 1 to 2
    void tick(double dt) override;
    void destroy() override;

    void continueAfter(double seconds);
    bool isOnThreeReels() const;
    void placeOnThreeReels(Display2d& wrapper, AnnounceLook::Place place) const;
    std::optional<double> titleHeight() const;

    const AnnounceLook _look;
    const std::weak_ptr<IAnnounceHost> _host = IAnnounceHost::current;
    const std::shared_ptr<Container2d> _root = create<Container2d>();
    const std::shared_ptr<Container2d> _container = create<Container2d>();  // number and title
    AnnounceTextures _textures;
    std::optional<GameTween> _textTween;
    TickTimeout _tickTimeout;
    double _waitTime = 0;  // seconds before it may close, counted once the title stands

private:
    void addBurst();
    void addTitle();
    void tickBurst(double dt);
    void tickTitle(double dt);
    void placeBurst();
    void prepareClose();

    const std::shared_ptr<Container2d> _textContainer = create<Container2d>();
    const std::shared_ptr<Container2d> _pulsing = create<Container2d>();
    // Apart from the rest, so that confetti and fireworks come between. Both let the symbols that have won be seen.
    std::shared_ptr<Container2d> _burst;
    std::shared_ptr<Quad2d> _starburstQuad;
    std::shared_ptr<Quad2d> _rays;  // lighter ones, which turn against it
    double _burstGrowth = 0;
    std::optional<GameTween> _scaleTween;
    std::optional<GameTween> _closeTween;
    double _pulseTime = 0;
    bool _slowBurst = false;
};

}  // namespace client::ui::dialogs::spinwin::anounce
