/*
 * Supplies the pieces that dialogs are built of and ties what they draw to one texture group.
 * setUp() makes the group, the makers of texts, headings and buttons draw into it, and destroy()
 * or the destructor ends it, whichever comes first. Native views are held weakly on the side, and
 * pausing and resuming the dialog hides and shows them.
 */
#include "main/ui/dialogs/GameDialog.h"

#include "base/ClassName.h"
#include "main/Core.h"
#include "main/ui/FontCore.h"
#include "main/ui/UIHelper.h"
#include "platform/Clock.h"
#include "platform/drawing/TextField.h"
#include "platform/web/Browser.h"
#include "vq/sfx/Sounds.h"
#include "zel/gpustage/texture/TextureManager.h"
#include "zel/ui/text/TextDynamicProperties.h"

namespace client::ui::dialogs {

namespace {

constexpr double TEXT_MARGIN = 70;  // to each edge of the screen: a dialog's padding, and air around its frame
constexpr double MIN_BUTTON_WIDTH = 120;
constexpr double WRAP_SLACK = 10;  // a field is wider than its longest line by its gutters and margins

template <class Box>
std::shared_ptr<Box> lineUp(double gap, const auto& items) {
    const auto box = create<Box>();
    box->setGap(gap);
    for (const auto& item : items) {
        if (item.ui) box->addChild(item.ui);
    }
    return box;
}

}  // namespace

void GameDialog::setUp() {
    if (!Core::textureManager) return;
    // The time is part of the name so that two dialogs of one class, made at different moments,
    // get groups of different names.
    const std::string madeAt = base::number::toFixed(platform::Clock::now().count(), 0);
    _textureGroup =
        Core::textureManager->createTextureGroup("dialogtextureGroup_" + base::className(*this) + "_" + madeAt);
}

GameDialog::~GameDialog() {
    endTextures();  // it may never have come to the dialog engine
}

void GameDialog::destroy() {
    // The base is torn down first, while the textures its display was made with still exist.
    DisplayDialog::destroy();
    endTextures();
}

void GameDialog::endTextures() {
    // The member is emptied before the group is destroyed, so the destructor finds nothing left to
    // do after destroy(), nor when setUp() made no group.
    if (const auto group = std::exchange(_textureGroup, nullptr)) group->destroy();
}

IThemeHelper& GameDialog::themeHelper() {
    return Core::injector->getInstance<IThemeHelper>();
}

std::string GameDialog::local(std::string_view id) {
    return Core::localString->load(id);
}

std::shared_ptr<UIVBox> GameDialog::column(double gap, std::initializer_list<Item> items) {
    return lineUp<UIVBox>(gap, items);
}

std::shared_ptr<UIHBox> GameDialog::row(double gap, std::initializer_list<Item> items) {
    return lineUp<UIHBox>(gap, items);
}

std::shared_ptr<UIText> GameDialog::text(const std::string& label, const TextStyle& style, double maxWidth) const {
    const auto made = create<UIText>(_textureGroup);
    made->setMultiline(true, false);
    UIHelper::setup(style, label, made.get());
    const double room = Core::screenWidth - 2 * TEXT_MARGIN;
    // On a screen 800 wide the room is 800 - 140 = 660: a maxWidth of 300 gives 300, while 0 or
    // 900 gives 660.
    const double width = maxWidth > 0 ? std::min(maxWidth, room) : room;
    if (made->getText2d().getTextWidth() > width) {
        // The first width makes the label wrap, and only then does textWidth() tell how long the
        // longest line came out. The second shrinks the field to it: with a width of 300 and a
        // longest line of 260 it becomes 270, and with one of 295 it stays at 300.
        made->setLineWidth(width);
        made->setLineWidth(std::min(width, made->getText2d().getTextField().textWidth() + WRAP_SLACK));
    }
    return made;
}

std::shared_ptr<UIText> GameDialog::text(const std::string& label, double size, std::uint32_t color,
                                         double maxWidth) const {
    return text(label, TextStyle(FontCore::razevudEzar, size, color), maxWidth);
}

std::shared_ptr<UIObject> GameDialog::heading(const std::string& label) const {
    const auto made = themeHelper().text(_textureGroup, {}, TextLook{.mode = TextMode::HEADING_2});
    // The same room that text() allows, but handed to the theme's text as a property and not as a
    // line width.
    made->setDynamicProperty(zel::ui::text::TextDynamicProperties::SCALE_X_TEXT_FIT,
                             Core::screenWidth - 2 * TEXT_MARGIN);
    made->setText(label);
    return made;
}

std::shared_ptr<UIText> GameDialog::link(const std::string& label, const TextStyle& style, std::string url) {
    // The screen's width is more than text() ever grants, so a link wraps at the room between the
    // margins.
    const auto made = text(label, style, Core::screenWidth);
    made->getDisplay()->setTouch(true);
    made->getDisplay()->signalTouch.add(this, [url = std::move(url)](const SwipeEvent& event) {
        // The handler gets other swipe events too; without this check they would open the page as
        // well.
        if (event.getType() == SwipeEvent::CLICK) platform::web::Browser::open(url);
    });
    return made;
}

std::shared_ptr<IButton> GameDialog::button(const std::string& label, Action clickH, const ButtonLook& look) {
    auto made = themeHelper().button(_textureGroup, label, look);
    // The mode doesn't count, so mainButton() and cancelButton() get the minimum width too: one 90
    // wide grows to 120, one 150 wide stays. A look with an id or types keeps the theme's width.
    const bool isPlain = look.id == ButtonIDs::UNDEFINED && look.types.empty();
    if (isPlain && made->getUI()->getWidth() < MIN_BUTTON_WIDTH) {
        made->setDynamicProperty(ButtonDynamicProperties::FIXED_WIDTH, MIN_BUTTON_WIDTH);
    }
    made->signalClicked.add(this, std::move(clickH));
    return made;
}

std::shared_ptr<IButton> GameDialog::mainButton(const std::string& label, Action clickH) {
    return button(label, std::move(clickH), {.mode = DefaultButtonModes::EARN});
}

std::shared_ptr<IButton> GameDialog::cancelButton(const std::string& label, Action clickH) {
    auto made = button(label, std::move(clickH));
    made->setClickSoundClass(vq::sfx::LobbyCancelClick);
    return made;
}

void GameDialog::showWhileOnTop(const std::shared_ptr<UIObject>& native) {
    // The dialog may be paused already when the view is made, and no onPause() would come to hide
    // it.
    native->setVisible(!isPaused());
    std::erase_if(_natives, [](const auto& each) { return each.expired(); });  // of a layout for another size
    _natives.push_back(native);
}

void GameDialog::showNatives(bool areShown) {
    for (const auto& each : _natives) {
        if (const auto native = each.lock()) native->setVisible(areShown);
    }
}

void GameDialog::onPause() {
    DisplayDialog::onPause();
    showNatives(false);
}

void GameDialog::onResume() {
    // Mirrors onPause(): there the base goes first, here last.
    showNatives(true);
    DisplayDialog::onResume();
}

}  // namespace client::ui::dialogs
