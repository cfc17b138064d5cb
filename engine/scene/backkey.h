#pragma once

// The phone's back key goes to the front node that wants it; false: none did.
bool pressBackKey();
