#pragma once
#include "Data/Items/SouvenirData.h"
#include "Scenes/Common/Pops/Pop.h"

// One souvenir; a placed one can be taken off the board from here.
class SouvenirInfoPop : public Pop {
 public:
  static constexpr const char* kTakeOff = "ScratchUnLoad";
  static void show(const SouvenirVo& shown, Node* screen = nullptr);

  explicit SouvenirInfoPop(const SouvenirVo& shown) : shown_(shown) {}
  bool init() override;

 private:
  void unloadCallback();
  SouvenirVo shown_;
};
