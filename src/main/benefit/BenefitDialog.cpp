#include "main/benefit/BenefitDialog.h"

#include "main/Core.h"
#include "main/quests/enums/QuestTypesEnum.h"

namespace client::benefit {

using quests::enums::QuestTypesEnum;
using ui::scrollbar::ScrollPane;

void BenefitDialog::initialise() {
    constexpr double EDGE = 26;
    constexpr double WIDEST = 770;
    constexpr double HEADING_ROOM = 92;  // with the frame
    constexpr double GAP = 5;
    const double width = std::min(WIDEST, Core::screenWidth - 2 * EDGE);
    _rowWidth = ScrollPane::innerWidth(width);
    _list->setGap(GAP);
    _pane = create<ScrollPane>(*_textureGroup, _list, width, Core::screenHeight - HEADING_ROOM);
    enableDefaultClose();
    initialiseChrome(column(GAP, {heading(local("Goals")), _pane}), {.size = ChromeOptions::FULL_SCREEN});
}

void BenefitDialog::update(Quests cards, const States& stateOf) {
    _list->removeChildren();
    _rows.clear();
    _headers.clear();
    addPlaceholders(cards);
    int type = -1;
    for (const Quest& card : cards) {
        if (card->type != type && card->type != QuestTypesEnum::TUTORIAL.type) {
            type = card->type;
            _headers.push_back(
                create<QuestHeaderScrollItem>(type, card->id == -1, _textureGroup, themeHelper(), _rowWidth));
            _list->addChild(_headers.back());
        }
        const auto row = create<QuestScrollItem>(card, stateOf(*card), _textureGroup, themeHelper(), _rowWidth);
        row->signalOpen.add(this, [this](const Quest& opened) { signalOpen.dispatch(opened); });
        row->signalTileClicked.add(this, [this](const Quest& clicked) { signalTileClicked.dispatch(clicked); });
        _rows.push_back(row);
        _list->addChild(row);
    }
    _pane->contentChanged();
}

// In place of cards that are done for today.
void BenefitDialog::addPlaceholders(Quests& cards) {
    const auto lacks = [&cards](const QuestTypesEnum& kind) {
        return std::ranges::none_of(cards, [&kind](const Quest& card) { return card->type == kind.type; });
    };
    const auto placeholder = [](const QuestTypesEnum& kind, const char* name, const char* description) {
        const auto card = std::make_shared<QuestVO>();
        card->type = kind.type;
        card->name = local(name);
        card->description = local(description);
        return card;
    };
    const bool needsAnyGame = lacks(QuestTypesEnum::ANY_GAME) && lacks(QuestTypesEnum::GAME);
    if (lacks(QuestTypesEnum::DAILY)) {
        cards.insert(cards.begin(),
                     placeholder(QuestTypesEnum::DAILY, "Today's Daily Goals completed.", "More tomorrow!"));
    }
    if (needsAnyGame) {
        cards.push_back(placeholder(QuestTypesEnum::ANY_GAME, "Today's Any Game Goals completed.", "More soon!"));
    }
}

void BenefitDialog::updateCoolDownLabels(const std::vector<std::int64_t>& secondsByType) {
    for (const auto& header : _headers) {
        const auto type = static_cast<std::size_t>(header->questType());
        if (type < secondsByType.size()) header->updateCoolDownLabel(secondsByType[type]);
    }
}

void BenefitDialog::tick(double dt) {
    ChromeUIDialog::tick(dt);
    for (const auto& row : _rows) row->tick(dt);
}

}  // namespace client::benefit
