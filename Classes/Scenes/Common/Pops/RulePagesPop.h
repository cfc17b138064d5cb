#pragma once
#include "Scenes/Common/Pops/Pop.h"

class ListView;

// Describes a RulePagesPop. With a layout, its widgets with the tags 1, 2, 3 ... are the tabs, and its "listview" shows
// the picture of the chosen page. Without a layout, the picture is the board, and the tabs are on its upper edge.
//   const RulePagesKind kMeleeRules{.pages = {{"pm_rule1.png"}, {"pm_rule2.png"}},
//                                   .layout = "PromoteMeleeRulePop.json", .ground = "bg",
//                                   .groundPicture = "clan_rulepop.png"};
//   struct PromoteMeleeRulePop : RulePagesPop {
//     PromoteMeleeRulePop() : RulePagesPop(kMeleeRules) {}
//   };
struct RulePagesKind {
  struct Page {
    const char* picture;
    const char *tab = "", *chosenTab = "";  // pictures of the tab; "": those of the layout
    const char* board = "";                 // without a layout: a board on which the picture scrolls
  };
  std::vector<Page> pages;
  const char* layout = "";
  const char *ground = "", *groundPicture = "";  // a widget of the layout, and the picture that it gets
  bool centresPages = false;                     // centres the picture on "ground", by moving the layout's list
  bool tabsFromLeft = false;  // without a layout: the tabs begin at the left edge, else they are centred
  bool spreadsTabs = false;   // without a layout: the tabs have fixed positions, for a taller board
};

// Shows rules as pictures behind tabs. A tap beside them closes the pop.
class RulePagesPop : public Pop {
 public:
  explicit RulePagesPop(const RulePagesKind& kind, int page = 1) : rules_(kind), page_(page) {}
  bool init() override;
  void showPage(int page);  // counts from 1; does nothing if there is no such tab
  void touchEnded(const Touch& touch) override;

 private:
  void useLayout();
  void addBoardAndTabs();
  void showOnBoard(const RulePagesKind::Page& page);
  void tabTapped(Widget* tab) { showPage(tab->tag()); }

  RulePagesKind rules_;
  int page_;
  std::vector<Widget*> tabs_;
  ListView* list_ = nullptr;  // shows the pictures if there is a layout
  float groundWidth_ = 0;
  Widget* sheet_ = nullptr;  // shows the pictures if there is no layout
};
