/*
 * Keeps event names in one place, so that features which report the same thing spell it alike; a
 * changed text would reach the providers as a different event.
 */
#pragma once

namespace client::analytics {

// Names of events that several features send.
struct AnalyticsEvents {
    static constexpr const char* INTERSTITIAL_AD_SKIPPED = "interstitial_ad_skipped";
    static constexpr const char* INTERSTITIAL_AD_CALLED = "interstitial_ad_called";
    static constexpr const char* INTERSTITIAL_AD_FILLED = "interstitial_ad_filled";
    static constexpr const char* TAP_ME_VIDEO_ACCEPTED = "tap_me_video_accepted";
    static constexpr const char* TAP_ME_VIDEO_REFUSED = "tap_me_video_refused";
};

}  // namespace client::analytics
