#pragma once
#include <vector>

#include "engine/base/object.h"

class Node;
class Pop;

// Whether what is shown may enter again now, so that it asks anew: nothing runs, nobody types, no question is open, no
// lesson points at a place, no answer is awaited, and nothing is chosen but what may have been carried out.
bool mayEnterAgain(const Node& scene, const std::vector<Weak<Object>>& oldChoices = {});

// Whether something is there that only the player ends: a lesson, a game, changes that are not saved.
bool isBegun(const Node& scene, const std::vector<Weak<Object>>& oldChoices);

// Who holds choices there that a new entry would undo.
std::vector<Weak<Object>> choicesIn(const Node& scene);

Pop* popInFront(const Node& scene);

// All but those that hold something unfinished.
void closePops(const Node& scene);

// What other pops offer, with "ok" and "cancel", may have another price by now: they close, unless somebody writes
// there, or has begun something.
void closeOffers(const Node& scene);

// Besides these, whatever a tap has opened while the club was not loaded: it may sell once more what the club has
// already. Prizes and news, which come by an answer, stay, and so does what a lesson points at.
void closeStalePops(const Node& scene);
