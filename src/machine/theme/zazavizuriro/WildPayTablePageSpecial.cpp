/*
 * Fills the paytable page on special symbols: a row of two symbol boxes on top, and below it a box
 * that explains how the feature is triggered. activate() builds the column from the texture group
 * it is given, and both parts get their symbol pictures through pictureOf(), which looks them up
 * in the machine's symbol list.
 */
#include "machine/theme/zazavizuriro/WildPayTablePageSpecial.h"

#include "machine/MachineBase.h"
#include "machine/MachineSymbolData.h"
#include "machine/MachineSymbolList.h"
#include "machine/theme/ThemePayTable.h"
#include "machine/theme/zazavizuriro/WildWestSelectComponent.h"
#include "main/Core.h"
#include "main/Gui.h"
#include "main/ui/CommonStyleHelper.h"

namespace machine::theme::zazavizuriro {

void WildPayTablePageSpecial::activate(const Group& textureGroup) {
    const auto top = create<UIHBox>("topBox");
    top->setGap(BOX_GAP);
    // The boxes are temporaries that live until the loop ends, so the reference is valid only
    // within its body.
    for (const InfoBox& info : {
             ThemePayTable::symbolBox(MachineSymbolData::SRV_ID_WILD, "WILD",
                                      "Substitutes for all other symbols. Appears on reels 2, 3 and 4 only."),
             ThemePayTable::symbolBox(MachineSymbolData::SRV_ID_BONUS, "WEST",
                                      "Substitutes for all other symbols. Appears on reel 4 only."),
         }) {
        top->addChild(createSymbolBox(pictureOf(info.symbol_id), info, textureGroup));
    }
    UIVBox& column = startColumn("wrappingVBox");
    column.addChild(top);
    column.addSpacer(20);
    column.addChild(createFeatureBox(textureGroup));
}

std::shared_ptr<Quad2d> WildPayTablePageSpecial::pictureOf(int symbolId) const {
    const MachineSymbol* const symbol = _machine.getSymbolList().getMachineSymbolById(symbolId);
    // A symbol that the machine does not have gets an empty quad of no size, so the layout code
    // always has an object to place.
    return symbol ? symbol->getStaticQuad() : create<Quad2d>(0, 0);
}

std::shared_ptr<UIBox> WildPayTablePageSpecial::createFeatureBox(const Group& group) const {
    constexpr double SYMBOL_SCALE = 1 / 3.0;
    constexpr double TEXT_WIDTH = 190;
    const auto trigger = create<UIHBox>();
    // Taken from the component that runs the feature, so the paytable shows the same symbols in
    // the same reel order as the ones lit up in play. A change to TRIGGERS shows here by itself.
    for (const auto& each : WildWestSelectComponent::TRIGGERS) {
        const auto picture = create<UIQuad>(pictureOf(each.symbolId));
        picture->setScale(SYMBOL_SCALE, SYMBOL_SCALE);
        trigger->addChild(picture);
    }

    XMLLocalString& texts = *Core::localString;
    const auto& styles = *Gui::commonStyleHelper;
    // Created empty, as its content is a hyperlink text that is set below, after the wrapping
    // width and alignment.
    const auto description = text(group, {}, styles.STYLE_SPECIALSYMBOLS_TEXT);
    description->setMultiline(true, true, TEXT_WIDTH);
    description->setAlignH(UIObject::LEFT);
    // The translated sentence keeps its {FEATURE} placeholder, which is filled with the separately
    // translated name in green, so each language can put the name where it belongs.
    description->setText(
        texts.loadHyperlink("Starts the {FEATURE}!", texts.load("FEATURE"), "#00FF00", false, "{FEATURE}"));
    // Stacked from top to bottom: the title, a gap of 5, then the description made above.
    const auto words =
        with(create<UIVBox>(), {text(group, texts.load("ZAZA VIZU RIRO"), styles.STYLE_SPECIALSYMBOLS_TITLE, ACCENT),
                                create<UISpacer>(0, 5), description});
    words->setAlignH(UIObject::LEFT);

    // The symbols sit on a card of fixed size, with the words to its right.
    const auto box = with(create<UIHBox>("featureBox"), {with(card(150, 60), {trigger}), words});
    box->setGap(BOX_GAP);
    return box;
}

}  // namespace machine::theme::zazavizuriro
