/*
 * Builds the pay lines from the server's machine data and hands them out by id. createLines()
 * gives a line its colour, then its course reel by reel, then, on machines with line buttons, a
 * start at its button and an end at the opposite side; the line sets up its drawings once the
 * course is whole. An id is an index into _lines, and the colour and offset tables use the same
 * index, whereas the button order holds the player's numbers, which are one higher.
 */
#include "machine/MachineLineList.h"

#include "machine/settings/MachineSettings.h"

namespace machine {

namespace {

// clang-format off
constexpr int BUTTON_ORDER[] = {
    4, 28, 2, 24, 20, 16, 10, 1, 11, 17, 13, 21, 3, 29, 5,
    14, 26, 18, 12, 9, 22, 6, 30, 7, 23, 8, 19, 25, 27, 15,
};

constexpr std::uint32_t LINE_COLORS[] = {
    0x61DE00, 0xCC00FF, 0xFF0099, 0xFFFF00, 0x5554FF, 0x7519FF, 0x00D414, 0xFFCD00, 0xFF00FF, 0xFFAD00,
    0x00CCFF, 0xFF00CC, 0x187CFF, 0xFF8000, 0xFF5A00, 0xFF0066, 0xA2E800, 0x00F0F0, 0x693BFF, 0x3865FF,
    0x9900FF, 0xFFE800, 0xFF3300, 0x00E8B9, 0x00DE76, 0x0099FF, 0x23D600, 0xFF0000, 0xFF0033, 0x00D63F,
    0x00CCFF, 0xFF00CC, 0x187CFF, 0xFF8000, 0xFF5A00, 0xFF0066, 0xA2E800, 0x00F0F0, 0x693BFF, 0x3865FF,
    0x9900FF, 0xFFE800, 0xFF3300, 0x00E8B9, 0x00DE76, 0x0099FF, 0x23D600, 0xFF0000, 0xFF0033, 0x00D63F,
};

// By line and reel, on the classic grid of 5 by 3: they keep its thirty lines apart where these share a symbol.
constexpr Point POINT_OFFSETS[30][5] = {
    {{0, 0}, {0, 0}, {0, 0}, {0, 0}, {0, 0}},
    {{0, 0}, {0, 0}, {0, 0}, {0, 0}, {0, 0}},
    {{0, 0}, {0, 0}, {0, 0}, {0, 0}, {0, 0}},
    {{0, -10}, {0, -10}, {0, -10}, {5, -15}, {10, -20}},
    {{-20, 20}, {-10, 10}, {0, 0}, {0, 0}, {0, 0}},
    {{0, -10}, {10, -20}, {0, -20}, {-10, -20}, {0, -10}},
    {{0, 10}, {10, 20}, {0, 20}, {-10, 20}, {0, 10}},
    {{0, -10}, {0, -10}, {0, 10}, {0, -10}, {0, -10}},
    {{0, -20}, {10, -20}, {0, -10}, {-30, 20}, {0, 20}},
    {{0, 0}, {0, 0}, {0, 0}, {0, 0}, {30, 30}},
    {{0, 0}, {0, 0}, {0, 0}, {0, 0}, {-20, 20}},
    {{20, 20}, {-20, -20}, {0, -20}, {20, -20}, {-30, 30}},
    {{10, -20}, {-30, 20}, {0, 0}, {30, 20}, {-10, -20}},
    {{0, -20}, {0, -20}, {0, -20}, {0, -20}, {10, -30}},
    {{0, 20}, {0, 20}, {0, 20}, {0, 20}, {10, 30}},
    {{0, -10}, {0, -10}, {0, -10}, {0, -10}, {0, -10}},
    {{0, 10}, {0, 10}, {0, 10}, {0, 10}, {0, 10}},
    {{0, 10}, {0, 10}, {0, 10}, {0, 10}, {0, 10}},
    {{0, 10}, {0, 10}, {0, 10}, {0, 10}, {0, 10}},
    {{-10, 30}, {-10, 30}, {0, 30}, {10, 30}, {20, 20}},
    {{10, -30}, {0, -10}, {0, -10}, {0, -10}, {0, -10}},
    {{-10, 20}, {0, 30}, {0, 30}, {0, 30}, {0, 30}},
    {{0, -20}, {0, -20}, {0, -20}, {0, -20}, {0, -20}},
    {{20, 30}, {0, -10}, {0, -10}, {0, -10}, {0, -10}},
    {{0, 30}, {0, 30}, {0, 30}, {0, 30}, {-10, 10}},
    {{10, -10}, {0, 10}, {0, -10}, {0, 10}, {0, 10}},
    {{10, 30}, {0, 10}, {0, 10}, {0, 10}, {0, 10}},
    {{-10, 30}, {0, 30}, {0, 30}, {0, 30}, {0, 30}},
    {{-20, 10}, {0, -30}, {0, -30}, {0, -30}, {0, -30}},
    {{0, -30}, {0, -30}, {0, -30}, {0, -30}, {20, -10}},
};
// clang-format on

}  // namespace

std::span<const int> MachineLineList::createLineButtonOrder() {
    return BUTTON_ORDER;
}

std::span<const std::uint32_t> MachineLineList::createLineColorList() {
    return LINE_COLORS;
}

// Appends without clearing, so ids match indices only if the list starts empty. An error part of
// the way leaves the lines made so far in the list.
void MachineLineList::createLines(const Value& serverMachineData, TextureGroup& textureGroup) {
    const Value& allRows = serverMachineData["lines"];
    const std::int64_t claimed = serverMachineData["maxLines"].whole();
    // Checked while still 64 bits wide: 4294967306 would otherwise become 10 in the cast and pass.
    if (claimed < 0 || claimed > std::ssize(LINE_COLORS)) throw base::Error("A machine has up to 50 lines");
    const auto lineCount = static_cast<int>(claimed);

    for (int lineId = 0; lineId < lineCount; ++lineId) {
        MachineLine& line = _lines.emplace_back(LINE_COLORS[lineId]);
        for (int reel = 0; reel < _settings.reelCount; ++reel) {
            // The fallback of -1 fails the range check below, so a row that can't be read is an
            // error just like one outside the grid. With three rows, 0 to 2 pass.
            const std::int64_t named = allRows[lineId][reel].whole(-1);
            if (named < 0 || named >= _settings.rowCount) {
                throw base::Error("Line " + std::to_string(lineId + 1) + " does not fit the machine");
            }
            const auto row = static_cast<int>(named);
            line.addRow(row, {_settings.getSymbolX(reel, true), _settings.getSymbolY(row, true)},
                        pointOffset(lineCount, lineId, reel), _settings.symbolWidth, _settings.symbolHeight);
        }
        if (_settings.leftLinePoint != Point{}) joinToButton(line, lineId, lineCount);
        line.setupDisplay(textureGroup);
    }
}

Point MachineLineList::pointOffset(int lineCount, int lineId, int reel) const {
    // All three conditions matter: the table has exactly 30 lines of 5 reels, so a larger machine
    // would read beyond it, and its shifts are made for three rows.
    const bool isClassic =
        lineCount == std::ssize(POINT_OFFSETS) && _settings.reelCount == 5 && _settings.rowCount == 3;
    return isClassic ? POINT_OFFSETS[lineId][reel] : Point{};
}

void MachineLineList::joinToButton(MachineLine& line, int lineId, int lineCount) const {
    // The table is searched for the player's number: id 13 looks for 14 and finds it in slot 15.
    // With 30 lines the left side has slots 0 to 14, so this is the first button on the right, at
    // slot - 15 = 0 gaps from the right point.
    const auto* button = std::ranges::find(BUTTON_ORDER, lineId + 1);
    const auto slot = button == std::end(BUTTON_ORDER) ? -1.0 : static_cast<double>(button - BUTTON_ORDER);
    const bool leftSide = slot < lineCount / 2.0;
    const Point left = _settings.leftLinePoint - _settings.reelOffset;
    const Point right = _settings.rightLinePoint - _settings.reelOffset;

    const Point marker =
        leftSide ? left + Point{_settings.lineStartInsetLeft, slot * _settings.leftLineGap}
                 : right + Point{-_settings.lineStartInsetRight, (slot - BUTTONS_A_SIDE) * _settings.rightLineGap};
    line.addStart(marker, _settings.symbolHeight, _settings.symbolGap, leftSide);
    // A line runs away from its button, so it ends at the other side's point, moved inwards by the
    // inset.
    line.addEnd(leftSide ? right.x - _settings.lineEndInset : left.x + _settings.lineEndInset, leftSide);
}

// The pointer leads into the vector, so it doesn't outlive a later createLines() that makes the
// vector grow.
MachineLine* MachineLineList::find(int lineId) {
    return lineId >= 0 && lineId < std::ssize(_lines) ? &_lines[lineId] : nullptr;
}

std::vector<std::vector<int>> MachineLineList::rowLists() const {
    std::vector<std::vector<int>> lists;
    for (const MachineLine& line : _lines) lists.push_back(line.getRowList());
    return lists;
}

}  // namespace machine
