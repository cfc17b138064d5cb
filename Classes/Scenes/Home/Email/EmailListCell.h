#pragma once
#include "Control/GmControl.h"
#include "Scenes/Home/Email/MailAction.h"
#include "engine/ui/table.h"

// A mail in a row, with the buttons of its kind.
class EmailListCell : public TableCell {
 public:
  static constexpr const char* kExpired = "UpdateEmailList";  // posted when the mail's countdown ends
  using Act = Call<const EmailVo&, MailAction>;

  explicit EmailListCell(const Act& act) : act_(act) {}
  void setConfigData(const Ref<EmailVo>& mail);

 private:
  void addTexts(bool hasButtons);
  void addTime();
  void addRatings();
  void onButton(Control* button);
  void timerCb() { notifications::post(kExpired); }

  const Act act_;
  Ref<EmailVo> mail_;
};
