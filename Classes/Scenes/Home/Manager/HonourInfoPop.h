#pragma once
#include "Model/Home/HomeScreen/TeamInfoModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/Pop.h"

class ListView;

// The titles of the team: two of those that it has gained are shown beside its name.
class HonourInfoPop : public Pop {
 public:
  static HonourInfoPop* show(const Call<>& changed) { return Pop::show<HonourInfoPop>(changed); }
  explicit HonourInfoPop(const Call<>& changed = {}) : changed_(changed) {}
  bool init() override;
  void onEnter() override;
  static int getHonorInfoScore(const HonourInfoExVo& title);  // the higher, the further in front

 private:
  void honorInfoCb(TeamInfoModel& model);
  void createHonourItem(const HonourInfoExVo& title);
  void selectedStateEvent(Widget* box);
  void okBtnCallback();
  void setHonorCb();
  void showTitles(const std::vector<const HonourInfoExVo*>& titles);
  std::vector<CheckBox*> chosen() const;

  Call<> changed_;
  ListView* list_ = nullptr;
  std::vector<CheckBox*> boxes_;
  Dictionary<HonourInfoExVo> titles_;
  Pending<TeamInfoModel> model_;
};
