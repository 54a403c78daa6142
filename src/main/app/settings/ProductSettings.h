#pragma once
#include "Vocabulary.h"

namespace client::app::settings {

// Where this product finds its servers, and what others know it by. The program's command line sets what differs.
struct ProductSettings {
    static inline std::string serverPath = "http://127.0.0.1:8080/slots/";
    static inline std::string contentPath = "http://127.0.0.1:8080/content/";
    // The push service. The game server plays its part, as that of the store.
    static std::string pushPath() { return serverPath + "push"; }
    static inline std::string stagingHost = "staging.velvetqueens.example";
    static inline std::string developmentHost = "dev.velvetqueens.example";
    // Servers whose players' settings were kept before there were several servers.
    static inline std::vector<std::string> legacyHosts;
    static inline std::string supportAddress = "support@velvetqueens.example";
    // Where those who pay the coins of an offer wall take questions.
    static inline std::string trialPaySupportPath = "https://trialpay.example";
    static inline std::string nativeXSupportAddress = "support@nativex.example";
    static inline std::string socialAppId = "velvetqueens";   // with the social network
    static inline std::string iosAppId = "velvetqueens-ios";  // in the store of that platform
};

}  // namespace client::app::settings
