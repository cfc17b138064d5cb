#pragma once
#include <set>
#include <string>
#include <vector>

#include "engine/scene/node.h"

namespace sample {

// Something that may react to a tap. Some screens continue automatically, so waiting is also one of the things to try.
struct Thing {
  enum class Kind { Tap, Box, Scroll, Wait, Cover, WayBack };  // in the order in which a player tries them
  Weak<Node> node;
  std::string id;    // the same each time that the screen is opened
  std::string like;  // the same for all rows of a list
  Kind kind = Kind::Tap;
  Vec place{};
  bool isScrolled = false;  // whether it is in a list
  bool isOnBar = false;     // whether it is outside the screen, like the main tabs
};

// What a player sees and can do at a certain moment.
struct View {
  std::string screen;             // class of the topmost screen or pop
  std::set<std::string> content;  // names and texts, without numbers
  std::set<std::string> parts;    // classes and names
  std::set<std::string> panels;   // classes of the large layers
  std::vector<Thing> things;
  Weak<Node> top;
  bool isPop = false;

  const Thing* thing(const std::string& id) const;
};

// Part of "shown" that is in "known", 0 to 1.
float shareOf(const std::set<std::string>& shown, const std::set<std::string>& known);
Node* topScreen();           // the topmost screen or pop, or the scene if it contains none
std::string shownContent();  // a text that changes with everything that can be read
bool isCovered();            // the game waits for a response or an animation, and blocks touches
bool isToasting();           // a short notice is shown over the screen
View look();

// ---- for things that scroll
bool scrollsAcross(const Node& scroller);
Vec scrollPlace(const Node& scroller);
bool canScroll(const Node& scroller, float direction);  // "direction" above 0: towards the end

}  // namespace sample
