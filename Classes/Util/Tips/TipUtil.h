#pragma once
#include <initializer_list>
#include <string>

#include "Net/Pending.h"
#include "Util/Clock/PollingModel.h"
#include "Util/Clock/TimeEvent.h"
#include "Util/Tips/TipFlags.h"

// The red dots: plain flags that responses and screens set (TipFlags), marks that disappear when the player looks,
// countdowns, and the small requests that keep all this up to date. Screens with dots observe "tips", which is posted
// automatically.
class TipUtil : public Object, public TipFlags {
 public:
  static TipUtil* getInstance();
  void purgeSelf() { *this = TipUtil(); }  // also stops the requests until the next home scene

  // ---- marks of this account that end with the day. Setting one means that the player has looked.
  void saveStatus(const std::string& name, int flag);
  bool getStatus(const std::string& name) const;  // whether the dot is shown
  int getSaishiCount() const { return saishiCount_; }
  void setSaishiCount(int count);
  int getWorldCupHomeCount() const;
  void setWorldCupHomeCount(int count);  // 0: the player has looked
  int getWorldCupAnchoTip() const { return getStatus("worldCupAnchoTip"); }
  void setWorldCupAnchoTip(int tip);  // above 0: the player has looked
  int getWorldCupTourTip() const { return getStatus("WorldCupTourTip"); }
  void setWorldCupTourTip(int) { saveStatus("WorldCupTourTip", 1); }
  int getWorldGoldenEggTip() const { return getStatus("WorldGoldenEggTip"); }
  void setWorldGoldenEggTip(int) { saveStatus("WorldGoldenEggTip", 1); }
  int getSummitTip() const { return getStatus("summitTip"); }
  void setSummitTip(int) { saveStatus("summitTip", 1); }
  int getNationTip() const;
  void setNationTip(int) { saveStatus("nationTip", 1); }
  int getPeakTip() const;
  void setPeakTip(int) { saveStatus("PeakTip", 1); }
  int getPeakBuyTip() const;
  void setPeakBuyTip(int) { saveStatus("peakBuyTip", 1); }
  int getPeakBallTip() const;
  void setPeakBallTip(int) { saveStatus("peakBallTip", 1); }
  int getGloryTip() const;
  void setGloryTip(int) { saveStatus("gloryTip", 1); }
  int getGreenTrainTip() const;
  void setGreenTrainTip(int) { saveStatus("GreenTrainTip", 1); }
  int getChampionTip() const;
  void setChampionTip(int) { saveStatus("championTip", 1); }
  int getBwcTip() const;
  void setBwcTip(int) { saveStatus("bwcTip", 1); }
  int getFensiHelpTip() const;
  void setFensiHelpTip(int) { saveStatus("fensiHelpTip", 1); }

  // ---- marks of this account that do not end with the day. Setting 0 means that the player has looked.
  int getStadiumCheerStatus() const;
  void setStadiumCheerStatus(int status);
  int getSenoriCoachStatus() const;
  void setSenoriCoachStatus(int status);
  int getSuperDevelopTip() const;
  void setSuperDevelopTip(int status);
  int getQualifyingTip() const;
  void setQualifyingTip(int status);
  int getFitnessCenterTip() const { return 0; }
  void setFitnessCenterTip(int status);
  int getCulturalTourismTip() const;
  void setCulturalTourismTip(int status);
  int getCheerleadersTip() const;
  void setCheerleadersTip(int status);

  // ---- rewards in the growth fund. They are only known on its page and after a new level, so the number is saved for
  // the next login
  int getJijingAwardStatus() const;
  void setJijingAwardStatus(int count);

  // ---- the last season that was announced, and the guild's stadium contention
  void setCrossServerCurFallToFile(int season);
  int getCrossServerCurFallFromFile() const;
  void setStadiumContentionCount(int count);
  int getStadiumContentionCount() const;
  void setStadiumContentionStatus(int day);  // the day on which it is open (wallClock::day); 0: it is closed
  int getStadiumContentionStatus() const;

  // ---- computed from other flags
  int getCareerStatus() const { return getPveStatus(); }
  int getDebrisStatus() const { return getEqStatus() == 1 || getPlayerStatus() == 1; }
  bool getSocietyTip() const;

  // ---- countdowns by name; one that has run out keeps its dot until it is removed or starts again
  void createTimeEvent(const std::string& name, long long seconds);
  void removeTimeEvent(const std::string& name);
  bool hasKey(const std::string& name) const { return timeEventDic.has(name); }
  bool getLeftTime(const std::string& name, long long& remaining) const;
  bool getLeftTime(const std::string& name) const;  // whether it has run out
  void removeAllCoach() { removeFamily("coachtime", 5); }
  void removeAllRoom() { removeFamily("roomtime", 4); }
  void removeAllTaCard() { removeFamily("tacardtime", 4); }
  void removeAllHelp() { removeFamily("helptime", 5); }
  int getCoachStatus() const { return hasRunOut("coachtime", 5); }
  int getRoomStatus() const { return hasRunOut("roomtime", 4); }
  int getTaCardStatus() const { return hasRunOut("tacardtime", 4); }
  int getHelpTip() const { return hasRunOut("helptime", 5); }
  int getStadiumStatus() const;
  void checkTimeEvent();  // called once a minute; updates the dots if a countdown has just run out

  TextDictionary<TimeEvent> timeEventDic;
  IntDictionary doubleElevenStartDic, doubleElevenEndDic;  // seconds until each period of the event begins and ends

  // ---- requests of the game clock, at most one of each kind
  void handleLingTili(int window);  // 1 noon, 2 evening, 3 night
  void handleDati();
  void handleUserTip();
  void handleRechargeCostTip();
  void handleDebrisTip();
  bool checkDiamondCost();  // whether diamonds were spent since the last check

 private:
  void onGetLingTiliStatusCb(PollingModel& model);
  void onGetDatiStatusCb(PollingModel& model);
  void userTipCb(PollingModel& model);
  void rechargeCostTipCb(PollingModel& model);
  void debrisTipCb(PollingModel& model);
  void removeFamily(const std::string& name, int count);
  bool hasRunOut(const std::string& name, int count) const;

  Pending<PollingModel> timedPoll_, tipPoll_;
  struct {
    long long tili = 0, dati = 0, user = 0, cost = 0, debris = 0;
  } failedAt_;  // when each request failed last; it then pauses
  int saishiCount_ = 0, stadiumCheerStatus_ = 0, senoriCoachStatus_ = 0, superDevelopTip_ = 0, qualifyingTip_ = 0;
};
