#pragma once
#include <array>

#include "Scenes/Clans/Society/SocietyMemberList.h"

// The chairman and the vice-chairmen, and below them the members, whom the chairman can appoint and dismiss.
class SocietyMemberManager : public SocietyMemberList {
 public:
  bool init() override;

 private:
  void addOfficers(float y);
  void finishRow(Widget& row, const SocietyMemberVo& member, int index) override;
  void load() override { model_.ask(this, &SocietyMemberManager::managerCb, &SocietyMemberModel::manager); }
  void managerCb(SocietyMemberModel& model);
  void changePost(Widget* button);
  void onPostChanged();
  void updateViceChairman();

  std::array<Label*, 4> officers_{};  // the chairman first
  bool mayAppoint_ = false;
  Ref<SocietyMemberVo> selected_;  // the member whose post is being changed
};
