#pragma once
#include <memory>
#include <optional>
#include <span>
#include <string>
#include <vector>

#include "platform/sound/SoundAsset.h"
#include "zel/anim/GameTween.h"
#include "zel/sound/SoundItem.h"
#include "zel/tick/TickProvider.h"

namespace zel::sound {

class SoundItemStreamed;

// Plays one kind of the game's sounds (music, effects, voices) under one volume, which can fade, and which the player
// can switch off. It holds the items that have started and not ended. Lives as long as the game.
class SoundEngine : public base::Object {
public:
    using SoundAsset = platform::sound::SoundAsset;
    using Sound = platform::sound::Sound;

    explicit SoundEngine(tick::TickProvider& tickProvider) : _tickProvider(tickProvider) {}

    std::shared_ptr<SoundItem> playQuickSfx(const SoundAsset& soundClass, double volume = 1, int playCount = 1);
    std::shared_ptr<SoundItem> playQuickRandomSfx(std::span<const SoundAsset> soundList, double volume = 1,
                                                  int playCount = 1);

    // Items that play() starts.
    std::shared_ptr<SoundItem> createItem(std::shared_ptr<Sound> sound, double volume = 1, int playCount = 1);
    std::shared_ptr<SoundItem> createItemFromClass(const SoundAsset& soundClass, double volume = 1, int playCount = 1);
    std::shared_ptr<SoundItemStreamed> createStreamedItem(const std::string& url, double volume = 1, int playCount = 1,
                                                          double pan = 0);
    std::shared_ptr<SoundItem> registerItem(std::shared_ptr<SoundItem> item);
    void removeItem(SoundItem& item);  // off the list, not stopped

    // Off: everything fades out and pauses there. On: it goes on where it paused.
    void setEnabled(bool enabled, double fadeTime = 0.08);
    bool isEnabled() const { return _enabled; }

    // From `originalVolume`, or the present one at -1. What has faded to 0 pauses until the engine is switched on
    // again.
    void fadeTo(double volume, double fadeTime, double originalVolume = -1);
    bool isTweening() const { return _tween.has_value(); }
    double getVolume() const;

    void allItemsFadeOut();
    void allItemsFadeIn();

    void stop();  // ends every item
    bool isStoppping() const { return _isStoppping; }
    const std::vector<std::shared_ptr<SoundItem>>& itemList() const { return _itemList; }

    void tick(double dt);

protected:
    void setUp() override;

    double _maxVolume = 1;

private:
    friend class SoundItem;

    void playItem(const std::shared_ptr<SoundItem>& item);
    void playItemWhileFadingOutOther(const std::shared_ptr<SoundItem>& item, double fadeDuration);
    void prepare(SoundItem& item);
    void unlist(const SoundItem& item);
    void itemCompleteH(SoundItem& item);
    void soloItemCompleteH(SoundItem& item);

    bool _enabled = true;
    std::vector<std::shared_ptr<SoundItem>> _itemList;
    std::vector<std::shared_ptr<SoundItem>> _ticked;  // room for the items of one step
    std::optional<anim::GameTween> _tween;            // of the volume
    bool _isStoppping = false;
    double _fadeDuration = 0;
    tick::TickProvider& _tickProvider;
};

}  // namespace zel::sound
