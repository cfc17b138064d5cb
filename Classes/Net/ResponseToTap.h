#pragma once

// The answer has come to a question that a tap has sent, and what follows from it is being done.
inline bool isInResponseToTap = false;
