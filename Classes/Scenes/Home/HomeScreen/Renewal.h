#pragma once

class Node;

// Whether what is shown may enter again now, so that it asks anew: nothing runs, nobody types, no question is open, no
// lesson points at a place, and no answer is awaited.
bool mayEnterAgain(const Node& scene);

// What other pops offered yesterday, with "ok" and "cancel", may be free today: they close, unless somebody writes
// there.
void closeOffers(const Node& scene);
