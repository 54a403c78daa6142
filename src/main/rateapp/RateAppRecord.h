#pragma once
#include "main/app/settings/AppSettings.h"
#include "main/rateapp/RateAppModel.h"
#include "zel/data/IPersistanceManager.h"

namespace client::rateapp {

using app::settings::AppSettings;

// Reads how the player stands to the version that he played last.
class RateAppProcessCookieCommand : public Command {
public:
    RateAppProcessCookieCommand(RateAppModel& model, const AppSettings& settings, zel::data::IPersistanceManager& store)
        : _model(model), _settings(settings), _store(store) {}

    void execute() override;

private:
    RateAppModel& _model;
    const AppSettings& _settings;
    zel::data::IPersistanceManager& _store;
};

class RateAppSaveCookieCommand : public Command {
public:
    RateAppSaveCookieCommand(const RateAppModel& model, zel::data::IPersistanceManager& store)
        : _model(model), _store(store) {}

    void execute() override;

private:
    const RateAppModel& _model;
    zel::data::IPersistanceManager& _store;
};

// Counts a spin for this version. The first that finds a new version starts its record.
class RateAppUpdateSpinsCommand : public Command {
public:
    RateAppUpdateSpinsCommand(RateAppModel& model, const AppSettings& settings, EventDispatcher& eventBus)
        : _model(model), _settings(settings), _eventBus(eventBus) {}

    void execute() override;

private:
    RateAppModel& _model;
    const AppSettings& _settings;
    EventDispatcher& _eventBus;
};

}  // namespace client::rateapp
