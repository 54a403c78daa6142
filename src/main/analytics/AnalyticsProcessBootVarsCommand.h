/*
 * Copies the interval for spin reports from the start-up configuration into AnalyticsModel, where
 * AnalyticsManager::logSpin() reads it at each spin.
 */
#pragma once
#include "main/analytics/AnalyticsModel.h"
#include "main/common/bootvars/BootvarsEvent.h"
#include "main/data/Record.h"

namespace client::analytics {

// How often spins are reported.
class AnalyticsProcessBootVarsCommand : public Command {
public:
    AnalyticsProcessBootVarsCommand(const common::bootvars::BootvarsEvent& event, AnalyticsModel& model)
        : _event(event), _model(model) {}

    void execute() override {
        const Value& threshold = _event.vars["ampSpinEventThreshold"];
        if (threshold.isMissing()) Log::debug(this, "No ampSpinEventThreshold", "default", AnalyticsModel::OFF);
        // Written even if the setting is missing, so a later configuration without it turns the
        // reports off and does not keep the old interval.
        _model.ampSpinEventThreshold = data::toInt(threshold, AnalyticsModel::OFF);
    }

private:
    const common::bootvars::BootvarsEvent& _event;
    AnalyticsModel& _model;
};

}  // namespace client::analytics
