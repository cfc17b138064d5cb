#pragma once

// Another number with each of the server's days, and with each answer that was lost. What a screen keeps, it keeps as
// long as this stays the same.
long long serverState();
