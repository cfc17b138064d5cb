#pragma once
#include "Scenes/Common/Pops/Pop.h"

// Asks before a paid draw. With its box ticked, TipUtil::getStatus(statusKey) is false for the rest of the day.
//   if (!TipUtil::getInstance()->getStatus(key)) return recruit();
//   Pop::show<RecruitConfirmPop>(RecruitConfirmPop::Texts{cost, count, about}, key, Call<>(this, &Panel::recruit));
class RecruitConfirmPop : public Pop {
 public:
  struct Texts {
    std::string cost, count, description;
  };
  RecruitConfirmPop(Texts texts, std::string statusKey, const Call<>& confirmed)
      : texts_(std::move(texts)), statusKey_(std::move(statusKey)), confirmed_(confirmed) {}
  bool init() override;

 private:
  void confirm();

  Texts texts_;
  std::string statusKey_;
  Call<> confirmed_;
  CheckBox* notAgain_ = nullptr;
};
