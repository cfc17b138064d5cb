#pragma once
#include <optional>

#include "engine/ui/rows.h"

class BaseModel;

// The list of a ranking with its tabs, for a screen or a pop. Rows and requests are the member's.
//   const RankKind kFitness{.tabs = {{1, "fitnessRankRow.json", "btn1"}, {2, "fitnessAwardRow.json", "btn2"}},
//                           .emptyPicture = "ph_wu.png"};
//   board_ = panel->add(make<RankBoard>(kFitness, Size{500, 560}, RankBoard::Fill(this, &RankPop::showRow)), 30, 90);
//   board_->useWidgets(*panel);
//   board_->onTab = {this, &RankPop::ask};  // a member that has the rows of all tabs calls show() there
//
//   void RankPop::ask() {  // also in onEnter
//     if (model_.send(this, &RankPop::onRanks, &Model::getRankInfo, board_->tab())) board_->markAsked();
//   }
//   void RankPop::onRanks(Model& model) {
//     if (!board_->accepts(model)) return;
//     ranks_ = model.ranks;
//     board_->show(ranks_.size());
//   }
//   void RankPop::showRow(Widget& row, size_t index) {
//     showPlace(row, ranks_[index]->getRank());
//     row.get("name")->setColor(clubNameColor(ranks_[index]->getUid()));
//   }
struct RankKind {
  struct Tab {
    int number;       // the member's own, usually what it sends
    const char* row;  // layout
    const char* button = "";
  };
  std::vector<Tab> tabs;                                   // the first is chosen; a list without tabs has one
  float rowHeight = 0;                                     // 0: that of the layout
  enum Chosen { Highlighted, Dimmed } look = Highlighted;  // of the chosen tab's button
  float chosenScale = 1;                                   // of the widget "name" in it
  const char *emptyWidget = "", *emptyPicture = "";        // the layout's, or one in the middle of the list
};

class RankBoard : public Widget {
 public:
  using Fill = RowList::Fill;
  RankBoard(const RankKind& kind, Size size, const Fill& fill);
  void useWidgets(Widget& layout);  // the tabs' buttons and the empty mark, by their names

  int tab() const { return chosen_->number; }
  int shownTab() const { return shown_->number; }  // the rows belong to this one
  void choose(int number);                         // without telling onTab
  RowList& rows(int number) const;                 // for the taps on a tab's rows
  Call<int> onTab;

  // The rows of the chosen tab, from the top or from the index of one of them. Where that tab is shown already, the
  // list stays where it is.
  void show(size_t count, std::optional<size_t> begin = {});

  // Rows never stand under the wrong tab. False after a failure, which is told and brings back the tab of the rows
  // shown; and when the player has chosen another tab meanwhile, for which onTab is called now.
  void markAsked() { asked_ = chosen_; }
  bool accepts(const BaseModel& answer);

 private:
  struct Tab {
    int number;
    RowList* rows;
    Button* button = nullptr;
  };
  const Tab& tabOf(int number) const;
  void tapped(Widget* button);

  RankKind kind_;
  std::vector<Tab> tabs_;
  const Tab *chosen_, *shown_, *asked_;
  Node* empty_ = nullptr;
};

// A row's rank: a medal for the first three, else the number in a text or in digits.
struct PlaceStyle {
  const char *medal = "medal", *number = "place";  // widgets
  const char* picture = "ph_rank%d.png";
};
void showPlace(Widget& row, int rank, const PlaceStyle& style = {});
