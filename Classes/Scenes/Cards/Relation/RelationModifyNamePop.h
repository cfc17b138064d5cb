/*
 * Declares the pop that renames one group; it owns its pending request and serves as the delegate
 * of its edit box.
 */
#pragma once
#include "Model/Cards/Relation/RelationModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/Pop.h"

// Gives a group a new name.
class RelationModifyNamePop : public Pop, private EditBox::Delegate {
 public:
  static void show(int relationId) { Pop::show<RelationModifyNamePop>(relationId); }
  explicit RelationModifyNamePop(int relationId) : relationId_(relationId) {}
  bool init() override;

 private:
  void editBoxReturned(EditBox* box) override;
  void okBtnCallback();
  void cancelBtnCallback();
  void modifyNameCb(RelationModel& model);
  void hasName();

  // An id rather than a pointer: the group is looked up at each use and may be missing by then.
  int relationId_;
  EditBox* box_ = nullptr;
  Label* message_ = nullptr;
  Pending<RelationModel> renaming_;
};
