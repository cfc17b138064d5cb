#pragma once
#include <vector>

#include "engine/base/object.h"

class Node;
class Pop;

// Returns whether the scene can be reloaded (leave the stage and enter it again) without disturbing the player: there
// is no touch, typing, animation, running game, lesson, awaited response, unsaved change, or pop that asks the player
// something. Selections in "oldChoices" do not count.
bool mayEnterAgain(const Node& scene, const std::vector<Weak<Object>>& oldChoices = {});

// Returns whether the scene shows something that only the player can end: a lesson, a game, unsaved changes.
bool isBegun(const Node& scene, const std::vector<Weak<Object>>& oldChoices);

// Returns the nodes with a selection that a reload would undo.
std::vector<Weak<Object>> choicesIn(const Node& scene);

Pop* popInFront(const Node& scene);

// Closes all pops except those with unfinished work, and questions that cannot become outdated (CsCommonPop::isOffer).
// A mere selection does not keep a pop open.
void closePops(const Node& scene);

// Closes pops that ask for a confirmation or a quantity, since their price may have changed. A pop stays open if the
// player has typed text or has unfinished work there.
void closeOffers(const Node& scene);

// Does what closeOffers() does, and also closes pops that a tap has opened: while the club's data was being loaded
// again, they may have offered what the club already has. Prizes and notices stay open. During a lesson, or while the
// player is working in the front pop, only offers are closed.
void closeStalePops(const Node& scene);
