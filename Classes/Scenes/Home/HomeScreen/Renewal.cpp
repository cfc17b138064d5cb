/*
 * Searches the node tree of a scene for things the player is busy with, and closes pops by several
 * rules. Each closing function hands a condition to close(), which collects the matching pops and
 * then closes them. isBegun() and holdsWords() supply the reasons to spare a pop.
 */
#include "Scenes/Home/HomeScreen/Renewal.h"

#include <algorithm>

#include "Base/Unfinished.h"
#include "Control/GmProgressHUD.h"
#include "Net/HttpManager.h"
#include "Scenes/Common/Pages/TouchCovers.h"
#include "Scenes/Common/Pops/CountPop.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Tutorial/NewbieHelper.h"
#include "Scenes/Common/Tutorial/NewbieHelperClick.h"
#include "engine/ui/editbox.h"

namespace {

// Does not look below a hidden node, so a visible child of a hidden page does not count.
template <class Is>
bool anyShown(const Node& node, const Is& is) {
  return node.isVisible() && (is(node) || std::ranges::any_of(node.children(), [&](const Ref<Node>& child) {
                                return anyShown(*child, is);
                              }));
}

// Every CsCommonPop counts here and delays a reload, whereas isBegun() counts only those that are
// no offers.
bool passes(const Node& node) {
  const auto* cover = as<TouchCover>(&node);
  return as<CsCommonPop>(&node) || as<GmProgressHUD>(&node) || as<TouchDisabled>(&node) || as<TouchPostNotify>(&node) ||
         (cover && cover->isUp());
}

// An open box counts even while it is empty, unless it is in Number mode. Unlike anyShown(), this
// also looks into hidden nodes.
bool holdsWords(const Node& node) {
  const auto* box = as<EditBox>(&node);
  const bool isOpen = box && box->isOpen() && box->mode() != EditBox::Mode::Number;
  return isOpen || (box && !box->text().empty() && !box->number()) ||
         std::ranges::any_of(node.children(), [](const Ref<Node>& child) { return holdsWords(*child); });
}

// A pop with nodes named "ok" and "cancel" counts as an offer whatever its class is, so these
// names decide whether closeOffers() may close it.
bool isOffer(const Pop& pop) { return as<CountPop>(&pop) || (pop.find("ok") && pop.find("cancel")); }

void gatherChoices(const Node& node, std::vector<Weak<Object>>& all) {
  if (const auto* choices = as<Choices>(&node); choices && choices->isUnfinished())
    all.emplace_back(const_cast<Node*>(&node));
  for (const Ref<Node>& child : node.children()) gatherChoices(*child, all);
}

// Does not search inside a pop that matches, but goes on inside one that does not, so a matching
// pop within a spared pop is still found.
template <class Is>
void gatherPops(const Node& node, const Is& is, std::vector<Ref<Pop>>& pops) {
  for (const Ref<Node>& child : node.children()) {
    auto* pop = as<Pop>(child.get());
    if (pop && is(*pop))
      pops.emplace_back(pop);
    else
      gatherPops(*child, is, pops);
  }
}

template <class Is>
void close(const Node& scene, const Is& is) {
  // Collects before closing, because closing a pop may change the lists of children that the
  // search walks through. The references keep the pops alive until the loop is done.
  std::vector<Ref<Pop>> pops;
  gatherPops(scene, is, pops);
  for (const Ref<Pop>& pop : pops) pop->close();
}

// Passes no old choices, so a selection made in the pop counts as use.
bool isUsed(const Pop& pop) { return holdsWords(pop) || isBegun(pop, {}); }

}  // namespace

// Tries the last child first and the children before the node itself, so a pop inside another pop
// wins. Hidden branches and pops that take no touches are passed over.
Pop* popInFront(const Node& node) {
  if (!node.isVisible()) return nullptr;
  const std::vector<Ref<Node>>& children = node.children();
  for (auto child = children.rbegin(); child != children.rend(); ++child)
    if (Pop* pop = popInFront(**child)) return pop;
  auto* pop = as<Pop>(const_cast<Node*>(&node));
  return pop && pop->takesTouches() ? pop : nullptr;
}

bool isBegun(const Node& scene, const std::vector<Weak<Object>>& oldChoices) {
  const auto isOld = [&](const Node& node) {
    return std::ranges::any_of(oldChoices, [&](const Weak<Object>& old) { return old.get() == &node; });
  };
  return anyShown(scene, [&](const Node& node) {
    const auto* question = as<CsCommonPop>(&node);
    const auto* unfinished = as<Unfinished>(&node);
    return as<GuideOverlay>(&node) || (question && !question->isOffer()) ||
           (unfinished && unfinished->isUnfinished() && !isOld(node));
  });
}

bool mayEnterAgain(const Node& scene, const std::vector<Weak<Object>>& oldChoices) {
  return !touches::isDown() && !keyboard::openFor() && HttpManager::getInstance()->openAwaited() == 0 &&
         !anyShown(scene, passes) && !isBegun(scene, oldChoices);
}

std::vector<Weak<Object>> choicesIn(const Node& scene) {
  std::vector<Weak<Object>> all;
  gatherChoices(scene, all);
  return all;
}

void closePops(const Node& scene) {
  // Naming the pop's own selections as old ones is what makes isBegun() ignore them.
  close(scene, [](const Pop& pop) { return !isBegun(pop, choicesIn(pop)); });
}

void closeOffers(const Node& scene) {
  close(scene, [](const Pop& pop) { return isOffer(pop) && !isUsed(pop); });
}

// Closes pops whose offers may be outdated, unless the player has begun something in them. While he is working in the
// front pop, those below it may get its result: then closes only pops that ask for a confirmation or a quantity.
void closeStalePops(const Node& scene) {
  const Pop* const front = popInFront(scene);
  if (NewbieHelper::getInstance()->isLeading() || (front && isUsed(*front))) return closeOffers(scene);
  close(scene, [](const Pop& pop) { return (pop.isByTap() || isOffer(pop)) && !isUsed(pop); });
}
