#include "engine/scene/taps.h"

#include <algorithm>
#include <cmath>
#include <optional>
#include <set>
#include <string>
#include <typeinfo>

#include "engine/base/log.h"
#include "engine/scene/stage.h"

namespace taps {
namespace {

// For how many seconds taps may be ignored: after a tap, after a response that the player waited for, and after a price
// has appeared. taps.h has the rules.
constexpr double kBelongs = 0.35, kUnseen = 0.3, kPriceRests = 1;
// A player who has tapped nothing for kCalm seconds, such as one who taps once a second, needs only kPriceRead seconds
// to read the new price of the button that he has just paid for.
constexpr double kCalm = 0.8, kPriceRead = 0.4;
constexpr float kReach = 60;  // points: largest distance between two taps on the same spot

using Texts = std::vector<std::string>;

struct Row {
  Rect area;
  Texts texts;
};

// What a control looks like to the player, to recognise it when it was created anew.
struct Looks {
  Weak<Node> control, around{};
  std::string names{};
  Texts own{};                     // texts on the control
  std::vector<Row> rows{};         // the control's own row first, then all other rows with the same parent
  std::optional<Texts> changed{};  // texts of its row after the tap, if the tap has changed them
  bool isInList = false;
  Rect area{};
};

struct Touched {
  Looks looks;
  Vec place;
  bool isControl = false, allowsDoubleTaps = false;
  const char* whyIgnored = nullptr;    // for the log; null: the control accepts the tap
  std::optional<std::string> price{};  // text of the price that belongs to the control
  bool pays = false;
};

class Price : public Node {
 public:
  explicit Price(Node& label) : label_(&label) {}
  void onEnter() override;
  void onExit() override;
  void draw(Canvas& canvas) override;
  void cover(const Node& shade);
  bool isCovered() const { return isCovered_; }
  std::string text() const { return label_ ? label_->shownText() : ""; }
  double shownFor() const;

 private:
  Weak<Node> label_;
  std::string drawn_;
  double since_ = 0;
  long long frame_ = -1;  // last frame in which the price was drawn; -1: the price counts as new
  bool isCovered_ = false;
};

struct State {
  Touched now, last;
  double time = 0, lastLift = -1, answered = -1;
  double lastTap = -1;  // when the last tap ended, also if it was ignored or reached only the loading sign
  long long frame = 1;
  std::vector<Price*> prices;  // those on stage
  std::vector<Weak<Node>> doubleTapsBelow;
};
State& state = *new State;  // never deleted, since nodes may outlive static objects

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
  if (frame_ < state.frame - 1 || now != drawn_) since_ = state.time;
  frame_ = state.frame;
  drawn_ = std::move(now);
  isCovered_ = false;
}

// A price that was shown long enough still counts as read when the shade disappears. After a purchase it counts as new:
// a hasty tap that closes the purchase's result must not buy again.
void Price::cover(const Node& shade) {
  if (frame_ != state.frame || !shade.contains(parent()->toWorld(parent()->size().middle()))) return;
  isCovered_ = true;
  const bool isPaid = state.last.pays && state.answered >= state.lastLift;
  if (isPaid || shownFor() < kPriceRests) frame_ = -1;  // counts as new when the shade disappears
}

double Price::shownFor() const { return frame_ < 0 ? 0 : state.time - since_; }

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

// Returns the texts without their numbers, since a tap may change those: "9999" may become "1万".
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

// Returns the row of a list that contains the control. Outside of lists: the largest container of the control that is
// at most half as high as the window.
const Node& rowOf(const Node& control) {
  const Node* row = &control;
  for (const Node* node = &control; node->parent(); node = node->parent()) {
    if (node->height() > stage::window().height / 2) break;
    if (node->height() > 0) row = node;
    if (const Node* list = node->parent()->parent(); list && list->clips()) return *node;
  }
  return *row;
}

Rect areaOf(const Node& node) { return node.toWorld().box({0, 0, node.width(), node.height()}); }

Looks looksOf(Node& control) {
  const Node* const row = &rowOf(control);
  Looks looks{.control = &control, .own = textsOf(control), .rows = {{areaOf(*row), textsOf(*row)}}};
  looks.area = areaOf(control);
  for (const Node* node = &control; node; node = node == row ? nullptr : node->parent())
    looks.names += std::string(typeid(*node).name()) + ' ' + node->name() + '\n';
  Node* around = row->parent();
  if (around)
    for (const Ref<Node>& other : around->children())
      if (other.get() != row) looks.rows.push_back({areaOf(*other), textsOf(*other)});
  looks.isInList = around && around->parent() && around->parent()->clips();
  while (around && around->height() <= 0 && around->parent()) around = around->parent();
  looks.around = around;
  return looks;
}

// Rows are recycled, and the next row may have moved up, so their texts are compared. The same row may show more or
// fewer texts than before.
bool isSameRow(const Texts& now, const Texts& before, const Looks& last) {
  if (now == before) return true;
  const std::set<std::string> words = wordsOf(now), wordsBefore = wordsOf(before);
  return (std::ranges::includes(words, wordsBefore) || std::ranges::includes(wordsBefore, words)) &&
         std::ranges::count(last.rows, now, &Row::texts) == 0;
}

bool isSame(const Looks& now, const Looks& last) {
  if (!(now.around == last.around) || now.names != last.names || wordsOf(now.own) != wordsOf(last.own)) return false;
  const Texts& row = now.rows[0].texts;
  return isSameRow(row, last.rows[0].texts, last) ||
         (now.control == last.control && last.changed && wordsOf(row) == wordsOf(*last.changed));
}

// Returns whether the control is the one that was tapped last, or looks like it on a page that was created anew.
bool isSameButton(const Looks& now, const Looks& last) {
  return isSame(now, last) || (!now.isInList && now.names == last.names && wordsOf(now.own) == wordsOf(last.own) &&
                               wordsOf(now.rows[0].texts) == wordsOf(last.rows[0].texts));
}

// Returns whether the rows of the list have moved since the last tap, so that another one is at this place now.
// "distinct" has the words that only the old row had: if the new row has none of them, it is another one.
bool hasMoved(const Looks& now, Vec place, const Looks& last) {
  if (!now.isInList || !last.isInList || !(now.around == last.around)) return false;
  const auto there = std::ranges::find_if(last.rows, [&](const Row& row) { return row.area.contains(place); });
  if (there == last.rows.end()) return false;
  const Texts& row = now.rows[0].texts;
  const Texts& before = there == last.rows.begin() && last.changed ? *last.changed : there->texts;
  std::set<std::string> distinct = wordsOf(before);
  for (const Row& other : last.rows)
    if (&other != &*there)
      for (const std::string& word : wordsOf(other.texts)) distinct.erase(word);
  if (distinct.empty()) return !isSameRow(row, before, last);
  const std::set<std::string> words = wordsOf(row);
  return std::ranges::none_of(distinct, [&](const std::string& word) { return words.contains(word); });
}

bool allowsDoubleTaps(const Node& control) {
  return std::ranges::any_of(state.doubleTapsBelow,
                             [&](const Weak<Node>& game) { return game && control.isBelow(game.get()); });
}

bool isPlaceOfLast(Vec place) {
  const Vec delta = place - state.last.place;
  return state.last.isControl && std::hypot(delta.x, delta.y) <= kReach && state.last.looks.area.contains(place);
}

// Returns the newest price on the area, directly above it or directly below it.
const Price* priceOf(const Rect& area) {
  constexpr float kGap = 60;
  const Rect around{area.x, area.y - kGap, area.width, area.height + 2 * kGap};
  const Price* newest = nullptr;
  for (const Price* price : state.prices) {
    const Node& label = *price->parent();
    if (label.isShown() && !price->isCovered() && around.contains(label.toWorld(label.size().middle())) &&
        (!newest || price->shownFor() < newest->shownFor()))
      newest = price;
  }
  return newest;
}

void logIgnored() {
  const Node* named = state.now.looks.control.get();
  while (named && named->name().empty()) named = named->parent();
  logInfo("a tap on \"%s\" was ignored: %s", named ? named->name() : "", state.now.whyIgnored);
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

void shadeDrawn(const Node& shade) {
  for (Price* price : state.prices) price->cover(shade);
}

void begin(Vec place) {
  state.now = {};
  state.now.place = place;
}

// Decides whether the control ignores the tap, by the rules in taps.h. On another spot than the last tap, it only does
// if a response has just moved the rows of its list.
void beganOn(Node& control) {
  Touched& now = state.now;
  if (now.isControl) return;  // this control is behind the one that the touch has reached first
  now.isControl = true;
  now.looks = looksOf(control);
  const Price* const price = priceOf(now.looks.area);
  if (price) now.price = price->text();
  now.pays = price;
  now.allowsDoubleTaps = allowsDoubleTaps(control);
  if (now.allowsDoubleTaps && state.last.allowsDoubleTaps) return;
  const bool hasJustAnswered = state.time - state.answered < kUnseen;
  if (!isPlaceOfLast(now.place)) {
    if (hasJustAnswered && hasMoved(now.looks, now.place, state.last.looks))
      now.whyIgnored = "its row of the list has only just moved there";
    return;
  }
  const bool isCalm =
      state.last.price && state.time - state.lastTap >= kCalm && isSameButton(now.looks, state.last.looks);
  const bool isNewPrice =
      price && now.price != state.last.price && price->shownFor() < (isCalm ? kPriceRead : kPriceRests);
  const bool isDoubled = state.time - state.lastLift < kBelongs;
  // The response came within 0.35 seconds of the last tap, so the player hardly had to wait: this tap is a new
  // purchase.
  const bool paysAgain = !isDoubled && state.answered - state.lastLift < kBelongs;
  if (isNewPrice)
    now.whyIgnored = "its price has only just appeared or changed";
  else if ((isDoubled || hasJustAnswered) && !isSame(now.looks, state.last.looks))
    now.whyIgnored = "it has only just appeared there, or got another purpose";
  else if ((isDoubled || hasJustAnswered) && state.last.pays && !paysAgain)
    now.whyIgnored = "so soon after the last tap, the player might pay twice by mistake";
}

Node* control() { return state.now.looks.control.get(); }

bool isHeard() { return !state.now.whyIgnored; }

void end(bool asTap) {
  if (asTap) state.lastTap = state.time;
  if (asTap && !isHeard()) logIgnored();
  if (asTap && state.now.isControl && isHeard()) {
    state.last = std::move(state.now);
    state.lastLift = state.time;
  } else if (!asTap && state.now.isControl) {
    state.last.looks.isInList = false;  // a drag may have moved the rows, so hasMoved() can't compare them
  }
  state.now = {};
}

void tapHandled() {
  Looks& looks = state.last.looks;
  if (state.lastLift < state.time || !looks.control || !looks.control->isOnStage()) return;
  if (Texts row = textsOf(rowOf(*looks.control.get())); row != looks.rows[0].texts) looks.changed = std::move(row);
  const Price* const price = priceOf(looks.area);
  if (!price || !state.last.price || price->text() == state.last.price) return;
  state.last.price = price->text();  // the tap has only changed the quantity to buy
  state.last.pays = false;
}

void purposeChanged(const Node& control) {
  if (state.last.looks.control == &control) state.last.looks.names.clear();
  if (state.now.looks.control == &control) state.now.whyIgnored = "it got another purpose while the finger was on it";
}

void allowDoubleTapsBelow(Node& node) {
  std::erase_if(state.doubleTapsBelow, [](const Weak<Node>& one) { return !one; });
  state.doubleTapsBelow.emplace_back(&node);
}

void answered() { state.answered = state.time; }

void step(float seconds) { state.time += seconds; }
void draw() { ++state.frame; }

void forget() { state = {}; }

}  // namespace taps
