/*
 * Leads one touch at a time through a sorted list of handlers. A press offers it down the list
 * until a handler swallows it, and the nodes that claim it become the claimers. Moves and the lift
 * go to them alone, after a gesture or a container above has had the chance to take the touch
 * over. Touch callbacks may change the shared state, so they are sent from copies that hold
 * references.
 */
#include "engine/scene/touch.h"

#include "engine/scene/gesture.h"
#include "engine/scene/stage.h"
#include "engine/scene/taps.h"

namespace touches {
namespace {

struct Handler {
  Node* node;
  int priority;
  unsigned age;
  bool swallows;
};

struct State {
  std::vector<Handler> handlers;  // in the order in which they are offered a touch
  std::vector<Node*> claimers;
  Touch touch;
  bool down = false, swallowed = false;
  unsigned age = 0;
};
State& state = *new State;  // never deleted, since nodes may outlive static objects

// A callback may remove other claimers, so each node is looked up again before it is told.
template <class F>
void tellClaimers(F tell) {
  const Touch touch = state.touch;
  std::vector<Ref<Node>> now;
  for (Node* node : state.claimers) now.emplace_back(node);
  for (const Ref<Node>& node : now)
    if (std::find(state.claimers.begin(), state.claimers.end(), node.get()) != state.claimers.end())
      ((*node).*tell)(touch);
}

// Gives the touch to a container of the node that has it, if the container takes it over as a drag.
void passOver() {
  const Touch touch = state.touch;
  std::vector<Ref<Node>> now;
  for (Node* node : state.claimers) now.emplace_back(node);
  const auto place = [](const Node* node) { return std::find(state.claimers.begin(), state.claimers.end(), node); };
  for (const Ref<Node>& claimer : now) {
    if (place(claimer.get()) == state.claimers.end() || claimer->isDragging()) continue;
    Node* above = claimer->parent();
    while (above && !above->takesOver(touch)) above = above->parent();
    // Searched again, since takesOver() may have changed the list and made the earlier position
    // invalid.
    const auto own = place(claimer.get());
    if (!above || own == state.claimers.end()) continue;
    // A container that already claims the touch must not be listed twice, or it would get each
    // move twice.
    if (place(above) == state.claimers.end())
      *own = above;
    else
      state.claimers.erase(own);
    claimer->touchCancelled(touch);
  }
}

// The first gesture that recognises the touch becomes its only claimer. While another claimer
// drags, a gesture gets no chance.
void giveToGesture() {
  const Touch touch = state.touch;
  std::vector<Ref<Node>> now;
  for (Node* node : state.claimers) now.emplace_back(node);
  for (const Ref<Node>& node : now) {
    auto* gesture = as<Gesture>(node.get());
    const auto drags = [&](const Ref<Node>& other) { return other != node && other->isDragging(); };
    if (!gesture || std::ranges::any_of(now, drags) || !gesture->isGesture(touch, state.swallowed)) continue;
    state.claimers = {gesture};
    state.swallowed = false;
    for (const Ref<Node>& other : now)
      if (other != node) other->touchCancelled(touch);
    return;
  }
}

// A layer claims touches for the widgets on it, so the gate gets the widget that was touched.
bool isOpen(Node* wanted) {
  bool is = true;
  Node* const control = taps::control();
  gate(wanted && control && control->isBelow(wanted) ? control : wanted, is);
  return is;
}

// The touch is over before the nodes are told, so a cancel() from a callback does not tell them
// again. If a callback has pressed anew, the claimers belong to the new touch and stay.
void finish(void (Node::*tell)(const Touch&)) {
  if (!state.down) return;
  state.down = false;
  tellClaimers(tell);
  if (!state.down) state.claimers.clear();
}

}  // namespace

void press(Vec place) {
  cancel();
  state.down = true;
  state.touch = {place, place, place};
  state.claimers.clear();
  state.swallowed = false;
  taps::begin(place);
  const Touch touch = state.touch;
  std::vector<std::pair<Ref<Node>, bool>> now;
  now.reserve(state.handlers.size());
  for (const Handler& handler : state.handlers) now.emplace_back(Ref<Node>(handler.node), handler.swallows);
  const auto isHere = [](const Ref<Node>& node) { return node->isOnStage() && node->takesTouches(); };
  for (const auto& [node, swallows] : now) {
    if (!isHere(node)) continue;
    const bool claims = node->touchBegan(touch);
    if (!state.down) return;  // the handler has cancelled the touch
    // A refused handler that swallows still ends the search, while earlier claimers keep the
    // touch.
    if (claims && !isOpen(node.get())) {
      node->touchCancelled(touch);
      if (swallows) return state.swallowed = true, taps::end(true);
    } else {
      if (claims && isHere(node)) state.claimers.push_back(node.get());
      if (claims && swallows) return void(state.swallowed = true);
    }
  }
  isOpen(nullptr);
}

void move(Vec place) {
  if (!state.down) return;
  state.touch.previous = state.touch.now;
  state.touch.now = place;
  giveToGesture();
  passOver();
  tellClaimers(&Node::touchMoved);
}

void lift(Vec place) {
  if (!state.down) return;
  state.touch.previous = state.touch.now;
  state.touch.now = place;
  giveToGesture();
  const auto drags = [](const Node* node) { return node->isDragging(); };
  const auto isGesture = [](const Node* node) { return bool(as<Gesture>(node)); };
  // all_of is true for an empty list, so a touch without claimers is no tap. If nothing drags, a
  // button with a gesture makes a tap, a gesture alone does not.
  const bool isTap = std::ranges::none_of(state.claimers, drags) && !std::ranges::all_of(state.claimers, isGesture);
  const bool isLost = isTap && !taps::isHeard();
  taps::end(isTap);
  const taps::CausedByTap byTap(isTap);
  finish(isLost ? &Node::touchCancelled : &Node::touchEnded);
  taps::tapHandled();
}

void cancel() {
  taps::end(false);
  finish(&Node::touchCancelled);
}
bool isDown() { return state.down; }
Vec place() { return state.touch.now; }
const std::vector<Node*>& claimers() { return state.claimers; }

unsigned newAge() { return ++state.age; }

void add(Node& node, int priority, unsigned age, bool swallows) {
  std::erase_if(state.handlers, [&](const Handler& h) { return h.node == &node; });
  // With priority and age 0/5, 0/2 and 1/3 in the list, a new 0/4 goes before 0/2.
  const auto place = std::find_if(state.handlers.begin(), state.handlers.end(), [&](const Handler& h) {
    return h.priority != priority ? h.priority > priority : h.age < age;
  });
  state.handlers.insert(place, {&node, priority, age, swallows});
}

// Both lists hold bare pointers, so a node must leave both before it is deleted.
void remove(Node& node) {
  std::erase_if(state.handlers, [&](const Handler& h) { return h.node == &node; });
  std::erase(state.claimers, &node);
}

}  // namespace touches
