#pragma once
#include <string>
#include <vector>

#include "Model/Home/Email/EmailVo.h"

// The mails on the screen. Each change also updates the number of mails behind the home screen's red dot.
class MailBox {
 public:
  using Mails = std::vector<Ref<EmailVo>>;
  static constexpr int kTabs[] = {EmailVo::kMine, EmailVo::kFriends, EmailVo::kEvents, EmailVo::kSystem};

  void replace(const TextDictionary<EmailVo>& mails);
  bool empty() const { return mails_.empty(); }
  Mails of(int tab) const;
  int openingTab() const;  // the first tab with mails

  void remove(const std::string& id);
  void removeIgnorable(int tab);
  void removeClaimed(const std::vector<std::string>& ids);

 private:
  Mails mails_;
};
