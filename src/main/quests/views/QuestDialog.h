#pragma once
#include "main/quests/vos/QuestVO.h"
#include "main/stickerapplicator/StickerApplicator.h"
#include "main/ui/components/subpages/navigation/SwipeNavigationHelper.h"
#include "main/ui/dialogs/ChromeUIDialog.h"

namespace client::quests::views {

// One card at a time: its name, its time and what it pays, over the card itself and the player's stickers.
class QuestDialog : public ChromeUIDialog {
public:
    explicit QuestDialog(int card) : _cardId(card) { _pausesMachine = true; }

    Signal<int> signalPaged;  // by so many cards
    Signal<> signalListClicked;
    Signal<> signalTitleClicked;
    Signal<> signalReplaceClicked;
    Signal<> signalSortClicked;
    Signal<> signalSecond;  // while it is on top

    void initialise() override;

    int cardId() const { return _cardId; }
    stickerapplicator::StickerApplicator& applicator() const { return *_applicator; }
    void showCard(const QuestVO& card, const std::string& machineIdName, bool canBeReplaced);
    void showTime(const std::string& left);   // empty: it has no end
    void showSort(const std::string& order);  // empty: there is nothing to sort

protected:
    void tick(double dt) override;

private:
    std::shared_ptr<UIObject> createNavigator(double width);
    std::shared_ptr<UIObject> createInfo(double width);
    void showTitle(const std::string& machineIdName, bool fitsAnyGame);

    int _cardId;
    double _second = 0;
    std::shared_ptr<stickerapplicator::StickerApplicator> _applicator;
    std::shared_ptr<ui::components::subpages::navigation::SwipeNavigationHelper> _swipes;
    IThemeHelper::Text _name;
    IThemeHelper::Text _description;
    IThemeHelper::Text _time;
    std::shared_ptr<UIQuad> _hourglass;
    const std::shared_ptr<UIBox> _title = create<UIBox>();
    const std::shared_ptr<UIBox> _rewards = create<UIBox>();
    std::shared_ptr<IButton> _sortButton;
    std::shared_ptr<IButton> _replaceButton;
};

}  // namespace client::quests::views
