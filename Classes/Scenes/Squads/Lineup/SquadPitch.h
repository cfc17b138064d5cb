#pragma once
#include "Base/Unfinished.h"
#include "Control/GmControl.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/ScreenPage.h"
#include "Scenes/Squads/Lineup/SquadMode.h"

class LineupView;

// The editor's page with the team on the pitch: rearranging it shows the ratings and the set bonus that it would have,
// until it is saved. Whenever the page enters it loads the lineup, where the mode has a command for that.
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

  FIELD(bool, LineupChanged)  // what is on the pitch is not saved yet
  bool isUnfinished() const override { return getLineupChanged(); }
  void requestSaveLineup();
  void discardChanges();
  LineupView& view() const { return *view_; }

 protected:
  Squad& squad() const { return mode_.squad(); }
  virtual void load();                     // ends in updateLineupView
  virtual bool accepts() { return true; }  // what was loaded; else the pitch stays as it is
  void updateLineupView();
  virtual void showedSaved() {}  // the pitch was filled anew from the squad
  virtual void saved() {}
  virtual void showRatings(const SquadRatings& ratings);
  Node* bonusPlate() const { return bonusLabel_ ? bonusLabel_->parent() : nullptr; }
  void preview();
  void toBench() { showBench(true); }       // else the formations may be in its place
  void updateWoundAndPower();               // for the notification of that name
  void onPlayerId(Object* id);              // only he has changed
  bool asksFirst() const;                   // about what is not saved yet
  int drinksNeeded() const;                 // by the eleven that is saved
  bool takeRefill(const BaseModel& model);  // the answer that they have drunk, else the player is told

  ControlButton *kitToggle_ = nullptr, *kitChoice_ = nullptr;
  int bookings_;  // as in the mode, until an answer tells

 private:
  void addButtons();
  void showSaved();
  void showTeam(const Squad::Players& team, int formationId);
  std::map<int, long long> savedIds() const;
  bool knowsBench() const { return !squad().benchPlaces().empty(); }  // else load() has to fetch its places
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
  std::map<int, long long> shownIds_;  // who was saved where when the arranging began
  std::map<int, long long> sentIds_;   // of the save that is out
  int sentFormation_ = 0;
  Pending<SquadLineupModel> request_;
};
