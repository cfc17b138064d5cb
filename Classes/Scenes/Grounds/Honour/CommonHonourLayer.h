#pragma once
#include "Data/Records/PlayerInstanceVo.h"
#include "Model/Grounds/Honour/HonourModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"

class CardItem;
class TouchCover;

// The honour hall of a club: cups, titles, value, badges and the home player. For the player's own club the screen
// loads the data on each entry. For another club the screen that opens it loads the data and passes them on:
//   openScreen("CommonHonourLayer", ShownHonours{uid, Ref(&model)});
class CommonHonourLayer : public SubLayer {
 public:
  FIELD(int, Club)
  FIELD(std::string, ClubName)
  FIELD(std::string, TeamName)
  FIELD(std::string, CoachName)
  FIELD(int, Zhanli)  // the rating from which the club's value is computed
  FIELD(int, FwZonghe)
  FIELD(int, MfZonghe)
  FIELD(int, DfZonghe)
  FIELD(std::string, RegTime)
  FIELD(int, ChamCup)
  FIELD(int, FaCup)
  FIELD(int, SuperLeague)
  FIELD(int, GradeALeague)
  FIELD(int, GradeLiangmeng)
  FIELD(int, GradeBLeague)
  FIELD(int, GradeCLeague)
  FIELD(int, CrossServerTop)
  FIELD(int, FormatId)
  FIELD(int, ThreeStatus)  // 1: the club has won three titles in one season
  FIELD(int, HomePlayerId)
  FIELD(long long, PlayerInstanceId)
  FIELD(int, LeagueFall)
  FIELD(std::string, FriendUid)
  FIELD(bool, MySelf)

  bool init() override;
  void onEnter() override;
  void setFriendUidOrSelf(const std::string& uid, bool self);  // has to be called before the screen is opened
  void showFriend(const std::string& uid, const HonourModel& club);
  void updateHonour();
  void updateLineup();  // shows the home player's card
  void updateCardInfo(const PlayerInstanceVo* player);
  void setBadges(const Dictionary<BadgeListlVo>& badges);
  long long clubValue() const;

 private:
  void addCups();
  void addBadges();
  void addFigures();
  void addButtons();
  void mySelfCb(HonourModel& model);
  void takeTitles(const HonourModel& model);
  void openPalace();
  void openRanking();
  void openSeasons();
  void choosePlayer();
  void threeBtnCallback();
  void share();
  void shareCb();
  void showOwnButtons(bool shown);
  Vec fromTop(float x, float depth) const;

  ImageView *panel_ = nullptr, *clubIcon_ = nullptr, *crown_ = nullptr, *cups_[3] = {}, *lights_[3] = {};
  Node* ownTitle_ = nullptr;
  TextView* clubName_ = nullptr;
  CardItem* card_ = nullptr;
  ControlButton *share_ = nullptr, *ranking_ = nullptr, *seasons_ = nullptr, *player_ = nullptr;
  TouchCover* cover_ = nullptr;  // blocks touches while the picture for sharing is taken
  Pending<HonourModel> request_;
};
