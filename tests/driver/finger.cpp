/*
 * Finds things on the screen by name or shown text and plays touches, keys and typing on them.
 * Lookups start in find(), which sorts the matches by touch priority; need() picks one of them or
 * records a failure at the line of the test. press() only puts the finger down and reports whether
 * the touch arrived, so its callers must lift or cancel it. Calls of step() in between let the
 * game react before the next touch.
 */
#include "engine/ui/editbox.h"
#include "tests/driver/game_test.h"
#include "tests/driver/seen.h"

std::vector<Node*> GameTest::find(const std::string& what) {
  std::vector<Node*> found;
  const std::vector<Node*> all = seen::all();
  for (Node* node : all)
    if (node->name() == what) found.push_back(node);
  // Texts count only if no node has that name. With a button "OK" that holds a label "OK", the
  // label is below the match just kept and is skipped, so which = 2 means the next button and not
  // the label.
  if (found.empty())
    for (Node* node : all)  // a button and the label in it show the same
      if (node->shownText() == what && (found.empty() || !node->isBelow(found.back()))) found.push_back(node);
  // Lower priority values come first and nodes without a receiver last: 0, none, -128 becomes
  // -128, 0, none. The sort must be stable, so that equal nodes keep the order of seen::all().
  std::stable_sort(found.begin(), found.end(), [](Node* a, Node* b) {
    const Node *first = seen::receiver(*a), *second = seen::receiver(*b);
    return first && (!second || seen::priority(*first) < seen::priority(*second));
  });
  return found;
}

// "which" counts from 1. The recorded failure does not stop the test, so callers must expect null.
Node* GameTest::need(const std::string& what, int which, Here here) {
  const std::vector<Node*> found = find(what);
  const int count = static_cast<int>(found.size());
  if (which >= 1 && which <= count) return found[static_cast<size_t>(which - 1)];
  auto failure = testing::Message() << what;
  if (count > 0)
    failure << ": there are only " << count;
  else
    failure << " cannot be seen: " << seen::why(what) << "; on the screen:\n" << seen::list();
  ADD_FAILURE_AT(here.file, here.line) << failure;
  return nullptr;
}

// Returns an empty string if the touch arrived, or else the reason. After touches::press() the
// finger stays down, whatever the result.
std::string GameTest::press(Node& node) {
  const Rect area = seen::area(node);
  const Rect window{0, 0, stage::window().width, stage::window().height};
  if (!area.meets(window) || !node.isShown()) return "it cannot be seen";
  // The touch can run code that destroys nodes, so the expected receiver is looked up beforehand
  // and both nodes are held weakly.
  const Weak<Node> wanted(seen::receiver(node));
  const Weak<Node> pressed(&node);
  touches::press(area.middle());
  if (!pressed) return "";  // it went away when it was pressed, which is an answer
  const std::vector<Node*> holders = seen::holders();
  // A holder inside the node counts as well, for example a button in a row that was pressed as a
  // whole.
  for (Node* holder : holders)
    if (wanted == holder || holder->isBelow(&node)) return "";
  if (holders.empty())
    return wanted ? seen::describe(*wanted.get()) + " takes no touch now" : "nothing there takes one";
  return "the touch went to " + seen::describe(*holders.front());
}

void GameTest::tap(Node* node, Here here) {
  if (!node) return;
  // Taken before the press, because the node may be gone when the failure is written.
  const std::string name = seen::describe(*node);
  const std::string reason = press(*node);
  if (!reason.empty()) {
    // Ends the touch without a lift, so that whatever took it instead is not tapped.
    touches::cancel();
    ADD_FAILURE_AT(here.file, here.line) << name << " cannot be tapped: " << reason;
    return;
  }
  step();
  touches::lift(touches::place());
  step();
  step();
}

void GameTest::tap(const std::string& what, int which, Here here) { tap(need(what, which, here), here); }

void GameTest::tapAt(Vec place) {
  touches::press(place);
  step();
  touches::lift(place);
  step();
  step();
}

// Gives false for a number out of range without failing the test. The touch really begins, so code
// that reacts to its start does run.
bool GameTest::canTap(const std::string& what, int which) {
  const std::vector<Node*> found = find(what);
  if (which < 1 || which > static_cast<int>(found.size())) return false;
  const bool arrives = press(*found[static_cast<size_t>(which - 1)]).empty();
  touches::cancel();
  return arrives;
}

void GameTest::drag(const std::string& what, Vec way, Here here) {
  if (const Node* node = need(what, 1, here)) dragAt(seen::area(*node).middle(), way);
}

void GameTest::dragAt(Vec from, Vec way, float seconds) {
  // At least one move, also for 0 seconds, which keeps the division below valid. Half a second
  // gives 30 moves.
  const int frames = std::max(1, static_cast<int>(seconds * 60));
  touches::press(from);
  for (int i = 1; i <= frames; ++i) {
    step();
    // Reckoned from the start each time, so rounding errors don't add up and the last move ends at
    // from + way.
    touches::move(from + way * (static_cast<float>(i) / static_cast<float>(frames)));
  }
  step(0.2f);  // held still, it does not fly on
  touches::lift(from + way);
  step();
}

// Looks the list and the thing up again in each round, since a drag may replace nodes. If need()
// finds no list, it has already recorded the failure and the loop ends.
void GameTest::scrollTo(const std::string& what, const std::string& list, Vec way, Here here) {
  std::vector<std::string> before;
  while (const Node* view = need(list, 1, here)) {
    const Rect window = seen::area(*view);
    for (const Node* node : find(what)) {
      const Rect area = seen::area(*node);
      // The full box of the node, against which its visible area is compared. A row of 100 by 40
      // with 30 of its height visible has 3000 of 4000, which is below 99 percent, so the dragging
      // goes on.
      const Rect whole = node->toWorld().box({0, 0, node->width(), node->height()});
      if (node->isBelow(view) && area.width * area.height > 0.99f * whole.width * whole.height) return;
    }
    std::vector<std::string> now = texts();
    // The same texts after a drag mean that the list moves no further; without this check the loop
    // would not end.
    if (now == before) {
      ADD_FAILURE_AT(here.file, here.line) << what << " is not in " << list;
      return;
    }
    before = std::move(now);
    // A view 300 high and the way {0, 1} give a step of 100: the finger goes from 100 before the
    // middle to 100 after it and stays inside the view.
    const Vec step{way.x * window.width / 3, way.y * window.height / 3};
    dragAt(window.middle() - step, step * 2, 0.2f);
  }
}

void GameTest::type(const std::string& box, const std::string& text, Here here) {
  tap(box, 1, here);
  EditBox* open = keyboard::openFor();
  if (!open) {
    ADD_FAILURE_AT(here.file, here.line) << box << " opens no keyboard";
    return;
  }
  // The old size limits the number of erasures, so the loop ends even if the text does not shrink.
  for (size_t left = open->text().size(); left > 0 && !open->text().empty(); --left) keyboard::erase();
  keyboard::type(text);
  step();
  keyboard::confirm();
  step();
}

void GameTest::back() {
  touches::backKey();
  step();
}

bool GameTest::shows(const std::string& text) {
  for (const Node* node : seen::all())
    if (node->shownText().find(text) != std::string::npos) return true;
  return false;
}

std::vector<std::string> GameTest::texts() {
  std::vector<std::string> all;
  for (const Node* node : seen::all())
    if (std::string text = node->shownText(); !text.empty()) all.push_back(std::move(text));
  return all;
}

// A node's own text wins. Otherwise the texts below it are joined by spaces in the order of
// seen::all().
std::string GameTest::text(const std::string& what, Here here) {
  const Node* node = need(what, 1, here);
  if (!node) return "";
  std::string own = node->shownText();
  if (!own.empty()) return own;
  for (const Node* below : seen::all())
    if (const std::string part = below->shownText(); !part.empty() && below->isBelow(node))
      own += (own.empty() ? "" : " ") + part;
  return own;
}

// Keeps only nodes that receive their own touch, so a label whose parent takes the touch is left
// out, as are nodes without an area.
std::vector<Node*> GameTest::tappable() {
  std::vector<Node*> found;
  for (Node* node : seen::all())
    if (seen::receiver(*node) == node && !seen::passesOn(*node) && node->width() * node->height() > 0)
      found.push_back(node);
  return found;
}
