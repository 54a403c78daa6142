#pragma once
#include <deque>

#include "machine/MachineSymbol.h"

namespace machine {

// The symbols of the open machine: those of its configuration, and the prize symbol. Each keeps its address.
class MachineSymbolList {
public:
    MachineSymbolList(MachineTextureGroup& textureGroup, const MachineSettings& settings, const XmlMachineSettings& xml,
                      MachineStaticTexturePool& staticTexturePool);

    void initialise();     // reads the configuration
    void createSymbols();  // once the atlas has loaded; a missing still, shadow or grey picture is an error

    // Null where there is none; of several, the last.
    const MachineSymbol* getMachineSymbolById(int id) const;
    const MachineSymbol* getMachineSymbolByXmlId(std::string_view id) const;
    Symbols idToSymbolList(const std::vector<int>& idList) const;
    const Symbols& getMachineSymbolList() const { return _symbolList; }
    Symbols getAllPrizeSymbols() const;  // all that can be a prize: not the prize symbol itself

private:
    MachineSymbol& add(MachineSymbol symbol);
    void addPrizeSymbol();
    MachineSymbol::Texture drawPrizeShadow() const;

    MachineTextureGroup& _machineTextureGroup;
    const MachineSettings& _machineSettings;
    const XmlMachineSettings& _machineXML;
    MachineStaticTexturePool& _staticTexturePool;
    std::deque<MachineSymbol> _symbols;
    Symbols _symbolList;
};

}  // namespace machine
