/*
 * Lists the clubs of a team and opens the lineup of the club that is tapped. Each entry into the
 * page asks the model for the members; the answer is copied into a vector whose order gives the
 * row numbers. The list then calls back for a row's content by its index, and the row's board
 * carries the member along for the tap.
 */
#include "Scenes/Countries/Team/TeamMemberList.h"

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Countries/Team/TeamMemberLineupLayer.h"
#include "Scenes/Countries/Team/TeamRows.h"
#include "Util/Phone/AuditUtil.h"

bool TeamMemberList::init() {
  constexpr float kFoot = 100;
  add(make<Sprite>("t_bg8.jpg"), Vec{width() / 2, height()}, -2)->setAnchor(0.5f, 1);
  addBackBar(*this);
  add(make<Sprite>("t_title5.png"), 320, height() - 35)->setAnchor(0.5f, 1);
  // The list stands 100 above the bottom and is 196 lower than the page, so it ends 96 below the
  // top, under the title.
  list_ = add(make<MixedRowList>(Size{640, height() - 196}, MixedRowList::Fill(this, &TeamMemberList::showMember)), 0,
              kFoot);
  list_->setName("members");
  return true;
}

void TeamMemberList::onEnter() {
  SubLayer::onEnter();
  request_.ask(this, &TeamMemberList::onInfo, &TeamModel::memberList);
}

// The vector is rebuilt before setRows, because showMember uses the row's index to read from it.
void TeamMemberList::onInfo(TeamModel& model) {
  members_.clear();
  for (auto [place, member] : model.memberDic) members_.emplace_back(&member);
  list_->setRows(members_.size(), kTeamRow);
}

void TeamMemberList::showMember(Widget& row, size_t index) {
  const TeamMemberVo& member = *members_[index];
  auto* board = addTeamBoard(row);
  board->setUserObject(members_[index]);
  board->onTap(this, &TeamMemberList::teamInfoCallback);
  board->add(make<ImageView>(AuditUtil::getInstance()->getCountryImage(member.getTeamIcon())), -239, 20)
      ->setScale(0.48f);
  // A member who is neither leader nor plain member gets nullptr here, which becomes an empty
  // label below.
  const char* role = member.getCorpsType() == TeamMemberVo::Leader   ? "leader2"
                     : member.getCorpsType() == TeamMemberVo::Member ? "member2"
                                                                     : nullptr;
  board->add(make<TextView>(role ? texts::team(role) : "", 22.0f, Color{255, 255, 0}), -239, -35);
  addText<TextView>(*board, formatted("Lv%d", member.getLevel()), {-162, 24});
  keepClear(addText<TextView>(*board, member.getTeamName(), {-86, 24}));
  board->addNode(make<CommonZonghe>(), -41, -26)->updateZonghe(member.getFW(), member.getMF(), member.getDF());
}

// Relies on showMember having stored a TeamMemberVo on the board, as the result of the cast is
// dereferenced without a check.
void TeamMemberList::teamInfoCallback(Widget* board) {
  LayerController::getInstance()->pushSubLayer(make<TeamMemberLineupLayer>(*as<TeamMemberVo>(board->userObject())));
}
