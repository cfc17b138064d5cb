#pragma once
#include "Data/Records/PlayerInstanceVo.h"
#include "Model/Cards/Transfer/EquipTransfer.h"
#include "Scenes/Common/Goods/GoodsList.h"
#include "Scenes/Common/Pops/Pop.h"

// The frame of a preview: two large cards under the title.
class TransferPreviewPop : public Pop {
 protected:
  Widget& setUpPreview(std::string_view layout, float titleY);
  template <class Card>
  Card* addCard(bool source, float y) {
    Card* card = root_->addNode(make<Card>(), source ? 146 : 420, y, 2);
    card->setScale(0.8f);
    card->setName(source ? "source after" : "target after");
    return card;
  }
  Widget* root_ = nullptr;
};

// Two players as a transfer would leave them, what it would give back, and the target's favour before and after.
class NewTransferShowPop : public TransferPreviewPop {
 public:
  NewTransferShowPop(const PlayerInstanceVo& source, const PlayerInstanceVo& target, const GoodsList& goods,
                     int bondBefore, int bondAfter);
};

// Two pieces as a transfer would leave them, with their attributes before and after, or with what it would give back.
class NewTransferEquipShowPop : public TransferPreviewPop {
 public:
  explicit NewTransferEquipShowPop(const equipTransfer::Outcome& outcome) : outcome_(outcome) {}
  bool init() override;
  void close() override;

 private:
  void compare(const equipTransfer::Side& side, int firstRow, float loneY);
  void showBigCardInfo(Node* card);

  equipTransfer::Outcome outcome_;
};
