/*
 * Draws a message panel with the platform's own shapes and text fields, without the theme or its
 * textures. Set-up stacks the title, the body and the button around x = 0, then slips a plate
 * behind them that fits their size. It has to run before show, which centres the panel by the
 * bounds of that content. A click on the button ends in clickH, where a subclass decides what
 * happens.
 */
#include "main/ui/dialogs/error/NativePanel.h"

#include "main/Core.h"
#include "main/ui/Palette.h"
#include "platform/drawing/Fonts.h"
#include "platform/drawing/Shape.h"
#include "platform/drawing/TextField.h"
#include "platform/window/NativeStage.h"
#include "zel/Host.h"

namespace client::ui::dialogs::error {

using platform::drawing::Shape;
using platform::drawing::TextField;
using platform::window::PointerEvent;

namespace {

constexpr double PANEL_DPI = 150;  // at which it is drawn unscaled
constexpr double PANEL_MARGIN = 20;
constexpr double PANEL_RADIUS = 8;
constexpr double PANEL_EDGE = 3;
constexpr std::uint32_t PANEL_VELVET = 0x5D1148;
constexpr std::uint32_t PANEL_GOLD = 0xFFC342;
constexpr std::uint32_t PANEL_GREEN = 0x1C8A30;

// The gold plate is 3 larger on each side and is drawn first, so it remains as a rim. Its radius
// grows by the same 3, to 11, which keeps the rim even around the corners.
void drawPlate(Shape& shape, const Rectangle& area, std::uint32_t color) {
    shape.fill(PANEL_GOLD);
    shape.drawRoundRect(area.inflated(PANEL_EDGE, PANEL_EDGE), PANEL_RADIUS + PANEL_EDGE);
    shape.fill(color);
    shape.drawRoundRect(area, PANEL_RADIUS);
}

std::shared_ptr<TextField> plainText(const std::string& text, double size) {
    const auto field = create<TextField>();
    field->setDefaultFormat({.font = platform::drawing::Fonts::PLAIN, .size = size, .color = Palette::CREAM});
    field->setMultiline(true);
    field->setAutoSize("left");
    field->setText(text);
    // Leaves 80 of the screen's width free: 480 gives 400. Only a wider text is wrapped; with no
    // screen width known yet, the room is negative and the text keeps its own width.
    const double room = Core::screenWidth - 4 * PANEL_MARGIN;
    if (room > 0 && field->width() > room) {
        field->setWordWrap(true);
        field->setWidth(room);
    }
    return field;
}

}  // namespace

// The panel may be needed before the language is loaded, and then the label stays as passed. Title
// and body are never translated here.
NativePanel::NativePanel(std::string title, std::string body, std::string buttonLabel, double extraWidth)
    : _title(std::move(title)),
      _body(std::move(body)),
      _buttonLabel(Core::localString ? Core::localString->load(buttonLabel) : buttonLabel),
      _extraWidth(extraWidth) {}

void NativePanel::setUp() {
    double width = 0;
    double height = PANEL_MARGIN;
    // Centres an item at the current height and moves on: a title 36 high goes to 20, and the next
    // item to 20 + 36 + 10 = 66. The widest item sets the width.
    const auto place = [&](const std::shared_ptr<DisplayObject>& item, double gapBelow) {
        const Rectangle size = item->bounds();
        item->x = -size.width / 2;
        item->y = height;
        addChild(item);
        width = std::max(width, size.width + 2 * PANEL_MARGIN);
        height += size.height + gapBelow;
    };
    place(plainText(_title, 30), 10);
    place(plainText(_body, 16), 25);
    place(createButton(), PANEL_MARGIN);

    const auto background = create<Shape>();
    drawPlate(*background, {-(width + _extraWidth) / 2, 0, width + _extraWidth, height}, PANEL_VELVET);
    // Its size is known only now, yet it has to lie behind the rest, hence index 0.
    addChildAt(background, 0);

    // 300 dpi doubles the panel, and an unknown dpi leaves it unscaled. show replaces both this
    // scale and the y below.
    scaleX = scaleY = (Core::dpi > 0 ? Core::dpi : PANEL_DPI) / PANEL_DPI;
    y = -height / 2 * scaleY;
}

std::shared_ptr<platform::drawing::DisplayObject> NativePanel::createButton() {
    const auto label = plainText(_buttonLabel, 16);
    label->x = 20;
    label->y = 10;
    const auto face = create<Shape>();
    // The label's offset counts on both sides: a label of 60 by 20 gives a face of 100 by 40.
    const Rectangle area{0, 0, label->width() + 2 * label->x, label->height() + 2 * label->y};
    drawPlate(*face, area, PANEL_GREEN);

    const auto button = create<DisplayContainer>();
    button->name = "button";
    button->addChild(face);
    button->addChild(label);
    button->signalPointer.add(this, [this, area](const PointerEvent& event) {
        // Acts on release and only within the face, so a pointer released elsewhere does nothing.
        if (event.kind == PointerEvent::UP && area.contains(event.position)) clickH();
    });
    return button;
}

void NativePanel::show() {
    scaleX = scaleY = Core::dpiScale;
    x = zel::Host::safeArea.left + Core::stageWidth() / 2;
    // The height is multiplied by the scale to centre the panel as it appears. x needs no such
    // step, since the content lies around 0.
    y = zel::Host::safeArea.top + (Core::stageHeight() - bounds().height * scaleY) / 2;
    Core::stage->overlays().add(getDisplay());
}

}  // namespace client::ui::dialogs::error
