#pragma once
#include "Scenes/Common/Pops/PopCallback.h"

// After no answer came to what a game has earned. The server may have counted it all the same, so that "again" first
// asks what the club has there.
void offerToSendAgain(const PopCallback& again, const PopCallback& giveUp);
