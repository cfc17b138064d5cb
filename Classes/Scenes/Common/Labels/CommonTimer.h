#pragma once
#include "Base/Texts.h"
#include "engine/draw/label.h"
#include "engine/ui/widgets.h"

// A label that counts down to a server time, and goes on while it is off stage.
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
  void reset();                          // clears the text and stops, without any callback
  void setDes(const std::string& text);  // stops, and shows this text
  void setCustomFormat(const std::string& format, int mode);
  void setTimeFontSize(float size) { label_->setFontSize(size); }
  void setColor(Color color) override { label_->setColor(color); }
  void setLabAnchorPoint(Vec anchor) { label_->setAnchor(anchor); }
  void setEndText(const std::string& text) { endText_ = text; }  // shown at zero
  void setTextX(float x) { label_->setX(x); }
  float textWidth() const { return label_->width(); }
  long long leftTime() const { return secondsLeft_; }  // seconds
  void updateTime();
  // Called at zero, with the timer as its argument or without any. A countdown that is set to 0 ends at once.
  void onEnd(const Call<CommonTimer*>& call) { end_ = call; }
  // Called after onEnd(), but only if a running countdown reaches zero. Use it for offers that end at this moment,
  // without waiting for the server.
  void onRunOut(const Call<CommonTimer*>& call) { runOut_ = call; }
  // For countdowns after which new data has to be loaded. Called 2 seconds after a running countdown has reached zero,
  // since the server's clock may be a little behind, and twice more unless a new time is set. While the player is in
  // the middle of something (Unfinished), the call waits.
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
  long long endTime_ = 0, secondsLeft_ = 0;
  int mode_ = Clock, wait_ = 0;
  std::string format_, endText_;
  Call<CommonTimer*> end_, runOut_, next_;
};

// The look of a countdown whose position is its left end, for example behind a caption.
//   timer_ = addLeftTimer(*root_, behind(*caption), {.size = 22, .color = colors::yellow});
struct TimerLook {
  float size = 20;
  Color color{234, 255, 0};
  bool inDays = false;  // shows days, too, in the usual format; showCountdown() always does so
};
CommonTimer* addLeftTimer(Node& on, Vec place, const TimerLook& look = {});

// The texts and the position of a caption with a countdown behind it.
struct CountdownLine {
  TextKey format{texts::activity, "timerFormat1"};  // gets days, hours, minutes and seconds
  TextKey end{texts::activity, "cc_show_time_0"};   // shown instead of the time at zero
  float middle = 320, gap = 2;
};
// Starts the countdown and centres it together with its caption. The positions of both must be their left ends: the
// caption has the anchor (0, 0.5), the timer comes from addLeftTimer().
void showCountdown(Node& caption, CommonTimer& timer, long long seconds, const CountdownLine& line = {});
// Call it when the caption has changed.
void centreCountdown(Node& caption, CommonTimer& timer, const CountdownLine& line = {});
