#pragma once
#include "Vocabulary.h"
#include "zel/Host.h"

namespace client::app {

// How the framework, and the handler of uncaught errors, report to the game's makers.
class Reports : public zel::IReports {
public:
    Reports() { zel::Host::fill(this); }
    ~Reports() override { zel::Host::fill(static_cast<IReports*>(nullptr)); }

    std::string supportAddress() const override;
    void uploadLogs(const LogUpload& upload) override;
    void uploadLogsAtNextStart(const std::string& description) override;
    void analyticsError(const std::string& message) override;
};

}  // namespace client::app
