#pragma once

// Another number with each of the server's days, when the game was away for long, and when what is held of the club may
// be wrong, as after an order's lost answer. What a screen keeps, it keeps as long as this stays the same: it notes the
// number in the answer.
long long serverState();
void distrustServerState();
