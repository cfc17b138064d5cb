/*
 * Builds one row of a friend list and fills it from a record. init creates the parts once; setData
 * then hands the club's fields to the small setters, which overwrite what the parts showed, so a
 * cell can be filled again. The type chooses which pair of buttons is seen, and bind ties a tap to
 * a button.
 */
#include "Scenes/Friend/FriendListLayerCell.h"

#include "Scenes/Common/Labels/ChampionName.h"
#include "Scenes/Common/Labels/ClubLabels.h"
#include "Util/Phone/AuditUtil.h"
#include "engine/base/text.h"

namespace {

constexpr float kCrestWidth = 60, kTextX = 100, kBehindVipX = 185, kInnerButtonX = 430, kOuterButtonX = 561;

}  // namespace

bool FriendListLayerCell::init() {
  auto* board = add(make<Sprite>("panel008.png"));
  board->setAnchor(0, 0);
  setSize(board->size());
  icon_ = add(make<Sprite>("icondefault.png"), 44, 64);
  // A picture 120 wide is scaled to 0.5. The scale comes from the default icon, and setIcon does
  // not compute it again. A width of 0 is skipped, as it would be the divisor.
  if (icon_->width() > 0) icon_->setScale(kCrestWidth / icon_->width());
  level_ = add(make<Label>("Lv0", 22.0f), 44, 20);
  level_->setAnchor(0.5f, 0.5f);

  vipMark_ = add(make<Sprite>("vipimg.png"), kTextX, 68);
  vip_ = add(make<AtlasLabel>("0", "vipnum.png", 33.0f, 44.0f), 144, 66);
  vip_->setScale(0.5f);
  vip_->setName("vip");
  titles_ = add(make<NewPrivilegeLabel>("", 20.0f), kBehindVipX, 68);
  titles_->setName("titles");
  name_ = add(make<Label>("", 24.0f), kTextX, 34);
  for (Node* part : std::initializer_list<Node*>{vipMark_, vip_, titles_, name_}) part->setAnchor(0, 0.5f);

  // send_ and shield_ share one place, as do inspire_ and delete_, so setConfigType must show one
  // pair and hide the other.
  send_ = addButton("send", "send001", kInnerButtonX);
  shield_ = addButton("shield", "pingbi001", kInnerButtonX);
  inspire_ = addButton("inspire", "guwu001", kOuterButtonX, "guwu001_3t.png");
  delete_ = addButton("delete", "shanchu002", kOuterButtonX);
  setConfigType(kNormal);
  return true;
}

ControlButton* FriendListLayerCell::addButton(const char* name, const std::string& stem, float x,
                                              const char* disabled) {
  constexpr int kPriority = -10;
  auto* button = add(GmControl::createButton(stem + "_1t.png", stem + "_2t.png", disabled, {}, kPriority), x, 48);
  button->setName(name);
  return button;
}

// The old handlers go first, so that binding a button again replaces its tap instead of adding a
// second.
void FriendListLayerCell::bind(Control& button, const Tap& tap) {
  button.removeHandlers();
  button.onTap(tap);
}

void FriendListLayerCell::setData(const ConfigFriendData& record, ConfigType type) {
  const FriendVo& club = record.friendVo;
  setIcon(club.getIcon());
  setLevel(club.getLevel());
  setPrivilegeLabel(club.honorDic, club.getTeamName(), club.getUid(), club.getVip());
  setStatus(club.getStatus());
  setConfigType(type);
}

void FriendListLayerCell::setConfigType(ConfigType type) {
  for (Node* button : {send_, inspire_}) button->setVisible(type == kNormal);
  for (Node* button : {shield_, delete_}) button->setVisible(type == kEditing);
}

void FriendListLayerCell::setIcon(int icon) { icon_->load(AuditUtil::getInstance()->getClubIcon(icon)); }

void FriendListLayerCell::setLevel(int level) { level_->setText(level < 1 ? "" : format("Lv%d", level)); }

// Status 1 disables this button, the only one of the four that is given a disabled picture.
void FriendListLayerCell::setStatus(int status) { inspire_->setEnabled(status != 1); }

void FriendListLayerCell::setPrivilegeLabel(const Dictionary<HonourInfoVo>& honours, const std::string& teamName,
                                            const std::string& uid, int vip) {
  name_->setText(teamName);
  name_->setColor(clubNameColor(uid));
  vipMark_->setVisible(vip > 0);
  vip_->setVisible(vip > 0);
  if (vip > 0) vip_->setText(std::to_string(vip));
  titles_->setHonourInfo(honours);
  // Without a VIP mark the titles move from 185 to 100, where the mark would begin.
  titles_->setX(vip > 0 ? kBehindVipX : kTextX);
}
