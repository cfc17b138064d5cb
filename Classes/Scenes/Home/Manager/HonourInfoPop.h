#pragma once
#include "Model/Home/HomeScreen/TeamInfoModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/Pop.h"

class ListView;

// The titles of the team. Two of the gained ones can be shown beside its name.
class HonourInfoPop : public Pop {
 public:
  static HonourInfoPop* show(const Call<>& changed) { return Pop::show<HonourInfoPop>(changed); }
  explicit HonourInfoPop(const Call<>& changed = {}) : changed_(changed) {}
  bool init() override;
  void onEnter() override;
  static int getHonorInfoScore(const HonourInfoExVo& title);  // titles are sorted by this number, the highest first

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
