#include "main/benefit/TabPageQuests.h"

#include "main/Core.h"
#include "main/Gui.h"
#include "main/cheststutorial/hints.h"
#include "main/quests/enums/QuestTypesEnum.h"

namespace client::benefit {

using quests::enums::QuestTypesEnum;
using ui::scrollbar::ScrollPane;

void TabPageQuests::initialise(const IThemeHelper& theme, const std::shared_ptr<TextureGroup>& textureGroup,
                               double width, double height) {
    constexpr double GAP = 5;
    constexpr double ABOVE = 15;
    constexpr double BELOW = 50;
    _theme = &theme;
    _textureGroup = textureGroup;
    _rowWidth = ScrollPane::innerWidth(width);
    _list->setGap(GAP);
    _list->setPaddingT(ABOVE);
    _list->setPaddingB(BELOW);
    // The last argument is the distance from the top of one row to the next, 60 + 5 = 65, so it
    // must follow GAP if that changes.
    _pane = create<ScrollPane>(*_textureGroup, _list, width, height, QuestScrollItem::HEIGHT + GAP);
    _pane->setCoasting(false);
    _pane->centreWhatFits();
    _pane->fadeOut("benefits.ListMask");
    addChild(_pane);
    addChild(theme.styled(cheststutorial::createHint(ChestTutorialUnStagedLocalHintsEnum::GAME_ICON),
                          UIObjectIDs::TABPAGEQUESTS_TUTORIAL));
}

// The cards have to arrive grouped by type, since a type that comes back after another one gets a
// second header. They are taken by value, so the placeholders go into this copy and not into the
// caller's list.
void TabPageQuests::update(Quests cards, const States& stateOf) {
    _list->removeChildren();
    _rows.clear();
    _headers.clear();
    // Undoes pointAtTutorialCard(): the hand hung on a row that is now gone, and the pane was
    // switched off.
    _hand.reset();
    _pane->enabled(true);
    addPlaceholders(cards);
    for (const Quest& card : cards) {
        const bool isOther = _headers.empty() || _headers.back()->questType() != card->type;
        // A tutorial card gets no header and leaves _headers as it was. With the types tutorial,
        // daily, daily, the first daily card finds _headers empty and adds one, and the second
        // finds its own type there.
        if (isOther && card->type != QuestTypesEnum::TUTORIAL.type) addHeader(*card);
        addRow(card, stateOf);
    }
    _pane->contentChanged();
}

// In place of cards that are done for today.
void TabPageQuests::addPlaceholders(Quests& cards) {
    const auto lacks = [&cards](const QuestTypesEnum& kind) {
        return std::ranges::none_of(cards, [&kind](const Quest& card) { return card->type == kind.type; });
    };
    const auto placeholder = [](const QuestTypesEnum& kind, const char* name, const char* description) {
        // No id is set. Rows and headers know a placeholder by the id -1, so that has to remain
        // the default of QuestVO.
        const auto card = std::make_shared<QuestVO>();
        card->type = kind.type;
        card->name = Core::localString->load(name);
        card->description = Core::localString->load(description);
        return card;
    };
    // One card of either kind is enough to keep this placeholder away.
    const bool needsAnyGame = lacks(QuestTypesEnum::ANY_GAME) && lacks(QuestTypesEnum::GAME);
    if (lacks(QuestTypesEnum::DAILY)) {
        cards.insert(cards.begin(),
                     placeholder(QuestTypesEnum::DAILY, "Today's Daily Goals completed.", "More tomorrow!"));
    }
    if (needsAnyGame) {
        cards.push_back(placeholder(QuestTypesEnum::ANY_GAME, "Today's Any Game Goals completed.", "More soon!"));
    }
}

void TabPageQuests::addHeader(const QuestVO& card) {
    // The header is made from the first card of its group. A placeholder is the only card of its
    // kind, so its id tells that the whole kind is done.
    _headers.push_back(create<QuestHeaderScrollItem>(card.type, card.id == -1, _textureGroup, *_theme, _rowWidth));
    _list->addChild(_headers.back());
}

void TabPageQuests::addRow(const Quest& card, const States& stateOf) {
    const auto row = create<QuestScrollItem>(card, stateOf(*card), _textureGroup, *_theme, _rowWidth);
    row->signalOpen.add(this, [this](const Quest& opened) { signalOpen.dispatch(opened); });
    row->signalTileClicked.add(this, [this](const Quest& clicked) { signalTileClicked.dispatch(clicked); });
    _rows.push_back(row);
    _list->addChild(row);
}

void TabPageQuests::updateStickersAppliedStatus(const States& stateOf) {
    for (const auto& row : _rows) row->update(stateOf(row->card()));
}

void TabPageQuests::questViewed(int id) {
    for (const auto& row : _rows) {
        if (row->card().id == id) row->viewed();
    }
}

// The list stands still meanwhile, and nothing else in it calls for attention.
void TabPageQuests::pointAtTutorialCard(bool darkensOthers) {
    static constexpr const char* ROW_ID = "TUTORIAL_SCROLL_ITEM_ID";
    static constexpr const char* HAND_ID = "TUTORIAL_HAND_ITEM_ID";
    constexpr double DARKNESS = 0.5;
    constexpr Point BELOW_BUTTON{104, 72};  // from the row's right end: the hand is drawn above and beside its place
    const auto row =
        std::ranges::find(_rows, QuestTypesEnum::TUTORIAL.type, [](const auto& each) { return each->card().type; });
    if (row == _rows.end()) return;
    // Hides the labels for new cards and clears isNew on the shared cards, so the labels don't
    // come back with the next update().
    for (const auto& each : _rows) each->viewed();
    _pane->enabled(false);
    (*row)->getContainer()->setId(ROW_ID);
    _hand = create<AtlasAnimation2d>(Gui::guiTextureGroup->getAnimation("TutorialHandUIAnim"));
    _hand->setId(HAND_ID);
    // In a row 600 wide and 60 high the hand is placed at x = 600 - 104 = 496 and y = 72 + 30 =
    // 102.
    _hand->setPosition((*row)->getWidth() - BELOW_BUTTON.x, BELOW_BUTTON.y + (*row)->getHeight() / 2);
    (*row)->getContainer()->addChild(_hand);
    // The row and the hand are named by their ids so that they stay bright while the rest is
    // darkened.
    if (darkensOthers) getContainer()->darkenChildren({ROW_ID, HAND_ID}, DARKNESS);
}

void TabPageQuests::updateCoolDownLabels(const std::vector<std::int64_t>& secondsByType) {
    for (const auto& header : _headers) {
        const auto type = static_cast<std::size_t>(header->questType());
        // The type serves as index into the times. One past the end is skipped, and so is a
        // negative one, which the cast turns into a huge number.
        if (type < secondsByType.size()) header->updateCoolDownLabel(secondsByType[type]);
    }
}

void TabPageQuests::tick(double dt) {
    for (const auto& row : _rows) row->tick(dt);
    if (_hand) _hand->tick(dt);
}

}  // namespace client::benefit
