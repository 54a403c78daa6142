/*
 * Reads general settings from XML over the values already held, and works out where cells lie
 * around the centre of the grid. A missing element leaves the current value, so setXmlSettings()
 * can be applied several times, with later sections overriding earlier ones. Counts are clamped,
 * lengths must be finite, and coordinate lists must be long enough. getSymbolX() and getSymbolY()
 * share one formula and differ in the count, size and gap they pass.
 */
#include "machine/settings/MachineSettings.h"

#include "machine/settings/XmlSection.h"

namespace machine::settings {

namespace {

constexpr int MAX_COUNT = 32;  // of reels, rows and buffered symbols

// What is no number leaves the setting as it is.
void readSetting(const XmlSection& xml, double& setting) {
    const double value = xml.number(setting);
    if (std::isfinite(value)) setting = value;
}

void readSetting(const XmlSection& xml, int& count, int least) {
    // Text that is no number reads as 0 and so becomes `least`; 40 becomes 32.
    count = std::clamp(xml.integer(count), least, MAX_COUNT);
}

void readSetting(const XmlSection& xml, bool& setting) {
    setting = xml.flag(setting);
}

// None unless there are that many.
std::vector<double> readCoordinates(const XmlSection& xml, std::size_t count) {
    std::vector<double> values = xml.numbers();
    // One item that is not finite discards the whole list, while surplus items are let through and
    // not used.
    if (values.size() < count || !std::ranges::all_of(values, [](double v) { return std::isfinite(v); })) return {};
    return values;
}

// For 5 reels of width 120 with a gap of 6, reel 0 has its left edge at -2.5 * 120 - 2 * 6 = -312
// and its centre at -2 * 120 - 2 * 6 = -252.
double cellEdge(int index, int count, double size, double gap, bool centered) {
    return (index - count / 2.0 + (centered ? 0.5 : 0)) * size + (index - (count / 2.0 - 0.5)) * gap;
}

}  // namespace

void MachineSettings::setXmlSettings(const XmlSection& xml) {
    readSetting(xml["rowCount"], rowCount, 1);
    readSetting(xml["reelCount"], reelCount, 1);
    readSetting(xml["minimumVisibleBuffer"], minimumVisibleBuffer, 0);
    readSetting(xml["minimumVisibleBufferFreeSpins"], minimumVisibleBufferFreeSpins, 0);
    readSetting(xml["symbolGap"], symbolGap);
    readSetting(xml["symbolWidth"], symbolWidth);
    readSetting(xml["symbolHeight"], symbolHeight);
    readSetting(xml["reelGap"], reelGap);
    readSetting(xml["disableReelMask"], disableReelMask);
    readSetting(xml["useSymbolTopHack"], useSymbolTopHack);
    readSetting(xml["useSymbolBottomHack"], useSymbolBottomHack);
    readSetting(xml["showLineNumbers"], showLineNumbers);
    readSetting(xml["useWinBracketSounds"], useWinBracketSounds);
    readSetting(xml["freeSpinsBackground"], freeSpinsBackground);
    readSetting(xml["blinkStaticSymbols"], blinkStaticSymbols);
    readSetting(xml["styleablePayTableDialog"], styleablePayTableDialog);
    readSetting(xml["freeSpinsForeground"], freeSpinsForeground);
    readSetting(xml["mysterySymbolFinishBuffer"], mysterySymbolFinishBuffer);

    // The earlier list stands unless the new one has entries, so an empty element cannot clear it.
    if (const auto ids = xml["bottomHackSymbols"].integers(); !ids.empty()) bottomHackSymbols = ids;
    if (const auto ids = xml["useSymbolSideHackDictionary"].integers(); !ids.empty()) {
        useSymbolSideHackDictionary = {ids.begin(), ids.end()};
        // Keeps the wild out of this set even when the configuration lists it.
        useSymbolSideHackDictionary.erase(MachineSymbolData::SRV_ID_WILD);
    }
    if (const auto at = readCoordinates(xml["reelOffset"], 2); !at.empty()) reelOffset = {at[0], at[1]};
    if (const auto zone = readCoordinates(xml["boundSettings"], 4); !zone.empty()) {
        boundSettings = {zone[0], zone[1], zone[2], zone[3]};
    }
}

double MachineSettings::getSymbolX(int reelId, bool centered) const {
    return cellEdge(reelId, reelCount, symbolWidth, reelGap, centered);
}

double MachineSettings::getSymbolY(int rowId, bool centered) const {
    return cellEdge(rowId, rowCount, symbolHeight, symbolGap, centered);
}

}  // namespace machine::settings
