#pragma once
#include <vector>

#include "engine/base/call.h"
#include "engine/scene/geometry.h"

class Node;

// One finger, from its press to its lift. Places are in window points.
struct Touch {
  Vec start, previous, now;
  Vec moved() const { return now - previous; }
  Vec travelled() const { return now - start; }
};

// Nodes that take touches (Node::takeTouches) are asked in the order of their priority, smallest first; at equal
// priority the one that came last is asked first. Who claims a touch gets all that follows of it.
namespace touches {

// Asked for each node that wants a touch, and with none when nobody keeps it: whether it can be used.
inline Call<Node*, bool&> gate;

void press(Vec place);  // what the host and the tests call; one finger at a time
void move(Vec place);
void lift(Vec place);
void cancel();
bool isDown();
Vec place();
const std::vector<Node*>& claimers();  // of the present touch

// Used by Node. The older of two handlers has the smaller age.
unsigned newAge();
void add(Node& node, int priority, unsigned age, bool swallows);
void remove(Node& node);

}  // namespace touches
