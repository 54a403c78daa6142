/*
 * Draws the tiers as a table: fixed labels on the left, and a strip with one column per tier that
 * scrolls in a window between two arrows. The constructor picks the rows, then builds labels,
 * band, strip and arrows in an order on which later steps rely. Dragging and arrow clicks both end
 * in scrollTo(), which keeps the strip within its bounds and dims an arrow that leads no further.
 */
#include "main/vip/VIPTable.h"

#include "main/Core.h"
#include "main/Words.h"

namespace client::vip {

namespace {

constexpr double LABELS = 148;
constexpr double ARROW = 36;    // the room for one, at each end of the columns
constexpr double COLUMN = 100;  // at least
constexpr double ROW = 34;
constexpr double ROW_GAP = 3;
constexpr double HEAD = 118;  // above the first row

// Middles of what stands in the head
constexpr double OWN_MARK = 9;
constexpr double BADGE = 46;
constexpr double NAME = 82;
constexpr double POINTS = 102;

constexpr double WELL_SLICE = 14;
constexpr double MARK_SLICE = 14;

}  // namespace

// A share in per cent, or something that a tier has or has not.
struct VIPTable::Benefit {
    const char* picture;
    const char* name;
    bool isOnPage;  // and not only in the dialog
    // One of these two must be set, since isIn() follows granted unchecked when percent is null.
    double VIPTier::*percent = nullptr;
    bool VIPTier::*granted = nullptr;

    bool isIn(const VIPTier& tier) const { return percent ? tier.*percent > 0 : tier.*granted; }
};

// Their order here is the order of the rows. The array lives as long as the program, so _rows can
// hold plain pointers into it.
const std::array<VIPTable::Benefit, 5> VIPTable::BENEFITS{{
    {"benefits.tabpagevip.Purchase", "Coin purchases", true, &VIPTier::extraCoinsOnPurchasePercent},
    {"benefits.tabpagevip.DailyBonus", "Daily bonus", true, &VIPTier::extraDailyBonusCoinsPercent},
    {"benefits.tabpagevip.LevelUp", "XP per spin", false, &VIPTier::extraXPPerSpinPercent},
    {"benefits.tabpagevip.Offers", "Special offers", false, nullptr, &VIPTier::grantsAccessToSpecialOffers},
    {"benefits.tabpagevip.Support", "Premium support", true, nullptr, &VIPTier::grantsPremiumPlayerSupport},
}};

// Widens the columns until a whole number of them fills the window. A width of 650 leaves 650 -
// 148 - 72 = 430, room for four columns, so each gets 107.5 instead of 100. The window must have
// room for at least one COLUMN, or the division is by 0.
VIPTable::VIPTable(const VIPStatusViewModel& status, const IThemeHelper& theme,
                   std::shared_ptr<TextureGroup> textureGroup, double width)
    : _theme(theme),
      _textureGroup(std::move(textureGroup)),
      _window(width - LABELS - 2 * ARROW),
      _column(_window / std::floor(_window / COLUMN)) {
    for (const Benefit& benefit : BENEFITS) {
        const auto has = [&benefit](const Tier& tier) { return benefit.isIn(*tier); };
        if ((benefit.isOnPage || status.isWhole) && std::ranges::any_of(status.allTiers, has)) {
            _rows.push_back(&benefit);
        }
    }
    // Comes before the parts are built, as they read getWidth() and getHeight(). Five rows make
    // 118 + 5 * 34 = 288.
    setFixedSize(width, HEAD + ROW * static_cast<double>(_rows.size()));
    for (const Benefit* benefit : _rows) addRow(*benefit);
    addNamesBand();
    addStrip(status);
    _leftArrow = addArrow(1);
    _rightArrow = addArrow(-1);
    // With a window of 500 and columns of 100, eight tiers give -300; three would fit, and 0 keeps
    // the strip still.
    _scrollMin = std::min(0.0, _window - _column * static_cast<double>(status.allTiers.size()));
    const double before = std::floor(_window / _column / 2);  // columns on the left of the own one
    // Needs both arrows and _scrollMin. Five columns in view put two before the own one: index 4
    // goes to 100 * (2 - 4) = -200, while index 0 asks for 200 and is held at 0.
    scrollTo(_column * (before - status.currentTier->index));
}

void VIPTable::addRow(const Benefit& benefit) {
    // Takes the children so far for rows, so the rows must be added before anything else: the
    // third finds two and starts at 118 + 68 = 186.
    const double top = HEAD + ROW * (getChildCount());
    const auto name = _theme.text(_textureGroup, Core::localString->load(benefit.name), "VIPTable_label");
    const auto row = with(create<UIBox>(), {_theme.nineSlice("dialogs.Well", WELL_SLICE),
                                            _theme.picture(benefit.picture, "VIPTable_picture"), name});
    row->setFixedSize(getWidth(), ROW - ROW_GAP);
    row->attachTop(top);
    addChild(row);
}

// Some tiers have dark colours.
void VIPTable::addNamesBand() {
    constexpr double TOP = 69;
    constexpr double HEIGHT = 45;
    const auto band = with(create<UIBox>(), {_theme.nineSlice("dialogs.Well", WELL_SLICE)});
    band->setFixedSize(_window, HEIGHT);
    band->attachLeft(LABELS + ARROW);
    band->attachTop(TOP);
    addChild(band);
}

void VIPTable::addStrip(const VIPStatusViewModel& status) {
    const Rectangle visible{0, 0, _window, getHeight()};
    const auto pane = create<UIBox>();
    const auto dragArea = create<UIBox>();
    for (const auto& layer : {pane, dragArea}) {
        layer->setFixedSize(_window, getHeight());
        layer->attachLeft(LABELS + ARROW);
        addChild(layer);
    }
    // Cuts off the columns outside the window, which would otherwise run over the labels and
    // arrows.
    pane->getContainer()->setScissorRectangle(visible);
    dragArea->getContainer()->setTounchBounds(visible);
    _drager->init(*dragArea);
    _drager->signalDragged.add(this, [this](Point way) { scrollTo(_position + way.x / Core::dpiScale); });

    _strip->setFixedSize(_column * static_cast<double>(status.allTiers.size()), getHeight());
    _strip->setIgnoreSize();
    _strip->attachLeft();
    pane->addChild(_strip);
    const auto put = [this](const std::shared_ptr<UIObject>& column, int index) {
        column->attachLeft(_column * index);
        _strip->addChild(column);
    };
    // The mark goes in first, so that it lies behind the player's own column.
    put(createOwnMark(), status.currentTier->index);
    for (const Tier& tier : status.allTiers) put(createColumn(*tier, !status.isWhole), tier->index);
}

std::shared_ptr<UIObject> VIPTable::createColumn(const VIPTier& tier, bool groupsDigits) const {
    const auto column = create<UIBox>();
    column->setFixedSize(_column, getHeight());
    const auto put = [&](const std::shared_ptr<UIObject>& item, double middle) {
        // Turns a distance from the top into one from the centre: at a height of 288, BADGE
        // becomes 46 - 144 = -98.
        item->attachCenterV(middle - getHeight() / 2);
        column->addChild(item);
    };
    const auto text = [this](const std::string& label, std::string_view style) {
        return _theme.text(_textureGroup, label, style);
    };
    const auto name = text(tier.nameTitleCase(), "VIPTable_name");
    name->setColor(VIPTier::getBadgeTextColor(tier.index));
    put(_theme.picture(tier.getVIPThemeLocationName(), "VIPTable_badge"), BADGE);
    put(name, NAME);
    put(text(Core::localString->calculateCurrency(tier.requiredPoints, false, groupsDigits), "VIPTable_points"),
        POINTS);

    double middle = HEAD + (ROW - ROW_GAP) / 2;
    for (const Benefit* benefit : _rows) {
        if (benefit->percent) {
            put(text(percentText(tier.*benefit->percent), "VIPTable_percent"), middle);
        } else if (tier.*benefit->granted) {
            put(_theme.picture("panels.machine.hud.betselector.GreenTick"), middle);
        }
        // Moves on even past an empty cell, so that what follows stays level with its label.
        middle += ROW;
    }
    return column;
}

std::shared_ptr<UIObject> VIPTable::createOwnMark() const {
    const auto you = _theme.text(_textureGroup, Core::localString->load("YOU"), "VIPTable_you");
    you->attachCenterV(OWN_MARK - getHeight() / 2);
    const auto mark = with(create<UIBox>(), {_theme.nineSlice("benefits.tabpagevip.BenefitsYouA", MARK_SLICE), you});
    mark->setFixedSize(_column, getHeight());
    return mark;
}

// The sign of way is the strip's direction: 1 moves it right by a column and brings lower tiers
// into view, -1 the higher ones.
std::shared_ptr<UIQuad> VIPTable::addArrow(double way) {
    const bool isLeft = way > 0;
    const auto arrow =
        _theme.picture(isLeft ? "benefits.tabpagevip.ScrollButtonA" : "benefits.tabpagevip.ScrollButtonB");
    arrow->attachCenterV(BADGE - getHeight() / 2);
    if (isLeft) {
        arrow->attachLeft(LABELS);
    } else {
        arrow->attachRight();
    }
    addChild(arrow);
    const auto button = create<BaseButton>(arrow->getDisplay());
    button->signalClicked.add(this, [this, way] {
        _drager->stop();  // the strip may still coast
        scrollTo(_position + way * _column);
    });
    _buttons.push_back(button);
    return arrow;
}

void VIPTable::scrollTo(double position) {
    constexpr double DIMMED = 0.5;
    _position = std::clamp(position, _scrollMin, 0.0);
    _strip->setOffset(_position, 0);
    const auto dim = [](const UIQuad& arrow, bool dimmed) {
        const double light = dimmed ? DIMMED : 1;
        arrow.getDisplay()->setColor(light, light, light);
    };
    // clamp() returns the bounds themselves, so exact comparison works. A strip that cannot scroll
    // has both bounds at 0 and dims both arrows.
    dim(*_leftArrow, _position == 0);
    dim(*_rightArrow, _position == _scrollMin);
}

}  // namespace client::vip
