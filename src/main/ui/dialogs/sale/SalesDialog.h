#pragma once
#include "main/ui/dialogs/FullScreenDialog.h"
#include "platform/Loop.h"
#include "zel/cache/request/BitmapCacheRequest.h"

namespace client::ui::dialogs::sale {

// A downloaded picture over the whole screen: a sale, what is new, another game. It fetches its picture as soon as it
// is made, and lives until that has come or failed. One whose picture fails closes unseen, as dismissed: whoever waits
// for its close goes on.
class SalesDialog : public FullScreenDialog {
public:
    explicit SalesDialog(const std::string& url);

    Signal<> signalSaleGraphicLoaded;  // it may be queued now
    Signal<> signalClicked;            // on the picture; it is closing already

    bool wasDismissed() const { return _wasDismissed; }

    void initialise() override;
    void resizeH() override;

private:
    void setUp() override;
    void closeButtonClickedH() override;
    void touchH(const SwipeEvent& event);
    void pictureH();
    void giveUp();
    void endWait();

    const std::shared_ptr<zel::cache::request::BitmapCacheRequest> _request;
    std::weak_ptr<Object> _load;  // holds this until the picture is there
    platform::Timer _patience;
    std::shared_ptr<UIQuad> _wall;  // on a screen of another shape the picture hangs in the salon
    std::shared_ptr<UIQuad> _edge;
    std::shared_ptr<UIQuad> _picture;
    bool _wasDismissed = false;
};

}  // namespace client::ui::dialogs::sale
