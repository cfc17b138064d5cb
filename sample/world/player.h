#pragma once
#include <string>

#include "engine/base/object.h"

namespace sample {

// As after an earlier evening: the databases are there, and the account with the server on which it played.
void rememberPlayer(const std::string& world, const std::string& serverName, const std::string& gameServer,
                    int serverNo);

// Puts a player of the sample world in front of the home screen: databases, account and the request for the team. The
// answer fills the team state; keep the result until it is there.
Ref<Object> logIn(const std::string& world, const std::string& gameServer, int serverNo = 1);

}  // namespace sample
