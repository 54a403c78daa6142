/*
 * Draws one line across the reels, either whole or as a result with boxes round the highlighted
 * reels. addRow collects a point and a box per reel, addStart and addEnd then lengthen the path on
 * opposite sides, and setupDisplay makes the textures that getResultDisplay reuses. In a result
 * the line is cut where the boxes are, which leaves separate runs to be stroked.
 */
#include "machine/MachineLine.h"

#include "zel/gpustage/s2d/Line2d.h"
#include "zel/math/IntersectionHelper.h"

namespace machine {

using zel::gpustage::s2d::Line2d;
using zel::math::Vector2d;

namespace {

constexpr double STROKE_SOURCE_WIDTH = 20;
constexpr double LINE_WIDTH = 6;
constexpr double BOX_WIDTH = 7;
constexpr double SHADOW_SPREAD = 4;
constexpr double JOINT_QUALITY = 10;

// Strokes in a colour, all of them above all of their shadows.
class ShadowedStrokes {
public:
    ShadowedStrokes(std::shared_ptr<CoreTexture> color, std::shared_ptr<CoreTexture> shadow)
        : _color(std::move(color)), _shadow(std::move(shadow)) {}

    void add(const MachineLine::Path& path, double width, bool startCap, bool endCap) {
        const auto stroke = [&](const std::shared_ptr<CoreTexture>& texture, double thickness) {
            auto line = create<Line2d>(texture, thickness, JOINT_QUALITY, startCap, endCap);
            line->addPath(path);
            return line;
        };
        // Shadows go in at the running count and colours at the end, so two calls give shadow,
        // shadow, colour, colour.
        root->addChild(stroke(_shadow, width + SHADOW_SPREAD), _count++);
        root->addChild(stroke(_color, width));
    }

    const std::shared_ptr<Container2d> root = create<Container2d>();

private:
    const std::shared_ptr<CoreTexture> _color;
    const std::shared_ptr<CoreTexture> _shadow;
    int _count = 0;
};

}  // namespace

// Has to be called once per reel in order, since the position in these lists serves as the reel
// index. The offset shifts the line but not the box.
void MachineLine::addRow(int rowIndex, Point centre, Point offset, double boxWidth, double boxHeight) {
    _rowList.push_back(rowIndex);
    _linePath.push_back(Vector2d::fromPoint(centre + offset));

    const Rectangle box{centre.x - boxWidth / 2, centre.y - boxHeight / 2, boxWidth, boxHeight};
    const Path corners{
        {box.left(), box.top()}, {box.right(), box.top()}, {box.right(), box.bottom()}, {box.left(), box.bottom()}};
    // From the middle of an edge, so that all four corners are joints.
    const Vector2d seam{box.left(), centre.y};
    _boxMaskList.push_back(corners);
    _boxPathList.push_back({seam, corners[0], corners[1], corners[2], corners[3], seam});
}

// Where it can, the line leaves its button level and bends once, onto its own slope.
void MachineLine::addStart(Point marker, double symbolHeight, double symbolGap, bool leftSide) {
    const std::size_t last = _linePath.size() - 1;
    const std::size_t inwards = std::min<std::size_t>(last, 1);
    Vector2d& end = _linePath[leftSide ? 0 : last];
    // Points outwards, from the neighbouring reel to the end one. With a single reel it is zero,
    // and the line does not bend.
    const Point slope = end - _linePath[leftSide ? inwards : last - inwards];

    const int row = leftSide ? _rowList.front() : _rowList.back();
    const double above = (symbolHeight + symbolGap) * (row - 1) - marker.y;
    // With a height of 100 and a gap of 10, row 0 lies at -110. A marker at -130 is within a
    // quarter symbol and bends, one at -160 bends because it is beyond the outer row, and one at
    // -60 is joined straight.
    const bool bends = std::abs(above) < symbolHeight / 4 || (above > 0 && row == 0) || (above < 0 && row == 2);
    // Slides the end along the slope to the marker's level: from (100, 40) with slope (-100, -50)
    // and a marker at 20, the factor is 0.4 and the end becomes (60, 20).
    if (bends && slope.y != 0) end = Vector2d::fromPoint(end + slope * ((marker.y - end.y) / slope.y));

    _linePath.insert(leftSide ? _linePath.begin() : _linePath.end(), Vector2d::fromPoint(marker));
}

// Takes the same side flag as addStart but works on the opposite end.
void MachineLine::addEnd(double endX, bool leftSide) {
    const Vector2d stub{endX, (leftSide ? _linePath.back() : _linePath.front()).y};
    _linePath.insert(leftSide ? _linePath.end() : _linePath.begin(), stub);
}

void MachineLine::setupDisplay(TextureGroup& textureGroup) {
    _bgTexture = textureGroup.createTexture(Line2d::createBasicSource(STROKE_SOURCE_WIDTH, 0, 0.5));
    _fgTexture = textureGroup.createTexture(Line2d::createBasicSource(STROKE_SOURCE_WIDTH, _color));
    ShadowedStrokes strokes(_fgTexture, _bgTexture);
    strokes.add(_linePath, LINE_WIDTH, true, true);
    _fixedLineDisplay = strokes.root;
}

void MachineLine::setupButton(std::shared_ptr<Display2d> display) {
    _buttonContainer = create<Container2d>();
    _buttonContainer->addChild(std::move(display));
}

std::vector<int> MachineLine::onReels(std::vector<int> highlights) const {
    // On five reels, 3, 1, 7, 3, -1 becomes 1, 3. getResultRuns relies on the order and on the
    // absence of duplicates when it erases segments.
    std::erase_if(highlights, [this](int reel) { return reel < 0 || reel >= std::ssize(_boxMaskList); });
    std::ranges::sort(highlights);
    highlights.erase(std::unique(highlights.begin(), highlights.end()), highlights.end());
    return highlights;
}

std::shared_ptr<Container2d> MachineLine::getResultDisplay(const std::vector<int>& highlights) const {
    ShadowedStrokes strokes(_fgTexture, _bgTexture);
    for (const int reel : onReels(highlights)) strokes.add(_boxPathList[reel], BOX_WIDTH, false, false);
    for (const Path& run : getResultRuns(highlights)) {
        // Capped where the run reaches a true end of the line, not where a box cuts it.
        strokes.add(run, LINE_WIDTH, run.front() == _linePath.front(), run.back() == _linePath.back());
    }
    return strokes.root;
}

std::vector<MachineLine::Path> MachineLine::getResultRuns(const std::vector<int>& highlights) const {
    const std::vector<int> reels = onReels(highlights);
    std::vector<Path> segments;
    for (std::size_t i = 1; i < _linePath.size(); ++i) segments.push_back({_linePath[i - 1], _linePath[i]});

    // Boxes that touch need no line between them.
    const int leadIn = _linePath.size() > _rowList.size() ? 1 : 0;
    // Backwards, so that erasing a segment does not shift those still to be looked at.
    for (auto i = std::ssize(reels) - 1; i > 0; --i) {
        if (std::abs(_rowList[reels[i]] - _rowList[reels[i - 1]]) > 1) continue;
        // With a marker in front, segment 0 leads to the first reel, so the one between reels 1
        // and 2 has index 1 + 2 - 1 = 2.
        segments.erase(segments.begin() + leadIn + reels[i] - 1);
    }

    std::vector<Path> boxes;
    for (const int reel : reels) boxes.push_back(_boxMaskList[reel]);

    std::vector<Path> runs;
    for (const Path& piece : zel::math::IntersectionHelper::maskPaths(std::move(segments), boxes)) {
        if (piece.size() < 2) continue;
        // Pieces that meet are joined into one stroke: A-B, B-C and D-E become A-B-C and D-E.
        if (runs.empty() || runs.back().back() != piece.front()) runs.push_back({piece.front()});
        runs.back().insert(runs.back().end(), piece.begin() + 1, piece.end());
    }
    return runs;
}

}  // namespace machine
