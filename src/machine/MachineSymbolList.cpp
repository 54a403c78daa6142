/*
 * Holds the symbols in one store and hands out pointers to them. initialise() must run first, as
 * it makes a symbol for each configured element; createSymbols() then gives these their pictures
 * by name and appends the prize symbol, which is drawn here. Lookups go through the pointer list
 * from its end, so a symbol added later hides an earlier one with the same id.
 */
#include "machine/MachineSymbolList.h"

#include "machine/MachineStaticTexturePool.h"
#include "machine/MachineTextureGroup.h"
#include "machine/settings/MachineSettings.h"
#include "machine/settings/XmlMachineSettings.h"
#include "main/textures/DrawnAsset.h"
#include "platform/drawing/DisplayContainer.h"
#include "platform/drawing/Shape.h"
#include "zel/gpustage/texture/source/DisplaySource.h"

namespace machine {

namespace {

constexpr double PRIZE_DRAWING_HEIGHT = 120;  // of the cell for which it is drawn

MachineSymbol readSymbol(const XmlSection& xml) {
    // Only the exact text "true" makes a symbol loop. The -1 and true passed as defaults match
    // those of Playback.
    const MachineSymbol::Playback playback{
        .loops = xml["LoopAnimation"].text() == "true",
        .lastFramePauseSeconds = xml["LastFramePauseSeconds"].number(),
        .fpsOverride = xml["OverrideFPS"].number(-1),
        .loopSkipFirstFrame = xml["LoopSkipFirstFrame"].flag(true),
        .resetNonLoopingAnimationBackToFirstFrame = xml["ResetNonLoopingAnimationBackToFirstFrame"].flag(),
        .skipFirstFrame = xml["SkipFirstFrame"].flag(),
    };
    return {xml["SrvId"].integer(), xml["Id"].text(), xml["Name"].text(), playback};
}

// The predicate may dereference what it gets, since add() puts only addresses of real symbols into
// the list.
template <class F>
const MachineSymbol* lastSymbol(const Symbols& symbols, F matches) {
    const auto found = std::find_if(symbols.rbegin(), symbols.rend(), matches);
    return found == symbols.rend() ? nullptr : *found;
}

MachineSymbol::Texture drawInto(TextureGroup& group, std::shared_ptr<platform::drawing::DisplayObject> drawing) {
    // A picture is taken without the scale and the filters of its outermost object.
    const auto holder = create<platform::drawing::DisplayContainer>();
    // The holder becomes the outermost object, so the scale of the prize drawing and the shadow
    // filter of the tile stay in the picture.
    holder->addChild(std::move(drawing));
    return group.createTexture(std::make_shared<zel::gpustage::texture::source::DisplaySource>(holder));
}

}  // namespace

MachineSymbolList::MachineSymbolList(MachineTextureGroup& textureGroup, const MachineSettings& settings,
                                     const XmlMachineSettings& xml, MachineStaticTexturePool& staticTexturePool)
    : _machineTextureGroup(textureGroup),
      _machineSettings(settings),
      _machineXML(xml),
      _staticTexturePool(staticTexturePool) {}

void MachineSymbolList::initialise() {
    for (const XmlSection& element : _machineXML.symbols().children("Symbol")) add(readSymbol(element));
}

MachineSymbol& MachineSymbolList::add(MachineSymbol symbol) {
    // A deque doesn't move its elements when it grows at the end, so pointers given out earlier
    // stay valid. A vector would break them.
    MachineSymbol& added = _symbols.emplace_back(std::move(symbol));
    _symbolList.push_back(&added);
    return added;
}

void MachineSymbolList::createSymbols() {
    for (MachineSymbol& symbol : _symbols) {
        const std::string& name = symbol.getName();
        // The white picture is looked up with findTexture(), which may answer null, because a
        // symbol can do without it.
        symbol.setTextures({
            .still = _machineTextureGroup.getTextureId("Static" + name),
            .movie = _machineTextureGroup.getFrameMovie("Symbol" + name),
            .anticipation = _machineTextureGroup.getFrameMovie("Anticipation" + name),
            .shadow = _machineTextureGroup.getTextureId("Shadow" + name),
            .gray = _machineTextureGroup.getTextureId("Gray" + name),
            .white = _machineTextureGroup.findTexture("White" + name),
        });
    }
    // After the loop, because the prize symbol has an empty name and no pictures in the atlas.
    // Each call appends another one, so createSymbols() is meant to run once.
    addPrizeSymbol();
}

void MachineSymbolList::addPrizeSymbol() {
    const double prizeScale = _machineXML.prize()["PrizeScale"].number(1);
    const auto drawing = create<client::textures::DrawnAsset>("PrizeSymbolA");
    // A cell height of 150 gives 150 / 120 = 1.25, and a PrizeScale of 0.8 brings that to 1. A
    // scale of zero or less counts as 1.
    drawing->scaleX = drawing->scaleY =
        _machineSettings.symbolHeight / PRIZE_DRAWING_HEIGHT * (prizeScale > 0 ? prizeScale : 1);
    // Movies, grey and white pictures stay null, and the shadow may be null too.
    add({MachineSymbolData::SRV_ID_PRIZE, {}, {}, {}})
        .setTextures({.still = drawInto(_staticTexturePool, drawing), .shadow = drawPrizeShadow()});
}

// That of its tile, where symbols have one.
MachineSymbol::Texture MachineSymbolList::drawPrizeShadow() const {
    if (!_machineTextureGroup.findTexture("reelBg")) return nullptr;
    const double width = _machineSettings.symbolWidth;
    const double height = _machineSettings.symbolHeight;
    const auto tile = create<platform::drawing::Shape>();
    // Centred on the origin: a cell of 100 by 80 runs from -50 to 50 and from -40 to 40.
    tile->drawRect({-width / 2, -height / 2, width, height});
    // hideObject leaves the shadow without the rectangle that casts it.
    tile->filters = {platform::drawing::DropShadowFilter{
        .distance = 13, .angle = 90, .alpha = 0.5, .blurX = 10, .blurY = 10, .quality = 2, .hideObject = true}};
    return drawInto(_staticTexturePool, tile);
}

const MachineSymbol* MachineSymbolList::getMachineSymbolById(int id) const {
    return lastSymbol(_symbolList, [&](const MachineSymbol* symbol) { return symbol->getId() == id; });
}

const MachineSymbol* MachineSymbolList::getMachineSymbolByXmlId(std::string_view id) const {
    return lastSymbol(_symbolList, [&](const MachineSymbol* symbol) { return symbol->getXmlId() == id; });
}

Symbols MachineSymbolList::idToSymbolList(const std::vector<int>& idList) const {
    Symbols symbols;
    symbols.reserve(idList.size());
    // An unknown id still takes its place as a null, so positions on a strip keep their meaning:
    // three ids give three entries even if the second is unknown.
    for (const int id : idList) symbols.push_back(getMachineSymbolById(id));
    return symbols;
}

Symbols MachineSymbolList::getAllPrizeSymbols() const {
    // A copy, so that the erasing leaves the machine's own list whole.
    Symbols symbols = _symbolList;
    std::erase_if(symbols, [](const auto* symbol) { return symbol->getId() == MachineSymbolData::SRV_ID_PRIZE; });
    return symbols;
}

}  // namespace machine
