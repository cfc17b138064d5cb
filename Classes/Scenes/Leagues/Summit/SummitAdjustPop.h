#pragma once
#include "Data/Competitions/CommonGlobalLeagueBuff.h"
#include "Scenes/Leagues/Summit/SummitMatchPop.h"

// The club's buffs, one of each type. Until its fixture is played, the player can pay to have a buff replaced.
class SummitAdjustPop : public SummitMatchPop {
 public:
  using Adjusted = Call<const std::string&>;  // gets the club's next performance
  SummitAdjustPop(int season, const Adjusted& adjusted) : SummitMatchPop(season), adjusted_(adjusted) {}
  bool init() override;
  void onEnter() override;

 private:
  void onGetAdjustMainInfoCb(SummitMatchModel& model);
  void initListView();
  Ref<Widget> makeRow(int type, const SummitBuffVo& buff);
  const SummitBuffVo* buffOf(int type) const;  // null if the table lacks the buff
  const char* obstacle() const;                // key of the text that says why no buff can be replaced; null: one can
  void adjustBtnCallBack(Widget* button);
  void replaceStateCallback();
  void onAdjustBuffCb(SummitMatchModel& model);

  Adjusted adjusted_;
  SummitAdjustVo adjustInfo_;
  Dictionary<SummitHeldBuffVo> held_;  // by type
  Dictionary<SummitBuffVo> allBuffs_;  // by id
  int selectedBuffType_ = 0;
};
