#pragma once
#include "machine/Forward.h"
#include "zel/math/Vector2d.h"

namespace machine {

// A pay line: its row on each reel, its colour and its drawings, which have their origin in the middle of the reels.
class MachineLine {
public:
    using Path = std::vector<zel::math::Vector2d>;

    explicit MachineLine(std::uint32_t color) : _color(color) {}

    // Its course: the reels from left to right, then, with line buttons, its start and its end.
    void addRow(int rowIndex, Point centre, Point offset, double boxWidth, double boxHeight);
    void addStart(Point marker, double symbolHeight, double symbolGap, bool leftSide);
    void addEnd(double endX, bool leftSide);
    void setupDisplay(TextureGroup& textureGroup);

    const std::shared_ptr<Container2d>& getLineDisplay() const { return _fixedLineDisplay; }  // the whole line
    // A new drawing, with a box around the symbols of these reels (ascending) and the line cut away inside.
    std::shared_ptr<Container2d> getResultDisplay(const std::vector<int>& highlights) const;
    std::vector<Path> getResultRuns(const std::vector<int>& highlights) const;  // what is left of the line then

    const std::vector<int>& getRowList() const { return _rowList; }
    void setRowList(std::vector<int> rowList) { _rowList = std::move(rowList); }
    std::uint32_t getColor() const { return _color; }
    const Path& linePath() const { return _linePath; }
    const std::vector<Path>& boxPathList() const { return _boxPathList; }  // the outline of its cell on each reel

    void setupButton(std::shared_ptr<Display2d> display);
    const std::shared_ptr<Container2d>& getButtonDisplay() const { return _buttonContainer; }  // null: it has none

private:
    std::vector<int> onReels(std::vector<int> highlights) const;

    std::uint32_t _color;
    std::vector<int> _rowList;
    Path _linePath;
    std::vector<Path> _boxMaskList;
    std::vector<Path> _boxPathList;
    std::shared_ptr<CoreTexture> _fgTexture;
    std::shared_ptr<CoreTexture> _bgTexture;
    std::shared_ptr<Container2d> _fixedLineDisplay;
    std::shared_ptr<Container2d> _buttonContainer;
};

}  // namespace machine
