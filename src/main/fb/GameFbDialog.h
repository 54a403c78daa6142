#pragma once
#include "Vocabulary.h"
#include "zel/fb/FbNxDialog.h"

namespace client::fb {

// A dialog of the social network that the statistics hear of, by the type of what is sent.
class GameFbDialog : public zel::fb::FbNxDialog {
public:
    GameFbDialog(std::string action, Value parameters, std::string type)
        : FbNxDialog(std::move(action), std::move(parameters)), _type(std::move(type)) {}

    Value getRecordObject() const { return Value::object({{"type", _type}}); }

private:
    const std::string _type;
};

}  // namespace client::fb
