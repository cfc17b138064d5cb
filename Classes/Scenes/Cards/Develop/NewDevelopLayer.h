#pragma once
#include "Scenes/Common/Pages/TabHost.h"

class TipItem;

// Special training of one player: the ordinary one and, for the best clubs, super training.
//   LayerController::getInstance()->pushSubLayer(make<NewDevelopLayer>(cardId), false);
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

  // What the one page has last shown goes on to the other.
  long long developCardId_;
  int propNum_ = -1;  // -1: not known
  TipItem* tip_ = nullptr;
};
