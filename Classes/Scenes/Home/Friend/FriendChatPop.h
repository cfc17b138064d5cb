#pragma once
#include "Base/Unfinished.h"
#include "Model/Home/Friend/FriendModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/Pop.h"
#include "engine/ui/textarea.h"

// A private message to one club.
class FriendChatPop : public Pop, public Unfinished, private EditBox::Delegate {
 public:
  static FriendChatPop* show(const FriendVo& club) { return Pop::show<FriendChatPop>(club); }
  explicit FriendChatPop(const FriendVo& club) : friendName_(club.getTeamName()), friendUid_(club.getUid()) {}
  bool init() override;
  bool isUnfinished() const override { return !inputText_.empty(); }

 private:
  void addInput();
  void openKeyboard() { editBox_->send(ControlEvent::TouchUpInside); }
  void editBoxChanged(EditBox*, const std::string& text) override { inputField_->showTyped(text); }
  void editBoxReturned(EditBox* box) override;
  void sendBtnCallback();
  void onSendMsgCb();

  const std::string friendName_, friendUid_;
  std::string inputText_;  // text when the player last closed the keyboard
  TextArea* inputField_ = nullptr;
  EditBox* editBox_ = nullptr;  // hidden, since it has only one line; inputField_ shows its text
  Pending<FriendModel> send_;
};
