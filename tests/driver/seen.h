#pragma once
#include <string>
#include <vector>

#include "engine/scene/node.h"

// The screen as a player sees it.
namespace seen {

std::vector<Node*> all();                  // every shown node with a part inside the window, in the order of drawing
Rect area(const Node& node);               // the part of it that can be seen, in window points
std::string describe(const Node& node);    // "ControlButton 'use' (使用)"
std::string list();                        // names and texts, for failures
std::string why(const std::string& what);  // why a thing of this name or text cannot be seen

// Who answers a finger on the node: itself, what it lies in, or none.
Node* receiver(Node& node);
int priority(const Node& receiver);
bool passesOn(const Node& receiver);  // a host of widgets or menu items, without an answer of its own
// Who holds the touch that is down: widgets and menu items rather than the layers that pass touches on to them.
std::vector<Node*> holders();

}  // namespace seen
