#pragma once
#include "engine/draw/label.h"
#include "engine/ui/widgets.h"

// Counts down to a time on the game clock, also while it is off stage.
class CommonTimer : public Node {
 public:
  enum Format { Clock = 0, HoursMinutesSeconds = 1, Seconds = 2, MinutesSeconds = 3, Days = 4, HoursMinutes = 5 };

  CommonTimer();
  void setLeftTime(long long seconds);
  void setFinishTime(long long time);
  void reStarSchedule();
  void reset();
  void setDes(const std::string& text);  // in place of the time
  void setCustomFormat(const std::string& format, int mode);
  void setTimeFontSize(float size) { label_->setFontSize(size); }
  void setColor(Color color) override { label_->setColor(color); }
  void setLabAnchorPoint(Vec anchor) { label_->setAnchor(anchor); }
  float textWidth() const { return label_->width(); }
  void updateTime();
  // At zero, once; it gets the timer or nothing.
  void onEnd(const Call<CommonTimer*>& call) { end_ = call; }

 private:
  void start(long long end);
  void onUpdate();
  std::string shown() const;

  Label* label_;
  long long endTime_ = 0, left_ = 0;
  int mode_ = Clock;
  std::string format_;
  Call<CommonTimer*> end_;
};

// The dots below pages.
class CommonTabItem : public WidgetLayer {
 public:
  bool init() override;
  void refreshTab(int count, int selected);
  void setTabDistance(int distance) { distance_ = distance; }
  void setTabTexture(const std::string& normal, const std::string& chosen);

 private:
  Widget* root_ = nullptr;
  int shown_ = 0, distance_ = 20;
  Weak<ImageView> chosen_;
  std::string normalPicture_ = "tab_dot_d.png", chosenPicture_ = "tab_dot_h.png";
};
