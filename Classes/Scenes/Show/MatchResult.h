#pragma once
#include <vector>

#include "Control/GmControl.h"
#include "engine/draw/label.h"

struct GoodsExVo;
struct MatchGains;
class MatchModel;

// What the closing screens of a match and of a sweep share: they note for the team what it has won, announce a new
// level, let a card be drawn after a boss, and lead back.
class MatchResult : public Layer {
 public:
  bool touchBegan(const Touch&) override { return true; }
  bool backKey() override;  // as the end button

 protected:
  static constexpr int kPriority = -129;
  explicit MatchResult(bool sweep) : sweep_(sweep) {}

  bool begin();  // false: there is no match
  const MatchModel& model() const;
  const MatchGains& gains() const;
  int type() const;
  int lead() const;     // goals more than the other side
  bool hasWon() const;  // or drawn: the awards are the team's
  bool isOneOf(std::initializer_list<int> types) const;
  bool isForWinner() const;          // the goods are, in this kind of match
  std::string activityText() const;  // what an event adds to the points; empty: none

  void takeGains();
  // Goods that the board shows; those that have no picture are left out.
  std::vector<Ref<Node>> dropIcons(const std::vector<Ref<GoodsExVo>>& goods) const;
  Label* addText(Node& on, const std::string& text, float size, Vec place, Vec anchor = {0.5f, 0.5f},
                 Color color = colors::white) const;
  // Runs from the old experience to the new one, full once for each level on the way.
  void addLevelBar(Node& on, const char* fill, const char* ground, Vec place) const;
  // Behind a number: a privilege has made it larger, an event has doubled it ("bit" of the activities).
  void addMarks(Node& on, Vec place, int bit, const char* more, const char* twice) const;
  void addPenalties(Node& on, int home, int away, Vec place) const;  // when the shown goals do not say all
  void addAdvice(Node& on, Vec place);                               // after a loss

  bool hasCards() const;  // to draw from
  void addCards(Node& on, Vec place, const Call<>& shown) const;
  void finish();  // the new level, and the lesson that waits for the end of a match

  void fanhuiCallback();
  void qianghuaCallback();
  void saodangCallback();
  void leave();

 private:
  void showNewLevel();
  void goOnWithLesson();
  const bool sweep_;
  int risenTo_ = 0;  // the team's new level
  bool isComplete_ = false, left_ = false;
};
