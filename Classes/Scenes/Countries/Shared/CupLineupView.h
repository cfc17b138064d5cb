#pragma once
#include "Net/Pending.h"
#include "Scenes/Squads/Lineup/SquadView.h"

// The lineup with which the club plays a cup. A button replaces it with the club's current lineup.
//   struct TeamLineupLayer : CupLineupView<TeamModel> {
//     TeamLineupLayer() : CupLineupView(&TeamModel::lineup, &TeamModel::lineupSync) {}
//   };
inline constexpr SquadViewKind kCupLineup{
    .ratings = SquadViewKind::Ratings::Board, .coach = SquadViewKind::Coach::Saved, .savesPresent = false};

template <class M>
class CupLineupView : public SquadView {
 public:
  bool init() override {
    if (!SquadView::init()) return false;
    save_ = addTextButton("bczr", {this, &CupLineupView::saveCallback});
    return true;
  }

 protected:
  using Operation = bool (M::*)(Call<>);
  CupLineupView(Operation fetch, Operation save, const SquadViewKind& kind = kCupLineup)
      : SquadView(kind), fetchOperation_(fetch), saveOperation_(save) {}

 private:
  void load() override { request_.ask(this, &CupLineupView::onLineViewCb, fetchOperation_); }
  void saveCallback() { request_.ask(this, &CupLineupView::onLineViewSaveCb, saveOperation_); }
  void onLineViewCb(M& model) { show(take(model)); }
  void onLineViewSaveCb(M& model) { showSaved(take(model)); }

  // The button still takes taps while it is grey, since the server's refusal tells the reason.
  ShownLineup take(const M& model) {
    GmControl::grayButton(save_, model.getLeagueStatus() != 0);
    return model.shown(SavedLineupModel::Kit::Plain);
  }

  Operation fetchOperation_, saveOperation_;
  ControlButton* save_ = nullptr;
  Pending<M> request_;
};
