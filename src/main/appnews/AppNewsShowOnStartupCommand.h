#pragma once
#include "main/appnews/AppNewsDialogs.h"
#include "main/appnews/AppNewsModel.h"

namespace client::appnews {

// Shows the news by themselves, where the server wishes it.
class AppNewsShowOnStartupCommand : public Command {
public:
    explicit AppNewsShowOnStartupCommand(const AppNewsModel& model) : _model(model) {}

    void execute() override {
        if (_model.enabled && _model.showOnStartup) Dialog::openAppNewsDialog();
    }

private:
    const AppNewsModel& _model;
};

}  // namespace client::appnews
