#pragma once
#include "main/app/AppMain.h"
#include "main/vip/VIPModel.h"

namespace client::vip {

// The tiers are read ahead of the other features' keys, which may rely on them.
class VIPStartupCommand : public Command {
public:
    VIPStartupCommand(AppMain& app, VIPModel& model) : _app(app), _model(model) {}

    void execute() override {
        _app.processBootvarsSignal.add(&_model, &VIPModel::updateFromServer);
        _model.init();
    }

private:
    AppMain& _app;
    VIPModel& _model;
};

}  // namespace client::vip
