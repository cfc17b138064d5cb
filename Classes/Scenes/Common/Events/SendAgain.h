#pragma once
#include "Scenes/Common/Pops/Answer.h"

// After no answer came to what a game has earned. The server may have counted it all the same, so that "again" first
// asks what the club has there.
void offerToSendAgain(const Answer& again, const Answer& giveUp);
