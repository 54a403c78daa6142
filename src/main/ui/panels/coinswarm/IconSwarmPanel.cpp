/*
 * Launches swarms of icons and moves them at each tick until they land. A launch adds an item's
 * display to the layer and its flight to the list, and counts it in its group; landing undoes all
 * three, lets the item book what it carries, and tells the group when its count reaches zero.
 * Callers of coin and gem swarms get the group back and can attach listeners after the call,
 * because its signals come from a later tick, landStars or clear.
 */
#include "main/ui/panels/coinswarm/IconSwarmPanel.h"

#include "base/Random.h"
#include "main/Core.h"
#include "main/managers/sound/SFXEngine.h"
#include "main/textures/DrawnAsset.h"
#include "main/ui/panels/coinswarm/Balances.h"
#include "main/ui/panels/coinswarm/IconSwarmCoin.h"
#include "main/ui/panels/coinswarm/IconSwarmFloatNumber.h"
#include "main/ui/panels/coinswarm/IconSwarmGem.h"
#include "main/ui/panels/coinswarm/IconSwarmStar.h"
#include "vq/sfx/Sounds.h"

namespace client::ui::panels::coinswarm {

namespace {

constexpr int ICONS = 10;
constexpr double ICON_INTERVAL = 0.05;  // seconds
constexpr double ICON_JITTER = 0.2;
constexpr int STARS = 3;
constexpr int MULTI_XP_STARS = 6;
constexpr double STAR_INTERVAL = 0.2;

}  // namespace

IconSwarmPanel::IconSwarmPanel(TextureGroup& generalTextureGroup, TextureGroup& guiTextureGroup)
    : BasePanel(create<UIBox>()),
      _generalTextureGroup(generalTextureGroup),
      _coinTexture(textures::DrawnAsset::texture("IconSwarmCoinA", generalTextureGroup)),
      _gemTexture(guiTextureGroup.getTextureId("shop.Gem")),
      _starTexture(textures::DrawnAsset::texture("IconSwarmStarA", generalTextureGroup)),
      _multiStarTexture(textures::DrawnAsset::texture("IconMultiSwarmStarA", generalTextureGroup)) {}

IconSwarmPanel::Group IconSwarmPanel::coinSwarm(Point start, std::int64_t amount, std::int64_t showAmountNum) {
    Log::debug(this, "coinSwarm", amount, showAmountNum);
    // A dialog that shows its own balance redirects the coins; the star swarms below ignore this
    // point.
    const Point target = coinSwarmPoint.value_or(Balances::coinTarget());
    return swarm<IconSwarmCoin>(_coinTexture, start, target, amount, showAmountNum);
}

IconSwarmPanel::Group IconSwarmPanel::coinSwarm(std::int64_t amount) {
    return coinSwarm(Point{Core::screenWidth / 2, Core::screenHeight / 2}, amount);
}

IconSwarmPanel::Group IconSwarmPanel::gemSwarm(Point start, std::int64_t amount, std::int64_t showAmountNum) {
    Log::debug(this, "gemSwarm", amount, showAmountNum);
    const Point target = gemSwarmPoint.value_or(Balances::bottomCentre());
    return swarm<IconSwarmGem>(_gemTexture, start, target, amount, showAmountNum);
}

template <class Icon>
IconSwarmPanel::Group IconSwarmPanel::swarm(const std::shared_ptr<CoreTexture>& texture, Point start, Point target,
                                            std::int64_t amount, std::int64_t showAmountNum) {
    Core::sfxEngine->playQuickSfx(vq::sfx::GotCoinS);
    const auto group = std::make_shared<IconSwarmGroup>();
    for (int i = 0; i < ICONS; ++i) {
        // Starts are 50 ms apart plus up to 200 ms at random, so icons can overtake: icon 3 leaves
        // between 0.15 and 0.35 s.
        const double delay = i * ICON_INTERVAL + base::random() * ICON_JITTER;
        // The whole amount rides on the first icon, so nothing is lost to division and the balance
        // is booked once.
        launch(std::make_shared<Icon>(texture, start, target, delay, i == 0 ? amount : 0), group);
    }
    if (showAmountNum != 0) {
        // The text counts as an item of the group, so signalComplete waits for its two seconds,
        // although the last icon lands after about 1.05 s at the latest.
        launch(std::make_shared<IconSwarmFloatNumber>(_generalTextureGroup, start, base::number::toText(showAmountNum)),
               group);
    }
    return group;
}

void IconSwarmPanel::starSwarm(Point start, std::int64_t amount, bool isMultiXpActive) {
    const Point target = Balances::coinTarget();
    const auto& texture = isMultiXpActive ? _multiStarTexture : _starTexture;
    const auto group = std::make_shared<IconSwarmGroup>();
    // The one that leads is made last, so that it is drawn above those that follow.
    for (int k = (isMultiXpActive ? MULTI_XP_STARS : STARS) - 1; k >= 0; --k) {
        launch(std::make_shared<IconSwarmStar>(texture, start, target, k * STAR_INTERVAL, k == 0 ? amount : 0), group);
    }
}

void IconSwarmPanel::floatMessage(Point start, const std::string& message) {
    launch(std::make_shared<IconSwarmFloatNumber>(_generalTextureGroup, start, message),
           std::make_shared<IconSwarmGroup>());
}

void IconSwarmPanel::launch(std::shared_ptr<IconSwarmItem> item, const Group& group) {
    // Poses the item before it is drawn for the first time; otherwise it could show for a moment
    // wherever its display was made.
    item->tick(0);
    getUI()->getContainer()->addChild(item->getDisplay());
    ++group->_itemsInFlight;
    _flights.push_back({std::move(item), group});
}

void IconSwarmPanel::land(const Flight& flight) {
    flight.item->getDisplay()->removeSelf();
    flight.item->destroy();
    if (--flight.group->_itemsInFlight == 0) flight.group->signalComplete.dispatch();
}

// Listeners may start swarms, clear them or restart the game: a flight leaves the list before anybody hears of it.
void IconSwarmPanel::tick(double dt) {
    const Hold hold(*this);
    for (std::size_t i = 0; i < _flights.size();) {
        // A copy, since the erase below and launches by listeners would invalidate a reference
        // into the vector.
        const Flight flight = _flights[i];
        // The flag is set once a star is slow, judged by the pose of the previous tick; later
        // stars of the swarm find it set.
        const bool isClose = flight.item->isSlowState() && !std::exchange(flight.group->_firstClose, true);
        const bool hasLanded = flight.item->tick(dt);
        if (hasLanded) {
            _flights.erase(_flights.begin() + static_cast<std::ptrdiff_t>(i));
        } else {
            ++i;
        }
        if (isClose) {
            flight.group->signalCloseToBar.dispatch();
            signalCloseToBar.dispatch();
        }
        if (!hasLanded) continue;
        land(flight);
        if (std::exchange(flight.group->_firstHit, true)) continue;
        Log::debug(this, "_firstHit (first coin complete)");
        flight.group->signalFirstHit.dispatch();
    }
}

void IconSwarmPanel::landStars() {
    const auto isStar = [](const Flight& flight) { return dynamic_cast<const IconSwarmStar*>(flight.item.get()); };
    // Stars move to the back and leave the list before they land; the others keep their order.
    // Their groups can hear signalComplete from here, but not signalFirstHit.
    const auto stars = std::stable_partition(_flights.begin(), _flights.end(), std::not_fn(isStar));
    const std::vector<Flight> landing(stars, _flights.end());
    _flights.erase(stars, _flights.end());
    for (const Flight& flight : landing) land(flight);
}

void IconSwarmPanel::clear() {
    // The list is emptied first, so what a listener launches meanwhile stays in the air.
    for (const Flight& flight : std::exchange(_flights, {})) land(flight);
}

}  // namespace client::ui::panels::coinswarm
