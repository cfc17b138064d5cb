#pragma once
#include <optional>

#include "Base/Unfinished.h"
#include "Data/Items/CommonEquipUpgradeInfo.h"
#include "Model/Cards/Transfer/EquipTransfer.h"
#include "Model/Equipment/Equip/EquipmentModel.h"
#include "Net/Pending.h"
#include "Scenes/Cards/Transfer/TransferPage.h"
#include "Scenes/Common/Cards/EquipItems.h"

// Transfers the growth of one piece of equipment to another. With the option of the second group, the source instead
// turns back into the piece that it was made from.
class TransferEquipLayer : public TransferPage, public Choices {
 public:
  bool isUnfinished() const override { return ids_ != decltype(ids_){}; }  // a new visit would clear the chosen pieces
  bool init() override;
  void beginVisit();  // empties the page, unless the user only returns from a list or a preview
  void updateLeftCard(const Ref<ConfigEquipItem>& item) { choose(kSource, item->equipVo.getId()); }
  void updateRightCard(const Ref<ConfigEquipItem>& item) { choose(kTarget, item->equipVo.getId()); }

 private:
  const EquipmentInstanceVo* piece(Side side) const;
  bool returns() const { return options_.selected() == equipTransfer::kReturn; }
  const EquipUpgradeVo* recipe() const;
  int viable() const;
  void onSource() { openList(kSource); }
  void onTarget() { openList(kTarget); }
  void openList(Side side);
  void choose(Side side, long long id);
  void showCards() override;

  void toggle(TransferItemVo& option, TransferOptions::Group group) override;
  bool isReady() const override { return piece(kSource) && (returns() || piece(kTarget)); }
  TransferPrice price() const override;
  // Returns nothing if no transfer is possible, and shows the reason.
  std::optional<equipTransfer::Outcome> outcome(const char* nothingChosen) const;
  void onPreview() override;
  void onTransfer() override;
  void onConfirmed(int warning);
  void confirmOrSend();
  void transferCb(EquipmentModel& model);

  std::array<long long, 2> ids_{};
  std::array<CardSlot<EquipBigItem>*, 2> slots_{};
  CommonPlayerInheritConsume::Costs costs_;
  Dictionary<EquipUpgradeVo> recipes_;
  int warnings_ = 0;                 // bits of the warnings that the user has not confirmed yet
  Pending<EquipmentModel> request_;  // while it is open, pieces and options can't be changed
};
