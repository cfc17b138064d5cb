#pragma once
#include "Model/Countries/BestWorldCup/BestWorldCupModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"

class BwcPhasePage;
class CommonTimer;
class LabelCoin;
class TipItem;

// The best world cup. Its phases follow each other, each with a page of its own: the choice of a country, the ladders
// of the groups, the knock-out of two areas, the final.
class BestWorldCupLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;
  void show(const BWCMainInfoVo& info);

  // ---- for the pages
  bool isOver() const;  // the whole event, which is told
  void choose(int countryId) { country_ = countryId; }
  void showPlayer(const PlayerInstanceVo& lent);
  void matchCallback();   // the next one of the groups
  void changeCallback();  // another country
  void remember(const BWCMatchVo& match) { watched_ = make<BWCMatchVo>(match); }
  void watch();  // the match remembered: its preview, or once it is played its replay

 private:
  void addHead();
  void addFoot();
  void requestEnter();
  void timeEndRefesh();
  void enterCb(BestWorldCupModel& model);
  void timeEndRefeshCb(BestWorldCupModel& model);
  bool takeInfo(const BestWorldCupModel& model);
  void updateUI();
  void updateTimeLab();
  void showMatchesLeft();
  void updateAward(int status);
  void timerCb();

  void rankCallback();
  void awardCallback();
  void selectBtnCallback();
  void zhenRongBtnCallback();

  bool areGroupsOver() const;  // which is told
  void selectCountry(const std::string& playerStr);
  void changeCountryCallback();
  void onSelectCountryCb(BestWorldCupModel& model);
  void buyMatchCountCallback();
  void buyMatchCountCb(BestWorldCupModel& model);
  void enterMatch();
  void preViewMatchCb(BestWorldCupModel& model);

  BWCMainInfoVo info_;
  int country_ = 0;          // the one that is looked at
  int pendingTip_ = 0;       // said with the next answer
  bool cardReturn_ = false;  // the player comes back from a card: nothing has changed
  bool over_ = false;
  Ref<BWCMatchVo> watched_;
  Pending<BestWorldCupModel> refresh_, action_;

  Widget* head_ = nullptr;
  CommonTimer* timer_ = nullptr;
  TipItem* awardMark_ = nullptr;
  TextView* count_ = nullptr;
  LabelCoin* diamonds_ = nullptr;
  ControlButton *select_ = nullptr, *lineup_ = nullptr;
  BwcPhasePage* page_ = nullptr;
  int shownPhase_ = 0;
};
