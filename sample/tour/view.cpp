#include "sample/tour/view.h"

#include <algorithm>
#include <map>

#include "Control/GmProgressHUD.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Pages/TouchCovers.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/Pop.h"
#include "engine/scene/stage.h"
#include "engine/ui/editbox.h"
#include "engine/ui/scroll.h"
#include "engine/ui/table.h"
#include "sample/tour/seen.h"

namespace sample {
namespace {

std::string withoutNumbers(std::string text) {
  std::erase_if(text, [](unsigned char sign) { return sign < 128 && !std::isalpha(sign); });
  return text;
}

// Layers of the engine are parts of screens, whatever their size; so are the sparks under the finger.
bool isScreen(const Node& node) {
  static const std::set<std::string> parts{"Layer", "ColorLayer", "WidgetLayer", "Menu", "TableView", "OffsetScroll"};
  const Size window = stage::window();
  return as<Layer>(&node) && node.width() >= window.width * 0.9f && node.height() >= window.height * 0.7f &&
         !as<TouchEffectLayer>(&node) && !as<TouchDisabled>(&node) && !as<GmProgressHUD>(&node) &&
         !parts.contains(seen::className(node));
}

bool scrolls(const Node& node) { return as<ScrollView>(&node) || as<OffsetScroll>(&node); }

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

// Everything that answers a finger, and the rows of lists, for which their list answers.
std::vector<Node*> answering() {
  std::vector<Node*> found;
  for (Node* node : seen::all()) {
    if (node->width() * node->height() <= 0 || as<TouchEffectLayer>(node)) continue;
    const Node* receiver = seen::receiver(*node);
    if ((receiver == node && !seen::passesOn(*node)) || as<TableCell>(node)) found.push_back(node);
  }
  return found;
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
  // A screen may be built of others; a pop that lies on a screen is none of its parts.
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
  const Node* top = topScreen();
  if (!top) return view;
  view.screen = seen::className(*top);
  for (const Node* node : seen::all()) {
    if (!node->isBelow(top)) continue;
    view.parts.insert(seen::className(*node) + " " + withoutNumbers(node->name()));
    for (const std::string& part : {withoutNumbers(node->name()), withoutNumbers(node->shownText())})
      if (!part.empty()) view.content.insert(part);
  }
  std::map<std::string, int> times;
  for (Node* node : answering()) {
    Thing thing{Weak<Node>(node), {}, seen::className(*node) + " " + withoutNumbers(node->name()), kindOf(*node)};
    std::string text = withoutNumbers(seen::text(*node)).substr(0, 60);
    if (thing.kind == Thing::Kind::Cover || thing.kind == Thing::Kind::Scroll) text.clear();
    if (!scrollerOf(*node)) thing.like += " " + text;
    thing.id = seen::className(*node) + " " + node->name() + " " + text;
    if (const int before = times[thing.id]++; before > 0) thing.id += " " + std::to_string(before + 1);
    view.things.push_back(std::move(thing));
  }
  std::stable_sort(view.things.begin(), view.things.end(),
                   [](const Thing& a, const Thing& b) { return a.kind < b.kind; });
  return view;
}

}  // namespace sample
