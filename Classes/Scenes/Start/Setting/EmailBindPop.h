#pragma once
#include "Base/Unfinished.h"
#include "Model/Start/Setting/SettingModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/Pop.h"

// Binds an e-mail address in two steps: the server mails a code to it, and the player types the code. As Unfinished,
// the pop isn't reloaded while he waits for the code.
class EmailBindPop : public Pop, public Unfinished, private EditBox::Delegate {
 public:
  bool init() override;

 private:
  struct Field {
    EditBox* box = nullptr;
    Label* message = nullptr;
    void tell(const std::string& text, bool good) const;
  };

  Field addField(const char* placeholder, EditBox::Mode mode, float depth);
  Label* addLine(const std::string& text, float depth);
  void editBoxReturned(EditBox* box) override;
  void emailCodeBtnCallback();
  void emailCodeCb(SettingModel& model);
  void updateTimer();
  void okBtnCallback();
  void bindEmialCb(SettingModel& model);

  Field address_, code_;
  Label* countDown_ = nullptr;
  ControlButton *codeButton_ = nullptr, *ok_ = nullptr;
  long long finishTime_ = 0;
  Pending<SettingModel> request_;
};
