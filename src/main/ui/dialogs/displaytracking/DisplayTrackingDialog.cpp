/*
 * Runs a hit test at one point of the stage and makes a row for each display that it finds. A row
 * shows the display's texture, or its type if it has none, with the texture's id and a button to
 * its source picture where these are known. All rows are built during set-up and don't follow
 * later changes on the stage. On closing, listeners are told once the base class has begun to
 * close.
 */
#include "main/ui/dialogs/displaytracking/DisplayTrackingDialog.h"

#include "base/ClassName.h"
#include "base/Json.h"
#include "devconfig/DevConfig.h"
#include "main/Core.h"
#include "main/ui/UIHelper.h"
#include "platform/files/Files.h"
#include "platform/web/Browser.h"
#include "zel/Host.h"
#include "zel/gpustage/GpuStage.h"
#include "zel/gpustage/HitTestProcess.h"
#include "zel/gpustage/texture/source/TextureSourceI.h"
#include "zel/ui/control/GridScrollItem.h"

namespace client::ui::dialogs::displaytracking {

namespace {

constexpr Point ROW_SIZE{440, 66};
constexpr int ROWS_IN_VIEW = 5;
constexpr double PREVIEW_SIZE = 50;
constexpr std::uint32_t SEE_THROUGH = 0xFF00FF;  // behind a preview

// The picture on the developer's disk that a texture was made from; empty where that is not known.
std::string sourcePathOf(const zel::gpustage::DisplaySrcInfo& info) {
    // Looks the id up in a JSON file named after the texture's info. A file that can't be read
    // counts as empty text, and a failed parse as an empty Value, so the lookup needs no further
    // checks.
    const std::string& folder = devconfig::DevConfig::texturePickerInfoPath;
    if (folder.empty() || info.SrcInfoFileName.empty()) return {};
    const auto file = platform::files::below(folder, info.SrcInfoFileName + ".json");
    const auto json = file ? platform::files::read(*file) : std::nullopt;
    return base::json::parse(json.value_or("")).value_or(Value())["subTextures"][info.Id]["srcPath"].text();
}

std::string kindOf(const zel::gpustage::CoreDisplay& node) {
    const std::string name = base::className(node);
    // Keeps what follows the last colon: "a::b::C" gives "C". A name without a colon stays whole,
    // since npos plus 1 is 0.
    return name.substr(name.rfind(':') + 1);
}

}  // namespace

void DisplayTrackingDialog::initialise() {
    enableDefaultClose();
    _scrollControl = create<zel::ui::control::TouchGridScrollControl>();
    _scrollControl->setupGrid(ROW_SIZE.x, ROW_SIZE.y, true, ROWS_IN_VIEW);

    // The root container starts inside the safe area, so its offset comes off first: x = 100 with
    // 44 on the left tests at 56.
    zel::gpustage::HitTestProcess process(_position.x - zel::Host::safeArea.left,
                                          _position.y - zel::Host::safeArea.top);
    // Tested before this dialog's own rows and chrome are built.
    Core::gpuStage->getRootContainer().hitTest(process, false);
    for (const zel::gpustage::HitData& hit : process.getHitDataList()) {
        _scrollControl->addItem(create<zel::ui::control::GridScrollItem>(createRow(*hit.display)));
    }
    if (process.getHitIndex() >= ROWS_IN_VIEW) _scrollControl->setLimits(0, 1);  // no room below the last row
    initialiseChrome(column(4, {_scrollControl->getUI(), text("Hello", 20)}));
}

std::shared_ptr<UIObject> DisplayTrackingDialog::createRow(const zel::gpustage::CoreDisplay& node) {
    const auto preview = create<UIBox>();
    preview->setFixedSize(PREVIEW_SIZE, PREVIEW_SIZE);
    const auto line = row(10, {preview});
    line->attachLeft(10);

    const auto texture = node.getPrimaryTexture();
    // Empty if there is no texture, no source, or no information about the source; the id and the
    // button then drop out.
    const auto source = texture && texture->getSource() ? texture->getSource()->getSrcInfo() : std::nullopt;
    if (texture) {
        const auto picture = create<UIQuad>(GpuHelper::quad2dFromTexture(texture));
        // Stretched to the square, whatever the proportions of the texture.
        picture->setFixedSize(PREVIEW_SIZE, PREVIEW_SIZE);
        // The fill comes first and so lies behind, where it shows through the transparent parts.
        with(preview, {UIHelper::createSolidFill(_textureGroup, SEE_THROUGH), picture});
    } else {
        line->addChild(text("Type: " + kindOf(node), 13, ACCENT));
    }
    if (source) line->addChild(text("Id: " + base::text::escapeMarkup(source->Id), 13, CREAM, 230));
    if (const std::string path = source ? sourcePathOf(*source) : ""; !path.empty()) {
        // The path is copied into the handler, which runs long after this method has returned.
        line->addChild(button("Src File", [path] { platform::web::Browser::showInFolder(path); })->getUI());
    }

    const auto well = with(create<UIBox>(), {IThemeHelper::nineSlice("dialogs.Well", 14), line});
    // 62 high within an entry of 66, which leaves a gap between rows while the entry still fills
    // its cell of the grid.
    well->setFixedSize(ROW_SIZE.x, ROW_SIZE.y - 4);
    const auto entry = with(create<UIBox>(), {well});
    entry->setFixedSize(ROW_SIZE.x, ROW_SIZE.y);
    return entry;
}

void DisplayTrackingDialog::tick(double dt) {
    _scrollControl->tick(dt);
    ChromeUIDialog::tick(dt);
}

void DisplayTrackingDialog::startClose(bool animated) {
    // Has to stand before the base call: the dialog is still handed to its listeners after it has
    // started to close.
    const Hold hold(*this);
    ChromeUIDialog::startClose(animated);
    signalComplete.dispatch(*this);
}

}  // namespace client::ui::dialogs::displaytracking
