#pragma once
#include <vector>

#include "Control/GmControl.h"
#include "Scenes/Matches/Show/ShownTeams.h"
#include "engine/draw/label.h"

// Base of the result screens of a match and of a sweep: they add what was won to the team, announce a new level, let
// the user draw a card after a boss, and return to the screen that has started the match.
class MatchResult : public Layer {
 public:
  MatchResult(const Ref<MatchModel>& match, const MatchKind& kind)
      : match_(match), kind_(kind), teams_(*match, kind, ShownTeams::Result) {}
  const MatchModel& match() const { return *match_; }
  bool touchBegan(const Touch&) override { return true; }
  bool backKey() override;    // acts like the end button
  void zhenrongCallback();    // opens the lineup
  void shangchengCallback();  // opens the store

 protected:
  static constexpr Vec kMiddle{0.5f, 0.5f}, kLeft{0, 0.5f}, kRight{1, 0.5f};  // anchors
  static constexpr float kBeforeCards = 2;                                    // seconds until the cards are shown
  void begin();
  const MatchKind& kind() const { return kind_; }
  MatchKind::Sweep saoDang() const { return kind_.sweep; }
  const MatchGains& gains() const { return match_->gains; }
  const ShownTeams& teams() const { return teams_; }
  // Leaves out goods that have no picture.
  static std::vector<Ref<Node>> iconsOf(const MatchGains::Drops& goods);
  static AtlasLabel* addNumber(Node& on, int number, Vec place, Vec anchor = kMiddle);
  static void addPrivilegeHint(Node& on, Vec place);
  void addLevel(Node& on, Vec mark, Vec number) const;
  // The bar runs from the old experience to the new one, and fills once for each level gained.
  void addLevelBar(Node& on, const char* fill, const char* ground, Vec place) const;
  // Marks behind a number: a privilege has increased it, or an event has doubled it.
  enum Doubled { Experience = 1, Coin = 2 };
  void addMarks(Node& on, Vec place, Doubled what, const char* more, const char* twice) const;
  void addAdvice(Node& on, Vec speech, Vec button);  // after a loss

  bool hasCards() const;  // whether there are cards to draw from
  void addCards(Node& on, Vec middle, const Call<>& shown) const;
  bool hasRisen() const { return gains().newLevel > gains().oldLevel && gains().oldLevel > 0; }
  void finish();  // to be called when everything is shown; announces the new level

  static constexpr float kAgainX = 220;  // x of the button for another sweep
  bool isRepeatable() const { return match().hasWon() && saoDang() == MatchKind::Repeatable; }
  float endX() const;  // x of the end button

  void fanhuiCallback();
  void saodangCallback();
  void qianghuaCallback();
  void leave();

 private:
  void showNewLevel();

  const Ref<MatchModel> match_;
  const MatchKind kind_;
  const ShownTeams teams_;
  bool isComplete_ = false, hasLeft_ = false;
};
