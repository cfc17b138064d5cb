#pragma once
#include "engine/draw/label.h"

// A small countdown to a server time, for the rows of lists. Its position is the right end of the text.
//   auto* timer = row.add(make<GoodsTimer>(GoodsTimer::MailDays), 585, 97);
//   timer->onEnd({this, &MailList::refresh});
//   timer->setFinishTime(mail.getEndTime());
class GoodsTimer : public Node {
 public:
  enum Mode { Discount = 0, Hours = 1, MailDays = 2, Advertising = 3 };
  explicit GoodsTimer(Mode mode = Discount);
  void onEnter() override;

  void setFinishTime(long long time);
  // Called when the time is over: at once if setFinishTime() gets a time in the past. If the time is over when the
  // timer enters the stage, the function is called again a second later.
  void onEnd(const Call<GoodsTimer*>& call) { end_ = call; }
  void setColor(Color color) override { label_->setColor(color); }
  void setFontSize(float size) { label_->setFontSize(size); }

 private:
  void updateTime();
  std::string shown(long long left) const;

  Mode mode_;
  Label* label_;
  long long finishTime_ = 0;
  Call<GoodsTimer*> end_;
};
