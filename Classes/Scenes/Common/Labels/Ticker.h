#pragma once
#include <deque>

#include "engine/ui/widgets.h"

// Running notices. What they say and when they are fetched is their owner's affair.

// Lines that roll upwards through a window, round and round; as long as all fit, they stand still.
//   winners_ = add(make<Ticker>(Size{300, 144}, TickerKind{.lines = 4}, Ticker::Fill(this, &LuckyCat::showWinner)));
//   winners_->setCount(messages_.size());  // void showWinner(Widget& line, size_t index): the line is an empty panel
struct TickerKind {
  size_t lines = 1;      // in view
  float wait = 2;        // from one roll's start to the next
  float firstWait = -1;  // below 0: the same
  float rollSeconds = 1;
};

class Ticker : public Panel {
 public:
  using Fill = Call<Widget&, size_t>;
  Ticker(Size size, const TickerKind& kind, const Fill& fill);
  void onEnter() override;

  void setCount(size_t count);  // begins anew
  void rollIn(size_t index);    // for an owner with an order and a timer of its own

 private:
  void addLine(size_t index, Vec place);
  Vec placeOf(size_t line) const;
  void rollOn();

  TickerKind kind_;
  Fill fill_;
  std::deque<Widget*> lines_;  // from the top; one more than fit after a roll
  size_t count_ = 0, next_ = 0;
};

// Texts side by side, each in its colour; its place is the middle of their left end.
//   strip_->push(noticeOf({{news.getTeamName(), colors::orange}, {news.getDesc()}}, 24));
struct NoticePart {
  std::string text;
  Color color = colors::white;
};
Ref<Node> noticeOf(std::initializer_list<NoticePart> parts, float size);

// Notices that cross a strip from right to left, one after the other. Off stage they stand still.
//   strip_ = add(make<TickerStrip>(Size{640, 40}, StripKind{.pause = 0.5f, .seconds = 6}));
//   strip_->push(make<Label>(text, 20.0f));
struct StripKind {
  float pause = 0;    // before each
  float speed = 160;  // points a second
  float seconds = 0;  // above 0: each takes so long, whatever its width
  size_t most = 0;    // that wait; more are dropped. 0: any number
  bool repeatsLast = false;
  float y = 0;  // of their middle; 0: that of the strip
};

class TickerStrip : public Panel {
 public:
  TickerStrip(Size size, const StripKind& kind);
  void push(const Ref<Node>& notice);
  bool isIdle() const { return !crossing_; }
  Call<> onIdle;  // the last one has left

 private:
  void start(const Ref<Node>& notice);
  void step(float seconds);

  StripKind kind_;
  std::deque<Ref<Node>> waiting_;
  Ref<Node> crossing_;
  float pause_ = 0;
};
