#pragma once
#include <string>
#include <string_view>

#include "Log.h"

namespace rigwork {

// What stands under such a name never stands in a log: signatures, tokens, passwords and secret keys.
bool isSecretName(std::string_view name);

// Blanks them wherever they are: in values at any depth, behind their name among a log entry's parameters, and in texts
// that hold JSON or an address.
void hideSecrets(Log::Entry& entry);
std::string withoutSecrets(std::string text);
base::Value withoutSecrets(const base::Value& value);

}  // namespace rigwork
