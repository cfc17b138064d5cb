#pragma once
#include "Scenes/Clans/Contention/ContentionPage.h"

// One stadium with its defence positions. In the arranging stage, players take and release positions and limit who may
// take them. In the attack stages they challenge the holders.
class SocietyStadiumInfoLayer : public ContentionPage {
 public:
  SocietyStadiumInfoLayer(int mapType, int stadiumId);
  bool init() override;
  void onEnter() override;

 private:
  void onGetDefendInfo(SocietyStadiumModel& model);
  void onDefendBtCb(SocietyStadiumModel& model);
  void sendPoll() override;
  void showPolled(const SocietyStadiumModel& model) override { show(model); }
  void show(const SocietyStadiumModel& model);
  void updateInfoPanel();
  void showRow(Widget& row, size_t index);

  const StadiumContentionVo* actedOn(size_t index) const;  // null while a poll is open
  void challenge(size_t index);
  void limit(size_t index);
  void view(size_t index);
  void assist(size_t index);
  void askRelease(size_t index);
  void lineupsBtCallback(size_t index);
  void requestTiaozhan(int positionId);
  void onTiaozhanCb();

  void rootersUpgradeBtCallback();
  void onRootersUpgradeCb(SocietyStadiumModel& model);
  void onekeyBtnCallback();
  void attackBtnCallback();

  void limitOne(const StadiumContentionVo& limit) { requestLimit(SocietyStadiumModel::kOnePosition, limit); }
  void limitAll(const StadiumContentionVo& limit);
  void requestLimit(SocietyStadiumModel::LimitScope scope, const StadiumContentionVo& limit);
  void release(int positionId);
  void upgradeRooters(int level);

  int mapType_, stadiumId_;
  StadiumDefenceVo stadium_;
  Dictionary<StadiumContentionVo> positions_;
  StadiumContentionVo oneKeyLimit_;  // the limit that was last set for all positions
  Widget* info_ = nullptr;
  TextView* attacks_ = nullptr;
  RowList* rows_ = nullptr;
  ControlButton* oneKey_ = nullptr;
};
