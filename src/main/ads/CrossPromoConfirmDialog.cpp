/*
 * Builds the question that follows a tap on a poster: the other app's icon and texts above a
 * cancel and an install button. The dialog opens no page itself; it only dispatches a signal, to
 * which the provider answers.
 */
#include "main/ads/CrossPromoConfirmDialog.h"

#include "platform/drawing/Picture.h"

namespace client::ads {

// Expects an advert with an icon; the provider asks only when it has one.
void CrossPromoConfirmDialog::initialise() {
    const auto icon =
        create<UIQuad>(GpuHelper::quad2dFromDisplay(create<platform::drawing::Picture>(_advert.icon), *_textureGroup));
    // The advert's own texts are escaped, so markup characters in them appear as plain characters.
    const auto texts = column(6, {text(local("You tapped on an ad for our other slots app"), 20, CREAM, 330),
                                  text(base::text::escapeMarkup(_advert.appText), 20, ACCENT, 330),
                                  text(base::text::escapeMarkup(_advert.coinsText), 16, CREAM, 330)});
    const auto install = [this] {
        close();
        installBtnClickSignal.dispatch();
    };
    const auto buttons = row(20, {cancelButton(local("Cancel"), closing()),
                                  button(local("Install app"), install, {.mode = DefaultButtonModes::SOCIAL})});
    initialiseChrome(column(
        16, {row(18, {themeHelper().styled(icon, UIObjectIDs::CrossPromoInfoDialog_APPICON_UIQUAD), texts}), buttons}));
}

}  // namespace client::ads
