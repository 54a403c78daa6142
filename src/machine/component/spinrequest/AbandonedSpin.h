#pragma once
#include "machine/Forward.h"
#include "main/data/LevelData.h"

namespace machine::component::spinrequest {

// A spin whose player has left before its reply. It waits in the context, beyond the end of machine and screen, and
// books all that the reply brings. A restart drops it: the log-in brings the same.
class AbandonedSpin : public Object {
public:
    AbandonedSpin(std::shared_ptr<GameRequest> request, std::shared_ptr<PlayableMachineThemeData> themeData,
                  std::shared_ptr<ActiveNumber> coins)
        : _request(std::move(request)), _themeData(std::move(themeData)), _coins(std::move(coins)) {}

    Signal<> signalSettled;

protected:
    void setUp() override;

private:
    void repliedH();
    void book(const Value& reply);
    void keepLevelUps(const std::vector<LevelData>& levels);

    const std::shared_ptr<GameRequest> _request;
    const std::shared_ptr<PlayableMachineThemeData> _themeData;
    const std::shared_ptr<ActiveNumber> _coins;
};

}  // namespace machine::component::spinrequest
