#pragma once
#include <array>

#include "Control/BaseLayer.h"
#include "Model/Activities/Activity/ActivityModel.h"
#include "Model/Festivals/Envelope/LegRedEnvModel.h"
#include "Model/Grounds/Stadium/StadiumModel.h"
#include "Model/Home/HomeScreen/MatchShowModel.h"
#include "Net/Pending.h"

class CommonTimer;
class Control;
class ControlButton;
class ControlHexagon;
class MatchInfoLayer;
class NewZongHeItem;
class TipItem;

// The home tab: background, money, the pages that turn automatically, ratings, the feature ring and two columns of
// entries. Each time it is entered, it requests the next matches, the values for the red dots, and the offers.
class HomeLayer : public BaseLayer {
 public:
  bool init() override;
  void onEnter() override;
  void onExit() override;
  void requestMatchInfo();

 private:
  enum Entry { Sign, Vip, Day7, Lottery, Country, Merchant, Mail, Store, TopMatch, Contention, Eleven, Chat, RedBag };
  static constexpr int kEntries = RedBag + 1;
  struct Shown {
    ControlButton* button = nullptr;
    TipItem* tip = nullptr;
  };

  // ---- the columns of entries
  void addEntries();
  void entryCallback(Control* sender);
  void setTip();
  void updateDay7();
  void requestEvents();
  void awaitWorks();
  void onWorksCb();
  void onEventsCb(ActivityModel& model);
  void topmatchStatus();
  void updateChatStatus();
  void showEntry(Entry entry, bool shown, float below = 0);
  void openEnvelope();
  void openEnvelopeCb(LegRedEnvModel& model);
  void jumpToChatLayer();

  // ---- the assistant, or the growth guide in its place
  void updateHelpBtn();
  void buildHelp(bool growing);
  void checkCoachAward();
  int helpCount() const;
  void helpCallback();

  // ---- the next matches, the red dots and the offers
  void awaitResult();
  void onMatchInfoCb(MatchShowModel& model);
  void takeTips(const MatchShowModel& model);
  void checkPictureSet();
  void handleTmData(Object* offers);
  void updateTmBtn();

  // ---- when the tab is entered
  void updateSkin();
  void updateTeamZhanli();
  void updateCardStage();
  bool checkRealName();
  void startLessons();
  void showNotices();
  void helperCallback(int lesson);
  void notifyClanOpen();

  float top() const;    // upper edge of the middle area
  float notch() const;  // extra space above the pages for a display cut-out
  float ringHeight() const;
  // "below": distance from the top of the middle area; 0: just above the bottom menu
  Vec entryPlace(bool left, float below) const;

  std::array<Shown, kEntries> entries_;
  Sprite* background_ = nullptr;
  ControlHexagon* hexagon_ = nullptr;
  NewZongHeItem* ratings_ = nullptr;
  MatchInfoLayer* matchInfo_ = nullptr;
  CommonTimer* offerTimer_ = nullptr;
  Node *help_ = nullptr, *growth_ = nullptr, *growthMark_ = nullptr;
  TipItem* helpTip_ = nullptr;
  Pending<MatchShowModel> hub_;
  Pending<LegRedEnvModel> envelope_;
  Pending<ActivityModel> events_;
  Pending<StadiumModel> grounds_;
  long long worksLoadedAt_ = 0;  // when the buildings on the grounds were last loaded by awaitWorks()
  struct LostEnvelope {
    int id, responses;  // responses: BaseModel::responseCount() at the loss
  };
  LostEnvelope lostEnvelope_{};  // the envelope for which a response was lost last
  int skinSeen_ = 0, midGuideStatusSeen_ = -1, openSeverFirstDay_ = 0;
  long long offerEnd_ = 0;      // when the next offer ends; 0: there is none
  int kickOff_ = -1;            // of the next match, in seconds of the day; -1: there is none
  long long checkedUntil_ = 0;  // up to this time awaitResult() has checked whether the match has begun
};
