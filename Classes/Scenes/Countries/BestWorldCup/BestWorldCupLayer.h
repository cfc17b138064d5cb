#pragma once
#include "Model/Countries/BestWorldCup/BestWorldCupModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"

class BwcPhasePage;
class CommonTimer;
class LabelCoin;
class TipItem;

// The best world cup. Each of its phases has a page: the choice of a country, the ladders of the groups, the knock-out
// in two areas, and the final.
class BestWorldCupLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;
  void show(const BWCMainInfoVo& info);

  // ---- for the pages
  bool isOver() const;  // whether the event is over; if so, tells the player
  void choose(int countryId) { country_ = countryId; }
  void showPlayer(const PlayerInstanceVo& lent);
  void matchCallback();   // starts the next match of the groups
  void changeCallback();  // lets the player choose another country
  void remember(const BWCMatchVo& match) { watched_ = make<BWCMatchVo>(match); }
  void watch();  // shows the remembered match: a preview, or the replay once it is played

 private:
  void addHeader();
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

  bool areGroupsOver() const;  // if so, tells the player
  void selectCountry(const std::string& playerStr);
  void changeCountryCallback();
  void onSelectCountryCb(BestWorldCupModel& model);
  void buyMatchCountCallback();
  void buyMatchCountCb(BestWorldCupModel& model);
  void enterMatch();
  void preViewMatchCb(BestWorldCupModel& model);

  BWCMainInfoVo info_;
  int country_ = 0;          // the country that the player has selected
  int pendingTip_ = 0;       // number of a message that is shown with the next response
  bool cardReturn_ = false;  // whether the player comes back from a card, which changes nothing
  bool over_ = false;
  Ref<BWCMatchVo> watched_;
  Pending<BestWorldCupModel> refresh_, action_;

  Widget* header_ = nullptr;
  CommonTimer* timer_ = nullptr;
  TipItem* awardMark_ = nullptr;
  TextView* count_ = nullptr;
  LabelCoin* diamonds_ = nullptr;
  ControlButton *select_ = nullptr, *lineup_ = nullptr;
  BwcPhasePage* page_ = nullptr;
  int shownPhase_ = 0;
};
