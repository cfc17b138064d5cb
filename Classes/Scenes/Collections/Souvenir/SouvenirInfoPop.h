#pragma once
#include "Data/Items/SouvenirData.h"
#include "Scenes/Common/Pops/Pop.h"

// Shows one souvenir. If it is on the board and "takeOff" is given, a button calls "takeOff" with the souvenir's id.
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
