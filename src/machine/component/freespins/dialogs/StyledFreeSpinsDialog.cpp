/*
 * Supplies the building blocks of the styled free-spin dialogs. A derived initialise() adds
 * pictures, texts and buttons to _ui, where the order of adding is the order of the children, and
 * then calls present(), which hands the whole to the style sheet by id and may fit it to the
 * machine. The optional timer, a button or a tap on the shade then closes it.
 */
#include "machine/component/freespins/dialogs/StyledFreeSpinsDialog.h"

#include "machine/MachineBase.h"
#include "machine/settings/MachineSettings.h"
#include "main/Core.h"
#include "main/ui/FontCore.h"
#include "main/ui/UIHelper.h"
#include "zel/gpustage/texture/allocator/atlas/BinaryBitmapFont.h"
#include "zel/layout/UIBinaryBitmapText.h"
#include "zel/styling/StylingHelpers.h"
#include "zel/ui/button/TextureButton.h"

namespace machine::component::freespins::dialogs {

namespace {

// Loud, so that a text which the style sheet forgets is seen.
constexpr double UNSTYLED_SIZE = 60;
constexpr std::uint32_t UNSTYLED_COLOR = 0xFF0000;

// Goes through the text by character, not by byte; next() moves the position on. An empty text can
// be drawn.
bool canDraw(const zel::gpustage::texture::allocator::atlas::BinaryBitmapFont& font, const std::string& text) {
    for (std::size_t at = 0; at < text.size();) {
        if (!font.getChar(static_cast<std::int32_t>(base::text::next(text, at)))) return false;
    }
    return true;
}

}  // namespace

StyledFreeSpinsDialog::StyledFreeSpinsDialog(Style style, int numFreeSpins)
    : FreeSpinsCustomBaseDialog(std::move(style.machineTextures), numFreeSpins),
      _settings(std::move(style.settings)),
      _machineStyleName(std::move(style.machineStyleName)) {
    // Made here, so that pieces can be added before present() puts it into the wrapper.
    _ui = create<UIBox>(nullptr, "_ui");
}

void StyledFreeSpinsDialog::addPicture(const std::string& textureId, const std::string& id) {
    const auto texture = _machineTextureGroup->getTextureId(textureId, false);
    if (texture) _ui->addChild(create<UIQuad>(GpuHelper::quad2dFromTexture(texture), id));
}

// The order sets the layers: background, then the animation if the atlas has one, then the
// overlay.
void StyledFreeSpinsDialog::addBackground(const std::string& id, const std::string& overlayId) {
    addPicture("ui.bg", id);
    if (const auto animation = _machineTextureGroup->getAnimation("FreeSpinsBgAtlas")) {
        _backgroundAnimation = create<AtlasAnimation2d>(animation, true);
        const auto box = create<UIBox>(nullptr, "freeSpinsBgAtlas");
        box->getContainer()->addChild(_backgroundAnimation);
        _ui->addChild(box);
    }
    addPicture("ui." + overlayId, overlayId);
}

std::shared_ptr<UIText> StyledFreeSpinsDialog::addText(const std::string& id, const std::string& label) {
    const auto made = create<UIText>(_textureGroup, false, id);
    UIHelper::setup(TextStyle(FontCore::mainAppFont, UNSTYLED_SIZE, UNSTYLED_COLOR), label, made.get());
    _ui->addChild(made);
    return made;
}

void StyledFreeSpinsDialog::addBitmapText(const std::string& id, std::string_view textId, std::int64_t number,
                                          double size) {
    if (_settings.bitmapFont.empty()) return;
    const auto& fonts = _machineTextureGroup->getFonts();
    const auto font = fonts.find(_settings.bitmapFont);
    if (font == fonts.end()) return Log::warn(this, "Atlas missing font: " + _settings.bitmapFont);
    // The full text is tried first, then the bare number. A font with digits only turns "50 COINS"
    // into "50"; if it cannot draw that either, nothing is added.
    for (const std::string_view candidate : {textId, std::string_view("{number}")}) {
        const std::string label = Core::localString->loadNumber(candidate, static_cast<double>(number));
        if (!canDraw(*font->second, label)) continue;
        const auto made = create<zel::layout::UIBinaryBitmapText>(font->second, id);
        if (size > 0) made->setSize(size);
        made->setText(label);
        return _ui->addChild(made);
    }
}

std::shared_ptr<UIBox> StyledFreeSpinsDialog::addButton(const std::string& textureId, const std::string& id,
                                                        Action clickH) {
    const auto texture = _machineTextureGroup->getTextureId(textureId, false);
    if (!texture) return nullptr;
    const auto made = create<zel::ui::button::TextureButton>(*_textureGroup, texture, texture, texture, true);
    made->signalClicked.add(this, std::move(clickH));
    made->getUI()->id = id;
    _ui->addChild(made->getUI());
    // Keeps the button object itself alive with the dialog, as _ui is only given its box.
    _buttons.push_back(made);
    return made->getUI();
}

// A showTime of 3 closes the dialog after three seconds, counted from this call and not from the
// opening; -1 or less sets no timer.
void StyledFreeSpinsDialog::closeAfterShowTime() {
    if (_settings.showTime <= -1) return;
    _closeTimer.once(Seconds(_settings.showTime), [this] { close(); });
}

void StyledFreeSpinsDialog::present() {
    _wrapper->setFixedSize(0, 0);
    _wrapper->addChild(_ui);
    initialiseDisplay(_wrapper->getDisplay());
    // Has to be set before startOpen(), which reads it to decide on the pop-in.
    _popupActive = true;
    Core::styling->styleUntilClose(*this, *_wrapper, _machineTextureGroup, _machineStyleName);
    // Comes after the styling, because the offsets are worked out from the width and height of
    // _ui.
    if (_settings.lockToMachineByBG) lockToMachine();
}

void StyledFreeSpinsDialog::lockToMachine() {
    const auto machine = MachineBase::open();
    if (!machine) return;
    // It shrinks towards its upper left corner, which the offsets make up for.
    const double scale = machine->getScale();
    const double reelsY = machine->getMachineSettings().reelOffset.y * scale + machine->getVOffset();
    _ui->setScale(scale, scale);
    // Half of what scaling takes away: a width of 800 at scale 0.5 loses 400, so the box moves 200
    // to the right. The height is treated alike, with the reels' own offset added.
    _ui->attachCenterH(_ui->getWidth() * (1 - scale) / 2);
    _ui->attachCenterV(_ui->getHeight() * (1 - scale) / 2 + reelsY);
}

// The setting lets a tap close the dialog even where the base class would refuse, as after
// forceFinish().
bool StyledFreeSpinsDialog::closesOnTap() const {
    return _settings.tapAnywhereToProceed || FreeSpinsCustomBaseDialog::closesOnTap();
}

void StyledFreeSpinsDialog::tick(double dt) {
    if (_backgroundAnimation) _backgroundAnimation->tick(dt);
    FreeSpinsCustomBaseDialog::tick(dt);
}

}  // namespace machine::component::freespins::dialogs
