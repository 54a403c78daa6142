#pragma once
#include "main/benefit/QuestScrollItem.h"
#include "main/ui/dialogs/ChromeUIDialog.h"
#include "main/ui/scrollbar/ScrollPane.h"

namespace client::benefit {

// The player's goals: all his cards, by their kind.
class BenefitDialog : public ChromeUIDialog {
public:
    BenefitDialog() { _pausesMachine = true; }

    Signal<Quest> signalOpen;
    Signal<Quest> signalTileClicked;

    void initialise() override;

    using States = std::function<QuestScrollItem::State(const QuestVO&)>;
    void update(Quests cards, const States& stateOf);
    void updateCoolDownLabels(const std::vector<std::int64_t>& secondsByType);

protected:
    void tick(double dt) override;

private:
    static void addPlaceholders(Quests& cards);

    double _rowWidth = 0;
    const std::shared_ptr<UIVBox> _list = create<UIVBox>();
    std::shared_ptr<ui::scrollbar::ScrollPane> _pane;
    std::vector<std::shared_ptr<QuestScrollItem>> _rows;
    std::vector<std::shared_ptr<QuestHeaderScrollItem>> _headers;
};

}  // namespace client::benefit
