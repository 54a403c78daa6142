#pragma once
#include "bonus/pick/PickGameScreen.h"

namespace bonus::ashtaria::ui::screens::game {

// A merchant on each page, and one pick there.
class GameScreen : public pick::PickGameScreen {
public:
    GameScreen();

    void loadResources(BonusResources& resources) override;
    void setResultObject(const Value& resultObject) override;
    void init() override;
    bool didWin() const override { return _didWin; }
    int getPage() const { return _page; }  // the last that was reached

protected:
    pick::PickScript::Entries readScript(const Value& resultObject) const override;
    void openItem(std::size_t item, const Entry& entry) override;
    void finish() override;

private:
    void addPage();
    void addSacks();
    void turnPage();

    Value _result;
    int _page = 0;
    std::int64_t _payout = 0;  // of the pick on this page
    bool _didWin = false;
    const std::shared_ptr<Container2d> _area = create<Container2d>();
    std::vector<std::shared_ptr<Container2d>> _pages;
    std::vector<std::shared_ptr<Quad2d>> _passed;
};

}  // namespace bonus::ashtaria::ui::screens::game
