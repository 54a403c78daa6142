/*
 * Builds a pack's screen from the rows of its style sheet. setUp() turns rows into interface
 * objects by the prefix of their id, gathers them, sorts them by layer and only then puts them on
 * the screen, followed by the theme's close button. Clicks of all these buttons meet in clickedH
 * and leave as one signal with the button's style id. Two texture groups are in play: the pack's
 * own, in the view model, and the one given to the constructor, which serves theme buttons and
 * plain texts.
 */
#include "main/genericassets/views/GenericAssetLayoutProvider.h"

#include "main/Core.h"
#include "main/ui/buttons/ExpandableQuadTextTextureButton.h"
#include "main/ui/externalparticle/editor/TextureGroupParticleSettingsInfoProvider.h"
#include "vq/sfx/Sounds.h"
#include "zel/layout/UIBinaryBitmapText.h"

namespace client::genericassets::views {

using ui::buttons::ExpandableQuadTextTextureButton;
using ui::externalparticle::editor::TextureGroupParticleSettingsInfoProvider;

namespace {

constexpr std::string_view ANIMATION_PREFIX = "ANIM_WRAP_";

}  // namespace

GenericAssetLayoutProvider::GenericAssetLayoutProvider(ViewModel viewModel, std::shared_ptr<TextureGroup> textureGroup,
                                                       const theming::IThemeHelper& theme,
                                                       const EditorFactory& editorFactory, UIGroup& mainUI)
    : _viewModel(std::move(viewModel)),
      _textureGroup(std::move(textureGroup)),
      _theme(theme),
      _editorFactory(editorFactory) {
    // The box takes its place in the main UI while still empty; setUp() fills it.
    _innerBox->setFillMode();
    mainUI.addChild(_innerBox);
}

void GenericAssetLayoutProvider::setUp() {
    for (const Row& row : _viewModel->styleSheet.elements()) build(row);
    _elementContainer->setFillMode();
    _innerBox->addChild(_elementContainer);
    // Stable, so rows of one layer keep the sheet's order: layers 2, 1, 1 come out as the second,
    // third and first row.
    std::ranges::stable_sort(_elements, {}, &GenericAssetUIElement::layer);
    for (const GenericAssetUIElement& element : _elements) _elementContainer->addChild(element.object);
    addCloseButton();
}

// A row with none of these prefixes builds nothing. A BACKGROUND_ row, for one, is only read by
// slicesOf().
void GenericAssetLayoutProvider::build(const Row& row) {
    if (row.id.starts_with("STATIC_")) return addStatic(row);
    if (row.id.starts_with(ANIMATION_PREFIX)) return addAnimation(row);
    if (row.id.starts_with("TEXT_")) return addText(row);
    if (row.id.starts_with("BUTTON_")) return addButton(row);
    if (row.id.starts_with("PARTICLE_")) return addParticles(row);
}

// The object is not on the screen yet; it waits in _elements for the sort in setUp().
void GenericAssetLayoutProvider::add(const Row& row, std::shared_ptr<UIObject> object) {
    _elements.push_back({std::move(object), base::number::toInt32(row.properties["layer"].toNumber())});
}

// False if the pack has no texture under the row's id, and then nothing is added. addStatic() logs
// that, while addParticles() goes on without a picture.
bool GenericAssetLayoutProvider::addPicture(const Row& row) {
    const auto texture = _viewModel->textureGroup->getTextureId(row.id, false);
    if (texture) add(row, create<UIQuad>(GpuHelper::quad2dFromTexture(texture), row.id));
    return texture != nullptr;
}

void GenericAssetLayoutProvider::addStatic(const Row& row) {
    if (!addPicture(row)) Log::debug(this, "TEXTURE DATA NOT FOUND " + row.id);
}

void GenericAssetLayoutProvider::addAnimation(const Row& row) {
    // One character behind the prefix picks the animation: ANIM_WRAP_3 gives Anim_3, ANIM_WRAP_12
    // gives Anim_1 and ANIM_WRAP_X falls back to Anim_0. With nothing behind the prefix the string
    // yields a null character here, which also ends in Anim_0.
    const char next = row.id[ANIMATION_PREFIX.size()];
    const std::string digit(1, next >= '0' && next <= '9' ? next : '0');
    const auto record = _viewModel->textureGroup->getAnimation("Anim_" + digit);
    if (!record) return Log::debug(this, "ANIMATION DATA NOT FOUND Anim_" + digit);
    // A row that doesn't mention loops repeats its animation.
    const bool loops = !row.properties.has("loops") || row.properties["loops"].toBool();
    const auto box = create<UIBox>(nullptr, std::string(ANIMATION_PREFIX) + digit);
    // Kept in _animations as well, because tick() has to move it.
    box->getContainer()->addChild(_animations.emplace_back(create<AtlasAnimation2d>(record, loops)));
    add(row, box);
}

void GenericAssetLayoutProvider::addText(const Row& row) {
    const auto font = _viewModel->bitmapFonts.find(row.properties["font"].text());
    // The row names a font of the pack; any other name gives a plain text instead of an error.
    if (font == _viewModel->bitmapFonts.end()) return add(row, create<UIText>(_textureGroup, true, row.id));
    add(row, create<zel::layout::UIBinaryBitmapText>(font->second, row.id));
}

void GenericAssetLayoutProvider::addButton(const Row& row) {
    const auto texture = _viewModel->textureGroup->getTextureId(row.id, false);
    // A texture under the button's own id makes a picture button, otherwise the theme supplies
    // one. The reference points into _buttons and is good only until the next button is added.
    const Button& button = _buttons.emplace_back(texture ? textureButton(row.id, texture) : themeButton(row.id));
    button->signalClicked.add(this, &GenericAssetLayoutProvider::clickedH);
    add(row, button->getUI());
}

GenericAssetLayoutProvider::Button GenericAssetLayoutProvider::textureButton(
    const std::string& id, const std::shared_ptr<CoreTexture>& texture) const {
    ExpandableQuadTextTextureButton::Options options;
    options.up = texture;
    options.slices = slicesOf(id);
    const auto button = create<ExpandableQuadTextTextureButton>(_textureGroup, " ", options);
    // clickedH reports the style id, so a listener gets the row's id, such as BUTTON_BUY. The
    // inner parts get ids derived from it, such as LABEL_BUTTON_BUY.
    button->styleID = button->getUI()->id = id;
    button->innerBox().id = "INNERBOX_" + id;
    button->getLabel().id = "LABEL_" + id;
    return button;
}

GenericAssetLayoutProvider::Button GenericAssetLayoutProvider::themeButton(const std::string& id) const {
    const Button button = _theme.button(_textureGroup, "XXX", {.id = id});
    button->getUI()->id = id;
    _viewModel->buttonStyleSheetApplicator.applyStyle(*button, id);
    return button;
}

// A side that the sheet leaves out keeps the usual border.
ui::buttons::Slices GenericAssetLayoutProvider::slicesOf(const std::string& buttonId) const {
    ui::buttons::Slices slices;
    const auto& rows = _viewModel->styleSheet.elements();
    // The first row that begins this way counts, so its id may have more behind the button's id.
    const auto row =
        std::ranges::find_if(rows, [&](const Row& r) { return r.id.starts_with("BACKGROUND_" + buttonId); });
    const std::string bounds = row == rows.end() ? "" : row->properties["sliceBounds"].text();
    if (bounds.empty()) return slices;
    const std::vector<std::string> given = base::text::split(bounds, ",");
    // The order of the numbers in the text: "10,20" sets left to 10 and top to 20 and leaves the
    // other two. A fifth number is ignored, and so is one that isn't finite.
    const std::array sides{&slices.left, &slices.top, &slices.right, &slices.bottom};
    for (std::size_t i = 0; i < std::min(given.size(), sides.size()); ++i) {
        if (const double border = base::number::fromText(given[i]); std::isfinite(border)) *sides[i] = border;
    }
    return slices;
}

void GenericAssetLayoutProvider::addParticles(const Row& row) {
    addPicture(row);
    const auto settings = std::make_shared<TextureGroupParticleSettingsInfoProvider>(_viewModel->textureGroup,
                                                                                     row.properties["settings"].text());
    // The picture added above stays even if there are no settings for the particles.
    if (!settings->getInitialSettings()) return Log::debug(this, "PARTICLE DATA SETTINGS NOT FOUND " + row.id);
    // The box takes no room, so it stands in the middle of the host: that is where the paths are measured from.
    const auto box = create<UIBox>();
    const auto& director = _directors.emplace_back(create<Director>(_viewModel->textureGroup));
    box->getContainer()->addChild(director->getContainer());
    add(row, box);
    // The editor works on the director by reference, so both are kept for as long as the particles
    // run.
    _editors.emplace_back(_editorFactory.produce())->beginSettingEditor(*director, settings, true);
}

// Stands beside the element container and not in _elements or _buttons, so layers, clear() and
// replaceButtonText() don't touch it.
void GenericAssetLayoutProvider::addCloseButton() {
    const Button button = _theme.getCloseButton(_textureGroup, {theming::StyleContextTypes::DIALOG});
    button->setClickSoundClass(vq::sfx::LobbyCancelClick);
    button->styleID = button->getUI()->id = CLOSE;
    button->signalClicked.add(this, &GenericAssetLayoutProvider::clickedH);
    _viewModel->buttonStyleSheetApplicator.applyStyle(*button, CLOSE);
    _innerBox->addChild(button->getUI());
}

void GenericAssetLayoutProvider::clickedH(BaseButton& button) {
    signalButtonClicked.dispatch(std::string(button.styleID));  // a listener may clear the button away
}

// Changes each plain text with this id and doesn't stop at the first; an unknown id changes
// nothing.
void GenericAssetLayoutProvider::replaceText(const std::string& id, const std::string& text) {
    for (const GenericAssetUIElement& element : _elements) {
        auto* const plain = dynamic_cast<UIText*>(element.object.get());
        if (plain && plain->id == id) plain->setText(text);
    }
}

void GenericAssetLayoutProvider::replaceButtonText(const std::string& styleID, const std::string& text) {
    for (const Button& button : _buttons) {
        if (button->styleID != styleID) continue;
        // Picture and theme buttons take their label through the same property, so their kind
        // doesn't matter here.
        button->setDynamicProperty(theming::buttons::ButtonDynamicProperties::LABEL_TEXT, text);
    }
}

void GenericAssetLayoutProvider::clear() {
    _elements.clear();
    _buttons.clear();
    _elementContainer->removeChildren();
}

void GenericAssetLayoutProvider::tick(double dt) {
    for (const auto& animation : _animations) animation->tick(dt);
    for (const auto& director : _directors) director->tick(dt);
}

void GenericAssetLayoutProvider::destroyParticles() {
    // Editors go first, so that none is left holding a director that has been destroyed.
    _editors.clear();
    for (const auto& director : _directors) director->destroy();
}

}  // namespace client::genericassets::views
