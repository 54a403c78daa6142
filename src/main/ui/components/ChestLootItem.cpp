/*
 * Shows one piece of loot at a time: a face-down card turns over, its texts slide in and the
 * balance counts up by what was won. setUp() builds the parts once, and showItem() refills them
 * for each item and plans the animation on the timeline. The card's animation, or showItem()
 * itself when the flight is skipped, leads to revealH(), which turns the icon, and then to
 * turnedH(), which lights up rarer items. Nothing moves without tick(), which drives the card, the
 * sparks and the timeline. When the count is over, collectItemSignal hands the item on.
 */
#include "main/ui/components/ChestLootItem.h"

#include <numbers>

#include "main/Core.h"
#include "main/Gui.h"
#include "main/Words.h"
#include "main/chests/events/ChestLootItemEvent.h"
#include "main/data/PlayerData.h"
#include "main/data/UserData.h"
#include "main/managers/sound/SFXEngine.h"
#include "main/stickers/vos/StickerTypes.h"
#include "zel/layout/UIDisplayFill.h"

namespace client::ui::components {

// `description` is just the beginning of a style id: fillTexts() adds the item's animation type in
// capitals, so "rare" ends it in "RARE". The other ids are used as they stand.
const LootItemLook LootItemLook::BOX{.icon = UIObjectIDs::CHEST_LOOT_ITEM_ICON_UIBOX,
                                     .halo = UIObjectIDs::CHEST_LOOT_ITEM_FX_UIBOX,
                                     .info = UIObjectIDs::CHEST_LOOT_ITEM_INFO_UIBOX,
                                     .name = TextStyleIDs::CHEST_LOOT_ITEM_NAME_TEXT,
                                     .description = "TextIDs_CHEST_LOOT_ITEM_DESCRIPTION_TEXT_",
                                     .amount = TextStyleIDs::CHEST_LOOT_ITEM_AMOUNT_AWARDED_TEXT,
                                     .balance = TextStyleIDs::CHEST_LOOT_ITEM_BALANCE_TEXT};
// Being upright, this look does not attach the meter's face to the left in createInfo().
const LootItemLook LootItemLook::CARD{.icon = UIObjectIDs::CARD_COMPLETED_LOOT_ITEM_ICON_UIBOX,
                                      .halo = UIObjectIDs::CARD_COMPLETED_LOOT_ITEM_FX_CONTAINER_UIBOX,
                                      .info = UIObjectIDs::CARD_COMPLETED_LOOT_ITEM_BALANCE_UIBOX,
                                      .name = TextStyleIDs::CARD_COMPLETED_LOOT_ITEM_NAME_TEXT,
                                      .description = "TextIDs_CARD_COMPLETED_ITEM_DESCRIPTION_TEXT_",
                                      .amount = TextStyleIDs::CARD_COMPLETED_LOOT_ITEM_AMOUNT_AWARDED_TEXT,
                                      .balance = TextStyleIDs::CARD_COMPLETED_ITEM_BALANCE_TEXT,
                                      .isUpright = true};

namespace {

constexpr Glow LOOT_SPARKS{.growth = 0.3,
                           .largest = 0.15,
                           .smallest = 0.1,
                           .reach = {20, 20},
                           .start = {1.8, 1.8},
                           .gravity = 0,
                           .spin = 0,
                           .damping = {0.9967, 0.83}};

// Multiplies the card's time in tick(): a frame of 0.1 seconds moves its animation on by 0.15.
constexpr double CARD_SPEED = 1.5;
constexpr Point OUT_OF_BOX{86.5, 20};  // where the card comes to rest
// Where the icon ends up after its turn, having started at OUT_OF_BOX.
constexpr Point TURNED{-28.7, 2};
// How far to the side a text starts before it slides into place.
constexpr double SLIDE = 60;
constexpr double METER_WIDTH = 200;
constexpr double METER_HEIGHT = 34;
constexpr double METER_DROP = 24;  // below the middle of the texts

// Seconds
constexpr double TURN = 0.15;
constexpr double FADE = 0.5;
constexpr double COUNT = 0.8;
constexpr double REST = 0.15;

// As the pictures are named: "Rare".
std::string rarityName(const ChestLootItemVO& item) {
    // Turns "rare" into "Rare" and leaves the other letters alone. The type must not be empty, or
    // substr(1) throws.
    return base::text::toUpper(item.animationType.substr(0, 1)) + item.animationType.substr(1);
}

bool isCommon(const ChestLootItemVO& item) {
    return item.animationType == stickers::vos::StickerTypes::COMMON;
}

}  // namespace

ChestLootItem::ChestLootItem(std::shared_ptr<TextureGroup> textureGroup, const IThemeHelper& theme,
                             const LootItemLook& look)
    : _textureGroup(std::move(textureGroup)), _theme(theme), _look(look) {}

// Must run before showItem() and tick(), which use the halo, the sparks and the texts made here.
void ChestLootItem::setUp() {
    setFixedSize(0, 0);
    for (const auto& place : {_halo, _iconPlace, _icon, _nameBox, _descriptionBox, _meter, _balanceIcon}) {
        place->setFixedSize(0, 0);
    }
    _starburst = _theme.picture("dialogs.chestOpen.LootStarburst");
    _halo->addChild(_starburst);
    _sparks = create<ChestGlowParticleEngine2d>(
        LOOT_SPARKS, Gui::guiTextureGroup->getTextureId("dialogs.chestOpen.ParticleRareEpicLoot"));
    // The sparks hang in the halo, which showItem() hides and turnedH() shows again.
    _halo->getContainer()->addChild(_sparks);
    with(sharedFrom(this), {_theme.styled(_halo, _look.halo), _theme.styled(_iconPlace, _look.icon)});
    _iconPlace->addChild(_icon);
    createInfo();
}

// Starts out empty and dynamic, because its wording changes with the item and, for the balance,
// during the count.
ChestLootItem::Text ChestLootItem::dynamicText(std::string_view id) const {
    return _theme.text(_textureGroup, "", {.mode = TextMode::UNDEFINED, .id = id, .dynamic = true});
}

// The description is not made here: its style depends on the item's rarity, so fillTexts() makes a
// new one for each item.
void ChestLootItem::createInfo() {
    _name = dynamicText(_look.name);
    _amount = dynamicText(_look.amount);
    _balance = dynamicText(_look.balance);
    // Corners of 10 keep their shape while the picture is stretched to the meter's size.
    const auto well = create<UIQuad>(GpuHelper::quadSlice2dFromTexture(
        Gui::guiTextureGroup->getTextureId("dialogs.chestOpen.lootAmountMeterBackground"), 10, 10, 10, 10));
    well->setFixedSize(METER_WIDTH, METER_HEIGHT);
    const auto face =
        with(create<UIBox>(),
             {well, _balance, _theme.styled(_balanceIcon, UIObjectIDs::CHEST_LOOT_ITEM_BALANCE_ICON_UIBOX)});
    if (!_look.isUpright) face->attachLeft();
    _meter->addChild(face);
    _meter->attachCenterV(METER_DROP);
    const auto info = create<UIBox>();
    info->setFixedSize(0, 0);
    addChild(with(_theme.styled(info, _look.info), {with(_nameBox, {_name}), _descriptionBox, _meter, _amount}));
}

// Can be called again for the next item, so it first drops what is left of the last one. The
// initial balance has to be settled before fillTexts() shows it and planCount() counts from it.
void ChestLootItem::showItem(LootItem item, bool skipFlyingAnimation) {
    _item = std::move(item);
    _timeline.clear();
    _isTurned = false;
    _halo->setVisible(false);
    updateInitialBalance();
    fillIcon();
    fillTexts();
    planCount();

    if (_card) _card->removeSelf();
    // Cleared so that tick() no longer advances the old card when the flight is skipped.
    _card = nullptr;
    // Without the flight the turn begins at once and takes 0.3 seconds instead of 0.15.
    _turnSeconds = skipFlyingAnimation ? 2 * TURN : TURN;
    if (skipFlyingAnimation) return revealH();
    const std::string rarity = rarityName(*_item);
    _card = create<AtlasAnimation2d>(
        Gui::guiTextureGroup->getAnimation("dialogs.chestOpen.loot.UnknownLootItem" + rarity), false);
    _card->setPosition(OUT_OF_BOX.x, OUT_OF_BOX.y);
    // The icon stays hidden until the animation reaches this label, which is what starts the turn.
    _card->setLabelCallback("end", this, &ChestLootItem::revealH);
    _iconPlace->getContainer()->addChild(_card);
}

// Of stickers he has what he had when the box was opened: his inventory may know them already.
void ChestLootItem::updateInitialBalance() const {
    // Coins and gems take the player's present balance; any other type keeps the initial balance
    // that it came with.
    const PlayerData& player = Core::userData->getPlayerData();
    if (_item->type == ChestLootItemVO::Type::COINS) {
        _item->initialBalance = base::number::toInt64(player.getCoins()->get());
    } else if (_item->type == ChestLootItemVO::Type::GEMS) {
        _item->initialBalance = base::number::toInt64(player.getGems()->get());
    }
}

void ChestLootItem::fillIcon() {
    const std::string rarity = rarityName(*_item);
    // For "rare" this is the picture "RareUnknown". It is listed last, over the real icon, and
    // hides it until the turn is half done.
    _face = _theme.picture("dialogs.chestOpen." + rarity + "Unknown");
    _icon->removeChildren();
    with(_icon,
         {_theme.picture(_item->bkgTextureName), _theme.picture(_item->iconTextureName, _item->iconStyle), _face});
    // An earlier item may have been dropped in the middle of its turn or swelling, which would
    // leave its scale behind.
    _icon->setScale(1, 1);
    _icon->setVisible(false);
    _balanceIcon->removeChildren();
    _balanceIcon->addChild(_theme.picture(_item->balanceIconTextureName, _item->balanceIconStyle));
}

void ChestLootItem::fillTexts() {
    const std::string style = std::string(_look.description) + base::text::toUpper(_item->animationType);
    _name->setText(_item->itemName);
    _amount->setText("+" + amountText(_item->amountAwarded));
    _descriptionBox->removeChildren();
    _descriptionBox->addChild(_theme.text(_textureGroup, _item->descriptionText, style));
    showBalance(static_cast<double>(_item->initialBalance));
    // What is made transparent here must be faded in again by planCount(), or it stays unseen.
    for (const auto& box : {_nameBox, _descriptionBox, _meter}) box->alpha(0);
    _amount->alpha(0);
}

// Plans the name, the description and the meter, with the description and the meter held back by
// short waits. The signal comes at the very end of the last chain, so an item that is replaced
// earlier, when showItem() clears the timeline, does not send it.
void ChestLootItem::planCount() {
    // `way` runs from 0 to 1: at 0 the box is 60 off and transparent, at 0.5 it is 30 off and half
    // visible, at 1 it is in place. The returned function holds the box by its own shared pointer.
    const auto slideIn = [](const std::shared_ptr<UIBox>& box) {
        return [box](double way) {
            box->setOffset(SLIDE * (1 - way), 0);
            box->alpha(way);
        };
    };
    const auto fadeIn = GameTween::fromTo(0, 1, FADE, TweenFcn::outSine);
    const auto before = static_cast<double>(_item->initialBalance);
    _timeline.add(fadeIn, slideIn(_nameBox)).call(this, [this] {
        using chests::events::ChestLootItemEvent;
        Core::eventBus->dispatchEvent(ChestLootItemEvent(_item, ChestLootItemEvent::PLAY_SOUND));
    });
    _timeline.wait(0.1).add(fadeIn, slideIn(_descriptionBox));
    // The count starts one above the old balance, so the number changes as soon as it begins: 100
    // with 50 won runs from 101 to 150.
    _timeline.wait(0.2)
        .add(fadeIn, slideIn(_meter))
        .add(fadeIn, [this](double alpha) { _amount->alpha(alpha); })
        .call(this,
              [this] {
                  // The sound is optional, and an item without one counts up silently.
                  if (const auto& sound = _item->balanceUpdatingSfxClass) Core::sfxEngine->playQuickSfx(*sound);
              })
        .add(GameTween::fromTo(before + 1, before + static_cast<double>(_item->amountAwarded), COUNT),
             [this](double balance) { showBalance(balance); })
        .wait(REST)
        .call(this, [this] { collectItemSignal.dispatch(_item); });
}

void ChestLootItem::showBalance(double balance) {
    // The tween passes through fractions; rounding down shows 101 until 102 is really reached.
    _balance->setText(amountText(std::floor(balance)));
}

// May be called from within the card's own tick(). The card is just hidden here, and the next
// showItem() removes it.
void ChestLootItem::revealH() {
    if (_card) _card->setVisible(false);
    _icon->setVisible(true);
    const auto turn = [this](double way) {
        // Halfway the icon is edge-on and has no width, so the swap from cover to real picture is
        // not seen. Checking that the cover is still visible makes the swap and its sound happen
        // once, though later frames also pass 0.5.
        if (way >= 0.5 && _face->getVisible()) {
            _face->setVisible(false);
            Core::sfxEngine->playQuickSfx(_item->sfxClass);
        }
        // The width follows the cosine and imitates a turn in depth: 1 at the start, about 0.71 at
        // a quarter, 0 at half and 1 again at the end. Without abs() the second half would be
        // mirrored.
        _icon->setScale(std::abs(std::cos(std::numbers::pi * way)), 1);
        // Moves in a straight line while it turns: halfway from (86.5, 20) to (-28.7, 2) it is at
        // (28.9, 11).
        _icon->setOffset(OUT_OF_BOX.x + (TURNED.x - OUT_OF_BOX.x) * way,
                         OUT_OF_BOX.y + (TURNED.y - OUT_OF_BOX.y) * way);
    };
    _timeline.add(GameTween::fromTo(0, 1, _turnSeconds, TweenFcn::outSine), turn).call(this, &ChestLootItem::turnedH);
}

// What is rare shines, and swells for a moment.
void ChestLootItem::turnedH() {
    // Common items stop here: their halo stays hidden and _isTurned stays false, so tick() neither
    // spins the starburst nor emits sparks.
    if (isCommon(*_item)) return;
    constexpr double SWELLING = 0.08;
    // Grows to 1.25 at most. The second tween runs back to 0, which leaves the icon at its normal
    // size.
    const auto swell = [this](double more) { _icon->setScale(1 + more / 4, 1 + more / 4); };
    _isTurned = true;
    _halo->setVisible(true);
    _timeline.add(GameTween::fromTo(0, 1, 0.33), [this](double alpha) { _halo->alpha(alpha); });
    _timeline.add(GameTween::fromTo(0, 1, SWELLING, TweenFcn::outSine), swell)
        .add(GameTween::fromTo(1, 0, SWELLING, TweenFcn::outSine), swell);
}

void ChestLootItem::tick(double dt) {
    // Until the first showItem() there is nothing to animate.
    if (!_item) return;
    // Taken before the card and the timeline run their callbacks, collectItemSignal among them,
    // and kept to the end of the tick.
    const Hold hold(*this);
    // Ticked ahead of the timeline, so a turn that the card's end sets off is already planned when
    // the timeline moves on below.
    if (_card) _card->tick(CARD_SPEED * dt);
    if (_isTurned) {
        constexpr double DEGREES_A_SECOND = 5;
        // Scaled by dt, so the speed does not depend on the frame rate: a full circle takes 72
        // seconds.
        _starburst->rotation(_starburst->rotation() + DEGREES_A_SECOND * dt);
        _sparks->emit();
    }
    // Ticked even while none are emitted, so that sparks already in flight can run their course.
    _sparks->tick(dt);
    _timeline.tick(dt);
}

}  // namespace client::ui::components
