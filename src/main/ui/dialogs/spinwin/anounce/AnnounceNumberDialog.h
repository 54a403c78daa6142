#pragma once
#include "Vocabulary.h"
#include "main/ui/dialogs/spinwin/anounce/AnnounceTextDialog.h"

namespace client::ui::dialogs::spinwin::anounce {

// An announcement whose number counts up to a win, by the clock or along the machine's win sound, and takes the
// machine's HUD with it. Without a win it never opens, and none of its signals comes.
class AnnounceNumberDialog : public AnnounceTextDialog {
public:
    // A count-up time of 0 seconds shows the whole win at once.
    AnnounceNumberDialog(std::int64_t winAmount, double countUpTime, AnnounceLook look, XmlSection settings = {});

    AnnounceTextures setupGlobalTextures(const std::shared_ptr<TextureGroup>& textureGroup) const override;

    void initialise() override;
    void forceFinish() override;
    void killWinAnnouncementCountup() override { stopCount(); }

protected:
    using Number = std::shared_ptr<numbercountup::INumberCountup>;

    virtual Number getNumberText(const std::shared_ptr<TextureGroup>& textureGroup) const;

    void tick(double dt) override;
    void endClose() override;
    void destroy() override;

    const std::int64_t _winAmount;
    const double _countUpTime;
    const std::shared_ptr<Container2d> _numberContainer = create<Container2d>();

private:
    void addPlaque();
    void appear();
    void startCount();
    void stopCount();
    void countByClock();
    void countBySound();
    void showCounted(double amount);
    void write(std::int64_t amount);

    std::optional<GameTween> _countUpTween;
    std::shared_ptr<SoundItem> _countUpS;
    double _appearDelay = 0;          // seconds
    Milliseconds _soundLength = 0ms;  // in which it counts along the win sound; 0: it does not
    int _countDelay = 0;              // ticks since the number last changed
};

}  // namespace client::ui::dialogs::spinwin::anounce
