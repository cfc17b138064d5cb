/*
 * Keeps the members and draws the part of the rows that two pages have in common. Some time after
 * entry, the page's load() asks the server, and its callback passes the model to showMembers. The
 * list then gets each row from showRow, which ends with the page's own finishRow. A page must call
 * addMembers first, as list_ is null until then.
 */
#include "Scenes/Clans/Society/SocietyMemberList.h"

#include "Scenes/Clans/Society/SocietyPage.h"
#include "Scenes/Common/Labels/ChampionName.h"
#include "Scenes/Common/Labels/ClubLabels.h"
#include "Scenes/Common/Labels/Names.h"
#include "Util/Team/UserData.h"
#include "engine/ui/layout.h"

void SocietyMemberList::onEnter() {
  ScreenPage::onEnter();
  scheduleOnce(&SocietyMemberList::load, kSocietyEntryDelay);
}

void SocietyMemberList::addMembers(float y, float height) {
  list_ = add(make<MixedRowList>(Size{640, height}, MixedRowList::Fill{this, &SocietyMemberList::showRow}), 6, y);
  list_->setName("member list");
}

void SocietyMemberList::showMembers(const SocietyMemberModel& model) {
  constexpr float kRow = 102;
  // members_ is filled before setRows, because showRow reads it by index.
  members_.clear();
  for (auto [uid, member] : model.memberDic) members_.emplace_back(&member);
  list_->setRows(members_.size(), kRow);
}

void SocietyMemberList::showRow(Widget& line, size_t index) {
  const SocietyMemberVo& member = *members_[index];
  Widget& row = *line.add(loadLayout("societyMember.json"));
  if (isOwn(member)) row.get<ImageView>("ground")->load("panel012.png");
  auto* name = row.get<TextView>("name");
  putName(*name, member.getTeamName());
  name->setColor(clubNameColor(member.getUid()));

  const bool isVip = member.getVip() >= 1;
  row.get("vipMark")->setVisible(isVip);
  row.get("vip")->setVisible(isVip);
  if (isVip) row.get<PictureTextView>("vip")->setText(member.getVip());
  // The honours move from 30 to 115 if the VIP mark needs the space before them.
  auto* honours = row.addNode(make<NewPrivilegeLabel>("", 20.0f), isVip ? 115 : 30, 68);
  honours->setAnchor(0, 0.5f);
  honours->setHonourInfo(member.honourDic);
  finishRow(row, member, static_cast<int>(index));
}

Button* SocietyMemberList::addRowButton(Widget& row, const std::string& picture, float y, int index) {
  auto* button = row.add(make<Button>(picture + "_1t.png", picture + "_2t.png"), Vec{561, y}, 0, index);
  button->setName(picture);
  return button;
}

Ref<SocietyMemberVo> SocietyMemberList::memberOf(const Widget& button) const {
  // A negative tag turns into a huge index, so one comparison covers both ends: with 20 members,
  // -1 and 20 both give null.
  const auto index = static_cast<size_t>(button.tag());
  return index < members_.size() ? members_[index] : nullptr;
}

bool SocietyMemberList::isOwn(const SocietyMemberVo& member) {
  return member.getTeamName() == user().teamInfo.getTeamName() && member.getUid() == user().getUid();
}
