#pragma once
#include "main/chests/views/BaseChestsPanelTileState.h"
#include "main/ui/components/TimerCountDownUI.h"

// The faces of a tile. Each is made anew for a new box, and when the state of its box changes.
namespace client::chests::views {

class ChestsPanelTileStateEmpty : public BaseChestsPanelTileState {
public:
    using BaseChestsPanelTileState::BaseChestsPanelTileState;

protected:
    void setUp() override;
};

// Its unlock has not started, and can't while another box unlocks.
class ChestsPanelTileStateLocked : public BaseChestsPanelTileState {
public:
    ChestsPanelTileStateLocked(std::shared_ptr<TextureGroup> textureGroup, const IThemeHelper& theme,
                               const ChestSlotVO& slot)
        : BaseChestsPanelTileState(std::move(textureGroup), theme), _slot(slot) {}

    void updateSlotVo(const ChestSlotVO& slot, int bakingSlot) override;
    void disable() override {}  // his next box may start to unlock at any time

protected:
    void setUp() override;

private:
    const ChestSlotVO _slot;
    Text _locked;
    Text _unlock;
};

// The grey look of a box that can't be touched now. It lies over one of the faces below.
class ChestsPanelTileStateDisabled : public BaseChestsPanelTileState {
public:
    ChestsPanelTileStateDisabled(std::shared_ptr<TextureGroup> textureGroup, const IThemeHelper& theme,
                                 const ChestSlotVO& slot)
        : BaseChestsPanelTileState(std::move(textureGroup), theme), _slot(slot) {}

    void updateSlotVo(const ChestSlotVO& slot, int bakingSlot) override;

protected:
    void setUp() override;

private:
    const ChestSlotVO _slot;
    Text _price;
};

// It unlocks, and gems open it at once.
class ChestsPanelTileStateOpenNow : public BaseChestsPanelTileState {
public:
    ChestsPanelTileStateOpenNow(std::shared_ptr<TextureGroup> textureGroup, const IThemeHelper& theme,
                                const ChestSlotVO& slot)
        : BaseChestsPanelTileState(std::move(textureGroup), theme), _slot(slot) {}

    void updateSlotVo(const ChestSlotVO& slot, int bakingSlot) override;
    void tick(double dt, const TrayAnimators& shared) override;

protected:
    void setUp() override;

private:
    void addTimer();
    void bob();

    const ChestSlotVO _slot;
    std::shared_ptr<ChestsPanelTileStateDisabled> _disabled;
    Text _price;
    Text _time;
    std::shared_ptr<UIBox> _box;
    std::shared_ptr<TimerCountDownUI> _clock;
    Timeline _motion;
};

// It is ready.
class ChestsPanelTileStateOpen : public BaseChestsPanelTileState {
public:
    ChestsPanelTileStateOpen(std::shared_ptr<TextureGroup> textureGroup, const IThemeHelper& theme,
                             const ChestSlotVO& slot)
        : BaseChestsPanelTileState(std::move(textureGroup), theme), _slot(slot) {}

    void tick(double dt, const TrayAnimators& shared) override;

protected:
    void setUp() override;

private:
    const ChestSlotVO _slot;
    std::shared_ptr<UIQuad> _glow;
    std::shared_ptr<UIBox> _box;
};

}  // namespace client::chests::views
