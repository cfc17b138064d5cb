#pragma once
#include <deque>

#include "engine/ui/widgets.h"

// Two kinds of running notices. Their owner loads the texts.

// Describes a Ticker: lines that roll upwards in an endless circle. If all of them fit, nothing moves.
//   winners_ = add(make<Ticker>(Size{300, 144}, TickerKind{.lines = 4}, Ticker::Fill(this, &LuckyCat::showWinner)));
//   winners_->setCount(messages_.size());  // void showWinner(Widget& line, size_t index): the line is an empty panel
struct TickerKind {
  size_t lines = 1;      // number of visible lines
  float wait = 2;        // seconds from the start of one roll to the next
  float firstWait = -1;  // seconds before the first roll; below 0: like "wait"
  float rollSeconds = 1;
};

// Shows notices in lines that roll upwards.
class Ticker : public Panel {
 public:
  using Fill = Call<Widget&, size_t>;
  Ticker(Size size, const TickerKind& kind, const Fill& fill);
  void onEnter() override;

  void setCount(size_t count);  // begins again with the first line
  void rollIn(size_t index);    // rolls in this line now, for owners with an order and a timer of their own

 private:
  void addLine(size_t index, Vec place);
  Vec placeOf(size_t line) const;
  void rollOn();

  TickerKind kind_;
  Fill fill_;
  std::deque<Widget*> lines_;  // from the top; after a roll, the first one is above the visible lines
  size_t count_ = 0, next_ = 0;
};

// A part of a notice: a text with its own colour. noticeOf() returns the parts side by side, in a node whose position
// is the middle of their left end.
//   strip_->push(noticeOf({{news.getTeamName(), colors::orange}, {news.getDesc()}}, 24));
struct NoticePart {
  std::string text;
  Color color = colors::white;
};
Ref<Node> noticeOf(std::initializer_list<NoticePart> parts, float size);

// Describes a TickerStrip: notices cross it from right to left, one after the other. They stop while the strip is off
// stage.
//   strip_ = add(make<TickerStrip>(Size{640, 40}, StripKind{.pause = 0.5f, .seconds = 6}));
//   strip_->push(make<Label>(text, 20.0f));
struct StripKind {
  float pause = 0;    // seconds before each notice
  float speed = 160;  // points per second
  float seconds = 0;  // above 0: each notice takes this time, whatever its width
  size_t most = 0;    // number of notices that can wait; further ones are dropped. 0: any number
  bool repeatsLast = false;
  float y = 0;  // height of the notices' middle; 0: the middle of the strip
};

// Shows notices that cross a strip from right to left.
class TickerStrip : public Panel {
 public:
  TickerStrip(Size size, const StripKind& kind);
  void push(const Ref<Node>& notice);
  bool isIdle() const { return !crossing_; }
  Call<> onIdle;  // called when the last notice has left

 private:
  void start(const Ref<Node>& notice);
  void step(float seconds);

  StripKind kind_;
  std::deque<Ref<Node>> waiting_;
  Ref<Node> crossing_;
  float pause_ = 0;
};
