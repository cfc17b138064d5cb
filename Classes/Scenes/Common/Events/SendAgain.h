#pragma once
#include "Scenes/Common/Pops/PopCallback.h"

// Call when no response has come to a request with the result of a game. Asks the player whether to send it again. The
// server may have counted the first one, so "again" has to check that before it sends.
void offerToSendAgain(const PopCallback& again, const PopCallback& giveUp);
