#pragma once

// True while a callback handles the response to a question that a tap has sent. A pop that opens meanwhile counts as
// opened by that tap.
inline bool isInResponseToTap = false;
