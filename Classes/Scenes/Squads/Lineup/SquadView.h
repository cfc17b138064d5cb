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

// A lineup to look at: a pitch that takes no touches, the kit toggle, the plate of the set bonus, ratings and coach. A
// derived screen loads the lineup, hands it to show(), and adds its own buttons: see CrossServerLineup.h. For a lineup
// with a saved coach and the club's plain kit:
//   SquadView({.ratings = Ratings::Board, .coach = Coach::Saved, .savesPresent = false})
//   show(model.shown(SavedLineupModel::Kit::Plain));
// For another club's lineup, with the club's row in place of the title, see ClubSquadView.h.
struct SquadViewKind {
  // Rolling: counters below the title. Board: a small board at the pitch's lower left corner. OnPitch: the pitch's own
  // ratings, followed by the power.
  enum class Ratings { None, Rolling, Board, OnPitch };
  // Users: the user's present coach. Saved: the lineup's coach, in the badge for own coaches. Foreign: the lineup's
  // coach, in the badge for other clubs.
  enum class Coach { None, Users, Saved, Foreign };
  struct Plate {
    const char* picture = "cp_club1.png";  // "": no plate
    float fontSize = 20;
    std::optional<Vec> label = Vec{80, 32};  // position of the text; nullopt: the plate's middle
  };

  SetBonusRule bonus{};
  Ratings ratings = Ratings::None;
  int mostRating = 9999;
  Coach coach = Coach::Users;
  bool stamina = true;    // bars on the cards
  bool framed = true;     // with background and back bar; false for a page of a screen with tabs
  bool titleBar = false;  // with an empty title bar behind the header
  // Loads the lineup at every entry; otherwise only when none is shown or the shown one is outdated.
  bool reloads = false;
  // Saving copies the club's present lineup, so its set bonus is shown. False: the bonus is computed from the saved
  // lineup.
  bool savesPresent = true;
  const char* title = "ls_title.png";
  bool titled = true;      // otherwise the title's space stays empty
  float pitchDepth = 280;  // distance of the pitch's lower edge below the centre of the middle area
  float kitsDepth = 150;   // distance of the kit toggle below the top of the middle area
  Plate plate{};
};

class SquadView : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;

  void show(const ShownLineup& lineup);       // with the set bonus of its players
  void showSaved(const ShownLineup& lineup);  // after a save, with a toast
  bool getLineupInited() const { return lineupInited_; }
  const SetBonus& bonus() const { return bonus_; }

 protected:
  explicit SquadView(const SquadViewKind& kind) : kind_(kind) {}
  virtual void load() {}      // requests the lineup; empty if the opener brings it
  virtual float addHeader();  // returns the height of the header
  LineupView& pitch() const { return *pitch_; }

  // Add a button to the back bar, in its middle or at its right end.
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
  ServerStamp loadedState_;  // when the shown lineup was loaded
  int coachId_ = 0;          // of the shown lineup
  SetBonus bonus_;
  LineupView* pitch_ = nullptr;
  ControlButton* kitToggle_ = nullptr;
  // Null unless the kind has them.
  Label* bonusLabel_ = nullptr;
  ScrollZongheItem* counters_ = nullptr;
  CommonZonghe* board_ = nullptr;
  CoachHead* savedCoach_ = nullptr;
  CoachHeadTwo* foreignCoach_ = nullptr;
};
