#pragma once
#include "machine/MachineLine.h"

namespace machine {

// The pay lines of the open machine, by id: the number that the player sees, less one.
class MachineLineList {
public:
    explicit MachineLineList(const MachineSettings& settings) : _settings(settings) {}

    // Lines that don't fit the machine's grid, or fewer than it claims, are an error.
    void createLines(const Value& serverMachineData, TextureGroup& textureGroup);

    std::vector<MachineLine>& lines() { return _lines; }
    const std::vector<MachineLine>& lines() const { return _lines; }
    MachineLine* find(int lineId);  // null: no such line
    std::vector<std::vector<int>> rowLists() const;

    // Line numbers: down the left side, then down the right.
    static constexpr int BUTTONS_A_SIDE = 15;
    static std::span<const int> createLineButtonOrder();
    static std::span<const std::uint32_t> createLineColorList();

private:
    Point pointOffset(int lineCount, int lineId, int reel) const;
    void joinToButton(MachineLine& line, int lineId, int lineCount) const;

    const MachineSettings& _settings;
    std::vector<MachineLine> _lines;
};

}  // namespace machine
