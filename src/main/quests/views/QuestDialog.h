#pragma once
#include "main/quests/views/QuestNavigator.h"
#include "main/stickerapplicator/StickerApplicator.h"
#include "main/ui/dialogs/ChromeUIDialog.h"

namespace client::quests::views {

// One card at a time: its name, its time and what it pays, over the card itself and the player's stickers.
class QuestDialog : public ChromeUIDialog {
public:
    explicit QuestDialog(int card) : _cardId(card) { _pausesMachine = true; }

    Signal<> signalTitleClicked;
    Signal<> signalReplaceClicked;
    Signal<> signalSortClicked;

    void initialise() override;
    void resizeH() override;

    int cardId() const { return _cardId; }
    QuestNavigator& navigator() const { return *_navigator; }
    stickerapplicator::StickerApplicator& applicator() const { return *_applicator; }
    void showCard(const QuestVO& card);
    bool showTitle(const std::string& picture);  // false if there is none
    void showReplace(bool isPossible);
    void showSort(const std::string& order);  // empty: there is nothing to sort
    void disableLeaving();                    // the tutorial leads on

private:
    std::shared_ptr<UIBox> createInfo(double width);
    std::shared_ptr<UIObject> createRewardLabels();
    void placeButtons();

    int _cardId;
    const std::shared_ptr<UIVBox> _page = create<UIVBox>();
    std::shared_ptr<QuestNavigator> _navigator;
    std::shared_ptr<stickerapplicator::StickerApplicator> _applicator;
    const std::shared_ptr<UIBox> _title = create<UIBox>();
    const std::shared_ptr<UIBox> _rewards = create<UIBox>();
    const std::shared_ptr<UIHBox> _actions = create<UIHBox>();  // the buttons that make sense now
    std::shared_ptr<IButton> _sortButton;
    std::shared_ptr<IButton> _replaceButton;
    bool _canSort = false;
    bool _canReplace = false;
};

}  // namespace client::quests::views
