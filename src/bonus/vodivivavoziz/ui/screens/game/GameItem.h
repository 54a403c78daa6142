#pragma once
#include "bonus/pick/PickItem.h"

namespace bonus::vodivivavoziz::ui::screens::game {

// One skeleton. It can be shot only while it is fully up. Its 0, 0 is left above it.
class GameItem : public pick::PickItem {
public:
    using PickItem::PickItem;

    void show();
    void hide();
    void laugh() { playMovie("GameSkeletonLaugh"); }
    void runClickResult(const Entry& entry) override;
    void revealResult(const Entry& entry) override;
    void disable() override;
    void tick(double dt) override;

    bool isActive() const { return _isActive; }  // neither shot nor revealed
    bool isShown() const { return _isShown; }
    bool wasHit() const { return _wasHit; }
    bool canShow() const;
    bool canHide() const;
    // What it has to say, which nothing in the scene may hide.
    const std::shared_ptr<Container2d>& getOverlay() const { return _overlay; }

protected:
    void setUp() override;

private:
    void playMovie(const char* frames, void (GameItem::*done)() = nullptr, bool loop = false);
    void shownH();
    void stand() { playMovie("GameSkeletonIdle", nullptr, true); }
    void vanish();
    void dodgedH() { playMovie("GameSkeletonLaugh", &GameItem::stand); }
    void write(const std::string& words, const TextStyle& style);

    const std::shared_ptr<Container2d> _overlay = create<Container2d>();
    std::shared_ptr<AtlasMovie2d> _movie;
    double _sinceMoved = 10;  // seconds
    bool _isActive = true;
    bool _isShown = false;
    bool _isMoving = false;
    bool _wasHit = false;
};

}  // namespace bonus::vodivivavoziz::ui::screens::game
