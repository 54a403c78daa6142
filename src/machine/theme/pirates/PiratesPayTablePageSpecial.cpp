/*
 * Builds a pay table page of two rows: the scatter's picture beside the text on the trigger
 * symbols, then the wild beside the mystery symbol. A symbol id becomes a picture, the picture and
 * its texts become a box, and up to two boxes become a row. A missing picture is passed along as
 * null until the row drops it, so callers need no checks of their own. Derived pages share these
 * helpers and may override the picture lookup.
 */
#include "machine/theme/pirates/PiratesPayTablePageSpecial.h"

#include "machine/MachineBase.h"
#include "machine/MachineSymbolData.h"
#include "machine/MachineSymbolList.h"
#include "machine/MachineTextureGroup.h"
#include "main/Core.h"

namespace machine::theme::pirates {

void PiratesPayTablePageSpecial::activate(const Group& textureGroup) {
    constexpr double TRIGGER_TEXT_WIDTH = 400;
    // The marker in braces stands both in the sentence and in the last argument; the two must stay
    // identical for the link to find its place.
    const std::string trigger = Core::localString->loadHyperlink(
        "5 or more Feature or Special Feature symbols on consecutive reels, starting from the leftmost reel, triggers "
        "{Free Spins}.",
        Core::localString->load("FREE SPINS"), "#ffb400", false, "{Free Spins}");
    const auto feature = pictureOf(MachineSymbolData::SRV_ID_SCATTER);
    // The card has no title or text, since the box beside it explains both trigger symbols. It is
    // null without a picture, hence the test before it is attached.
    const auto featureCard =
        feature ? createSymbolCard(feature, {MachineSymbolData::SRV_ID_SCATTER, {}, {}, {}}) : nullptr;
    if (featureCard) featureCard->attachTop(BOX_GAP / 2);

    UIVBox& column = startColumn();
    column.setGap(BOX_GAP);
    column.addChild(boxRow(featureCard, explain(MachineSymbolData::SRV_ID_SPECIAL, "FEATURE AND SPECIAL FEATURE",
                                                trigger, textureGroup, TRIGGER_TEXT_WIDTH)));
    column.addChild(
        boxRow(explain(MachineSymbolData::SRV_ID_WILD, "WILD",
                       "Substitutes for all symbols except Feature and Special Feature symbols", textureGroup),
               explain(MachineSymbolData::SRV_ID_MYS, "MYSTERY REVEAL",
                       "Before pays are evaluated, all Mystery Reveal symbols randomly change into any one symbol.",
                       textureGroup)));
}

// The movie is tried only if the machine does not list the symbol. A listed symbol's static quad
// is returned as it is, even when null.
std::shared_ptr<Quad2d> PiratesPayTablePageSpecial::pictureOf(int symbolId) const {
    const MachineSymbol* const symbol = _machine.getSymbolList().getMachineSymbolById(symbolId);
    return symbol ? symbol->getStaticQuad() : firstFrameOf("Symbol" + MachineSymbolData::getSymbolNameById(symbolId));
}

std::shared_ptr<Quad2d> PiratesPayTablePageSpecial::firstFrameOf(const std::string& movieName) const {
    const auto movie = _machine.getMachineTextureGroup().getFrameMovie(movieName);
    return movie ? create<FrameMovie2d>(movie) : nullptr;
}

// Returns null before any text is loaded if the symbol has no picture.
std::shared_ptr<UIBox> PiratesPayTablePageSpecial::explain(int symbolId, const char* title, const std::string& text,
                                                           const Group& group, double textWidth) const {
    const auto picture = pictureOf(symbolId);
    if (!picture) return nullptr;
    return createSymbolBox(picture, {symbolId, Core::localString->load(title), Core::localString->load(text), {}},
                           group, textWidth);
}

// The row itself is never null: with two null boxes it is merely empty, so it can be added to a
// column unchecked.
std::shared_ptr<UIBox> PiratesPayTablePageSpecial::boxRow(std::shared_ptr<UIBox> left, std::shared_ptr<UIBox> right) {
    const auto row = create<UIHBox>();
    row->setGap(BOX_GAP);
    row->attachLeft();
    for (const auto& box : {left, right}) {
        if (box) row->addChild(box);
    }
    return row;
}

}  // namespace machine::theme::pirates
