#pragma once
#include "Data/Items/SouvenirData.h"
#include "Scenes/Common/Pops/Pop.h"

// One souvenir. A placed one can be taken off the board from here, if "takeOff" is given: it gets its id.
class SouvenirInfoPop : public Pop {
 public:
  static void show(const SouvenirVo& shown, const Call<int>& takeOff = {}, Node* screen = nullptr);

  explicit SouvenirInfoPop(const SouvenirVo& shown, const Call<int>& takeOff = {}) : shown_(shown), takeOff_(takeOff) {}
  bool init() override;

 private:
  void unloadCallback();

  const SouvenirVo shown_;
  const Call<int> takeOff_;
};
