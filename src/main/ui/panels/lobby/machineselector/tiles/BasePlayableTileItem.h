/*
 * Combines a tile's parts with the state that decides how they look. init has to run before the
 * tile is shown, ticked or destroyed, since it makes the box that getUI hands out; the badge box
 * alone exists from construction on. The theme is held by reference and must outlive the tile,
 * while the machine's data and the textures are shared.
 */
#pragma once
#include "main/jackpots/views/JackpotCounter.h"
#include "main/ui/panels/lobby/TutorialArrowsDisplay.h"
#include "main/ui/panels/lobby/machineselector/tiles/IPlayableLobbyItem.h"
#include "main/ui/panels/lobby/machineselector/tiles/PlayableTileItemIconRotator.h"
#include "main/ui/panels/lobby/machineselector/tiles/PlayableTileItemUI.h"
#include "main/ui/panels/lobby/machineselector/tiles/TileLockBox.h"

namespace client::data {
// Only held by shared pointer here, so the declaration is enough for this header.
class CollectionUserMachineProgress;
}

namespace client::ui::panels::lobby::machineselector::tiles {

// One machine in the lobby: picture, caption, badges and lock. What a tap on it does is its mediator's matter.
class BasePlayableTileItem : public Object, public IPlayableLobbyItem {
public:
    BasePlayableTileItem(std::shared_ptr<PlayableMachineThemeData> themeData,
                         std::shared_ptr<TextureGroup> textureGroup, const IThemeHelper& theme)
        : _themeData(std::move(themeData)), _textureGroup(std::move(textureGroup)), _theme(theme) {}

    bool isValid() const override { return _themeData->isVisibleInLobby(); }
    void init() override;
    std::shared_ptr<UIBox> getUI() const override { return _ui; }
    std::shared_ptr<UIBox> getBadges() const override { return _badges; }
    void tick(double dt) override;
    void destroy() override;

    const std::shared_ptr<PlayableMachineThemeData>& getThemeData() const override { return _themeData; }
    // Asked for by the interface; this tile has no burst of its own.
    void triggerBurst() override {}
    void unlock() override;
    // Only kept for nextUnlockLevel; it changes neither lock nor caption.
    void setNextUnlockLevel(double level) override { _nextUnlockLevel = level; }
    double nextUnlockLevel() const { return _nextUnlockLevel; }
    void setArrowVisible(bool visible) override;

    void jackpotActivated(const Jackpot& jackpot) override;
    void jackpotUpdated(const Jackpot& jackpot) override;
    void jackpotDeactivated() override;

    // Sent on a click whether the tile is locked or not, so the listener has to check.
    Signal<> attemptClick;

    // Without a lock box it is the position of the tile itself.
    Point getLockBoxPosition() const;  // on the screen
    // Has no effect without a lock box; animate adds a burst to the new number.
    void setLockedKeysNumber(int value, bool animate = false);
    void updateEnoughKeysSheenState(int remainingKeysToUnlock, int keysTotal);
    void animateLockOpen();
    void animateWhite();  // the tutorial's mark

private:
    bool isComingSoon() const {
        // One of the three is enough to make it a normal tile, so a machine that is unreleased but
        // on sale shows its live picture.
        return !_themeData->isReleased() && !_themeData->isForceUnlocked() && !_themeData->isOnSale();
    }
    std::string artId() const;
    void addBadges();
    void addTiers();
    void showTiers();
    void showCaption(const std::string& text, std::string_view styleId);
    void showLines();
    void levelH();
    void touchH(const SwipeEvent& event);
    void tickGlow(double dt);

    const std::shared_ptr<PlayableMachineThemeData> _themeData;
    const std::shared_ptr<TextureGroup> _textureGroup;
    const IThemeHelper& _theme;
    std::shared_ptr<ActiveNumber> _level;
    std::shared_ptr<data::CollectionUserMachineProgress> _collection;  // only in the old prize system
    double _nextUnlockLevel = 0;
    // Cleared by unlock or animateLockOpen, whichever comes first, and not set again after init.
    bool _locked = false;

    std::shared_ptr<PlayableTileItemUI> _ui;
    std::shared_ptr<UIQuad> _highlightBorder;
    std::shared_ptr<AtlasAnimation2d> _sparkles;
    std::optional<GameTween> _glowTween;    // once started, it pulses for good
    std::shared_ptr<TileLockBox> _lockBox;  // only where keys can open the machine
    std::shared_ptr<UIBox> _captionRow;
    const std::shared_ptr<UIBox> _badges = create<UIBox>();
    std::shared_ptr<JackpotCounter> _jackpotCounter;  // among them, while its machine has a jackpot
    // Kept beside the counter so the rotator can be told which icon to remove.
    PlayableTileItemIconRotator::Icon _jackpotIcon;
    std::shared_ptr<UIHBox> _tierRow;  // once its collection has risen by one
    PlayableTileItemIconRotator _iconRotator;
    std::shared_ptr<TutorialArrowsDisplay> _arrows;
};

}  // namespace client::ui::panels::lobby::machineselector::tiles
