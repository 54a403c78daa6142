#pragma once
#include "main/chests/views/ChestOpenAnimation.h"
#include "main/ui/components/ChestLootItem.h"
#include "main/ui/components/CoverPicture.h"
#include "main/ui/dialogs/PopupDialog.h"

namespace client::chests::views {

// An opened box, which hands out one thing with each touch.
class ChestOpenDialog : public PopupDialog {
public:
    ChestOpenDialog(LootItems items, std::string boxType);

    Signal<const LootItem&> collectItemSignal;  // may come twice for one

    void initialise() override;
    const LootItems& lootItemsToShow() const { return _items; }
    const std::string& boxType() const { return _boxType; }

private:
    struct Scene;
    static const Scene& sceneOf(std::string_view boxType);

    std::shared_ptr<UIObject> createTitle(const Scene& scene) const;
    std::shared_ptr<UIObject> createBonusInfo() const;
    void openedH();
    void countedH(const LootItem& item);
    void showNextItem();
    void touchH(const SwipeEvent& event);

    void processBounds() override;
    void tick(double dt) override;
    void destroy() override;

    const LootItems _items;
    const std::string _boxType;
    std::size_t _shown = 0;  // items so far
    std::shared_ptr<ui::components::CoverPicture> _background;
    std::shared_ptr<UIBox> _content;
    std::shared_ptr<UIBox> _hint;
    bool _isCounted = false;  // the thing on show: then the hint comes
    std::shared_ptr<ChestOpenAnimation> _animation;
    std::shared_ptr<UIBox> _lootPlace;
    std::shared_ptr<ChestLootItem> _lootItem;  // none before the lid is up
    std::shared_ptr<SoundItem> _music;
};

}  // namespace client::chests::views
