#pragma once
#include "Scenes/Common/Pops/Pop.h"

class ListView;

// Rules as pictures behind tabs; a tap beside them closes it. Either a layout has the tabs, with the tags 1, 2, 3 ...,
// and its "listview" shows the page; or the page is the board, and the tabs stand on its upper edge.
//   const RulePagesKind kMeleeRules{.pages = {{"pm_rule1.png"}, {"pm_rule2.png"}},
//                                   .layout = "PromoteMeleeRulePop.json", .ground = "bg",
//                                   .groundPicture = "clan_rulepop.png"};
//   struct PromoteMeleeRulePop : RulePagesPop {
//     PromoteMeleeRulePop() : RulePagesPop(kMeleeRules) {}
//   };
struct RulePagesKind {
  struct Page {
    const char* picture;
    const char *tab = "", *chosenTab = "";  // "": as the layout has it
    const char* board = "";                 // without a layout: the picture scrolls on this board
  };
  std::vector<Page> pages;
  const char* layout = "";
  const char *ground = "", *groundPicture = "";  // a widget of the layout that gets a picture
  bool centresPages = false;                     // the layout's list moves to where its page is centred on the ground
  bool tabsFromLeft = false;                     // without a layout; else they are centred
  bool spreadsTabs = false;                      // without a layout: the tabs have places of their own on the board
};

class RulePagesPop : public Pop {
 public:
  explicit RulePagesPop(const RulePagesKind& kind, int page = 1) : rules_(kind), page_(page) {}
  bool init() override;
  void showPage(int page);  // 1, 2, 3 ...; one that has no tab changes nothing
  void touchEnded(const Touch& touch) override;

 private:
  void useLayout();
  void addBoardAndTabs();
  void showOnBoard(const RulePagesKind::Page& page);
  void tabTapped(Widget* tab) { showPage(tab->tag()); }

  RulePagesKind rules_;
  int page_;
  std::vector<Widget*> tabs_;
  ListView* list_ = nullptr;  // of the layout
  float groundWidth_ = 0;
  Widget* sheet_ = nullptr;  // in its place
};
