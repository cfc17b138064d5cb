#pragma once
#include "Base/Texts.h"
#include "engine/draw/label.h"
#include "engine/ui/widgets.h"

// Counts down to a time on the game clock, also while it is off stage.
//   timer_ = add(make<CommonTimer>(), place);
//   timer_->thenAsk({this, &Panel::requestInfo});
//   showCountdown(*caption_, *timer_, info.getCountDown());  // "Ends in 1d 02:03:04", centred as one line
class CommonTimer : public Node {
 public:
  enum Format { Clock = 0, HoursMinutesSeconds = 1, Seconds = 2, MinutesSeconds = 3, Days = 4, HoursMinutes = 5 };

  CommonTimer();
  void onEnter() override;
  void setLeftTime(long long seconds);
  void setFinishTime(long long time);
  void reset();                          // nothing is waited for any more
  void setDes(const std::string& text);  // in place of the time
  void setCustomFormat(const std::string& format, int mode);
  void setTimeFontSize(float size) { label_->setFontSize(size); }
  void setColor(Color color) override { label_->setColor(color); }
  void setLabAnchorPoint(Vec anchor) { label_->setAnchor(anchor); }
  void setEndText(const std::string& text) { endText_ = text; }  // what it shows at zero
  void setTextX(float x) { label_->setX(x); }
  float textWidth() const { return label_->width(); }
  long long leftTime() const { return left_; }  // seconds
  void updateTime();
  // At zero, once; it gets the timer or nothing. A countdown that is set to 0 ends at once.
  void onEnd(const Call<CommonTimer*>& call) { end_ = call; }
  // Only when a countdown that was running reaches zero, after onEnd(). What may be bought no longer ends here, not when
  // the server has been asked.
  void onRunOut(const Call<CommonTimer*>& call) { runOut_ = call; }
  // What comes next is the server's to tell. It counts in parts of seconds, so it is asked a moment after a countdown
  // that was running, and twice more while it says 0 or nothing; never while something is unfinished.
  void thenAsk(const Call<CommonTimer*>& call) { next_ = call; }

 protected:
  virtual void show(const std::string& text) { label_->setText(text); }

 private:
  void runUntil(long long end);
  void onUpdate();
  void askIn(int seconds);
  void ask();
  std::string shown() const;

  Label* label_;
  long long endTime_ = 0, left_ = 0;
  int mode_ = Clock, wait_ = 0;
  std::string format_, endText_;
  Call<CommonTimer*> end_, runOut_, next_;
};

// A countdown that stands by its left end, as behind a caption.
//   timer_ = addLeftTimer(*root_, behind(*caption), {.size = 22, .color = colors::yellow});
struct TimerLook {
  float size = 20;
  Color color{234, 255, 0};
  bool inDays = false;  // with the usual format; showCountdown() sets it anyway
};
CommonTimer* addLeftTimer(Node& on, Vec place, const TimerLook& look = {});

// A caption with its countdown behind it.
struct CountdownLine {
  TextKey format{texts::activity, "timerFormat1"};  // takes days, hours, minutes and seconds
  TextKey end{texts::activity, "cc_show_time_0"};   // in place of the time at zero
  float middle = 320, gap = 2;
};
// Both are put by their left ends: the caption's anchor is (0, 0.5), the timer comes from addLeftTimer().
void showCountdown(Node& caption, CommonTimer& timer, long long seconds, const CountdownLine& line = {});
void centreCountdown(Node& caption, CommonTimer& timer, const CountdownLine& line = {});  // after another caption
