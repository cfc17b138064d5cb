#pragma once
#include "Data/Items/TeensData.h"
#include "Scenes/Staff/Teens/TeensListPop.h"

// Renews a youth player's contract, ends it, or lets him retire.
class TeensTreatyPop : public TeensListPop {
 public:
  static constexpr char kRenewed[] = "updateByRenewContract";  // notification with the player's new record, or null
  static constexpr char kLeft[] = "updateByRescission";  // notification with a dictionary of the players who remain
  static constexpr char kLastLeft[] = "closeTeensLayer";

  explicit TeensTreatyPop(const TeensPlayerVo& youth) : youth_(youth) {}
  bool init() override;

 private:
  enum Type { kRenewal = 1, kTermination = 2, kRetirement = 3 };

  void showRow(Widget& row, size_t index);
  void guizeCb(size_t index);
  void chooseTreatyBtnCallback(size_t index);
  void tuiyiSureRefresh();
  void send();
  void onChooseTreatyCb(TeensModel& model);

  const TeensPlayerVo youth_;
  std::vector<Ref<TeensContractVo>> contracts_;
  Ref<TeensContractVo> chosen_;
};
