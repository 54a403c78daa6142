#pragma once
#include <string>

namespace devconfig {

// A developer's own overrides. What ships has none.
struct DevConfig {
    static inline std::string id;                     // who it is
    static inline std::string uid;                    // whom the made-up social network knows
    static inline std::string localGenericCDNForIDE;  // a content server of one's own
    static inline std::string cdnUrlMachines;         // another root of textures and machines
    static inline bool diableMachineVersion = false;  // leaves the version out of their paths
    static inline bool clearOnStartup = false;        // begins with an empty file cache
    static inline bool liveStyler = false;            // applies a style file to the open screen when it is saved
    static inline bool forceEmbdedFiles = false;      // installed files are always the newest
    static inline std::string texturePickerInfoPath;  // the folder that tells where the atlases' pictures come from

    // Of the staff's menu
    static inline std::string remoteDebuggerHost = "127.0.0.1";               // where tools/watch-log runs
    static inline std::string testDownload = "externalassets/sales/100.png";  // of the content server
};

}  // namespace devconfig
