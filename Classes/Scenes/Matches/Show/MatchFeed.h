#pragma once
#include <vector>

#include "Model/Matches/Show/MatchModel.h"
#include "engine/draw/sprite.h"
#include "engine/ui/table.h"

// The commentary: one bubble for each line of the match log, laid out from top to bottom and shown one after the other.
class MatchFeed : public OffsetScroll {
 public:
  struct Line {
    enum Kind { Note, Home, Away } kind;  // a note is shown in the middle
    Node* bubble;
    Ref<ActionVo> action;  // null for notes and closing lines
    bool goal = false;
    int round = 0;           // 1 home, 2 away: that side begins a new attack with this line; 0: no new attack
    bool penalties = false;  // the penalties begin with this line
  };

  MatchFeed(Size view, const MatchModel& model);
  const std::vector<Line>& lines() const { return lines_; }
  void show(const Line& line);  // also scrolls to the line
  void showAllAnimation();

  static bool isGoal(int actionId);
  static std::string getTimeString(int second);  // in minutes and seconds: 85'00

 private:
  void addRound(const RoundVo& round);
  void addAction(const Ref<ActionVo>& action, const RoundVo& round);
  void addNote(int progress);
  void addClosingLines();
  void addInjury(const MatchSide& side, bool home);
  Ref<NineSlice> bubble(const Ref<Node>& text, bool home) const;
  static Vec addTime(Node& board, const std::string& text, bool home, Color color = colors::white);
  static int addSkills(Node& board, const std::vector<int>& arguments, Vec time);
  void put(Line::Kind kind, const Ref<Node>& bubble, const Ref<ActionVo>& action = {});
  void layOut();

  std::vector<Line> lines_;
  std::vector<float> heights_;
  bool penalties_ = false;
  int lastTime_ = 0, newRound_ = 0;
};
