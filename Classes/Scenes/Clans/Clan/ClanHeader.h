#pragma once
#include "Model/Clans/Clan/ClanModel.h"
#include "Net/Pending.h"
#include "engine/ui/widgets.h"

class ClanScreen;
class NoticeEditor;

// The top of the clan's screens: emblem, name, level and members, the buttons for members, chat and applications, and
// below them a banner or the notice. Emblem and notice can be changed here. The header's position is its upper left
// corner.
class ClanHeader : public Widget {
 public:
  ClanHeader(ClanScreen* screen, std::string_view banner);

  void show(const ClanModel& model);  // for any response with a clanMainVo
  float foot() const { return position().y - layout_->height(); }

  Call<> onEmblemChanged;  // called when the server has changed the emblem; the next show() then tells the player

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
  NoticeEditor* notice_ = nullptr;       // null with a banner
  std::string noticeText_, sentNotice_;  // the server's text; the text that is being sent
  bool iconChanged_ = false;
  Pending<ClanModel> request_;
};

// Returns how full the bar of experience is, from 0 to 100.
int clanExpPercent(const ClanMainVo& clan);
