/*
 * Shows what each symbol pays, as cards in one or two rows, and below them, if the settings ask
 * for it, the free spins for scatters. rows() decides which symbols appear and where;
 * setInnerFSSize() and activate() both go by it, so sizes and layout agree. setInnerFSSize() must
 * come first, as the cards are built from _symbolSize and _itemWidth. Pays are read from the
 * server's machine data and turned into coins at the smallest bet, which the caption under the
 * cards explains.
 */
#include "main/paytable/views/PayTablePagePaytable.h"

#include "machine/MachineBase.h"
#include "machine/MachineSymbolList.h"
#include "machine/component/reels/ReelsComponent.h"
#include "machine/settings/MachineSettings.h"
#include "main/Core.h"
#include "main/Gui.h"
#include "main/ui/CommonStyleHelper.h"

namespace client::paytable::views {

namespace {

constexpr int FIRST_PLAIN_SYMBOL = 3;
// The number of symbols that the first entry of a pay list stands for.
constexpr int SHORTEST_WIN = 2;
constexpr std::size_t MOST_SCATTER_AWARDS = 4;  // more have no room here
constexpr double ITEM_GAP = 5;
constexpr double ITEM_MARGIN = 6;
constexpr double ITEM_WIDENING = 45;          // two rows have small symbols, and room to spare at their sides
constexpr double ROOM_BESIDE_TWO_ROWS = 140;  // of the page's height: tabs, caption and pager
constexpr double SCATTER_TABLE_WIDTH = 185;

}  // namespace

const Value& PayTablePagePaytable::paysOf(int symbolId) const {
    // Static because a reference is returned. An id outside the table thus reads as a symbol
    // without pays.
    static const Value NONE;
    const auto& table = _machine.getServerMachineData()["payTable"].items();
    return symbolId >= 0 && symbolId < std::ssize(table) ? table[symbolId] : NONE;
}

PayTablePage::Awards PayTablePagePaytable::awardsOf(int symbolId) const {
    const double betPerLine = _machine.getServerMachineData()["absMinBetPerLine"].toNumber();
    const auto& pays = paysOf(symbolId).items();
    Awards awards;
    // Runs from the longest win down. Pays of [0, 5, 20, 100] at 2 coins per line give {5, 200},
    // {4, 40}, {3, 10}; the 0 for two symbols gets no line.
    for (int index = static_cast<int>(pays.size()) - 1; index >= 0; --index) {
        const std::int64_t coins = base::number::toInt64(pays[index].toNumber() * betPerLine);
        if (coins == 0) continue;
        awards.push_back({index + SHORTEST_WIN, base::number::toText(coins)});
    }
    return awards;
}

std::string PayTablePagePaytable::caption(std::string_view textId) const {
    const double bet = std::trunc(_machine.getServerMachineData()["absMinTotalBet"].toNumber());
    return Core::localString->loadNumber(textId, bet);
}

int PayTablePagePaytable::highestSymbolId() const {
    // Starting from SRV_ID_PRIZE, the result is never below it, even with an empty symbol list.
    // The TAP_ME symbol doesn't count, so its id can't lengthen the loop in rows().
    int highest = MachineSymbolData::SRV_ID_PRIZE;
    for (const MachineSymbol* symbol : _machine.getSymbolList().getMachineSymbolList()) {
        if (symbol->getId() != MachineSymbolData::SRV_ID_TAP_ME) highest = std::max(highest, symbol->getId());
    }
    return highest;
}

// An empty result differs from a scale of 1: isSymbolDisplayable() shows a listed symbol whatever
// its scale.
std::optional<double> PayTablePagePaytable::extraScale(int symbolId) const {
    for (const auto& scaled : _machine.getMachineSettings().payTableSettings.addPaytableScaledSymbols) {
        if (scaled.sym == symbolId) return scaled.scale;
    }
    return std::nullopt;
}

// A symbol the machine lacks is never shown. One listed with an extra scale always is, even
// without pays; others need a pay list and an id outside the range from PRIZE to SPECIAL. The list
// need only be non-empty: one with nothing but zeros still gives a card, without award lines.
bool PayTablePagePaytable::isSymbolDisplayable(int symbolId) const {
    if (!_machine.getSymbolList().getMachineSymbolById(symbolId)) return false;
    const bool isSpecial = symbolId >= MachineSymbolData::SRV_ID_PRIZE && symbolId <= MachineSymbolData::SRV_ID_SPECIAL;
    return extraScale(symbolId) || (!isSpecial && !paysOf(symbolId).items().empty());
}

std::array<PayTablePagePaytable::Row, 2> PayTablePagePaytable::rows() const {
    const auto& options = _machine.getMachineSettings().payTableSettings;
    std::array<Row, 2> rows;
    const auto add = [&](int id) {
        // With a split index of 8, ids 3 to 7 go to the upper row and those from 8 on to the
        // lower; with 0 all go to the upper. The bool serves as the array index.
        const bool isBelow = options.splitPaytableIndex > 0 && id >= options.splitPaytableIndex;
        if (isSymbolDisplayable(id)) rows[isBelow].push_back(_machine.getSymbolList().getMachineSymbolById(id));
    };
    // The wild is added before the loop, so it stands first in its row.
    if (options.showWildInPaytable) add(MachineSymbolData::SRV_ID_WILD);
    for (int id = FIRST_PLAIN_SYMBOL, last = highestSymbolId(); id <= last; ++id) add(id);
    return rows;
}

// The longest award table in the row, 0 for an empty row. Zero pays are left out of the count, as
// they get no line.
int PayTablePagePaytable::countPayRows(const Row& row) const {
    std::size_t most = 0;
    for (const MachineSymbol* symbol : row) most = std::max(most, awardsOf(symbol->getId()).size());
    return static_cast<int>(most);
}

void PayTablePagePaytable::setInnerFSSize(double width, double height) {
    const auto& options = _machine.getMachineSettings().payTableSettings;
    // Without this option the sizes stay as they are, whatever the page's size.
    if (!options.fillPaytableWidth) return;
    const auto [upper, lower] = rows();
    const auto most = static_cast<double>(std::max(upper.size(), lower.size()));
    if (options.splitPaytableIndex == 0) {
        constexpr double FEWEST_PLACES = MachineSymbolData::SRV_ID_PRIZE - FIRST_PLAIN_SYMBOL;
        // Eight symbols in a width of 800 get 800 / 8 - 5 = 95 each. Fewer symbols than
        // FEWEST_PLACES are sized as if there were that many, so a short row doesn't grow huge.
        _symbolSize = _itemWidth = width / std::max(most, FEWEST_PLACES) - ITEM_GAP;
        return;
    }
    const double pays = AWARD_HEIGHT * (countPayRows(upper) + countPayRows(lower));
    // Two rows are bound by height as well as width. In 800 by 500, with 3 and 4 pay rows and at
    // most 6 symbols in a row, pays take 22 * 7 = 154; height leaves (500 - 140 - 154) / 2 = 103
    // and width 128.3, so symbols get 103.
    _symbolSize = std::min((height - ROOM_BESIDE_TWO_ROWS - pays) / 2, width / most - ITEM_GAP);
    // Continuing that example, 103 + 45 = 148 would be too wide for six, so each card gets 128.3.
    _itemWidth = std::min(_symbolSize + ITEM_WIDENING, width / most - ITEM_GAP);
}

void PayTablePagePaytable::activate(const Group& textureGroup) {
    const auto [upper, lower] = rows();
    UIVBox& column = startColumn("payTablePaytableVBox");
    // _root is the same column that startColumn() has returned, so the scatter wins added through
    // `column` land below the caption.
    with(_root, {
                    create<UISpacer>(10, 0, "payTableHeadingAboveSpacer"),
                    createRow(upper, "symbolListUI1", textureGroup),
                    create<UISpacer>(10, lower.empty() ? 0 : ITEM_GAP, "payTableBetweenRowsSpacer"),
                    createRow(lower, "symbolListUI2", textureGroup),
                    create<UISpacer>(4, 4, "payTableFooterSpacer"),
                    create<UISpacer>(1, 1, ::machine::DesignViewSafeZone::getDesignRatioId() + "AdjustLineWinsText"),
                    text(textureGroup, caption("LINE WINS SHOWN BASED ON TOTAL BET OF {number} COINS"),
                         Gui::commonStyleHelper->STYLE_PAYTABLE_PAYOUT),
                });
    if (_machine.getMachineSettings().payTableSettings.showFreeSpins) addScatterWins(column, textureGroup);
}

std::shared_ptr<UIBox> PayTablePagePaytable::createRow(const Row& row, std::string id, const Group& group) const {
    const auto box = create<UIHBox>(std::move(id));
    box->setGap(ITEM_GAP);
    box->setAlignV(UIObject::TOP);
    // Each card in the row gets the height of the one with most awards, so their lower edges line
    // up.
    const int payRows = countPayRows(row);
    for (const MachineSymbol* symbol : row) box->addChild(createItem(*symbol, payRows, group));
    return box;
}

std::shared_ptr<UIBox> PayTablePagePaytable::createItem(const MachineSymbol& symbol, int payRows,
                                                        const Group& group) const {
    const std::string id = std::to_string(symbol.getId());
    // A symbol of 95 with 3 pay rows makes a card 95 + 66 + 6 = 167 high. The table starts at
    // _symbolSize, just below the square.
    const auto background =
        card(_itemWidth, _symbolSize + AWARD_HEIGHT * payRows + ITEM_MARGIN, "payTableItemBox_" + id);
    const auto square = createSquare(symbol);
    square->attachTop();
    const auto table = awardTable(group, awardsOf(symbol.getId()), _itemWidth - ITEM_MARGIN);
    table->attachTop(_symbolSize);
    return with(create<UIBox>(nullptr, "payTableItem_" + id), {background, square, table});
}

std::shared_ptr<UIBox> PayTablePagePaytable::createSquare(const MachineSymbol& symbol) const {
    constexpr double FILL = 0.92;  // it keeps clear of its card's edge
    const MachineSettings& settings = _machine.getMachineSettings();
    const std::string id = std::to_string(symbol.getId());
    // Brings the machine's symbol width to 92% of the square: 0.92 * 100 / 184 = 0.5. An extra
    // scale of 1.2 would make that 0.6, while the square itself keeps its size.
    const double factor = FILL * _symbolSize / settings.symbolWidth;
    const double scale = factor * extraScale(symbol.getId()).value_or(1);
    const auto square = create<UIBox>();
    square->setFixedSize(_symbolSize, _symbolSize);

    const auto& tileTexture = _machine.getReelsComponent().getReelsBgTexture();
    if (settings.payTableSettings.showBgTile && tileTexture) {
        const auto tile = create<UIQuad>(GpuHelper::quad2dFromTexture(tileTexture), "payTableItemBG_" + id);
        tile->setScale(scale, scale);
        square->addChild(tile);
    }
    // By its pivot, as on a reel: its picture may be cut closer on one side.
    const auto quad = symbol.getStaticQuad();
    const auto picture = create<UIQuad>(quad, "payTableItemSym_" + id);
    picture->setScale(scale, scale);
    // A pivot at half the height gives no shift; at 90 in a picture 200 high, with a factor of
    // 0.5, the shift is (100 - 90) * 0.5 = 5.
    picture->attachCenterV((quad->getHeight() / 2 - quad->getPivotY()) * factor);
    return with(square, {picture});
}

void PayTablePagePaytable::addScatterWins(UIVBox& column, const Group& group) const {
    const Awards awards = scatterAwards(_machine.getServerMachineData());
    const MachineSymbol* const scatter =
        _machine.getSymbolList().getMachineSymbolById(MachineSymbolData::SRV_ID_SCATTER);
    // Too many awards drop the whole block instead of cutting the list. The null check must stay
    // ahead of createSquare(), which takes a reference.
    if (!scatter || awards.empty() || awards.size() > MOST_SCATTER_AWARDS) return;
    const auto square = createSquare(*scatter);
    square->attachLeft();
    const auto table = awardTable(group, awards, SCATTER_TABLE_WIDTH - 2 * ITEM_MARGIN);
    table->attachRight(2 * ITEM_MARGIN);
    // The card is as high as the taller of its two parts: a table of 88 needs 94, so a symbol of
    // 95 decides.
    const double height = std::max(_symbolSize, table->getHeight() + ITEM_MARGIN);

    column.addSpacer(15);
    column.addChild(
        text(group, Core::localString->load("SCATTER WINS"), Gui::commonStyleHelper->STYLE_TAB_INACTIVE, ACCENT));
    column.addSpacer(5);
    column.addChild(
        with(card(_symbolSize + SCATTER_TABLE_WIDTH + ITEM_MARGIN, height, "payTableScatter"), {square, table}));
}

}  // namespace client::paytable::views
