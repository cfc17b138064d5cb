#include "sample/tour/view.h"

#include <algorithm>
#include <map>

#include "Control/GmProgressHUD.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Pages/Carousel.h"
#include "Scenes/Common/Pages/TouchCovers.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/Pop.h"
#include "engine/scene/stage.h"
#include "engine/ui/editbox.h"
#include "engine/ui/scroll.h"
#include "engine/ui/table.h"
#include "engine/ui/textarea.h"
#include "sample/tour/errands.h"
#include "sample/tour/seen.h"

namespace sample {
namespace {

std::string withoutNumbers(std::string text) {
  std::erase_if(text, [](unsigned char sign) { return sign < 128 && !std::isalpha(sign); });
  return text;
}

// Returns only the letters: the names of goods and cards contain numbers and Chinese texts that depend on the content.
std::string lettersOf(std::string text) {
  std::erase_if(text, [](unsigned char sign) { return !std::isalpha(sign) || sign >= 128; });
  return text;
}

// Returns whether the node is a screen. Layers of the engine are only parts of one, whatever their size, and so is the
// effect under the finger.
bool isScreen(const Node& node) {
  static const std::set<std::string> parts{"Layer", "ColorLayer", "WidgetLayer", "TableView", "OffsetScroll"};
  const Size window = stage::window();
  return as<Layer>(&node) && node.width() >= window.width * 0.9f && node.height() >= window.height * 0.7f &&
         !as<TouchEffectLayer>(&node) && !as<TouchDisabled>(&node) && !as<GmProgressHUD>(&node) &&
         !parts.contains(seen::className(node));
}

// Returns whether the node can be scrolled. A TextArea does not count, since it is mostly there to be tapped.
bool scrolls(const Node& node) { return (as<ScrollView>(&node) && !as<TextArea>(&node)) || as<OffsetScroll>(&node); }

const Node* scrollerOf(const Node& node) {
  const Node* above = node.parent();
  while (above && !scrolls(*above)) above = above->parent();
  return above;
}

bool leadsBack(const Node& node) {
  static const char* const names[] = {"back", "close", "cancel", "exit", "guanbi", "fanhui", "quxiao", "jieshu"};
  return std::any_of(std::begin(names), std::end(names),
                     [&](const char* name) { return node.name().find(name) != std::string::npos; });
}

Thing::Kind kindOf(const Node& node) {
  const Size window = stage::window();
  if (as<EditBox>(&node)) return Thing::Kind::Box;
  if (scrolls(node)) return Thing::Kind::Scroll;
  if (node.width() * node.height() > 0.6f * window.width * window.height) return Thing::Kind::Cover;
  return leadsBack(node) ? Thing::Kind::WayBack : Thing::Kind::Tap;
}

// Returns everything that reacts to touches. Rows of lists and items of carousels are added, since their list or
// carousel reacts for them. What is drawn before the topmost pop is behind it, and left out.
std::vector<Node*> answering(const std::vector<Node*>& shown, const Node* top) {
  std::vector<Node*> found;
  bool isBeneath = top != LayerController::getInstance()->getCurLayer() && std::ranges::count(shown, top) > 0;
  for (Node* node : shown) {
    isBeneath &= node != top;
    if (isBeneath || node->width() * node->height() <= 0 || as<TouchEffectLayer>(node)) continue;
    const Node* receiver = seen::receiver(*node);
    if ((receiver == node && !seen::passesOn(*node)) || as<TableCell>(node) || as<Carousel>(node->parent()))
      found.push_back(node);
  }
  // A frame is left out if it has a button in its middle, which would get the tap.
  std::vector<Node*> own = found;
  std::erase_if(own, [&](const Node* frame) {
    const Vec middle = seen::area(*frame).middle();
    return kindOf(*frame) == Thing::Kind::Tap && std::ranges::any_of(found, [&](const Node* held) {
             return held != frame && held->isBelow(frame) && !scrolls(*held) && seen::area(*held).contains(middle);
           });
  });
  return own;
}

// Returns a text that distinguishes a thing from others. The texts inside it may change, so they are only used if its
// name is not enough.
std::string captionOf(const Thing& thing) {
  const Node& node = *thing.node.get();
  if (thing.kind == Thing::Kind::Cover || thing.kind == Thing::Kind::Scroll) return "";
  const bool isNumbered = node.name().find_first_of("0123456789") != std::string::npos;
  const bool usesName = !node.name().empty() && (isNumbered || !thing.isScrolled);
  return withoutNumbers(usesName ? node.shownText() : seen::text(node)).substr(0, 60);
}

bool isPanel(const Node& node) {
  const Size window = stage::window();
  return node.width() >= window.width * 0.8f && node.height() >= window.height * 0.3f && as<Layer>(&node);
}

}  // namespace

const Thing* View::thing(const std::string& id) const {
  const auto found = std::find_if(things.begin(), things.end(), [&](const Thing& thing) { return thing.id == id; });
  return found == things.end() ? nullptr : &*found;
}

float shareOf(const std::set<std::string>& shown, const std::set<std::string>& known) {
  if (shown.empty()) return known.empty() ? 1 : 0;
  const auto same = std::count_if(shown.begin(), shown.end(), [&](const auto& part) { return known.contains(part); });
  return static_cast<float>(same) / static_cast<float>(shown.size());
}

Node* topScreen() {
  Node* top = nullptr;
  for (Node* node : seen::all())
    if (isScreen(*node)) top = node;
  if (!top) return stage::running();
  // A screen may contain other screens as its parts. A pop over a screen is not a part of it.
  for (Node* above = top; above && above != stage::running(); above = above->parent()) {
    if (as<Pop>(above) || above == LayerController::getInstance()->getCurLayer()) return above;
    if (isScreen(*above)) top = above;
  }
  return top;
}

std::string shownContent() {
  std::string all;
  for (const Node* node : seen::all())
    if (!node->shownText().empty() || isScreen(*node))
      all += seen::className(*node) + withoutNumbers(node->shownText());
  return all;
}

bool isCovered() {
  const std::vector<Node*> all = seen::all();
  return std::any_of(all.begin(), all.end(),
                     [](const Node* node) { return as<GmProgressHUD>(node) || as<TouchDisabled>(node); });
}

bool isToasting() {
  const std::vector<Node*> all = seen::all();
  return std::any_of(all.begin(), all.end(), [](const Node* node) { return as<CommonTip>(node); });
}

View look() {
  View view;
  Node* const top = topScreen();
  if (!top) return view;
  view.top = Weak<Node>(top);
  view.screen = seen::className(*top);
  view.isPop = as<Pop>(top);
  const std::vector<Node*> shown = seen::all();
  for (const Node* node : shown) {
    if (!node->isBelow(top)) continue;
    if (isPanel(*node)) view.panels.insert(seen::className(*node));
    view.parts.insert(seen::className(*node) + " " + withoutNumbers(node->name()));
    for (const std::string& part : {withoutNumbers(node->name()), withoutNumbers(node->shownText())})
      if (!part.empty()) view.content.insert(part);
  }
  std::map<std::string, int> times;
  for (Node* node : answering(shown, top)) {
    Thing thing{Weak<Node>(node), {}, seen::className(*node) + " " + lettersOf(node->name()), kindOf(*node)};
    thing.place = seen::area(*node).middle();
    thing.isScrolled = scrollerOf(*node);
    const std::string text = captionOf(thing);
    thing.isOnBar = node != top && !node->isBelow(top);
    if (!thing.isScrolled && node->name().empty()) thing.like += " " + text;
    thing.id = seen::className(*node) + " " + node->name() + " " + text;
    if (const int before = times[thing.id]++; before > 0) thing.id += " " + std::to_string(before + 1);
    view.things.push_back(std::move(thing));
  }
  if (!view.isPop) view.things.push_back({view.top, "wait", "wait", Thing::Kind::Wait});
  if (view.screen == "HomeLayer")
    for (const std::string& door : SideDoor::all()) view.things.push_back({view.top, door, door});
  std::stable_sort(view.things.begin(), view.things.end(),
                   [](const Thing& a, const Thing& b) { return a.kind < b.kind; });
  return view;
}

bool scrollsAcross(const Node& scroller) {
  const auto* view = as<ScrollView>(&scroller);
  return view ? view->direction() == ScrollView::Direction::Horizontal : as<OffsetScroll>(&scroller)->isHorizontal();
}

Vec scrollPlace(const Node& scroller) {
  const auto* view = as<ScrollView>(&scroller);
  return view ? view->innerPosition() : as<OffsetScroll>(&scroller)->offset();
}

bool canScroll(const Node& scroller, float direction) {
  const auto* view = as<ScrollView>(&scroller);
  const Size whole = view ? view->innerSize() : as<OffsetScroll>(&scroller)->contentSize();
  const Vec place = scrollPlace(scroller);
  if (scrollsAcross(scroller)) return (direction > 0 ? whole.width + place.x - scroller.width() : -place.x) > 1;
  return (direction > 0 ? -place.y : whole.height + place.y - scroller.height()) > 1;
}

}  // namespace sample
