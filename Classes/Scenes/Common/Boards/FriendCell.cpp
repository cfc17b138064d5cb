/*
 * Builds the widgets of a club's row once in init() and lets the setters fill them again for
 * another club. The setters use pointers that init() creates, so it has to run first. setClub()
 * passes a whole record on to the three narrower setters, which lists can also call on their own.
 */
#include "Scenes/Common/Boards/FriendCell.h"

#include "Scenes/Common/Labels/ChampionName.h"
#include "Scenes/Common/Labels/ClubLabels.h"
#include "Scenes/Common/Labels/Fit.h"
#include "Scenes/Common/Labels/OneLine.h"
#include "Util/Phone/AuditUtil.h"
#include "engine/base/text.h"

namespace {

constexpr float kCrestWidth = 60, kTextX = 100, kBehindVipX = 185, kNameWidth = 268;

}  // namespace

bool FriendCell::init() {
  // The background picture decides the size of the cell.
  auto* board = add(make<Sprite>("panel008.png"));
  board->setAnchor(0, 0);
  setSize(board->size());
  icon_ = add(make<Sprite>("icondefault.png"), 44, 64);
  scaleToWidth(*icon_, kCrestWidth);
  level_ = add(make<Label>("Lv0", 22.0f), 44, 20);
  level_->setAnchor(0.5f, 0.5f);

  vipMark_ = add(make<Sprite>("vipimg.png"), kTextX, 68);
  vip_ = add(make<AtlasLabel>("0", "vipnum.png", 33.0f, 44.0f), 144, 66);
  vip_->setScale(0.5f);
  vip_->setName("vip");
  titles_ = add(make<NewPrivilegeLabel>("", 20.0f), kBehindVipX, 68);
  titles_->setName("titles");
  name_ = add(make<Label>("", 24.0f), kTextX, 34);
  // These parts are anchored at the middle of their left side, so their x is where they begin and
  // longer texts grow to the right.
  for (Node* part : std::initializer_list<Node*>{vipMark_, vip_, titles_, name_}) part->setAnchor(0, 0.5f);
  return true;
}

// The stem "send001" loads "send001_1t.png" and "send001_2t.png".
ControlButton* FriendCell::addButton(const char* name, const std::string& stem, float x, const char* disabled) {
  auto* button = add(GmControl::createButton(stem + "_1t.png", stem + "_2t.png", disabled), x, 48);
  button->setName(name);
  return button;
}

void FriendCell::setClub(const FriendVo& club) {
  setIcon(club.getIcon());
  setLevel(club.getLevel());
  setPrivilegeLabel(club.honorDic, club.getTeamName(), club.getUid(), club.getVip());
}

void FriendCell::setIcon(int icon) { icon_->load(AuditUtil::getInstance()->getClubIcon(icon)); }

// A level below 1 leaves the label empty instead of showing "Lv0".
void FriendCell::setLevel(int level) { level_->setText(level < 1 ? "" : formatted("Lv%d", level)); }

void FriendCell::setPrivilegeLabel(const Dictionary<HonourInfoVo>& honours, const std::string& teamName,
                                   const std::string& uid, int vip) {
  name_->setText(oneLine(teamName, name_->fontSize(), kNameWidth));
  name_->setColor(clubNameColor(uid));
  vipMark_->setVisible(vip > 0);
  vip_->setVisible(vip > 0);
  // Without VIP the number is hidden, so its old text can stay.
  if (vip > 0) vip_->setText(std::to_string(vip));
  titles_->setHonourInfo(honours);
  // Without the VIP mark the titles move from x 185 to 100, where the mark would begin, so no gap
  // remains.
  titles_->setX(vip > 0 ? kBehindVipX : kTextX);
}
