#pragma once
#include "Model/Start/Login/CertifyModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/Pop.h"

// Asks for the player's real name and identity number.
class RealNamePop : public Pop {
 public:
  static RealNamePop* show() { return Pop::show<RealNamePop>(); }
  bool init() override;

 private:
  void requestCertify();
  void certifyCb();

  EditBox *name_ = nullptr, *number_ = nullptr;
  Pending<CertifyModel> model_;
};

// A notice about the rules for real names and play time. "confirm": notification that the button posts; "": none.
class RealNameTipPop : public Pop {
 public:
  static RealNameTipPop* show(int type, const std::string& text, const std::string& confirm);
  RealNameTipPop(int type, const std::string& text, const std::string& confirm)
      : type_(type), text_(text), confirm_(confirm) {}
  bool init() override;

 private:
  void confirmBtnCallback();
  int type_;
  std::string text_, confirm_;
};
