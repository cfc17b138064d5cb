#pragma once
#include "Data/Campaigns/GloryRoadAwardDesc.h"
#include "Model/Matches/Glory/GloryNewModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/Pop.h"

class SweepList;

// Enters the map ("gloryStartMatch"), or sweeps a boss that is beaten ("glorySaodang" with his category).
class GloryNewStartPop : public Pop {
 public:
  using Boss = Ref<GloryNewRoadAwardDescVo>;
  GloryNewStartPop(int storyId, const Boss& big, const Boss& small) : storyId_(storyId), big_(big), small_(small) {}
  bool init() override;

 private:
  const GloryNewRoadAwardDescVo& boss(int category) const;
  void showBoss(Widget& panel, int category);
  void tiaozhanBtnCallback();
  void saodangBtnCallback(Widget* button);

  int storyId_;
  Boss big_, small_;
};

// What a sweep has brought, stage by stage, each with one of the texts. Posts "glorySaodang" to sweep again, and
// "gloryNewInfo" when it is closed.
class GloryNewSaodangPop : public Pop {
 public:
  GloryNewSaodangPop(const Dictionary<GloryNewSaodangVo>& results, const Dictionary<Box<std::string>>& texts)
      : results_(results), texts_(texts) {}
  bool init() override;
  void close() override;

 private:
  void pushOneItem(size_t index);
  void saodangBtnCallback();

  Dictionary<GloryNewSaodangVo> results_;
  Dictionary<Box<std::string>> texts_;
  SweepList* sweeps_ = nullptr;
};

// Sends what the player decides and goes with the answer; after a good one it posts "gloryNewInfo".
class GloryAskingPop : public Pop {
 public:
  static constexpr int kOverScreen = 120;

 protected:
  void addMessage(const std::string& text, float fontSize, float depth, float width, Align align);
  Vec answerPlace(float x) const { return {board()->width() / 2 + x, 50}; }
  void onAnswer(GloryNewModel& model);

  Pending<GloryNewModel> request_;
};

// An event on the road: keep the lineup, or exchange it.
class GloryNewRoadPop : public GloryAskingPop {
 public:
  explicit GloryNewRoadPop(const Ref<GloryNewMatchInfoVo>& event) : event_(event) {}
  bool init() override;

 private:
  void addChoice(int picture, float x, const char* name, Tap tap);
  void keepLineUp() { requestExchageLineup(GloryNewModel::Keep); }
  void exchangeLineUp() { requestExchageLineup(GloryNewModel::Exchange); }
  void requestExchageLineup(int status);

  Ref<GloryNewMatchInfoVo> event_;
};

// Whether to reset the road.
class GloryNewTipPop : public GloryAskingPop {
 public:
  bool init() override;

 private:
  void requestGloryResetMatch();
};
