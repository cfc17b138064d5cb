#pragma once
#include <string>
#include <vector>

#include "engine/scene/node.h"

// The screen as a player sees it. Functions that take a "what" find things by their name or, if there is none of that
// name, by the text that they show.
namespace seen {

std::vector<Node*> all();     // all visible nodes that are at least partly inside the window, in drawing order
Rect area(const Node& node);  // the visible part of its area, in points of the window
const std::string& className(const Node& node);
// Returns the name of the node's class. For a class inside a source file that only varies a screen, returns the name of
// that screen.
const std::string& screenName(const Node& node);
std::string describe(const Node& node);    // "ControlButton 'use' (使用)"
std::string list();                        // names and texts of all nodes, for messages about faults
std::string why(const std::string& what);  // why nothing of this name or text can be seen

// ---- finding things
std::vector<Node*> find(const std::string& what);  // the topmost one first
// Returns number "which" of the things, from 1. If there is none, returns null and sets the fault.
Node* need(const std::string& what, int which, std::string& fault);
std::vector<std::string> texts();    // all of them, in drawing order
std::string text(const Node& node);  // the node's own text, or those of its children

// ---- touches
// Returns the shade that covers this point of the node and keeps touches away from it, or null.
const Node* shadeOver(const Node& node, Vec place);
std::vector<Node*> tappable();  // everything that reacts to touches
// Returns the node that gets a touch on this one: itself, an ancestor or null.
Node* receiver(Node& node);
int priority(const Node& receiver);
bool passesOn(const Node& receiver);  // whether it is a WidgetLayer, which only passes touches on
// Returns the nodes that have the current touch; widgets instead of their WidgetLayer.
std::vector<Node*> holders();

}  // namespace seen
