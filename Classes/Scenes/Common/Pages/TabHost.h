#pragma once
#include <functional>
#include <vector>

#include "Control/TabScreen.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "engine/base/dictionary.h"

class CommonTabItem;

// A screen with a row of title buttons, a page for each, and the back bar:
//
//   bool EquipReinforceLayer::init() {
//     setTabs({{kLevelUp, "zbsj", pageOf<EquipPanel>()}, {kEvolve, "zbjh", pageOf<EquipEvolvePanel>(), 10}},
//             {.background = "equip_bg.jpg", .swipes = true}, firstTab_);
//     return true;
//   }
//   void EquipReinforceLayer::entered(int tag) { page<EquipPage>(tag)->show(itemId_); }
//
// A page is created when it is first shown, and is kept unless Frame::freshPages is set. Only the visible page is on
// stage (while it slides in, also the previous one), so pages start and stop their work in onEnter() and onExit().
class TabHost : public SubLayer, public TabScreen {
 public:
  using Maker = std::function<Ref<Node>()>;
  struct Tab {
    int tag;
    const char* title;  // key of "title.xml"; the button has this name
    Maker page;
    int level = 0;  // team level from which the tab exists; checked whenever the screen enters
  };
  struct Frame {
    const char* background = "";
    bool swipes = false;     // a swipe turns to the next page, in a circle; dots show which one is visible
    float swipeLength = 10;  // shortest drag that counts as a swipe
    float dotsAbove = 92;    // height of the dots above LayoutHelp::getOffsetBottom()
    int swipePriority = -99, buttonPriority = -2;
    bool dots = true;
    bool freshPages = false;  // creates the page again each time its tab is chosen
  };
  static constexpr int kNoTab = -1;

  // The arguments are copied now, and passed to the page's constructor later.
  template <class Page, class... A>
  static Maker pageOf(A... arguments) {
    return [=] { return Ref<Node>(make<Page>(arguments...)); };
  }
  // Call when something on a page uses the present touch (a dragged card, a strip): it will not count as a swipe.
  static void keepTouch(const Node& within);

  void onEnter() override;
  void onExit() override;
  // Does the same as a tap on the tab's button. Does nothing if there is no such tab.
  void jumpToTag(int tag) override { goTo(tag, 0); }
  int currentTab() const { return current_; }
  bool hasTab(int tag) const { return tabButton(tag) != nullptr; }
  ControlButton* tabButton(int tag) const;

  // Returns the page, and creates it if need be. Null if there is no such tab.
  template <class T = Node>
  T* page(int tag) {
    return as<T>(makePage(tag));
  }
  template <class T = Node>
  T* pageIfMade(int tag) const {
    return as<T>(pages_.at(tag));
  }

 protected:
  // Shows the tab "first", or the leftmost one if that does not exist. A further call replaces all tabs and pages.
  void setTabs(std::vector<Tab> tabs, const Frame& frame, int first = kNoTab);

  // Return false to stay on the page; jumpToTag() can continue later.
  virtual bool mayLeave(int /*toTag*/) { return true; }
  // Called when the page is on stage: after each change of the tab, and whenever the screen enters.
  virtual void entered(int /*tag*/) {}
  virtual void madeButtons() {}  // called when the tab buttons were created, for example to add red dots to tabButton()
  virtual Ref<ControlButton> makeButton(const Tab& tab, int count);

 private:
  class Swipes;
  std::vector<int> openTags() const;
  void makeButtons(int first);
  Node* makePage(int tag);
  void onButton(Control* button) { goTo(button->tag(), 0); }
  void swiped(int direction);
  void goTo(int tag, int direction);  // the pages slide to the left (-1), to the right (1), or not at all (0)
  void showTab(int tag, int direction);
  void endSlide();

  std::vector<Tab> tabs_;
  Frame frame_;
  std::vector<int> open_;  // tags, from left to right
  Dictionary<Node> pages_;
  int current_ = kNoTab;
  Node *buttons_ = nullptr, *shown_ = nullptr, *leaving_ = nullptr;
  Swipes* swipes_ = nullptr;
  CommonTabItem* dots_ = nullptr;
  BottomPanel* backBar_ = nullptr;
};
