#pragma once

namespace client::analytics {

// What the start-up configuration says about analytics.
struct AnalyticsModel {
    static constexpr int OFF = -1;

    int ampSpinEventThreshold = OFF;  // every so many spins are reported
};

}  // namespace client::analytics
