#pragma once
#include "Model/Matches/Career/PlayerCareerPveModel.h"
#include "Scenes/Matches/Career/CareerMatchList.h"
#include "Scenes/Matches/Career/PlayerCareerLayer.h"
#include "Util/Team/ServerStamp.h"

class CareerEliteLock;

// The matches of one chapter: normal ones, and beside them elite ones once the stars are complete. From here the
// player goes on from chapter to chapter.
class PlayerCareerMatchLayer : public SubLayer {
 public:
  struct Opening {
    int categoryId = 0;
    bool elite = false;
    bool backHome = false;             // the back bar leads to the home tab
    PlayerCareerLayer* tab = nullptr;  // selects the next chapter when the player goes on to it
  };
  static void openFromHome(int categoryId, bool elite);

  PlayerCareerMatchLayer(CareerChapters chapters, const Opening& opening);
  ~PlayerCareerMatchLayer() override;
  bool init() override;  // fails if no chapter has this id
  void onEnter() override;
  void leftItemCb(Object* sender) override;

 private:
  // One of the two lists, with its state from the server.
  struct Side {
    CareerMatchList* list = nullptr;
    Button* tab = nullptr;
    int stars = 0;
    bool leadsOn = false;  // whether the button to the next chapter is shown
  };
  const PlayerCareerCategoryVo& chapter() const { return *chapters_[place_]; }
  Side makeSide(CareerMode mode, const char* tab);
  void addFoot();
  void showChapter();

  void requestMatchInfo();
  void onMatchInfoCb(PlayerCareerModel& model);
  void showResults(Side& side, const Dictionary<PlayerCareerMatchResultVo>& results, int rewardStatus);
  void showNormal() { slideTo(normal_); }
  void showElite();
  void slideTo(Side& side);
  float placeOf(const Side& side) const;
  void updateTabs();
  void nextChapter();

  void onWish(CareerMatchRow& row, CareerMatchRow::Wish wish);
  void challenge(const PlayerCareerMatchVo& match);
  void sweepAgain();
  void onPlayed(PlayerCareerPveModel& model);
  void sweep(int count);
  void countSweeps(int count);
  void onSwept(PlayerCareerPveModel& model);
  void offerReset(const PlayerCareerMatchVo& match);
  void requestReset();
  void onResetCb(PlayerCareerModel& model);
  void requestReward();
  void onRewardCb();
  void offerScouts();
  void openScouts();

  void goOnWithLesson();
  void onLesson(int click);

  CareerChapters chapters_;
  size_t place_ = 0;
  bool wantsElite_;  // show the elite matches after the first response
  const bool backHome_;
  Weak<PlayerCareerLayer> tab_;
  Side normal_, elite_;
  Side* shown_ = &normal_;
  int needStar_ = 0;
  bool eliteIsOpen_ = false;
  int lessonDefeats_ = 0;
  Widget* head_ = nullptr;
  ImageView* portrait_ = nullptr;
  CareerEliteLock* lock_ = nullptr;
  ControlButton* next_ = nullptr;
  ServerStamp loadedState_;  // when the results were loaded
  Pending<PlayerCareerModel> info_, reset_, reward_;
};
