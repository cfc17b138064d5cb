/*
 * Holds two pops: the standings of the clans, and the members of one of them. Both request their
 * data on entering and fill their layout when it arrives. The button of each clan carries the
 * clan's id as its tag, which showMembers() hands to the second pop for its own request.
 */
#include "Scenes/Clans/ClanMelee/PromoteMeleeTGPop.h"

#include "Base/Texts.h"
#include "Scenes/Clans/Clan/ClanWidgets.h"
#include "Scenes/Common/Labels/Names.h"
#include "Util/Helpers/Util.h"
#include "Util/Phone/AuditUtil.h"
#include "engine/base/text.h"

void PromoteMeleeTGPop::onEnter() {
  constexpr int kWholeMap = 0;
  MeleePop::onEnter();
  request_.ask(this, &PromoteMeleeTGPop::enterCb, &PromoteMeleeModel::getTeamInfo, kWholeMap);
}

void PromoteMeleeTGPop::enterCb(PromoteMeleeModel& model) {
  int place = 0;
  for (auto [key, clan] : model.clans) {
    // The blocks are named "img_bg1", "img_bg2" and so on, and are filled in the order of the
    // dictionary. Clans for which the layout has no block are left out.
    auto* block = root().find<Widget>(formatted("img_bg%d", ++place));
    if (!block) break;
    putName(*block->get<TextView>("lab_name"), clan.getCorpsName());
    block->get<TextView>("lab_score")->setText(texts::clanNew("pm_team_score", clan.getScore()));
    block->get<TextView>("lab_speed")->setText(texts::clanNew("pm_own_speed", clan.getPerScore()));
    block->get<TextView>("lab_dot")->setText(texts::clanNew("pm_team_dot", clan.getPointNum()));
    auto* view = block->get<Button>("btn_view");
    view->load("t_manage_lookBtn1.png", "t_manage_lookBtn2.png");
    view->setTag(clan.getCorpsId());
    view->onTap(this, &PromoteMeleeTGPop::showMembers);
  }
  root().get<TextView>("lab_tip")->setText(texts::clanNew("pm_team_stop_score", model.getStopScore()));
}

void PromoteMeleeTGPop::showMembers(Widget* button) { PromoteMeleeTGMemberPop::show(button->tag()); }

// The base class has loaded the layout before the fields are set, so rows_ can already use root().
// The id is kept because the request goes out only in onEnter().
PromoteMeleeTGMemberPop::PromoteMeleeTGMemberPop(int corpsId)
    : MeleePop("PromoteMeleeTGMenberPop.json"),
      corpsId_(corpsId),
      rows_(addRowsInPlaceOf(*root().get("listView"), "PromoteMeleeTGMenberCell.json",
                             {this, &PromoteMeleeTGMemberPop::fillRow})) {
  // Hidden until the response shows whether there are members; otherwise the list would be
  // reported as empty while it is still loading.
  root().get("tip")->setVisible(false);
}

void PromoteMeleeTGMemberPop::onEnter() {
  MeleePop::onEnter();
  request_.ask(this, &PromoteMeleeTGMemberPop::enterCb, &PromoteMeleeModel::getTGTeamInfo, corpsId_);
}

void PromoteMeleeTGMemberPop::enterCb(PromoteMeleeModel& model) {
  members_ = model.members;
  // fillRow() reads members_, so the list has to be stored before the rows are counted.
  rows_->setCount(members_.count());
  root().get("tip")->setVisible(members_.empty());
}

void PromoteMeleeTGMemberPop::fillRow(Widget& row, size_t index) {
  const PromoteMeleeTgMemberVo& club = *members_.at(index);
  row.get<ImageView>("icon")->load(AuditUtil::getInstance()->getClubIcon(club.getIcon()));
  putName(*row.get<TextView>("name"), Util::getStrBySid(club.getTeamName(), club.getChannel(), club.getSid()));
  row.get<TextView>("lab2")->setText(club.getNum());
  row.get<TextView>("lab4")->setText(club.getScore());
}
