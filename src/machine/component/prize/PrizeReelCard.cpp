/*
 * Builds a two-sided card over one reel's area, with the reel's picture on the front and the prize
 * reel before a tiled wall on the back. lift() puts the reel on the card and hides the original,
 * turnTo() sets the angle, and putBack() undoes lift(), so the two belong in pairs. The prize reel
 * and the lifted layers share one mask. The target frame is outside the card and doesn't turn with
 * it.
 */
#include "machine/component/prize/PrizeReelCard.h"

#include "machine/MachineReel.h"
#include "machine/component/background/BackgroundComponent.h"
#include "main/textures/DrawnAsset.h"
#include "zel/gpustage/s2d/Proxy2d.h"

namespace machine::component::prize {

namespace {

using client::textures::DrawnAsset;

constexpr std::uint32_t HOLE_COLOR = 0x16021A;

}  // namespace

PrizeReelCard::PrizeReelCard(TextureGroup& textureGroup, const Rectangle& area, MachineReel& prizeReel, int rowCount)
    : _area(area),
      _cutMask(GpuHelper::solidMask(textureGroup, area.width, area.height)),
      _target(DrawnAsset::quad(rowCount == 3 ? "PrizeTargetBorderA" : "PrizeTargetBorderSquashedA", textureGroup)) {
    // Lies behind the card and fills the area that the card leaves bare while it turns.
    const auto hole = GpuHelper::colorQuad(textureGroup, HOLE_COLOR);
    hole->setDimensions(area.width, area.height);
    // Centred on the origin, so that the card turns about its own middle; the whole display is
    // then moved to the middle of the area.
    for (const auto& centred : {hole, _cutMask}) centred->setPosition(-area.width / 2, -area.height / 2);

    const auto back = create<Container3d>();
    // Half a turn in advance, so that the back faces the viewer, unmirrored, when the card stands
    // at 180.
    back->turn(180);
    back->addChild(tiledWall(textureGroup));
    back->addChild(prizeReel.getDisplay());
    prizeReel.getDisplay()->setMask(_cutMask);

    _card->addChild(_face);
    _card->addChild(back);
    _perspective->addChild(_card);
    _display->addChild(hole);
    _display->addChild(_perspective);
    _display->addChild(_target);
    _display->setPosition(area.middle().x, area.middle().y);
    _display->setVisible(false);
    hideTarget();
}

// A texture repeats by itself only where it has a page to itself, so the tiles are laid one by one.
std::shared_ptr<Container2d> PrizeReelCard::tiledWall(TextureGroup& textureGroup) const {
    const auto texture = DrawnAsset::texture("CommonWallTileI", textureGroup);
    const auto sample = GpuHelper::quad2dFromTexture(texture);
    // Whole tiles are stretched or squeezed to fit: an area 200 wide with tiles of 64 gets 3
    // columns of about 66.7. At least one is kept, or a small area would round to zero and be
    // divided by it.
    const int columns = std::max(1, base::number::toInt32(std::round(_area.width / sample->getWidth())));
    const int rows = std::max(1, base::number::toInt32(std::round(_area.height / sample->getHeight())));
    const Point size{_area.width / columns, _area.height / rows};
    const auto wall = create<Container2d>();
    for (int each = 0; each < columns * rows; ++each) {
        const auto tile = GpuHelper::quad2dFromTexture(texture);
        tile->setDimensions(size.x, size.y);
        // The division is between integers and gives the row: with 3 columns, tile 4 is in column
        // 1 of row 1.
        tile->setPosition(each % columns * size.x - _area.width / 2, each / columns * size.y - _area.height / 2);
        wall->addChild(tile);
    }
    return wall;
}

void PrizeReelCard::lift(MachineReel& reel, const BackgroundComponent& background) {
    // The front carries its own cut of the background, so that at angle 0 the card looks just like
    // the reel it covers.
    const auto backdrop = GpuHelper::quad2dFromTexture(background.getBgTexture());
    backdrop->setSubRect2(backdrop->getPivotX() + _area.x, backdrop->getPivotY() + _area.y, _area.width, _area.height);
    backdrop->setPosition(-_display->x(), -_display->y());
    _face->addChild(backdrop);

    reel.setSideHackActive(false);
    for (const auto& layer : {reel.getBgDisplay(), reel.getDisplay()}) {
        const auto proxy = create<zel::gpustage::s2d::Proxy2d>(layer);
        // Takes back the layer's own offset within the machine, as the card has its origin
        // elsewhere.
        proxy->setPosition(-layer->x(), -layer->y());
        _face->addChild(proxy);
        // Hidden in its old place, or the reel would be seen behind the turning card as well.
        layer->setVisible(false);
        layer->setMask(_cutMask);
    }
    // An earlier flip may have left the back in front, so the angle is reset before the card is
    // shown.
    turnTo(0);
    _display->setVisible(true);
}

void PrizeReelCard::putBack(MachineReel& reel) {
    _display->setVisible(false);
    // lift() adds a new backdrop and two proxies each time, which would pile up if they stayed.
    _face->removeChildren();
    for (const auto& layer : {reel.getBgDisplay(), reel.getDisplay()}) {
        layer->setVisible(true);
        layer->setMask(nullptr);
    }
    reel.setSideHackActive(true);
}

void PrizeReelCard::turnTo(double degrees) {
    _card->turn(degrees);
}

void PrizeReelCard::showTarget(double y) {
    // The height counts from the middle of the area, where the display has its origin.
    _target->setPosition(0, y);
    _target->setVisible(true);
}

}  // namespace machine::component::prize
