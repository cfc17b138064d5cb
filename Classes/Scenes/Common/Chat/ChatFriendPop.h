#pragma once
#include "Model/Home/Friend/FriendModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/Pop.h"

// Shows what the player can do about the sender of a message. The pop closes when the response has arrived.
class ChatFriendPop : public Pop {
 public:
  static constexpr const char* kShielded = "ShieldFriend";  // posted with the sender's uid, as a Box<std::string>

  static ChatFriendPop* show(const Ref<ChatMessageVo>& message) { return Pop::show<ChatFriendPop>(message); }
  explicit ChatFriendPop(const Ref<ChatMessageVo>& message) : message_(message) {}
  bool init() override;

 private:
  void addSender();
  void requestApply();
  void requestShield();
  void requestReport();
  void checkBattlecallback();
  void onApplyCb(FriendModel& model) { finish(model, "sendok"); }
  void onShieldCb(FriendModel& model);
  void onReportCb(FriendModel& model) { finish(model, "report_tip"); }
  void finish(const FriendModel& model, const char* successKey);

  const Ref<ChatMessageVo> message_;
  Pending<FriendModel> request_;
};
