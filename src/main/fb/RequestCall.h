#pragma once
#include "Vocabulary.h"
#include "main/fb/RequestFbDialog.h"

namespace client::fb {

// One request on its way to friends: the social network asks the player, and the game server records whom it went to.
// It ends once, as complete or cancelled, after the call that has sent it has returned. The outgoing requests keep it.
class RequestCall : public Object {
public:
    RequestCall(std::string type, std::vector<std::string> targetUids, std::string subType)
        : _type(std::move(type)), _targetUids(std::move(targetUids)), _subType(std::move(subType)) {}

    const std::string& getType() const { return _type; }
    const std::vector<std::string>& getTargetUids() const { return _targetUids; }  // whom the player has chosen
    const std::vector<std::string>& getRecipUids() const { return _recipUids; }    // who has got it; maybe nobody

    void addRecordVars(const Value& variables);  // for the server, at signalPreRecord

    Signal<RequestCall&> signalPreRecord;
    Signal<RequestCall&> signalComplete;  // whom it went to can't be sent the same again yet
    Signal<RequestCall&> signalSuccess;   // after that, if somebody has got it
    Signal<> signalCancelled;

    // The outgoing requests' own.
    void start(const Value& content, bool showsWait);

private:
    void completeH(const RequestFbDialog& dialog);
    void record(const std::string& requestId);

    const std::string _type;
    const std::vector<std::string> _targetUids;
    const std::string _subType;
    std::string _url;
    std::string _message;
    bool _showsWait = false;
    std::vector<std::string> _recipUids;
    Value _recordVars = Value::object();
};

}  // namespace client::fb
