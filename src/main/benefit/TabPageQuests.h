/*
 * A tab page that is handed cards together with a function that works out the state of each, and
 * that reports clicks through two signals. Its owner calls initialise() first and update()
 * whenever the set of cards changes; the other calls adjust the rows that are already there.
 */
#pragma once
#include "main/benefit/AbstractBenefitTabPage.h"
#include "main/benefit/BenefitPages.h"
#include "main/benefit/QuestScrollItem.h"
#include "main/ui/scrollbar/ScrollPane.h"

namespace client::benefit {

// The player's goals: all his cards, by their kind.
class TabPageQuests : public AbstractBenefitTabPage {
public:
    TabPageQuests()
        : AbstractBenefitTabPage({BenefitPages::GOALS, "Goals", SpecialisedButtonTypes::ICON_TEXT_TABCARDS}) {}

    Signal<Quest> signalOpen;
    Signal<Quest> signalTileClicked;

    void initialise(const IThemeHelper& theme, const std::shared_ptr<TextureGroup>& textureGroup, double width,
                    double height) override;
    void tick(double dt) override;

    using States = std::function<QuestScrollItem::State(const QuestVO&)>;
    void update(Quests cards, const States& stateOf);         // shows its top
    void updateStickersAppliedStatus(const States& stateOf);  // of the same cards
    void questViewed(int id);
    void pointAtTutorialCard(bool darkensOthers);  // if there is one
    void updateCoolDownLabels(const std::vector<std::int64_t>& secondsByType);

private:
    static void addPlaceholders(Quests& cards);
    void addHeader(const QuestVO& card);
    void addRow(const Quest& card, const States& stateOf);

    // Not owned: the theme must outlive the page, as rows made in later updates use it too. Null
    // until initialise().
    const IThemeHelper* _theme = nullptr;
    std::shared_ptr<TextureGroup> _textureGroup;
    double _rowWidth = 0;
    const std::shared_ptr<UIVBox> _list = create<UIVBox>();
    std::shared_ptr<ui::scrollbar::ScrollPane> _pane;
    // The same rows that _list shows, kept here under their own type for updates, ticks and
    // searches. Both have to be emptied together.
    std::vector<std::shared_ptr<QuestScrollItem>> _rows;
    std::vector<std::shared_ptr<QuestHeaderScrollItem>> _headers;
    // Null unless the page is pointing at the tutorial card.
    std::shared_ptr<AtlasAnimation2d> _hand;
};

}  // namespace client::benefit
