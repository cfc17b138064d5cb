#pragma once
#include "Model/Clans/Clan/ClanModel.h"
#include "Net/Pending.h"
#include "engine/ui/widgets.h"

class ClanScreen;
class NoticeEditor;

// The top of the clan's screens: emblem, name, level and members, the ways to members, chat and applications, and
// below them a banner or the notice. It changes emblem and notice by itself. It hangs from its place.
class ClanHeader : public Widget {
 public:
  ClanHeader(ClanScreen* screen, std::string_view banner);

  void show(const ClanModel& model);  // after any answer that has a clanMainVo
  float foot() const { return position().y - layout_->height(); }

  Call<> onEmblemChanged;  // the next show() tells the player

 private:
  void addNotice();
  void updateTop(const ClanMainVo& clan);
  void updateApprovalBtn(bool mayApprove, int waiting);

  void openMembers();
  void openChat();
  void openApprovals();
  void showNextLevel(Widget* button);

  void requestIconList();
  void onIconListCb(ClanModel& model);
  void requestIconChange(int icon);
  void onIconChangeCb();
  void requestModefy();
  void onModefyCb();

  ClanScreen* screen_;
  Widget *layout_, *block_, *approvals_;
  Node* badge_;
  NoticeEditor* notice_ = nullptr;       // none with a banner
  std::string noticeText_, sentNotice_;  // what the server has, and what is on its way there
  bool iconChanged_ = false;
  Pending<ClanModel> request_;
};

// How full the bar of experience is, 0 to 100.
int clanExpPercent(const ClanMainVo& clan);
