#pragma once

// Offers the phone's back key to the visible nodes, from front to back, until one handles it. Returns whether one did.
bool pressBackKey();
