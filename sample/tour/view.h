#pragma once
#include <set>
#include <string>
#include <vector>

#include "engine/scene/node.h"

namespace sample {

// Something that may answer a finger. Some screens go on by themselves, so waiting is a thing to try too.
struct Thing {
  enum class Kind { Tap, Box, Scroll, Wait, Cover, WayBack };  // in the order in which a player tries them
  Weak<Node> node;
  std::string id;    // the same each time the screen is opened
  std::string like;  // the same for all rows of a list
  Kind kind = Kind::Tap;
  Vec place{};
  bool isScrolled = false;  // it lies in a list
  bool isOnBar = false;     // beside the screen, as the main tabs are
};

// What a player sees and can do at one moment.
struct View {
  std::string screen;             // the class of the screen or pop on top
  std::set<std::string> content;  // names and texts in it, without numbers
  std::set<std::string> parts;    // kinds and names
  std::set<std::string> panels;   // the classes of the large layers in it
  std::vector<Thing> things;
  Weak<Node> top;
  bool isPop = false;

  const Thing* thing(const std::string& id) const;
};

float shareOf(const std::set<std::string>& shown, const std::set<std::string>& known);  // that is known, 0 to 1
Node* topScreen();           // the screen or pop on top; the scene when it holds no screen
std::string shownContent();  // changes with whatever can be read
bool isCovered();            // the game waits for an answer or for an animation, and takes no touches
bool isToasting();           // a short notice lies over the screen
View look();

// ---- of things that scroll
bool scrollsAcross(const Node& scroller);
Vec scrollPlace(const Node& scroller);
bool canScroll(const Node& scroller, float way);  // above 0: towards its end

}  // namespace sample
