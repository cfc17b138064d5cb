#pragma once
#include "Model/Clans/Society/SocietyMemberModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/MixedRowList.h"
#include "Scenes/Common/Pages/ScreenPage.h"

// What both tabs of the members share: a list that is loaded at each entry, whose rows begin with VIP level, honours
// and name.
class SocietyMemberList : public ScreenPage {
 public:
  void onEnter() override;

 protected:
  virtual void load() = 0;
  // Completes a row. Its buttons need the row's index as their tag.
  virtual void finishRow(Widget& row, const SocietyMemberVo& member, int index) = 0;

  void addMembers(float y, float height);
  void showMembers(const SocietyMemberModel& model);
  void refreshRows() { list_->refresh(); }
  void scrollToTop() { list_->scrollToTop(); }
  Ref<SocietyMemberVo> memberOf(const Widget& button) const;  // null if the list has become shorter meanwhile
  static Button* addRowButton(Widget& row, const std::string& picture, float y, int index);
  static bool isOwn(const SocietyMemberVo& member);

  std::vector<Ref<SocietyMemberVo>> members_;
  Pending<SocietyMemberModel> model_;

 private:
  void showRow(Widget& line, size_t index);

  MixedRowList* list_ = nullptr;
};
