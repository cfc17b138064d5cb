#pragma once
#include <optional>
#include <vector>

#include "Model/Collections/Palace/GuideGloryPalaceModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/Pop.h"
#include "engine/ui/rows.h"

// Asks the user to confirm a new home team. The ticked box shows which of the three clubs it will be.
class GuideGloryHomeTeamPop : public Pop {
 public:
  GuideGloryHomeTeamPop(int clubId, const Call<int>& confirmed) : clubId_(clubId), confirmed_(confirmed) {}
  bool init() override;

 private:
  void sureBtnCallback();

  int clubId_;
  Call<int> confirmed_;
};

// Chooses a card for a slot of a club. "chosen" gets the card to put in, or the placed card if it is to be taken out.
// Without a change "chosen" isn't called.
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
