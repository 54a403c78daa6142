/*
 * Fetches a picture and shows it, framed in gold, over a wall that fills the screen. Setting up
 * starts the request and a timer; the picture, an error or the timeout ends the wait, and then the
 * dialog either announces its picture or closes as dismissed. Building and resizing read the
 * request's bitmap, so they need the picture to have come.
 */
#include "main/ui/dialogs/sale/SalesDialog.h"

#include "main/Core.h"
#include "main/managers/files/IFileManager.h"
#include "platform/drawing/Picture.h"
#include "rigwork/Context.h"

namespace client::ui::dialogs::sale {

namespace {

constexpr auto KEPT = 24h;
constexpr auto PATIENCE = 10s;  // without a network the file cache never stops trying

// A restart or the program's end drops it, and the dialog with it.
struct Load : Object {
    // Holds the dialog strongly, while the dialog points back only weakly, so the two do not keep
    // each other alive.
    explicit Load(std::shared_ptr<SalesDialog> dialog) : held(std::move(dialog)) {}
    const std::shared_ptr<SalesDialog> held;
};

}  // namespace

SalesDialog::SalesDialog(const std::string& url)
    : FullScreenDialog(1, 1), _request(create<zel::cache::request::BitmapCacheRequest>(url)) {}

void SalesDialog::setUp() {
    FullScreenDialog::setUp();
    const auto load = create<Load>(sharedFrom(this));
    Core::context->detain(*load);
    _load = load;
    _patience.once(PATIENCE, [this] { giveUp(); });
    _request->setExpireTime(KEPT);
    _request->signalBitmapComplete.add(this, &SalesDialog::pictureH);
    _request->signalBitmapError.add(this, [this] {
        Log::debug(this, "Error: The bitmap data is corrupted. Bitmap loaded with url: " + _request->getUrl());
        giveUp();
    });
    _request->signalLoadError.add(this, &SalesDialog::giveUp);
    // Started last, so that no outcome can come before its listener is there.
    Core::fileManager->execute(_request);
}

void SalesDialog::pictureH() {
    endWait();
    signalSaleGraphicLoaded.dispatch();
}

void SalesDialog::giveUp() {
    Log::debug(this, "Error loading sales dialog background with url: " + _request->getUrl());
    endWait();
    closeButtonClickedH();
}

// Every outcome passes through here. The listeners go before the request is cancelled, so that
// nothing it signals then can lead back into giveUp. A Load that is already gone is passed over.
void SalesDialog::endWait() {
    _patience.stop();
    _request->signalBitmapComplete.removeAll();
    _request->signalBitmapError.removeAll();
    _request->signalLoadError.removeAll();
    _request->cancel(true);
    if (const auto load = _load.lock()) Core::context->release(*load);
}

void SalesDialog::initialise() {
    constexpr std::uint32_t GOLD = 0xFFC342;
    FullScreenDialog::initialise();
    _wall = themeHelper().picture("BgB");
    _edge = create<UIQuad>(GpuHelper::colorQuad(*_fullscreenTextureGroup, GOLD));
    _picture = create<UIQuad>(GpuHelper::quad2dFromDisplay(create<platform::drawing::Picture>(_request->getBitmap()),
                                                           *_fullscreenTextureGroup));
    const auto framed = with(create<UIBox>(), {_edge, _picture});
    framed->getContainer()->setTouch(true, false);
    framed->getContainer()->signalTouch.add(this, &SalesDialog::touchH);
    initialiseFullScreenUI(with(create<UIBox>(), {_wall, framed}));
}

void SalesDialog::resizeH() {
    constexpr double EDGE = 5;
    calcLetterBox(_request->getBitmap()->width(), _request->getBitmap()->height());
    _picture->setScale(scale_ratio(), scale_ratio());
    // Lies under the picture and sticks out by 5 on each side: a picture shown at 400 by 300 gets
    // an edge of 410 by 310.
    _edge->setFixedSize(_picture->getWidth() + 2 * EDGE, _picture->getHeight() + 2 * EDGE);
    // Back to its own size before it is measured, or the scale of the last resize would enter the
    // new one. The larger ratio then wins: a wall of 1000 by 500 on a screen of 2000 by 1500 is
    // scaled by 3, not 2, and leaves no gap.
    _wall->setScale(1, 1);
    const double cover =
        std::max(Core::screenPixelWidth / _wall->getWidth(), Core::screenPixelHeight / _wall->getHeight());
    _wall->setScale(cover, cover);
    FullScreenDialog::resizeH();
}

void SalesDialog::touchH(const SwipeEvent& event) {
    // Once it is closing, further clicks do nothing, so signalClicked is not sent again.
    if (event.getType() != SwipeEvent::CLICK || !isOpen()) return;
    close();
    signalClicked.dispatch();
}

void SalesDialog::closeButtonClickedH() {
    // Set before closing, so that whoever hears of the close already reads it as dismissed.
    _wasDismissed = true;
    close();
}

}  // namespace client::ui::dialogs::sale
