/*
 * Shows a text for each pull state of the list and, while refreshing, a turning ring. A change of
 * state arrives through updateUI(), which also asks for the refresh; tick() only turns the ring.
 */
#include "main/ui/dialogs/requests/RefreshItem.h"

#include "main/Core.h"

namespace client::ui::dialogs::requests {

RefreshItem::RefreshItem(const IThemeHelper& theme, const std::shared_ptr<TextureGroup>& textureGroup, double width,
                         double height)
    : GridScrollRefreshItem(create<UIBox>()),
      _text(theme.text(textureGroup, "", {.mode = TextMode::UNDEFINED, .id = "Requests_refresh", .dynamic = true})),
      _spinner(theme.picture("common.SpinnerRing", "Requests_spinner")) {
    const auto row = with(create<UIHBox>(), {_spinner, _text});
    row->setGap(8);
    const auto box = with(std::static_pointer_cast<UIBox>(getUI()), {row});
    box->setFixedSize(width, height);
    RefreshItem::updateUI();
}

void RefreshItem::updateUI() {
    static constexpr const char* TEXTS[] = {"Pull down to refresh", "Release to refresh", "Refreshing requests", ""};
    // The state is the index, so the order of the texts must match the state values. The empty
    // last one skips the lookup of a translation.
    const std::string id = TEXTS[state()];
    _text->setText(id.empty() ? "" : Core::localString->load(id));
    _spinner->setVisible(state() == STATE_REFRESHING);
    // Every call made in this state dispatches again, so updateUI() must not be used as a mere
    // redraw.
    if (state() == STATE_REFRESHING) signalRefresh.dispatch();
}

void RefreshItem::tick(double dt) {
    constexpr double DEGREES_A_SECOND = 172;
    if (state() == STATE_REFRESHING) _spinner->rotation(_spinner->rotation() + DEGREES_A_SECOND * dt);
}

}  // namespace client::ui::dialogs::requests
