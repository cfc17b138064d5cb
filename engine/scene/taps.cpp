#include "engine/scene/taps.h"

#include <algorithm>
#include <cmath>
#include <optional>
#include <set>
#include <string>
#include <typeinfo>

#include "engine/scene/stage.h"

namespace taps {
namespace {

constexpr double kBelongs = 0.35, kPriceRests = 1;  // seconds
constexpr float kReach = 60;                        // points: the second tap of a finger lies no farther from the first

using Texts = std::vector<std::string>;

// What a player knows a control by.
struct Looks {
  Weak<Node> control, around{};
  std::string names{};
  Texts own{}, row{};              // what can be read on it, and on its row
  std::optional<Texts> changed{};  // its row, where the tap itself has changed it
  std::vector<Texts> beside{};     // on the other rows
  Rect area{};
};

struct Touched {
  Looks looks;
  Vec place;
  bool isControl = false, isHeard = true, isFree = false;
  std::optional<std::string> price{};  // as it is to be read
  bool pays = false;
};

class Price : public Node {
 public:
  explicit Price(Node& label) : label_(&label) {}
  void onEnter() override;
  void onExit() override;
  void draw(Canvas& canvas) override;
  std::string text() const { return label_ ? label_->shownText() : ""; }
  double shownFor() const;

 private:
  Weak<Node> label_;
  std::string drawn_;
  double since_ = 0;
  long long picture_ = -1;  // the last one with it
};

struct State {
  Touched now, last;
  double time = 0, lastLift = -1;
  long long picture = 1;
  std::vector<const Price*> prices;  // on the stage
  std::vector<Weak<Node>> free;
};
State& state = *new State;  // outlives every node

void Price::onEnter() {
  Node::onEnter();
  state.prices.push_back(this);
}

void Price::onExit() {
  std::erase(state.prices, this);
  Node::onExit();
}

void Price::draw(Canvas&) {
  std::string now = text();
  if (picture_ < state.picture - 1 || now != drawn_) since_ = state.time;
  picture_ = state.picture;
  drawn_ = std::move(now);
}

double Price::shownFor() const { return picture_ < 0 ? 0 : state.time - since_; }

void gatherTexts(const Node& node, Texts& texts) {
  if (!node.isVisible()) return;
  if (std::string text = node.shownText(); !text.empty()) texts.push_back(std::move(text));
  for (const Ref<Node>& child : node.children()) gatherTexts(*child, texts);
}

Texts textsOf(const Node& node) {
  Texts texts;
  gatherTexts(node, texts);
  return texts;
}

// Without their numbers, which change while a player taps on; "9999" may become "1万".
std::set<std::string> wordsOf(const Texts& texts) {
  std::set<std::string> words;
  for (std::string text : texts) {
    for (const std::string_view unit : {"万", "亿"})
      for (size_t at; (at = text.find(unit)) != std::string::npos;) text.erase(at, unit.size());
    std::erase_if(text, [](unsigned char c) { return c < 0x80 && !std::isalpha(c); });
    if (!text.empty()) words.insert(text);
  }
  return words;
}

// The row of a list in which it lies; elsewhere the largest thing around it that is lower than half the window.
const Node& rowOf(const Node& control) {
  const Node* row = &control;
  for (const Node* node = &control; node->parent(); node = node->parent()) {
    if (node->height() > stage::window().height / 2) break;
    if (node->height() > 0) row = node;
    if (const Node* list = node->parent()->parent(); list && list->clips()) return *node;
  }
  return *row;
}

Looks looksOf(Node& control) {
  const Node* const row = &rowOf(control);
  Looks looks{.control = &control, .own = textsOf(control), .row = textsOf(*row)};
  looks.area = control.toWorld().box({0, 0, control.width(), control.height()});
  for (const Node* node = &control; node; node = node == row ? nullptr : node->parent())
    looks.names += std::string(typeid(*node).name()) + ' ' + node->name() + '\n';
  Node* around = row->parent();
  if (around)
    for (const Ref<Node>& other : around->children())
      if (other.get() != row) looks.beside.push_back(textsOf(*other));
  while (around && around->height() <= 0 && around->parent()) around = around->parent();
  looks.around = around;
  return looks;
}

// Rows are used again for others, and the next one may have come up. The same one may tell more or less than before.
bool isSameRow(const Looks& now, const Looks& last) {
  if (now.row == last.row) return true;
  const std::set<std::string> words = wordsOf(now.row), before = wordsOf(last.row);
  return (std::ranges::includes(words, before) || std::ranges::includes(before, words)) &&
         std::ranges::count(last.beside, now.row) == 0;
}

bool isSame(const Looks& now, const Looks& last) {
  if (!(now.around == last.around) || now.names != last.names || wordsOf(now.own) != wordsOf(last.own)) return false;
  return isSameRow(now, last) ||
         (now.control == last.control && last.changed && wordsOf(now.row) == wordsOf(*last.changed));
}

bool isFree(const Node& control) {
  return std::ranges::any_of(state.free, [&](const Weak<Node>& game) { return game && control.isBelow(game.get()); });
}

bool isPlaceOfLast(Vec place) {
  const Vec way = place - state.last.place;
  return state.last.isControl && std::hypot(way.x, way.y) <= kReach && state.last.looks.area.contains(place);
}

// The newest price that belongs to what covers the area.
const Price* priceOf(const Rect& area) {
  constexpr float kGap = 60;
  const Rect around{area.x, area.y - kGap, area.width, area.height + 2 * kGap};
  const Price* newest = nullptr;
  for (const Price* price : state.prices) {
    const Node& label = *price->parent();
    if (label.isShown() && around.contains(label.toWorld(label.size().middle())) &&
        (!newest || price->shownFor() < newest->shownFor()))
      newest = price;
  }
  return newest;
}

}  // namespace

void markPrice(Node& on, bool isPrice, Node* label) {
  const auto& all = on.children();
  const auto mark = std::ranges::find_if(all, [](const Ref<Node>& node) { return bool(as<Price>(node.get())); });
  if ((mark != all.end()) == isPrice) return;
  if (isPrice)
    on.add(make<Price>(label ? *label : on));
  else
    (*mark)->remove();
}

void begin(Vec place) {
  state.now = {};
  state.now.place = place;
}

void beganOn(Node& control) {
  Touched& now = state.now;
  if (now.isControl) return;  // it lies behind the first one
  now.isControl = true;
  now.looks = looksOf(control);
  const Price* const price = priceOf(now.looks.area);
  if (price) now.price = price->text();
  now.pays = price;
  now.isFree = isFree(control);
  if (!isPlaceOfLast(now.place) || (now.isFree && state.last.isFree)) return;
  const bool belongs = state.time - state.lastLift < kBelongs;
  const bool isNewPrice = price && now.price != state.last.price && price->shownFor() < kPriceRests;
  now.isHeard = !isNewPrice && (!belongs || (!state.last.pays && isSame(now.looks, state.last.looks)));
}

bool isHeard() { return state.now.isHeard; }

void end(bool asTap) {
  if (asTap && state.now.isControl && state.now.isHeard) {
    state.last = std::move(state.now);
    state.lastLift = state.time;
  }
  state.now = {};
}

void handled() {
  Looks& looks = state.last.looks;
  if (state.lastLift < state.time || !looks.control || !looks.control->isOnStage()) return;
  if (Texts row = textsOf(rowOf(*looks.control.get())); row != looks.row) looks.changed = std::move(row);
  const Price* const price = priceOf(looks.area);
  if (!price || !state.last.price || price->text() == state.last.price) return;
  state.last.price = price->text();  // it has chosen how much to buy
  state.last.pays = false;
}

void becameAnother(const Node& control) {
  if (state.last.looks.control == &control) state.last.looks.names.clear();
  if (state.now.looks.control == &control) state.now.isHeard = false;
}

void freeBelow(Node& node) {
  std::erase_if(state.free, [](const Weak<Node>& one) { return !one; });
  state.free.emplace_back(&node);
}

void step(float seconds) { state.time += seconds; }
void draw() { ++state.picture; }

void forget() { state = {}; }

}  // namespace taps
