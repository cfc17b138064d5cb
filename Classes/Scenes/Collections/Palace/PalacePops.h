#pragma once
#include <optional>
#include <vector>

#include "Model/Collections/Palace/GuideGloryPalaceModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/Pop.h"
#include "engine/ui/rows.h"

// Confirms a change of the home team. Its boxes show the one that is about to be it.
class GuideGloryHomeTeamPop : public Pop {
 public:
  GuideGloryHomeTeamPop(int clubId, const Call<int>& confirmed) : clubId_(clubId), confirmed_(confirmed) {}
  bool init() override;

 private:
  void sureBtnCallback();

  int clubId_;
  Call<int> confirmed_;
};

// The cards that are offered for a slot of a club. "chosen" gets the one to put in, or the placed one when he is to be
// taken out; it is not called when nothing changes.
class GuideGloryChoosePop : public Pop {
 public:
  using Chosen = Call<const GuideGloryFormVo&>;
  GuideGloryChoosePop(int clubId, int slot, long long placedId, const Chosen& chosen)
      : clubId_(clubId), slot_(slot), placedId_(placedId), chosen_(chosen) {}
  bool init() override;
  void onEnter() override;

 private:
  void onGetMainInfoCb(GuideGloryPalaceModel& model);
  void showOffer(Widget& cell, size_t index);
  void clickBtnCallback(size_t index);
  void sureBtnCallback();

  int clubId_, slot_;
  long long placedId_;  // 0: the slot is empty
  Chosen chosen_;
  std::vector<Ref<GuideGloryFormVo>> offers_;
  std::optional<size_t> placed_, ticked_;
  Pending<GuideGloryPalaceModel> request_;
  Widget* root_ = nullptr;
  RowList* cells_ = nullptr;
};
