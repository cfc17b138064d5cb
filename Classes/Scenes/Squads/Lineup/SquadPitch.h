#pragma once
#include "Base/Unfinished.h"
#include "Control/GmControl.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/ScreenPage.h"
#include "Scenes/Squads/Lineup/SquadMode.h"

class LineupView;

// The editor's page with the team on the pitch. Unsaved changes are shown with the ratings and the set bonus that they
// would bring. SquadMode::loads says when the page loads the lineup.
//
//   {kPitch, "zr", pageOf<SquadPitch>(std::cref(kClanMode))}
//
// A subclass adds controls of its own after init(), as NewLineupImage does.
class SquadPitch : public ScreenPage, public Unfinished {
 public:
  explicit SquadPitch(const SquadMode& mode) : bookings_(mode.bookings), mode_(mode) {}
  bool init() override;
  void onEnter() override;
  void onExit() override;

  FIELD(bool, LineupChanged)  // the pitch shows changes that are not saved
  bool isUnfinished() const override { return getLineupChanged(); }
  void requestSaveLineup();
  void discardChanges();
  LineupView& view() const { return *view_; }

 protected:
  Squad& squad() const { return mode_.squad(); }
  virtual void load();                     // has to end with updateLineupView()
  virtual bool accepts() { return true; }  // whether the loaded lineup may be shown
  void updateLineupView();
  virtual void showedSaved() {}  // called when the pitch shows the saved lineup
  virtual void saved() {}
  virtual void showRatings(const SquadRatings& ratings);
  Node* bonusPlate() const { return bonusLabel_ ? bonusLabel_->parent() : nullptr; }
  void preview();
  void toBench() { showBench(true); }       // shows the bench, which the choice of formations may have replaced
  void updateWoundAndPower();               // for the notification of that name
  void onPlayerId(Object* id);              // updates the card of this player
  bool asksFirst() const;                   // returns whether there are unsaved changes, and asks the player about them
  int drinksNeeded() const;                 // number of drinks that refill the stamina of the saved eleven
  bool takeRefill(const BaseModel& model);  // returns whether the stamina was refilled; otherwise the player sees why

  ControlButton *kitToggle_ = nullptr, *kitChoice_ = nullptr;
  int bookings_;  // style of the booking marks: that of the mode, until a response brings another

 private:
  void addButtons();
  void showSaved();
  void showTeam(const Squad::Players& team, int formationId);
  std::map<int, long long> savedIds() const;
  // Returns whether the open places of the bench are known. If not, load() requests them.
  bool knowsBench() const { return !squad().benchPlaces().empty(); }
  void showBonus(const SetBonus& bonus);
  void showBonusPop();
  void showBench(bool bench);
  void toFormations() { showBench(false); }
  void switchKits();
  void chooseKit();
  void positionChangeCallback();
  void onUpdatePlayer(Object* player);
  void onLoaded(SquadLineupModel& model);
  void onSaved(SquadLineupModel& model);

  const SquadMode& mode_;
  LineupView* view_ = nullptr;
  Node *formationGroup_ = nullptr, *kitGroup_ = nullptr;
  ControlButton *toBench_ = nullptr, *toFormations_ = nullptr;
  Label* bonusLabel_ = nullptr;
  SetBonus bonus_;
  bool justSaved_ = false;
  std::map<int, long long> shownIds_;  // the saved lineup with which the unsaved changes began
  std::map<int, long long> sentIds_;   // player ids in the open save request, by position
  int sentFormation_ = 0;
  Pending<SquadLineupModel> request_;
};
