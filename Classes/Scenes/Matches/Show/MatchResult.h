#pragma once
#include <vector>

#include "Control/GmControl.h"
#include "Scenes/Matches/Show/ShownTeams.h"
#include "engine/draw/label.h"

// What the closing screens of a match and of a sweep share: they note for the team what it has won, announce a new
// level, let a card be drawn after a boss, and lead back.
class MatchResult : public Layer {
 public:
  MatchResult(const Ref<MatchModel>& match, const MatchKind& kind)
      : match_(match), kind_(kind), teams_(*match, kind, ShownTeams::Result) {}
  const MatchModel& match() const { return *match_; }
  bool touchBegan(const Touch&) override { return true; }
  bool backKey() override;    // as the end button
  void zhenrongCallback();    // to the lineup
  void shangchengCallback();  // to the store

 protected:
  static constexpr Vec kMiddle{0.5f, 0.5f}, kLeft{0, 0.5f}, kRight{1, 0.5f};  // anchors
  static constexpr float kBeforeCards = 2;                                    // seconds
  void begin();
  const MatchKind& kind() const { return kind_; }
  MatchKind::Sweep saoDang() const { return kind_.sweep; }
  const MatchGains& gains() const { return match_->gains; }
  const ShownTeams& teams() const { return teams_; }
  // Those that have no picture are left out.
  static std::vector<Ref<Node>> iconsOf(const MatchGains::Drops& goods);
  static AtlasLabel* addNumber(Node& on, int number, Vec place, Vec anchor = kMiddle);
  static void addPrivilegeHint(Node& on, Vec place);
  void addLevel(Node& on, Vec mark, Vec number) const;
  // Runs from the old experience to the new one, full once for each level on the way.
  void addLevelBar(Node& on, const char* fill, const char* ground, Vec place) const;
  // Behind a number: a privilege has made it larger, an event has doubled it.
  enum Doubled { Experience = 1, Coin = 2 };
  void addMarks(Node& on, Vec place, Doubled what, const char* more, const char* twice) const;
  void addAdvice(Node& on, Vec speech, Vec button);  // after a loss

  bool hasCards() const;  // to draw from
  void addCards(Node& on, Vec middle, const Call<>& shown) const;
  bool hasRisen() const { return gains().newLevel > gains().oldLevel && gains().oldLevel > 0; }
  void finish();  // everything is shown: the new level follows

  static constexpr float kAgainX = 220;  // of the button for another sweep
  bool isRepeatable() const { return match().hasWon() && saoDang() == MatchKind::Repeatable; }
  float endX() const;  // of the end button

  void fanhuiCallback();
  void saodangCallback();
  void qianghuaCallback();
  void leave();

 private:
  void showNewLevel();

  const Ref<MatchModel> match_;
  const MatchKind kind_;
  const ShownTeams teams_;
  bool isComplete_ = false, left_ = false;
};
