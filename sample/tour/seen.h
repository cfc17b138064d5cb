#pragma once
#include <string>
#include <vector>

#include "engine/scene/node.h"

// The screen as a player sees it.
namespace seen {

std::vector<Node*> all();     // every shown node with a part inside the window, in the order of drawing
Rect area(const Node& node);  // the part of it that can be seen, in window points
const std::string& className(const Node& node);
// The same, but a class that is local to a file and only varies a screen counts as that screen.
const std::string& screenName(const Node& node);
std::string describe(const Node& node);    // "ControlButton 'use' (使用)"
std::string list();                        // names and texts, for failures
std::string why(const std::string& what);  // why a thing of this name or text cannot be seen

// ---- things are called by their name, else by the text that they show
std::vector<Node*> find(const std::string& what);  // the one on top first
// One of them. Without it: none, and the fault says why.
Node* need(const std::string& what, int which, std::string& fault);
std::vector<std::string> texts();    // all, in the order of drawing
std::string text(const Node& node);  // its own, else what it holds

// ---- touches
// The shade that lies over this place of the node and means to keep its touches off; none: it can be tapped there.
const Node* shadeOver(const Node& node, Vec place);
std::vector<Node*> tappable();  // everything that answers a finger
// Who answers a finger on the node: itself, what it lies in, or none.
Node* receiver(Node& node);
int priority(const Node& receiver);
bool passesOn(const Node& receiver);  // a host of widgets, without an answer of its own
// Who holds the touch that is down: widgets rather than the layer that passes touches on to them.
std::vector<Node*> holders();

}  // namespace seen
