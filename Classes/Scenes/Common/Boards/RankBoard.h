#pragma once
#include <optional>

#include "engine/ui/rows.h"

class BaseModel;

// Describes a RankBoard: the list of a ranking with its tabs, for a screen or a pop. The owner sends the requests and
// fills the rows.
//   const RankKind kFitness{.tabs = {{1, "fitnessRankRow.json", "btn1"}, {2, "fitnessAwardRow.json", "btn2"}},
//                           .emptyPicture = "ph_wu.png"};
//   board_ = panel->add(make<RankBoard>(kFitness, Size{500, 560}, RankBoard::Fill(this, &RankPop::showRow)), 30, 90);
//   board_->useWidgets(*panel);
//   board_->onTab = {this, &RankPop::ask};  // if the rows of all tabs are loaded, call show() there instead
//
//   void RankPop::ask() {  // also in onEnter
//     if (model_.send(this, &RankPop::onRanks, &Model::getRankInfo, board_->tab())) board_->markRequested();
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
    int number;       // identifies the tab; usually the number that its request needs
    const char* row;  // layout of a row
    const char* button = "";
  };
  std::vector<Tab> tabs;                                   // the first one is chosen; a list without tabs has one entry
  float rowHeight = 0;                                     // 0: height of the layout
  enum Chosen { Highlighted, Dimmed } look = Highlighted;  // look of the chosen tab's button
  float chosenScale = 1;                                   // scale of the widget "name" in that button
  // What is shown if the list is empty: a widget of the layout, or a picture in the middle of the list.
  const char *emptyWidget = "", *emptyPicture = "";
};

// Shows a ranking. The comment of RankKind has an example.
class RankBoard : public Widget {
 public:
  using Fill = RowList::Fill;
  RankBoard(const RankKind& kind, Size size, const Fill& fill);
  void useWidgets(Widget& layout);  // finds the tabs' buttons and the widget for an empty list by their names

  int tab() const { return chosen_->number; }
  int shownTab() const { return shown_->number; }  // the tab to which the visible rows belong
  void choose(int number);                         // does not call onTab
  RowList& rows(int number) const;                 // the list of a tab, for example to handle taps on its rows
  Call<int> onTab;

  // Shows the rows of the chosen tab, from the top or from the row "begin". If this tab is already shown, the list
  // keeps its scroll position.
  void show(size_t count, std::optional<size_t> begin = {});

  // Call markRequested() when a request is sent, and accepts() when its response arrives, so that rows never appear
  // under the wrong tab. accepts() returns false after a failure, which it shows; the tab of the visible rows is then
  // chosen again, unless the request is repeated automatically. It also returns false if the player has chosen another
  // tab meanwhile, and calls onTab for that one.
  void markRequested() { requested_ = chosen_; }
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
  const Tab *chosen_, *shown_, *requested_;
  Node* empty_ = nullptr;
};

// The widgets in which showPlace() shows a rank: a medal for the first three, a number for the others.
struct PlaceStyle {
  const char *medal = "medal", *number = "place";  // names of the widgets
  const char* picture = "ph_rank%d.png";
};
void showPlace(Widget& row, int rank, const PlaceStyle& style = {});
