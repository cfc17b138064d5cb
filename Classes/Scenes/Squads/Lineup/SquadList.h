#pragma once
#include <optional>
#include <set>

#include "Model/Cards/Card/Fresh.h"
#include "Scenes/Common/Catalogue/GuideFilter.h"
#include "Scenes/Common/Pages/ScreenPage.h"
#include "Scenes/Squads/Lineup/LineupRows.h"
#include "Scenes/Squads/Lineup/SquadMode.h"

struct ShownCard;

// The editor's page with all players: the eleven, the bench with its empty places, and the others. The player selects
// one row, then swaps it with another. Each change is sent to the server at once.
//
//   {kList, "md", pageOf<SquadList>(std::cref(kClanMode))}
class SquadList : public ScreenPage {
 public:
  explicit SquadList(const SquadMode& mode) : mode_(mode) {}
  bool init() override;
  void onEnter() override;
  void dropFilter();

 protected:
  static constexpr size_t kNobody = static_cast<size_t>(-1);
  Squad& squad() const { return mode_.squad(); }
  const LineupRows& rows() const { return rows_; }
  RowList& list() const { return *list_; }
  size_t rowOf(long long id) const;

  virtual bool isListed(const PlayerInstanceVo& player) const { return player.getRecruit() != 1; }
  virtual void listed() {}                                     // called when the rows have been rebuilt
  virtual void swapped(const PlayerInstanceVo* /*cameIn*/) {}  // "cameIn": the player from outside the lineup, or null
  virtual void answered(bool /*accepted*/) {}  // called with the server's decision about a swap or a take-off
  virtual void show(const Ref<ShownCard>& card);

  void fill();  // rebuilds the rows
  // Follows the notification "lineuplist": a lesson selects the last row, then swaps it with the row above. Returns
  // true after the selection.
  bool followLesson(int step);
  void toggle(size_t index);
  void swapWithSelected(size_t index);
  bool requestSwap(size_t pressed, size_t selected);
  bool requestTakeOff(size_t index);

 private:
  void updateCellList();
  void onLoaded();
  void showRow(Widget& cell, size_t index);
  void refresh() { list_->refresh(); }
  void select(size_t index);
  void view(size_t index);
  void explainBooking(size_t index);
  void takeOff(size_t index) { requestTakeOff(index); }
  void onSwapped(SquadLineupModel& model);
  void exchangeRows();
  void onTakenOff(SquadLineupModel& model);
  void showFilter();
  void applyFilter();

  const SquadMode& mode_;
  RowList* list_ = nullptr;
  LineupRows rows_;
  size_t selected_ = kNobody;
  Squad::Seat sent_[2] = {};  // the two seats in the open request; an empty one has id 0
  GuideFilterLineupPlayer filter_;
  std::optional<std::set<long long>> passed_;  // ids that passed the filter; nullopt: no filter
  FreshSquad fresh_;
  Pending<SquadLineupModel> change_, load_;
};
