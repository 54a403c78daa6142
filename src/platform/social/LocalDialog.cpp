/*
 * Draws a modal question or notice and tells how it was answered. show() builds the dialog, has it
 * rebuilt with each resize and puts it on the stage's overlays. build() lays panel and buttons out
 * in fixed lengths, then draws them at the stage's scale into bitmaps, which become children.
 * Buttons, the Back key, accept() and decline() arrive at end(), which removes the dialog before
 * it dispatches signalEnd. Texts double as keys into the French table.
 */
#include "platform/social/LocalDialog.h"

#include <algorithm>
#include <cmath>
#include <map>

#include "base/Text.h"
#include "platform/Device.h"
#include "platform/drawing/Picture.h"
#include "platform/drawing/Shape.h"
#include "platform/drawing/TextField.h"
#include "platform/window/NativeStage.h"

namespace platform::social {

using base::geom::Rectangle;
using drawing::DisplayContainer;
using drawing::Picture;
using drawing::Shape;
using drawing::TextField;
using Stops = std::vector<Shape::Stop>;

namespace {

// Lengths are those of a stage of 1280 x 720.
constexpr Rectangle PANEL{310, 150, 660, 420};
constexpr double BUTTON_WIDTH = 272;
constexpr double BUTTON_HEIGHT = 80;
constexpr double BUTTON_TOP = 456;
constexpr double ROOM = 16;  // around a picture, for its shadow

constexpr double SMALLEST = 16;  // letters that can still be read
constexpr const char* SENTENCE = "TrebuchetMSFont";
constexpr const char* LABEL = "TrebuchetMSBoldFont";
constexpr std::uint32_t INK = 0x2B0A24;
constexpr std::uint32_t CREAM = 0xFFF4DC;
constexpr std::uint32_t CAPTION = 0xFFCF7A;

const Stops GOLD{{0xFFFBE0, 1, 0},    {0xFFE28A, 1, 0.15}, {0xFFC342, 1, 0.4},
                 {0xD9801F, 1, 0.56}, {0xF9B63C, 1, 0.7},  {0x8F4A12, 1, 1}};
const Stops VELVET{{0x8A1C56, 1, 0}, {0x5D1148, 1, 0.5}, {0x360A35, 1, 1}};
const Stops RUBY{{0xFFB0B8, 1, 0}, {0xF4486B, 1, 0.12}, {0xBD1547, 1, 1}};

// high is a thin light at the top of a button's face, middle and low its upper and lower half, lip
// the rim below it and outline the glow around the letters.
struct Surface {
    std::uint32_t high, middle, low, lip, outline;
};
constexpr Surface GREEN{0xD9FF8A, 0x7FDC3C, 0x23A236, 0x0C6128, 0x0B4420};
constexpr Surface PURPLE{0xE6B5FF, 0xA860EE, 0x6A2CC4, 0x3C1488, 0x300F66};

}  // namespace

// The game speaks no others, and takes the first of these two.
bool LocalDialog::isFrench() {
    // The device's order decides: German, French, English gives French. Codes are compared whole,
    // so fr-CA counts as neither, and without a match the texts stay English.
    const std::vector<std::string> languages = Device::preferredLanguages();
    const auto spoken =
        std::ranges::find_if(languages, [](const std::string& each) { return each == "en-US" || each == "fr-FR"; });
    return spoken != languages.end() && *spoken == "fr-FR";
}

std::string LocalDialog::translated(const std::string& text) {
    static const std::map<std::string, std::string> FRENCH{
        {"SIGN IN", "CONNEXION"},
        {"CONTINUE", "CONTINUER"},
        {"NOT NOW", "PLUS TARD"},
        {"SHARE", "PARTAGER"},
        {"SEND REQUEST", "DEMANDE"},
        {"SEND", "ENVOYER"},
        {"STORE", "BOUTIQUE"},
        {"BUY", "ACHETER"},
        {"Local test store. No money is taken.", "Boutique d’essai locale. Aucun argent n’est prélevé."},
        {"ADVERT", "PUBLICITÉ"},
        {"CLOSE", "FERMER"},
        {"OPEN", "OUVRIR"},
        {"This stands in for a notification.", "Ceci remplace une notification."},
        {"This stands in for an advert.\nThere is no advertiser.",
         "Ceci remplace une publicité.\nIl n’y a pas d’annonceur."},
        {"Close it early, and you get no reward.", "Fermée avant la fin, elle ne rapporte rien."},
        {"Your profile is kept on this device.", "Votre profil est conservé sur cet appareil."},
        {"There is no social network here:\nyour friends are played by this computer.",
         "Il n’y a pas de réseau social ici :\ncet ordinateur tient le rôle de vos amis."},
        {"Your friends are played by this computer:\nno person will see it.",
         "Cet ordinateur tient le rôle de vos amis :\npersonne ne le verra."},
        {"Your friends are played by this computer:\nno person receives anything.",
         "Cet ordinateur tient le rôle de vos amis :\npersonne ne recevra rien."},
        {"(computer)", "(ordinateur)"},
        {"Local Player", "Joueur local"},
        {"Player", "Joueur"},
    };
    if (!isFrench()) return text;
    if (const auto whole = FRENCH.find(text); whole != FRENCH.end()) return whole->second;
    // Entries of several lines were looked up whole, above; a text put together from known lines
    // is translated line by line here. The keys are the callers' exact words: one that is changed
    // there alone stays English.
    std::vector<std::string> lines = base::text::split(text, "\n");
    for (std::string& line : lines) {
        if (const auto known = FRENCH.find(line); known != FRENCH.end()) line = known->second;
    }
    return base::text::join(lines, "\n");
}

namespace {

// A negative length widens: by -16 each side moves out by 16, and 272 x 80 becomes 304 x 112.
Rectangle inset(const Rectangle& area, double by) {
    return {area.x + by, area.y + by, area.width - 2 * by, area.height - 2 * by};
}

void fillArea(Shape& shape, const Stops& stops, const Rectangle& area, double radius) {
    shape.fillLinear(stops, {0, area.top()}, {0, area.bottom()});
    shape.drawRoundRect(area, radius);
}

// A surface with a gold edge that stands off what is behind it.
void drawPlate(Shape& shape, const Stops& face, const Rectangle& area, double radius, double edge) {
    // Four layers, from wide to narrow, make a soft shadow: one alone covers 16%, all four
    // together about 50%. The widest reaches 6 past the sides and 12 below, within ROOM.
    for (double spread = 6; spread >= 0; spread -= 2) {
        shape.fill(INK, 0.16);
        shape.drawRoundRect({area.x - spread, area.y - spread + 6, area.width + 2 * spread, area.height + 2 * spread},
                            radius + spread);
    }
    // Three nested shapes leave a gold edge and a dark line of 1.5 around the face. The radius
    // shrinks with the inset to keep the corners parallel: 40, 32 and 30.5 for the panel.
    fillArea(shape, GOLD, area, radius);
    shape.fill(INK);
    shape.drawRoundRect(inset(area, edge), radius - edge);
    fillArea(shape, face, inset(area, edge + 1.5), radius - edge - 1.5);
}

std::shared_ptr<TextField> makeText(const std::string& text, const char* font, double size, std::uint32_t color,
                                    const Rectangle& area) {
    const auto field = base::create<TextField>();
    field->setEmbedded(true);
    field->setDefaultFormat({.font = font, .size = size, .color = color, .align = "center"});
    field->setMultiline(true);
    field->setWordWrap(true);
    field->setWidth(area.width);
    field->setText(LocalDialog::translated(text));
    // Shrinks in steps of 2 until the text fits or 16 is reached: a note of 24 takes four steps at
    // most. If the text is still too tall, the field keeps the height of the area.
    while (field->textHeight() + 2 * TextField::GUTTER > area.height && size > SMALLEST) {
        field->applyFormat({.size = size -= 2});
    }
    field->setHeight(std::min(field->textHeight() + 2 * TextField::GUTTER, area.height));
    field->x = area.x;
    field->y = area.y + (area.height - field->height()) / 2;
    return field;
}

std::shared_ptr<TextField> makeLabel(const std::string& text, double size, std::uint32_t outline, const Rectangle& area,
                                     double scale) {
    const auto field = makeText(text, LABEL, size, CREAM, area);
    field->filters = {drawing::GlowFilter{outline, 1, 5 * scale, 5 * scale, 12, 2}};
    return field;
}

// Drawn once, since whatever stands above the game is painted with every frame.
std::shared_ptr<Picture> takePicture(DisplayContainer& drawn, const Rectangle& area, double scale) {
    const auto bitmap = std::make_shared<drawing::Bitmap>(static_cast<int>(std::ceil(area.width * scale)),
                                                          static_cast<int>(std::ceil(area.height * scale)));
    base::geom::Matrix place;
    // The corner of the area moves to zero before scaling; the other way round the offset would be
    // in the wrong unit.
    place.translate(-area.x, -area.y);
    place.scale(scale, scale);
    bitmap->draw(drawn, {.matrix = place});
    return base::create<Picture>(bitmap);
}

}  // namespace

std::shared_ptr<LocalDialog> LocalDialog::show(window::NativeStage& stage, Texts texts) {
    // The dialog holds the stage by reference, so the stage must outlive it. Callers can connect
    // signalEnd after the return, since ending takes a later event.
    const auto dialog = base::create<LocalDialog>(stage, std::move(texts));
    dialog->build();
    stage.signalResize.add(dialog.get(), &LocalDialog::build);
    dialog->signalKey.add(dialog.get(), &LocalDialog::keyH);
    stage.overlays().add(dialog);
    return dialog;
}

void LocalDialog::build() {
    removeChildren();
    const double width = _stage.width();
    const double height = _stage.height();
    // The smaller ratio keeps the whole panel visible and undistorted: 1920 x 1200 gives min(1.5,
    // 1.67) = 1.5.
    const double scale = std::min(width / 1280, height / 720);

    const auto shade = base::create<Shape>();
    shade->fill(INK, 0.7);
    shade->drawRect({0, 0, width, height});
    shade->signalPointer.add(this, [] {});  // nothing behind it can be touched
    addChild(shade);

    const auto panel = base::create<DisplayContainer>();
    const auto plates = base::create<Shape>();
    drawPlate(*plates, VELVET, PANEL, 40, 8);
    const Rectangle plaque{PANEL.x + 110, PANEL.y - 38, PANEL.width - 220, 80};
    drawPlate(*plates, RUBY, plaque, 18, 4);
    panel->addChild(plates);
    panel->addChild(makeLabel(_texts.title, 40, 0x560828, inset(plaque, 8), scale));
    panel->addChild(makeText(_texts.text, SENTENCE, 28, CREAM, {PANEL.x + 48, PANEL.y + 60, PANEL.width - 96, 120}));
    panel->addChild(makeText(_texts.note, SENTENCE, 24, CAPTION, {PANEL.x + 48, PANEL.y + 192, PANEL.width - 96, 88}));
    const Rectangle covered{PANEL.x - ROOM, plaque.y - ROOM, PANEL.width + 2 * ROOM,
                            PANEL.bottom() - plaque.y + 2 * ROOM};
    const auto picture = takePicture(*panel, covered, scale);
    // The middle of the layout, 640 and 360, falls on the middle of the stage: at 1920 x 1200, x
    // is 960 + (294 - 640) * 1.5 = 441. Whole pixels keep the picture sharp.
    picture->x = std::round(width / 2 + (covered.x - 640) * scale);
    picture->y = std::round(height / 2 + (covered.y - 360) * scale);
    addChild(picture);

    // A notice has one button in the middle, starting at 504. With two, they start at 358 and 650,
    // which leaves 20 between them.
    if (_texts.accept.empty()) return addButton(_texts.decline, 640 - BUTTON_WIDTH / 2, false, scale);
    addButton(_texts.decline, PANEL.x + 48, false, scale);
    addButton(_texts.accept, PANEL.right() - 48 - BUTTON_WIDTH, true, scale);
}

void LocalDialog::addButton(const std::string& label, double left, bool isAccept, double scale) {
    const Surface& colors = isAccept ? GREEN : PURPLE;
    const Rectangle area{left, BUTTON_TOP, BUTTON_WIDTH, BUTTON_HEIGHT};
    const auto drawn = base::create<DisplayContainer>();
    const auto shape = base::create<Shape>();
    drawPlate(*shape, {{colors.lip}}, area, 24, 3);
    // The face is inset by 5 and then 6 shorter, so the lip shows 6.5 below it and only 0.5 above,
    // like the side of a raised key.
    Rectangle face = inset(area, 5);
    face.height -= 6;
    fillArea(*shape,
             {{colors.high, 1, 0},
              {colors.middle, 1, 0.1},
              {colors.middle, 1, 0.52},
              {colors.low, 1, 0.54},
              {colors.low, 1, 0.9},
              {colors.middle, 1, 1}},
             face, 19);
    drawn->addChild(shape);
    drawn->addChild(makeLabel(label, 32, colors.outline, inset(face, 4), scale));

    const Rectangle covered = inset(area, -ROOM);
    const auto button = takePicture(*drawn, covered, scale);
    button->x = std::round(_stage.width() / 2.0 + (covered.x - 640) * scale);
    button->y = std::round(_stage.height() / 2.0 + (covered.y - 360) * scale);
    // The shadow's margin is no part of the button, so it is taken off the touch area. A press
    // that is let go elsewhere does nothing.
    button->signalPointer.add(
        this, [this, isAccept, touched = inset(button->bounds(), ROOM * scale)](const window::PointerEvent& event) {
            if (event.kind != window::PointerEvent::UP || !touched.contains(event.position)) return;
            // The second click on what opened it is no yes.
            if (!isAccept || !event.isSecondClickSince(_openedAt)) end(isAccept);
        });
    addChild(button);
}

void LocalDialog::keyH(const window::KeyEvent& event) {
    if (event.key == "Back" && event.down) end(false);
}

void LocalDialog::end(bool isAccepted) {
    // Removal may drop the last reference, so this one keeps the dialog alive for the dispatch.
    // Being off the overlays first, it doesn't signal twice, and a handler may open another dialog
    // in its place.
    const auto self = shared_from_this();
    if (!_stage.overlays().has(*this)) return;  // it has ended before, by another finger
    _stage.overlays().remove(*this);
    signalEnd.dispatch(isAccepted);
}

}  // namespace platform::social
