/*
 * Turns a card's description into a tree of display objects for the dialog that owns the view. The
 * picture, ornaments, texts and buttons are piled up in that order, given their ids, and then
 * placed and coloured by the style sheet. The view holds the machine weakly but its atlas
 * strongly, and it keeps the buttons it makes. A dialog calls build() before it uses picture(),
 * and closeWithMachine() in its setup.
 */
#include "machine/theme/dialogs/DialogCardView.h"

#include "machine/MachineBase.h"
#include "machine/MachineTextureGroup.h"
#include "main/Core.h"
#include "main/data/PlayableMachineThemeData.h"
#include "main/ui/FontCore.h"
#include "main/ui/UIHelper.h"
#include "main/ui/dialogs/Anchor.h"
#include "zel/styling/StylingHelpers.h"
#include "zel/ui/button/TextureButton.h"

namespace machine::theme::dialogs {

namespace {

// A positive width wraps the text at that width. Without one, a label such as "A\nB" becomes
// multiline but breaks just at its own newline, and a plain label stays on one line.
std::shared_ptr<UIText> createCardText(const DialogCard::Text& text, const std::shared_ptr<TextureGroup>& group) {
    const auto made = create<UIText>(group, false, text.id);
    if (text.wrapWidth > 0) {
        made->setMultiline(true, true, text.wrapWidth);
    } else if (text.label.find('\n') != std::string::npos) {
        made->setMultiline(true, false);
    }
    // White at size 30 is the starting style, for what the style sheet leaves unset.
    UIHelper::setup(TextStyle(FontCore::mainAppFont, 30, 0xFFFFFF), text.label, made.get());
    return made;
}

}  // namespace

// An empty style name falls back to the theme's id name. The test comes before the move, so the
// name is still whole when it is looked at.
DialogCardView::DialogCardView(DisplayDialog& dialog, MachineBase& machine, std::string styleName)
    : _dialog(dialog),
      _machine(weakFrom(&machine)),
      _machineTextures(sharedFrom(&machine.getMachineTextureGroup())),
      _styleName(styleName.empty() ? machine.getPlayableThemeData().getIdName() : std::move(styleName)) {}

void DialogCardView::closeWithMachine() {
    // The machine has to be alive at this call. The listener belongs to the dialog, and closing
    // also cancels what is pending.
    _machine.lock()->signalDestroyComplete.add(&_dialog, [this] { _dialog.closeAndCancelPending(); });
}

std::shared_ptr<UIBox> DialogCardView::build(const DialogCard& card, const std::shared_ptr<TextureGroup>& textGroup) {
    const auto quad = GpuHelper::quad2dFromTexture(_machineTextures->getTextureId(card.picture));
    // Kept for picture(), which has nothing to return before this.
    _picture = quad;
    const std::string& pictureId = card.ids.picture.empty() ? card.picture : card.ids.picture;
    const auto pile = with(create<UIBox>(nullptr, card.ids.card), {create<UIQuad>(quad, pictureId)});
    for (const std::string& id : card.ornaments) {
        pile->addChild(create<UIQuad>(GpuHelper::quad2dFromTexture(_machineTextures->getTextureId(id)), id));
    }
    // Texts and buttons get an anchor each, so the style sheet can move a whole group by its id.
    // They join the pile after the ornaments and so lie in front of them.
    const auto texts = client::ui::dialogs::anchor({});
    texts->id = card.ids.texts;
    for (const DialogCard::Text& text : card.texts) texts->addChild(createCardText(text, textGroup));
    const auto buttons = client::ui::dialogs::anchor({});
    buttons->id = card.ids.buttons;
    for (const DialogCard::Button& button : card.buttons) buttons->addChild(createButton(button, textGroup));

    const auto root = client::ui::dialogs::anchor({with(pile, {texts, buttons})});
    // The tree has to be complete by now, for the style sheet finds its parts by their ids.
    Core::styling->styleUntilClose(_dialog, *root, _machineTextures, _styleName);
    // Done after the styling, so that the two are lined up with their final looks. With one button
    // or with three, the style sheet alone gives the places.
    if (card.buttons.size() == 2) {
        client::ui::dialogs::standSideBySide(*buttons->childList().front(), *buttons->childList().back());
    }
    return root;
}

std::shared_ptr<UIBox> DialogCardView::createButton(const DialogCard::Button& button,
                                                    const std::shared_ptr<TextureGroup>& group) {
    const auto texture = _machineTextures->getTextureId(button.texture);
    // One texture serves for all three states of the button.
    const auto made = create<zel::ui::button::TextureButton>(*group, texture, texture, texture, true);
    made->signalClicked.add(
        &_dialog, button.clickH ? button.clickH : [this] { _dialog.close(); });
    // The texture's name is the id, so two buttons with the same texture share one row of the
    // style sheet.
    made->getUI()->id = button.texture;
    if (!button.text.label.empty()) made->getUI()->addChild(createCardText(button.text, group));
    // The tree gets just the button's UI; this list keeps the button itself, with its click
    // signal, as long as the view.
    _buttons.push_back(made);
    return made->getUI();
}

}  // namespace machine::theme::dialogs
