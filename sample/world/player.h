#pragma once
#include <string>

#include "engine/base/object.h"

namespace sample {

// Makes the installation look as if it had been used before: it has the databases, the account, and the server on which
// that played last.
void rememberPlayer(const std::string& world, const std::string& serverName, const std::string& gameServer,
                    int serverNo);

// Logs in a player of the sample world without any screen. The response to the login fills the team state; keep the
// result until then.
Ref<Object> logIn(const std::string& world, const std::string& gameServer, int serverNo = 1);

}  // namespace sample
