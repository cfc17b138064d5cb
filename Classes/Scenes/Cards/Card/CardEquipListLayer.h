#pragma once
#include "Model/Equipment/Equip/EquipSaleModel.h"
#include "Model/Equipment/Equip/EquipmentModel.h"
#include "Net/Pending.h"
#include "Scenes/Cards/Card/SaleList.h"

// The club's equipment.
class CardEquipListLayer : public SaleList {
 public:
  CardEquipListLayer();
  bool init() override;
  void onEnter() override;

 private:
  std::vector<Entry> entries() const override;
  std::vector<Spare> spares() const override;
  long long priceOf(long long id) const override;
  void showRow(Widget& row, long long id) override;
  void showInfo(long long id) override;
  void sayNothingTicked() override;

  bool isWaiting() const override { return request_.waiting(); }
  void sendSale(const std::string& ids) override;
  void sendLock(long long id) override;
  void discard(long long id) override;
  void setLock(long long id, int status) override;
  void onSaleEquipCb(EquipSaleModel& model) { onSold(model); }
  void onLockEquipCb(EquipSaleModel& model) { onLocked(model, model.getLockStatus()); }

  void onGetEquipmentListCb(EquipmentModel& model);
  void zbBtnCallback(size_t index);

  Pending<EquipmentModel> list_;
  Pending<EquipSaleModel> request_;
};

// Replaces the club's equipment with the loaded list, and updates the red dot of the equipment collection. Does nothing
// if the request has failed.
void takeEquipmentList(const EquipmentModel& model);
