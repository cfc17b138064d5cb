#pragma once

// Returns a number that changes when data on the screens may be out of date: on each of the server's days, after a long
// time in the background, and when the club's data may be wrong, for example after the response to an order was lost. A
// screen notes the number with its data (ServerStamp.h).
long long serverState();
void distrustServerState();
