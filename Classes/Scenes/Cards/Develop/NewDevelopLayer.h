#pragma once
#include "Scenes/Common/Pages/TabHost.h"

class TipItem;

// Special training of one player: the ordinary one and, for clubs of a high level, super training.
//   LayerController::getInstance()->pushSubLayer(make<NewDevelopLayer>(cardId));
class NewDevelopLayer : public TabHost {
 public:
  enum Page { kDevelop, kSuperDevelop };

  explicit NewDevelopLayer(long long cardId = 0) : developCardId_(cardId) {}
  bool init() override;

 private:
  bool mayLeave(int toTag) override;
  void entered(int tag) override;
  void madeButtons() override;
  void setDevelopCardId(Object* id);
  void updateDevelopNum(int count) { propNum_ = count; }

  // Player and item count that one page has shown last; the other page takes them over.
  long long developCardId_;
  int propNum_ = -1;  // -1: not known
  TipItem* tip_ = nullptr;
};
