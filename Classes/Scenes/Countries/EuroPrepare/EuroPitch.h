#pragma once
#include "Model/Matches/Show/MatchViewModel.h"
#include "Model/Squads/EuroSquad/CseuPrepareModel.h"
#include "Scenes/Squads/Lineup/SquadPitch.h"

class CoachHead;
class LabelCoin;

// The pitch of a country's team, with the country's name and flag, the ratings of its lines compared with the saved
// ones, the head coach, and a button for friendly matches. Members can only look at it.
class EuroPitch : public SquadPitch {
 public:
  explicit EuroPitch(const SquadMode& mode) : SquadPitch(mode), leads_(!mode.manages) {}
  ~EuroPitch() override;
  bool init() override;
  void onEnter() override;

 private:
  struct Badge {
    Sprite *board = nullptr, *up = nullptr, *down = nullptr;
    Label* value = nullptr;
  };
  void addHeader();
  void addBadges();
  void addFriendly();
  void showedSaved() override;
  void showRatings(const SquadRatings& ratings) override;
  float showBadge(const Badge& badge, int saved, int now, float x);

  void showRules();
  void showCoaches();
  void playFriendly();
  void onFriendly();
  void openRefill();
  void requestTiliAllup();
  void tiliAllupCb(CseuPrepareModel& model);

  const bool leads_;
  Badge badges_[3];  // ratings of front, middle and back
  SquadRatings saved_;
  Sprite *wound_ = nullptr, *flag_ = nullptr;
  Label *country_ = nullptr, *team_ = nullptr, *tacit_ = nullptr, *free_ = nullptr;
  LabelCoin* price_ = nullptr;
  ControlButton* refillButton_ = nullptr;
  CoachHead* coach_ = nullptr;
  Pending<CseuPrepareModel> refill_;
};
