#pragma once
#include "Model/Home/HomeScreen/TeamInfoModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/Pop.h"

// Gives the team another name, for diamonds. The callback is called when the team has the new name.
class ModifyNamePop : public Pop, public EditBox::Delegate {
 public:
  static ModifyNamePop* show(const Call<>& renamed) { return Pop::show<ModifyNamePop>(renamed); }
  explicit ModifyNamePop(const Call<>& renamed) : renamed_(renamed) {}
  bool init() override;
  void editBoxReturned(EditBox* box) override;

 private:
  void okBtnCallback();
  void modifyNameCb(TeamInfoModel& model);
  void hasName();
  Call<> renamed_;
  EditBox* name_ = nullptr;
  Label* message_ = nullptr;
  Pending<TeamInfoModel> model_;
};
