/*
 * Lets the player spin a revolver on a table, which comes to rest pointing at the number of
 * bullets. That number, _bulletCount, is set before the spin; the tap only picks the matching
 * start speed. Then tick() slows the gun until stopped() keeps the winning label, and finish()
 * shrinks the table and reports completion.
 */
#include "bonus/zazavizuriro/ui/screens/start/StartScreen.h"

#include "main/Core.h"

namespace bonus::zazavizuriro::ui::screens::start {

namespace {

struct Load {
    int bullets;
    const char* label;
    Point place;    // on the table, where the barrel points after a spin
    int spinSpeed;  // at its start
};

// The start speed and SPIN_DRAG together fix where the gun stops, so neither can change alone.
// From 210 the steps run 20.8, 20.6 and so on down to -0.2, 1091.8 in all: three full turns of 360
// and 11.8 more.
constexpr Load LOADS[] = {
    {12, "12 BULLETS", {-215, -30}, 210},
    {9, "9 BULLETS", {70, 128}, 198},
    {6, "6 BULLETS", {150, -105}, 252},
};
constexpr int SPIN_DRAG = 2;
constexpr double LABEL_SIZE = 84;  // once it has won; until then it stands at half of that

}  // namespace

void StartScreen::loadResources(BonusResources& resources) {
    BaseStartScreen::loadResources(resources);
    _sounds.load(resources, {{"StartScreen"}, {"SpinStart"}, {"SpinStop"}});
}

void StartScreen::init() {
    Container2d& root = *_box->getContainer();
    _gamblers = addGamblers(root, *_resources, pick::Figure::IDLE, {318, 150}, 1.05);
    _table = addLayer(root, {0, 28});
    addPicture(*_table, *_resources, "StartChooseBulletsBg");
    _gun = {addPicture(*_table, *_resources, "StartSceneSpinGunShadow", {4, 9}),
            addPicture(*_table, *_resources, "StartSceneSpinGun")};
    for (const Load& load : LOADS) {
        std::string words = Core::localString->load(load.label);
        // Puts the number and the word on separate lines.
        std::ranges::replace(words, ' ', '\n');
        _labels.push_back(addLabel(*_table, _textureGroup, words, Lettering::style(LABEL_SIZE), load.place, 290));
        _labels.back()->setScale(0.5, 0.5);
    }
    _table->setScale(0, 0);
    _motions.scale(_table, 1, 0.5, TweenFcn::outBack);
    _hint = addLabel(root, _textureGroup, Core::localString->load("TAP TO SPIN"),
                     Lettering::style(56, Lettering::BRASS), {0, -192}, 640);
    setUI(_box);
    _sounds["StartScreen"].play();
}

void StartScreen::displayTouchH(const SwipeEvent& event) {
    // _hint doubles as the sign that no spin has begun: the first click takes it away, and later
    // ones do nothing.
    if (event.getType() != SwipeEvent::CLICK || !_hint) return;
    std::exchange(_hint, nullptr)->removeSelf();
    const Load* const load = std::ranges::find(LOADS, _bulletCount, &Load::bullets);
    // A count that isn't listed spins with the speed of the first load.
    _spinSpeed = (load == std::end(LOADS) ? LOADS[0] : *load).spinSpeed;
    _sounds["SpinStart"].play();
}

void StartScreen::tick(double dt) {
    for (const auto& gambler : _gamblers) gambler->tick(dt);
    _motions.tick(dt);
    // Tests whether there is a speed, not whether it is zero: the gun still counts as spinning at
    // 0 and stops one tick later.
    if (_spinSpeed) spin();
    BaseStartScreen::tick(dt);
}

void StartScreen::spin() {
    *_spinSpeed -= SPIN_DRAG;
    // The shadow and the gun turn by the same step and stay together. Dividing by 10.0 keeps the
    // fraction.
    for (const auto& part : _gun) part->setRotation(part->rotation() + *_spinSpeed / 10.0);
    if (*_spinSpeed < 0) stopped();
}

void StartScreen::stopped() {
    _spinSpeed.reset();
    _sounds["SpinStop"].play();
    for (std::size_t index = 0; index < _labels.size(); ++index) {
        // _labels was filled in the order of LOADS, so one index serves both.
        if (LOADS[index].bullets != _bulletCount) {
            _labels[index]->removeSelf();
            continue;
        }
        // It stands on its place for a moment, so that the barrel is seen to point at it.
        _tickTimeout.add(0.4, this, [this, label = _labels[index]] {
            _motions.scale(label, 1.2, 0.5, TweenFcn::outBack);
            // The empty point is the middle of the table, whose child the label is.
            _motions.move(label, {}, 0.5);
        });
    }
    // The label has arrived after 0.4 + 0.5 = 0.9 seconds and can be read for 1.1 more.
    _tickTimeout.add(2, this, &StartScreen::finish);
}

void StartScreen::finish() {
    constexpr double SHRINK_TIME = 0.3;
    _motions.scale(_table, 0, SHRINK_TIME);
    // Completion waits until the table has shrunk away.
    _tickTimeout.add(SHRINK_TIME, this, [this] { signalComplete.dispatch(); });
}

}  // namespace bonus::zazavizuriro::ui::screens::start
