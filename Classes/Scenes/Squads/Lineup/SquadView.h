#pragma once
#include "Model/Readers/ShownLineup.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Util/Team/ServerStamp.h"
#include "Util/Team/SetBonus.h"

class CoachHead;
class CoachHeadTwo;
class CommonZonghe;
class LineupView;
class ScrollZongheItem;

// A lineup to look at: the pitch that takes no touch, the kit toggle, the plate of the set bonus, ratings and coach.
// A member asks the server, hands the answer to show(), and brings its own buttons: see CrossServerLineup.h. One with a
// coach of its own and the club's plain kit:
//   SquadView({.ratings = Ratings::Board, .coach = Coach::Saved, .savesPresent = false})
//   show(model.shown(SavedLineupModel::Kit::Plain));
// Another club, with its row in place of the title: ClubSquadView.h.
struct SquadViewKind {
  // Counters below the title; a small board at the left foot of the pitch; the pitch's own, with the power behind them.
  enum class Ratings { None, Rolling, Board, OnPitch };
  // The user's present one; the lineup's in the user's badge; the lineup's in that of another club.
  enum class Coach { None, Users, Saved, Foreign };
  struct Plate {
    const char* picture = "cp_club1.png";  // "": none
    float fontSize = 20;
    std::optional<Vec> label = Vec{80, 32};  // none: in its middle
  };

  SetBonusRule bonus{};
  Ratings ratings = Ratings::None;
  int mostRating = 9999;
  Coach coach = Coach::Users;
  bool stamina = true;    // bars on the cards
  bool framed = true;     // with background and back bar; not as a page of a screen with tabs
  bool titleBar = false;  // an empty one, behind the head
  bool reloads = false;   // at every entry; else until a lineup has been shown that is still true
  // What is saved is the club's present lineup, with the bonus that this has; else the bonus is that of the answer.
  bool savesPresent = true;
  const char* title = "ls_title.png";
  bool titled = true;      // else its room stays free
  float pitchDepth = 280;  // of its lower edge, below the centre of the middle area
  float kitsDepth = 150;   // of the toggle, below the top of the middle area
  Plate plate{};
};

class SquadView : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;

  void show(const ShownLineup& lineup);       // with the bonus that it earns
  void showSaved(const ShownLineup& lineup);  // after a save: with a toast
  bool getLineupInited() const { return lineupInited_; }
  const SetBonus& bonus() const { return bonus_; }

 protected:
  explicit SquadView(const SquadViewKind& kind) : kind_(kind) {}
  virtual void load() {}    // asks for the lineup, unless the opener brings it
  virtual float addHead();  // answers its height
  LineupView& pitch() const { return *pitch_; }

  // On the back bar: in its middle, and at its right end.
  ControlButton* addTextButton(const char* key, const Tap& tap);
  ControlButton* addImageButton(const char* picture, const Tap& tap);

 private:
  void addPitch();
  void addRatings();
  void addPlate(float y);
  void addCoach();
  void fill(const ShownLineup& lineup, const SetBonus& bonus);
  void showBonusText();
  void showRatings(const ShownLineup& lineup);
  void clothCallback();

  const SquadViewKind kind_;
  bool lineupInited_ = false;
  ServerStamp told_;  // of the shown lineup
  int coachId_ = 0;   // of the shown lineup
  SetBonus bonus_;
  LineupView* pitch_ = nullptr;
  ControlButton* kitToggle_ = nullptr;
  // Each of these only where the kind has it.
  Label* bonusLabel_ = nullptr;
  ScrollZongheItem* counters_ = nullptr;
  CommonZonghe* board_ = nullptr;
  CoachHead* savedCoach_ = nullptr;
  CoachHeadTwo* foreignCoach_ = nullptr;
};
