/*
 * Lays out the info boxes from the machine's settings in two rows, with an optional picture above
 * them. activate() hands each entry to createBox(), which chooses between a symbol with its
 * description, a table of scatter awards, or nothing at all. Symbols, strips and awards are read
 * from the machine anew on each activation.
 */
#include "main/paytable/views/PayTablePageSpecial.h"

#include "machine/MachineBase.h"
#include "machine/MachineSymbolList.h"
#include "machine/MachineTextureGroup.h"
#include "machine/settings/MachineSettings.h"
#include "main/Gui.h"
#include "main/ui/CommonStyleHelper.h"

namespace client::paytable::views {

namespace {

// Entries of the settings list that belong to the top row; the rest go below.
constexpr int BOXES_ON_TOP = 2;
// Also the height kept free for lower symbols, so that the boxes of a row line up.
constexpr double PICTURE_HEIGHT = 120;  // at most

}  // namespace

void PayTablePageSpecial::activate(const Group& textureGroup) {
    const auto& page = _machine.getMachineSettings().payTableSettings.specialPage;
    const std::array rows{create<UIHBox>("topBox"), create<UIHBox>("bottomBox")};
    for (const auto& row : rows) {
        row->setGap(BOX_GAP);
        row->attachLeft();
    }
    // The index counts entries, not boxes made. If the first of three entries is left out, the top
    // row holds one box and the third still goes to the bottom row.
    for (int index = 0; const InfoBox& info : page.specialSymbolInfoBoxes) {
        UIHBox& row = *rows[index++ < BOXES_ON_TOP ? 0 : 1];
        if (const auto box = createBox(info, textureGroup)) row.addChild(box);
    }

    UIVBox& column = startColumn("wrappingVBox");
    if (const auto picture = _machine.getMachineTextureGroup().findTexture("paytable.special")) {
        column.addChild(create<UIQuad>(GpuHelper::quad2dFromTexture(picture), "specialBG"));
    }
    column.addSpacer(page.spacerTop);
    column.addChild(rows[0]);
    column.addSpacer(page.spacerBottom);
    column.addChild(rows[1]);
}

// Searches each reel strip of the server's data. The id is wrapped in a Value because the strips
// hold Values.
bool PayTablePageSpecial::isOnStrips(int symbolId) const {
    for (const Value& strip : _machine.getServerMachineData()["reels"].items()) {
        if (std::ranges::find(strip.items(), Value(symbolId)) != strip.items().end()) return true;
    }
    return false;
}

// A type other than TYPE_SYMBOL leads to the awards table, whatever its symbol_id. A null result
// tells activate() to leave the entry out.
std::shared_ptr<UIBox> PayTablePageSpecial::createBox(const InfoBox& info, const Group& group) const {
    if (info.extra.boxType != InfoBox::TYPE_SYMBOL) return createFreeSpinsBox(info, group);
    // Prizes have screens of their own, and a bonus game that can't be won is not promised.
    if (info.symbol_id == MachineSymbolData::SRV_ID_PRIZE) return nullptr;
    if (info.symbol_id == MachineSymbolData::SRV_ID_BONUS && !isOnStrips(info.symbol_id)) return nullptr;
    // An id that the machine's symbol list doesn't know drops the entry too.
    const MachineSymbol* const symbol = _machine.getSymbolList().getMachineSymbolById(info.symbol_id);
    return symbol ? createSymbolBox(symbol->getStaticQuad(), info, group) : nullptr;
}

std::shared_ptr<UIBox> PayTablePageSpecial::createSymbolCard(std::shared_ptr<Quad2d> quad, const InfoBox& info) const {
    const MachineSettings& settings = _machine.getMachineSettings();
    const auto picture = create<UIQuad>(std::move(quad), "symbolImage_" + std::to_string(info.symbol_id));
    // A symbol 160 high is scaled by 120 / 160 = 0.75; one 100 high stays at 1, since small
    // symbols are not enlarged.
    const double scale = std::min(1.0, PICTURE_HEIGHT / settings.symbolHeight);
    picture->setScale(scale, scale);
    picture->setIgnoreSize();
    if (info.extra.symXOffset != 0 && info.extra.symYOffset != 0) {
        picture->setOffset(info.extra.symXOffset, info.extra.symYOffset);
    }
    // Only the height follows the scale; the card keeps the symbol's full width.
    const auto frame = card(settings.symbolWidth, scale * settings.symbolHeight);
    frame->addChild(picture);
    // The outer box has the same height for every symbol, while the card inside may be lower.
    const auto place = with(create<UIBox>(), {frame});
    place->setFixedSize(settings.symbolWidth, PICTURE_HEIGHT);
    place->attachTop();
    return place;
}

// The picture comes from the caller, so a derived page can show something other than the symbol's
// static quad. The ids end in the symbol's id, which lets a style address one box.
std::shared_ptr<UIBox> PayTablePageSpecial::createSymbolBox(std::shared_ptr<Quad2d> quad, const InfoBox& info,
                                                            const Group& group, double descriptionWidth) const {
    const CommonStyleHelper& styles = *Gui::commonStyleHelper;
    const std::string id = std::to_string(info.symbol_id);
    const auto title = text(group, info.title, styles.STYLE_SPECIALSYMBOLS_TITLE, ACCENT);
    title->id = "title_" + id;
    const auto description = text(group, {}, styles.STYLE_SPECIALSYMBOLS_TEXT);
    description->id = "description_" + id;
    description->setMultiline(true, true, descriptionWidth);
    description->setAlignH(UIObject::LEFT);
    description->setText(info.description);
    const auto words = create<UIVBox>(nullptr, "descBox_" + id);
    words->setAlignH(UIObject::LEFT);
    words->attachTop();
    with(words, {title, create<UISpacer>(0, 5), description});
    // Optional: for symbol 12 the texture has to be named "paytable.symbolBottomImg_12".
    if (const auto extra = _machine.getMachineTextureGroup().findTexture("paytable.symbolBottomImg_" + id)) {
        words->addChild(create<UIQuad>(GpuHelper::quad2dFromTexture(extra), "symbolBottomImg_" + id));
    }

    const auto box = with(create<UIHBox>("symbolbox_" + id), {createSymbolCard(std::move(quad), info), words});
    box->setGap(BOX_GAP);
    box->setPadding(0, 5);
    box->attachTop();
    return box;
}

std::shared_ptr<UIBox> PayTablePageSpecial::createFreeSpinsBox(const InfoBox& info, const Group& group) const {
    constexpr double WIDTH = 175;
    constexpr double MARGIN = 8;
    constexpr double TITLE_ROOM = 54;
    const bool isBaseGame = info.extra.boxType == InfoBox::TYPE_BASE_GAME;
    // The base game's awards are read under "rs", those of any other box type under "fs".
    const Awards awards = scatterAwards(_machine.getServerMachineData(), isBaseGame ? "rs" : "fs");
    const auto table = awardTable(group, awards, WIDTH - 2 * MARGIN);
    table->attachTop(TITLE_ROOM);
    const auto title = text(group, {}, Gui::commonStyleHelper->STYLE_PAYTABLE_PAYOUT, ACCENT);
    title->setMultiline(true, true, WIDTH);
    title->setText(info.title);
    title->attachTop(MARGIN / 2);
    // The height from the settings is a minimum. A table 100 high needs 54 + 100 + 8 = 162, so a
    // setting of 150 gives way and one of 200 holds. Without a setting the table decides.
    const double height = std::max(info.extra.height.value_or(0), TITLE_ROOM + table->getHeight() + MARGIN);
    const auto box = card(WIDTH, height, isBaseGame ? "baseGameBox" : "freeSpinsBox");
    box->attachTop(BOX_GAP / 2);  // level with the symbols' cards
    return with(box, {title, table});
}

}  // namespace client::paytable::views
