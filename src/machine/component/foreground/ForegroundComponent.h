#pragma once
#include "machine/IMachineComponent.h"

namespace machine::component::foreground {

// The layer of a curtain that closes over the machine. A theme derives from it, and gives meaning to the actions that
// it is asked for and to the callbacks that it performs.
class ForegroundComponent : public IMachineComponentTickable {
public:
    static constexpr const char* ACTION_START_CLOSE_CURTAIN = "ACTION_START_CLOSE_CURTAIN";
    static constexpr const char* ACTION_START_OPEN_CURTAIN = "ACTION_START_OPEN_CURTAIN";
    static constexpr const char* ACTION_FINISH_CLOSE_CURTAIN = "ACTION_FINISH_CLOSE_CURTAIN";
    static constexpr const char* ACTION_FINISH_OPEN_CURTAIN = "ACTION_FINISH_OPEN_CURTAIN";
    static constexpr const char* CALLBACK_FINISH_CLOSED = "CALLBACK_FINISH_CLOSED";

    explicit ForegroundComponent(MachineBase& machine) : _machine(machine) {}

    void initialise() override;
    virtual void performAction(const std::string& /*actionId*/) {}
    void tick(double /*dt*/) override {}

    // In place of an earlier one. It ends with its owner.
    template <class T, class F>
    void setCallback(const std::string& callbackId, T* owner, F callback) {
        Signal<>& call = _callbacks[callbackId];
        call.removeAll();
        call.add(owner, std::move(callback));
    }
    void performCallback(const std::string& callbackId);

protected:
    MachineBase& _machine;
    std::shared_ptr<Container2d> _fgContainer;  // only with the settings' freeSpinsForeground

private:
    std::map<std::string, Signal<>> _callbacks;
};

}  // namespace machine::component::foreground
