#pragma once
#include "machine/IMachineComponent.h"
#include "main/leaderboard/models/LeaderBoardModel.h"

namespace machine::component::spinrequest {

// Asks the server for the result of each spin.
class SpinRequestComponent : public IMachineComponent {
public:
    SpinRequestComponent(MachineBase& machine, GameRequestManager& requests, const LeaderBoardModel& tournament)
        : _machine(machine), _requests(requests), _tournament(tournament) {}

    void sendSpinRequest();
    // The screen may hold a request back as it is announced. It then goes out as it was built.
    void setDelaySpinRequest(bool delay) { _isDelayed = delay; }
    void resumeSpinRequest();
    bool isHeld() const { return !_held.isMissing(); }

    Signal<> signalReplied;
    const std::shared_ptr<GameRequest>& spinRequest() const { return _spinRequest; }  // of the last spin that was sent
    const Value& receivedObject() const { return _receivedObject; }                   // the last reply

private:
    Value buildRequest() const;
    void announceAndSend();
    void completeH();

    MachineBase& _machine;
    GameRequestManager& _requests;
    const LeaderBoardModel& _tournament;
    Value _held;
    bool _isDelayed = false;
    std::shared_ptr<GameRequest> _spinRequest;
    Value _receivedObject;
};

}  // namespace machine::component::spinrequest
