#pragma once
#include "Scenes/Common/Competition/FixtureList.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Scenes/Countries/CupFinals/MatchViewItem.h"

// A match of two teams: the score, and the single matches that decide it. Loads its data repeatedly while single
// matches begin.
//   void StarsMatchViewLayer::infoCb(StarsFinalModel& model) { showMatch(model.teamsMatch); }
struct TeamsMatchKind {
  int singles;
  Ref<MatchViewItem> (*row)();
  IconSource icons;  // pictures of the teams
};

class TeamsMatchView : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;

 protected:
  TeamsMatchView(int matchId, const TeamsMatchKind& kind) : matchId_(matchId), kind_(kind) {}
  int matchId() const { return matchId_; }
  virtual void requestInfo() = 0;     // called when the screen is entered
  virtual void requestPolling() = 0;  // called repeatedly while single matches begin
  virtual void replay(int singleId) = 0;
  virtual void matchInspireCb(const TeamMatchVo&) {}
  bool needPolling() const { return needPolling_; }  // whether a single match has not begun yet
  void showMatch(const TeamsMatchVo& match);

 private:
  struct Side {
    ImageView* icon;
    TextView* name;
  };
  Side addSide(float direction);
  static constexpr int kPatience = 6;
  void showSide(const Side& side, int icon, const std::string& name) const;
  void showSingles(const Dictionary<TeamMatchVo>& singles, MatchViewItem::Own own);
  void onMatchBegun();
  void startPolling();
  void pollingHandle();
  void matchViewCb(const TeamMatchVo& match);

  const int matchId_;
  const TeamsMatchKind& kind_;
  bool needPolling_ = false, awaitsResult_ = false;
  int patience_ = kPatience;  // number of further requests for the results of matches that have begun
  Side home_{}, visiting_{};
  PictureTextView* score_ = nullptr;
  std::vector<MatchViewItem*> rows_;
};
