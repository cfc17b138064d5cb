#pragma once
#include "Model/Countries/CupFinals/StarsFinalModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"

class MatchViewItem;

// A match of two clubs in the stars league's finals: its score, and the three single matches that decide it.
class StarsMatchViewLayer : public SubLayer {
 public:
  explicit StarsMatchViewLayer(int matchId) : matchId_(matchId) {}
  bool init() override;
  void onEnter() override;

 private:
  struct Side {
    ImageView* icon;
    TextView* name;
    void show(int clubIcon, const std::string& clubName) const;
  };
  Side addSide(float way);
  void requestInfo() { info_.ask(this, &StarsMatchViewLayer::infoCb, &StarsFinalModel::againstInfo, matchId_); }
  void infoCb(StarsFinalModel& model);
  void startPolling();
  void pollingHandle();
  void matchViewCb(const TeamMatchVo& match);

  int matchId_;
  bool needPolling_ = false;  // a single match has yet to begin
  Side home_{}, visiting_{};
  PictureTextView* score_ = nullptr;
  MatchViewItem* rows_[3] = {};
  Pending<StarsFinalModel> info_, polling_;
};
