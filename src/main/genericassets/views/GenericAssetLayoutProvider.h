#pragma once
#include "main/genericassets/models/GenericAssetsViewModelVO.h"
#include "main/theming/IThemeHelper.h"
#include "main/ui/buttons/ExpandableButton.h"
#include "main/ui/externalparticle/editor/AutoParticleEditorFactory.h"

namespace client::genericassets::views {

// Builds, under its host's root, what the style sheet of an asset pack describes, and a close button. The start of an
// element's id tells what it is: STATIC_, ANIM_WRAP_, TEXT_, BUTTON_ or PARTICLE_. What the pack lacks is left out. The
// host then styles the root with the same sheet, ticks the provider, and answers the clicks.
class GenericAssetLayoutProvider : public Object {
public:
    using ViewModel = std::shared_ptr<const models::GenericAssetsViewModelVO>;
    using Director = ui::externalparticle::ExternalParticleEnginePathDirector;
    using EditorFactory = ui::externalparticle::editor::AutoParticleEditorFactory;

    static constexpr const char* CLOSE = "CLOSE";  // the id of the close button

    // Texts and the theme's buttons are drawn into the host's `textureGroup`.
    GenericAssetLayoutProvider(ViewModel viewModel, std::shared_ptr<TextureGroup> textureGroup,
                               const theming::IThemeHelper& theme, const EditorFactory& editorFactory, UIGroup& mainUI);

    void show() { _innerBox->setVisible(true); }
    void hide() { _innerBox->setVisible(false); }
    void replaceText(const std::string& id, const std::string& text);  // not of those in a font of the pack
    void replaceButtonText(const std::string& styleID, const std::string& text);
    void clear();  // all but the close button

    void tick(double dt);  // its animations and particles
    void destroyParticles();
    const std::vector<std::shared_ptr<AtlasAnimation2d>>& atlasAnimation2ds() const { return _animations; }
    const std::vector<std::shared_ptr<Director>>& particleEngineDirectors() const { return _directors; }

    Signal<const std::string&> signalButtonClicked;  // with its style id

protected:
    void setUp() override;

private:
    using Row = zel::styling::StyleSheetElement;
    using Button = std::shared_ptr<ui::buttons::IButton>;

    struct GenericAssetUIElement {
        std::shared_ptr<UIObject> object;
        int layer;
    };

    void build(const Row& row);
    void add(const Row& row, std::shared_ptr<UIObject> object);
    bool addPicture(const Row& row);
    void addStatic(const Row& row);
    void addAnimation(const Row& row);
    void addText(const Row& row);
    void addButton(const Row& row);
    void addParticles(const Row& row);
    void addCloseButton();
    Button textureButton(const std::string& id, const std::shared_ptr<CoreTexture>& texture) const;
    Button themeButton(const std::string& id) const;
    ui::buttons::Slices slicesOf(const std::string& buttonId) const;
    void clickedH(BaseButton& button);

    const ViewModel _viewModel;
    const std::shared_ptr<TextureGroup> _textureGroup;
    const theming::IThemeHelper& _theme;
    const EditorFactory& _editorFactory;
    const std::shared_ptr<UIBox> _innerBox = create<UIBox>();
    const std::shared_ptr<UIBox> _elementContainer = create<UIBox>();
    std::vector<GenericAssetUIElement> _elements;
    std::vector<Button> _buttons;
    std::vector<std::shared_ptr<AtlasAnimation2d>> _animations;
    std::vector<std::shared_ptr<Director>> _directors;
    std::vector<std::shared_ptr<ui::externalparticle::editor::AutoParticleEditor>> _editors;
};

}  // namespace client::genericassets::views
