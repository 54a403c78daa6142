/*
 * Builds the bar from an emblem at the left, the machine's heading with the tier icons below it
 * and, if packs are sold, a buy box at the right. The constructor only fixes the size; setUp()
 * makes the children and ends with refresh(), which can be repeated whenever the tier changes.
 * Whether there is a buy button is settled once, in setUp(), and refresh() only switches it on or
 * off.
 */
#include "main/prizes/views/CollectionPrizesTitleBar.h"

#include "main/Core.h"
#include "main/data/PlayableMachineThemeData.h"
#include "main/prizes/PrizeDialogs.h"
#include "main/prizes/views/MysteryBox.h"

namespace client::prizes::views {

namespace {

constexpr double CLOSE_BUTTON = 44;  // the room that it takes in the corner
constexpr double HEADING_WIDTH = 200;
constexpr double HEADING_HEIGHT = 39;
constexpr double HEADING_GAP = 6;

}  // namespace

CollectionPrizesTitleBar::CollectionPrizesTitleBar(const IThemeHelper& theme,
                                                   std::shared_ptr<TextureGroup> textureGroup,
                                                   std::shared_ptr<data::CollectionUserMachineProgress> progress,
                                                   double width)
    : _theme(theme),
      _textureGroup(std::move(textureGroup)),
      _progress(std::move(progress)),
      _tiers(create<TierIcons>(theme, Core::collectionData->getNumTiers())) {
    setFixedSize(width, HEIGHT);
}

void CollectionPrizesTitleBar::setUp() {
    _theme.createTitleBarBackground(*this, HEIGHT);
    const auto emblem = _theme.picture("dialogs.collections.PrizesDialogHeading");
    emblem->attachLeft();
    const auto heading = create<UIVBox>();
    with(heading, {createHeading(), _tiers});
    with(sharedFrom(this), {emblem, heading});
    double right = getWidth() - CLOSE_BUTTON;
    if (const auto buyBox = createBuyBox()) {
        buyBox->attachRight(CLOSE_BUTTON);
        addChild(buyBox);
        right -= buyBox->getWidth();
    }
    // In the middle, if there is room for it.
    const double middle = std::min(getWidth() / 2, right - HEADING_GAP - HEADING_WIDTH / 2);
    // The offset is counted from the middle of the bar. With a width of 600 and a buy box of 200,
    // right is 356 and the heading's middle is min(300, 250) = 250, so it moves by -50. At a width
    // of 900 it stays in the middle.
    heading->attachCenterH(middle - getWidth() / 2);
    refresh();
}

std::shared_ptr<UIObject> CollectionPrizesTitleBar::createHeading() const {
    const std::string id = "machine." + _progress->getSlotThemeData()->getIdName() + ".PayTableHeadingA";
    const auto place = create<UIBox>();
    place->setFixedSize(HEADING_WIDTH, HEADING_HEIGHT);
    // Without a picture the place stays empty but keeps its size, so the tier icons below do not
    // move up.
    if (!IThemeHelper::globalGuiTextureGroup().getTextureId(id, false)) return place;
    const auto picture = _theme.picture(id);
    // The smaller ratio keeps the whole picture inside without distorting it: 400 by 60 gives
    // min(0.5, 0.65), so it becomes 200 by 30. A small picture is enlarged in the same way.
    const double scale = std::min(HEADING_WIDTH / picture->getWidth(), HEADING_HEIGHT / picture->getHeight());
    picture->setFixedSize(picture->getWidth() * scale, picture->getHeight() * scale);
    return with(place, {picture});
}

std::shared_ptr<UIObject> CollectionPrizesTitleBar::createBuyBox() {
    // Leaves _buyButton null as well, which refresh() relies on.
    if (MysteryBox::packsOf(*_progress).empty()) return nullptr;
    _buyButton = _theme.button(_textureGroup, Core::localString->load("BUY"),
                               {.mode = DefaultButtonModes::PURCHASE, .id = "CollectionPrizesTitleBar_BUY"});
    _buyButton->signalClicked.add(this, [this] { Dialog::openCollectionPrizesBuy(_progress); });
    return with(create<UIBox>(), {_theme.picture("dialogs.collections.BuyBox"),
                                  _theme.text(_textureGroup, Core::localString->load("MYSTERY PRIZE PACKS"),
                                              "CollectionPrizesTitleBar_packs"),
                                  _buyButton->getUI()});
}

void CollectionPrizesTitleBar::refresh() {
    _tiers->show(_progress->getNormalisedTier());
    if (!_buyButton) return;
    const bool hasTiersLeft = _progress->getTier() < Core::collectionData->getNumTiers();
    // The active flag and the style are both set from the same test, so the button's look and its
    // behaviour change together.
    _buyButton->setActive(hasTiersLeft);
    _theme.buttonFactory().style(*_buyButton,
                                 {.mode = hasTiersLeft ? DefaultButtonModes::PURCHASE : DefaultButtonModes::DISABLED,
                                  .id = "CollectionPrizesTitleBar_BUY"});
}

}  // namespace client::prizes::views
