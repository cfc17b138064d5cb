#pragma once
#include "Data/Campaigns/GloryRoadAwardDesc.h"
#include "Model/Matches/Glory/GloryNewModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/Pop.h"

class SweepList;

// Asks whether to enter the map or to sweep a boss who was beaten before. "sweep" gets the boss's category.
class GloryNewStartPop : public Pop {
 public:
  using Boss = Ref<GloryNewRoadAwardDescVo>;
  GloryNewStartPop(int storyId, const Boss& big, const Boss& small, const Call<>& enter, const Call<int>& sweep)
      : storyId_(storyId), big_(big), small_(small), enter_(enter), sweep_(sweep) {}
  bool init() override;

 private:
  const GloryNewRoadAwardDescVo& boss(int category) const;
  void showBoss(Widget& panel, int category);
  void tiaozhanBtnCallback();
  void saodangBtnCallback(Widget* button);

  const int storyId_;
  const Boss big_, small_;
  const Call<> enter_;
  const Call<int> sweep_;
};

// The results of a sweep, stage by stage, each with one of the texts. The user can sweep again from here, or leave.
class GloryNewSaodangPop : public Pop {
 public:
  GloryNewSaodangPop(const Dictionary<GloryNewSaodangVo>& results, const Dictionary<Box<std::string>>& texts,
                     const Call<>& again, const Call<>& afterClose)
      : results_(results), texts_(texts), again_(again), afterClose_(afterClose) {}
  bool init() override;
  void close() override;

 private:
  void pushOneItem(size_t index);
  void saodangBtnCallback();

  Dictionary<GloryNewSaodangVo> results_;
  Dictionary<Box<std::string>> texts_;
  const Call<> again_, afterClose_;
  SweepList* sweeps_ = nullptr;
};

// Base of the pops that send the user's decision and close with the response. After a success, "changed" is called.
class GloryAskingPop : public Pop {
 public:
  static constexpr int kOverScreen = 120;
  explicit GloryAskingPop(const Call<>& changed) : changed_(changed) {}

 protected:
  void addMessage(const std::string& text, float fontSize, float depth, float width, Align align);
  Vec answerPlace(float x) const { return {board()->width() / 2 + x, 50}; }
  void onAnswer(GloryNewModel& model);

  const Call<> changed_;
  Pending<GloryNewModel> request_;
};

// An event on the road: keep the lineup, or exchange it.
class GloryNewRoadPop : public GloryAskingPop {
 public:
  GloryNewRoadPop(const Ref<GloryNewMatchInfoVo>& event, const Call<>& changed)
      : GloryAskingPop(changed), event_(event) {}
  bool init() override;

 private:
  void addChoice(int picture, float x, const char* name, Tap tap);
  void keepLineUp() { requestExchageLineup(GloryNewModel::Keep); }
  void exchangeLineUp() { requestExchageLineup(GloryNewModel::Exchange); }
  void requestExchageLineup(int status);

  Ref<GloryNewMatchInfoVo> event_;
};

// Asks whether to reset the road.
class GloryNewTipPop : public GloryAskingPop {
 public:
  using GloryAskingPop::GloryAskingPop;
  bool init() override;

 private:
  void requestGloryResetMatch();
};
