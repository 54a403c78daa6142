/*
 * Gives access to the parts of a machine's configuration by looking up a child of the root element
 * under a fixed name. The lookup runs on each call and returns a section by value. A name that is
 * absent gives a missing section, whose readers fall back to the caller's values. Where an element
 * occurs twice under the root, the last one is used.
 */
#pragma once
#include "machine/settings/XmlSection.h"

namespace machine::settings {

// The configuration of a machine, by its sections. Each may be missing.
class XmlMachineSettings {
public:
    // With the default root every accessor returns a missing section, so a machine without
    // configuration needs no special case.
    explicit XmlMachineSettings(XmlSection root = {}) : _root(std::move(root)) {}

    // Element names are matched exactly, including case.
    XmlSection reels() const { return _root["Reels"]; }
    XmlSection rapid() const { return _root["Rapid"]; }
    XmlSection freeSpin() const { return _root["FreeSpin"]; }
    XmlSection symbolSfx() const { return _root["SymbolSfx"]; }
    XmlSection winSfx() const { return _root["WinSfx"]; }
    XmlSection prize() const { return _root["Prize"]; }
    XmlSection tapMe() const { return _root["TapMe"]; }
    XmlSection respin() const { return _root["Respin"]; }
    XmlSection playSymbolsOnReelStopComponentSettings() const {
        return _root["PlaySymbolsOnReelStopComponentSettings"];
    }
    XmlSection mystery() const { return _root["Mystery"]; }
    XmlSection highLimit() const { return _root["HighLimit"]; }
    XmlSection sound() const { return _root["Sound"]; }
    XmlSection lineCycleComponent() const { return _root["LineCycleComponent"]; }
    XmlSection announcement() const { return _root["Announcement"]; }
    XmlSection niceReelStops() const { return _root["NiceReelStops"]; }
    XmlSection reelsInputCatcherComponent() const { return _root["ReelsInputCatcherComponent"]; }
    XmlSection symbols() const { return _root["Symbols"]; }
    XmlSection anticipationManager() const { return _root["AnticipationManager"]; }
    XmlSection templateVariables() const { return _root["TemplateVariables"]; }
    XmlSection generalSettings() const { return _root["GeneralSettings"]; }
    XmlSection foreground() const { return _root["Foreground"]; }
    XmlSection reelForeground() const { return _root["ReelForeground"]; }
    XmlSection fountain() const { return _root["Fountain"]; }
    XmlSection paytables() const { return _root["Paytables"]; }

private:
    // Shares ownership of the document, as do the sections handed out, which therefore stay usable
    // after this object is gone.
    XmlSection _root;
};

}  // namespace machine::settings
