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
// A page is made when it is first needed, and kept unless the frame says otherwise. Only the page that is shown is on
// stage (the one before it too, while it slides out), so a page begins and ends its work in onEnter and onExit.
class TabHost : public SubLayer, public TabScreen {
 public:
  using Maker = std::function<Ref<Node>()>;
  struct Tab {
    int tag;
    const char* title;  // key of "title.xml"; the button has this name
    Maker page;
    int level = 0;  // of the club: below it there is no such tab. Looked at whenever the screen enters
  };
  struct Frame {
    const char* background = "";
    bool swipes = false;     // the pages are a ring, with dots below it
    float swipeLength = 10;  // at least
    float dotsAbove = 92;    // the bottom offset
    int swipePriority = -99, buttonPriority = -2;
    bool dots = true;
    bool freshPages = false;  // each choice of a tab makes its page anew
  };
  static constexpr int kNoTab = -1;

  // The arguments are copied now, and handed to the page's constructor later.
  template <class Page, class... A>
  static Maker pageOf(A... arguments) {
    return [=] { return Ref<Node>(make<Page>(arguments...)); };
  }
  // The finger that is down belongs to something on a page (a dragged card, a strip): it will not count as a swipe.
  static void keepTouch(const Node& within);

  void onEnter() override;
  void onExit() override;
  void jumpToTag(int tag) override { goTo(tag, 0); }  // as a tap on its button; nothing for a tab that is not there
  int currentTab() const { return current_; }
  bool hasTab(int tag) const { return tabButton(tag) != nullptr; }
  ControlButton* tabButton(int tag) const;

  // Made now if need be; none for a tab that is not there.
  template <class T = Node>
  T* page(int tag) {
    return as<T>(makePage(tag));
  }
  template <class T = Node>
  T* pageIfMade(int tag) const {
    return as<T>(pages_.at(tag));
  }

 protected:
  // Shows "first", or the first tab where that one is not there. Called again, it replaces all tabs and pages.
  void setTabs(std::vector<Tab> tabs, const Frame& frame, int first = kNoTab);

  virtual bool mayLeave(int /*toTag*/) { return true; }  // false keeps the page; jumpToTag can go on later
  virtual void entered(int /*tag*/) {}  // the page is on stage: after each change, and whenever the screen enters
  virtual void madeButtons() {}         // the row is new: the time for red dots on tabButton()
  virtual Ref<ControlButton> makeButton(const Tab& tab, int count);

 private:
  class Swipes;
  std::vector<int> openTags() const;
  void makeButtons(int first);
  Node* makePage(int tag);
  void onButton(Control* button) { goTo(button->tag(), 0); }
  void swiped(int direction);
  void goTo(int tag, int direction);  // -1 slides to the left, 1 to the right, 0 not at all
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
