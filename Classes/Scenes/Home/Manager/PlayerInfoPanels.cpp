// The panels of the manager's sheet. Positions count from the lower left corner of a panel.
#include <algorithm>

#include "Base/Texts.h"
#include "Data/Club/UserLevel.h"
#include "Data/Records/TeamRecords.h"
#include "Scenes/Common/Labels/ChampionName.h"
#include "Scenes/Common/Labels/ClubLabels.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Labels/Fit.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Grounds/Honour/BadgeWidgets.h"
#include "Scenes/Home/Manager/PlayerInfoPop.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Team/UserData.h"

namespace {

constexpr Color kYellow{255, 246, 0};

// Returns a panel with the size of its picture, or with another height.
Ref<Panel> panelOf(const char* picture, float height = 0) {
  auto ground = make<ImageView>(picture);
  auto panel = make<Panel>(ground->width(), height > 0 ? height : ground->height());
  // Only a panel with its own height stretches its picture, so nine-slicing is switched on just
  // for that case and keeps the border from being distorted.
  if (height > 0) ground->setNineSlice();
  ground->setSize(panel->size());
  panel->add(ground, panel->size().middle());
  return panel;
}

template <class T>
void addPicture(Widget& panel, const Ref<T>& picture, float width, float x, float y) {
  // Scaling to a common width lets pictures of different sizes share one column; the height
  // follows from the scale.
  scaleToWidth(*picture, width);
  panel.add(picture, x, y);
}

const TeamInfoVo& team() { return user().teamInfo; }

}  // namespace

Ref<Widget> PlayerInfoPop::vipPanel() const {
  // The panel is 20 higher than the VIP picture, which leaves 10 above and 10 below it once the
  // picture is centred.
  const auto picture = make<ImageView>(formatted("popvip%d.png", team().getVip()));
  auto panel = panelOf("playerpanel3.png", picture->height() + 20);
  panel->add(picture, panel->size().middle());
  return panel;
}

// Binds tili_ and jingli_ to their widgets. It has to run before updateTeam or a timer event,
// since show and tick use these pointers without testing them.
Ref<Widget> PlayerInfoPop::supplyPanel() {
  auto panel = panelOf("playerpanel2.png");
  addCards(*panel);
  addSupply(*panel, tili_, "progress002_3t.png", 144, 160, 130);
  addSupply(*panel, jingli_, "progress002_2t.png", 52, 69, 37);
  return panel;
}

void PlayerInfoPop::addCards(Widget& panel) {
  constexpr float kRow = 200;
  // The names "card", "card status" and "card days" are the only link to updateExpCardView, which
  // finds the widgets by them. Rename them in both places.
  panel.add(make<ImageView>("zti_1.png"), 56, kRow)->setName("card");
  addText<TextView>(panel, "", {245, kRow}, {.size = 24, .color = kYellow, .anchor = 1})->setName("card status");
  auto* well = panel.add(make<ImageView>("player_di.png"), 300, kRow);
  well->setNineSlice();
  well->setSize(100, 30);
  addText<TextView>(panel, "", {265, kRow}, {.size = 24})->setName("card days");
  auto* add = panel.add(make<Button>("new_add_icon.png"), 350, kRow);
  add->setName("addCard");
  add->onTap(this, &PlayerInfoPop::addExpCardCallback);
}

// The last three numbers are heights in the panel: the centre of the ring with its amount, the
// line for the next point and the line for the full supply. For tili_ they are 144, 160 and 130,
// so the next point stands above the full time.
void PlayerInfoPop::addSupply(Widget& panel, Supply& supply, const char* track, float ring, float next, float full) {
  constexpr float kRing = 56, kTimes = 257;
  supply.ring = panel.addNode(make<RingBar>(track, "progress002_1t.png", "progress002_5t.png"), kRing, ring);
  supply.ring->setAnchor(0.5f, 0.5f);
  supply.amount = addText<TextView>(panel, "", {kRing, ring}, {.size = 15, .anchor = 0.5f});
  // Both times read 00:00:00 until the first timer event reaches tick.
  supply.next = addText<TextView>(panel, "00:00:00", {kTimes, next}, {.size = 21, .color = kYellow});
  supply.full = addText<TextView>(panel, "00:00:00", {kTimes, full}, {.size = 21, .color = kYellow});
}

// Builds the frame for values that arrive at different times: updateTeam fills lab1_1 and lab1_2,
// onProCb fills lab1_3 and lab1_4, and honorInfoCb fills the level, the texts and the badges. All
// of them go through wealth_, so this must have run before any of them.
Ref<Widget> PlayerInfoPop::wealthPanel() {
  constexpr struct {
    const char* picture;
    float x, y;
  } kIcons[] = {{"713.png", 38, 414}, {"diamond.png", 265, 414}, {"1101.png", 38, 355}, {"1142.png", 265, 355}};
  auto panel = panelOf("playerpanel4.png", 494);
  const Ref<Widget> sheet = loadLayout("EquipTeamInfo.json");
  wealth_ = sheet.get();
  // The sheet is placed by its lower left corner, so half its size is taken off the panel's
  // middle. In this panel of 494, a sheet 400 high would start at 247 - 200 = 47.
  panel->add(sheet, panel->width() / 2 - sheet->width() / 2, panel->height() / 2 - sheet->height() / 2);
  wealth_->get<ImageView>("Image_20")->load("esr_bg8.png");
  auto* level = wealth_->get<PictureTextView>("level");
  level->setStrip("esr_num2.png", 16, 24, '0');
  level->setText(1);
  for (const auto& [picture, x, y] : kIcons) addPicture(*panel, make<ImageView>(picture), 50, x, y);
  // Emptied so that no text from the layout passes for an amount before onProCb has the answer.
  for (const char* label : {"lab1_3", "lab1_4"}) wealth_->get<TextView>(label)->setText("");
  Widget* places = wealth_->get("show");
  for (int i = 0; i < 4; ++i) {
    // The badges stand at x = 58, 168, 278 and 388. Their types run from 1 to 4, the same keys
    // honorInfoCb uses to read badgeDic, so badges_[0] belongs to key 1. The array only points to
    // them; the layout's "show" widget holds them.
    badges_[i] = places->add(make<BadgeHonourItem>(), 58 + 110 * static_cast<float>(i), 50);
    badges_[i]->setType(i + 1);
    badges_[i]->setTag(i + 1);
  }
  // An empty panel that takes the tap for the badges. It is added after the sheet so that it lies
  // above it.
  auto* exchange = panel->add(make<Panel>(450.0f, 100.0f));
  exchange->setName("badges");
  exchange->onTap(this, &PlayerInfoPop::showCallback);
  return panel;
}

// Sets the icon, the Uid, the VIP number and the strengths once, while building. The empty level
// and experience texts, the bar and the name are filled by updateTeam, which finds all but the
// name by the names given here.
Ref<Widget> PlayerInfoPop::teamPanel() {
  auto panel = panelOf("playerpanel0.png");
  const float middle = panel->height() / 2, right = panel->width();
  // A club outside 1 to 12 takes the icon of club 1; 0 and 13 both end up there.
  const int club = team().getClub() >= 1 && team().getClub() <= 12 ? team().getClub() : 1;
  addPicture(*panel, make<ImageView>(AuditUtil::getInstance()->getClubIcon(club, "icondefault.png")), 56, 8,
             middle + 10);
  addText<TextView>(*panel, "", {28, middle - 56}, {.anchor = 0.5f})->setName("team level");
  panel->add(make<ImageView>("progress001_2t.png"), 152, middle - 58);
  panel->add(make<LoadingBar>("progress001_1t.png"), 152, middle - 58)->setName("experience");
  addText<TextView>(*panel, "", {152, middle - 58}, {.size = 15, .anchor = 0.5f})->setName("experience text");
  addText<TextView>(*panel, "Uid:" + user().getUid(), {right, middle - 58}, {.size = 18, .anchor = 1});
  auto* copy = panel->add(make<Button>("copy_1t.png", "copy_2t.png"), right, middle - 25);
  copy->setAnchor(1, 0.5f);
  copy->setName("copy");
  copy->onTap(this, &PlayerInfoPop::copyCallback);
  panel->add(make<ImageView>("vip000.png"), 36, middle + 25)->setAnchor(0, 0.5f);
  auto* vip = panel->add(make<PictureTextView>(std::to_string(team().getVip()), "vipnum000.png", 14.0f, 21.0f, '0'), 76,
                         middle + 25);
  vip->setAnchor(0, 0.5f);
  addName(*panel);
  // Keep this call ahead of the three getters below, so that they are read after the calculation.
  user().calcBattleZhanli();
  constexpr int kMost = 9999;
  // Each of the three numbers is capped on its own: 12345 is shown as 9999, while 8000 stays as it
  // is.
  panel->addNode(make<CommonZonghe>(), 161, middle - 18)
      ->updateZonghe(std::min(user().getZongheQianchang(), kMost), std::min(user().getZongheZhongchang(), kMost),
                     std::min(user().getZongheHouchang(), kMost));
  return panel;
}

// Adds the name and its two buttons. Both buttons start at x = 106, on top of the name, because
// its width isn't known yet; placeNameButtons moves them once updateTeam has set the text.
void PlayerInfoPop::addName(Widget& panel) {
  const float row = panel.height() / 2 + 25;
  name_ = panel.addNode(make<NewPrivilegeLabel>("", 18.0f), 106, row);
  name_->setAnchor(0, 0.5f);
  const auto add = [&](const char* name, const char* normal, const char* pressed, void (PlayerInfoPop::*tap)()) {
    auto* button = panel.add(make<Button>(normal, pressed), 106, row);
    button->setAnchor(0, 0.5f);
    button->setName(name);
    button->onTap(this, tap);
  };
  add("rename", "gengming_001_1t.png", "gengming_001_2t.png", &PlayerInfoPop::modifyNameCallback);
  add("titles", "rongyu_001_1t.png", "rongyu_001_2t.png", &PlayerInfoPop::rongyuBtnCallback);
  // The room left for the name when both buttons and the gap of 5 between them must still fit in
  // the panel. With a panel of 480 and buttons of 40 each it is 480 - 106 - 40 - 5 - 40 = 289. The
  // 106 and the 5 must match those in placeNameButtons.
  name_->setRoom(panel.width() - 106 - panel.get("rename")->width() - 5 - panel.get("titles")->width());
}

// Redraws what can change while the sheet is open. It runs on entering, on "teaminfo" and as the
// callback of the name and title pops. The amounts of both supplies are taken anew from the team,
// which replaces the points tick has counted since.
void PlayerInfoPop::updateTeam() {
  tili_.now = team().getTili();
  jingli_.now = team().getJingli();
  show(tili_);
  show(jingli_);
  name_->setText(team().getTeamName());
  name_->setColor(user().getCrossServerChampion() ? kChampionColor : colors::white);
  name_->setHonourInfo(user().honourDic);
  // Comes after the text and the titles are set, as the buttons are placed by the resulting width
  // of the label.
  placeNameButtons();
  wealth_->get<TextView>("lab1_1")->setText(team().getCoin());
  wealth_->get<TextView>("lab1_2")->setText(team().getDiamond());
  sheet_->get<TextView>("team level")->setText(formatted("Lv%d", team().getLevel()));
  updateExperience(*sheet_);
  updateExpCardView();
}

// Places the two buttons behind the team's name.
void PlayerInfoPop::placeNameButtons() {
  Widget *rename = sheet_->get("rename"), *titles = sheet_->get("titles");
  // For a name 120 wide, the first button starts at 226; if that button is 40 wide, the second
  // starts at 226 + 40 + 5 = 271.
  rename->setX(106 + name_->width());
  titles->setX(rename->position().x + rename->width() + 5);
}

void PlayerInfoPop::updateExperience(Widget& panel) const {
  const UserLevel::Progress level = UserLevel::getInstance()->getProgress(team().getLevel(), team().getExperience());
  // part() is a fraction and the bar wants a percentage, so 0.4 becomes 40.
  panel.get<LoadingBar>("experience")->setPercent(100 * level.part());
  panel.get<TextView>("experience text")->setText(formatted("%lld/%lld", level.gained, level.needed));
}

// With no days left the card's picture is hidden and the status changes to the other text; the
// number of days is still written, as 0 for an expired card.
void PlayerInfoPop::updateExpCardView() {
  const int days = ExpCards::days();
  sheet_->get("card")->setVisible(days > 0);
  sheet_->get<TextView>("card status")->setText(texts::activity(days > 0 ? "exp_card_tips1" : "exp_card_tips2"));
  sheet_->get<TextView>("card days")->setText(texts::activity("exp_card_tips3", days));
}
