#pragma once
#include <vector>

#include "engine/base/call.h"
#include "engine/scene/geometry.h"

class Node;

// One finger, from press to lift. Positions are in points of the window.
struct Touch {
  Vec start, previous, now;
  Vec moved() const { return now - previous; }
  Vec travelled() const { return now - start; }
};

// Offers each touch to the nodes that take touches (Node::takeTouches), in the order of their priority, smallest first;
// at equal priority the newest handler comes first. A node that claims the touch gets the rest of it.
namespace touches {

// Decides whether a touch is allowed: sets the bool to false to refuse it. Called with each node that claims the touch,
// or with the touched widget if that node is a layer of widgets. Called with null if no node swallows the touch.
inline Call<Node*, bool&> gate;

void press(Vec place);  // called by the host and by tests; there is only one finger at a time
void move(Vec place);
void lift(Vec place);
void cancel();
bool isDown();
Vec place();
const std::vector<Node*>& claimers();  // nodes that have the current touch

// ---- called by Node. A newer handler has a larger age.
unsigned newAge();
void add(Node& node, int priority, unsigned age, bool swallows);
void remove(Node& node);

}  // namespace touches
