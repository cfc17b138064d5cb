/*
 * Builds the information page of a euro cup card from two panels and keeps its numbers up to date.
 * init() fills the page from the card's own record, so it also works for a player who isn't in the
 * squad. Later refreshes read livePlayer() instead and leave the page as it is when there is none.
 * Refilling stamina runs from the button through a stadium request to TiliPop, whose result comes
 * back through notifyUpdateTili(), the same method that handles the "updateTili" notification.
 */
#include "Scenes/Squads/EuroSquad/EuroInfoPage.h"

#include "Base/Texts.h"
#include "Data/Growth/PlayerGrowType.h"
#include "Data/Players/SkillData.h"
#include "Scenes/Cards/CardInfo/CardLabels.h"
#include "Scenes/Cards/CardInfo/SkillInfoItem.h"
#include "Scenes/Cards/CardInfo/TiliPop.h"
#include "Scenes/Common/Cards/CardItem.h"
#include "Scenes/Common/Cards/TiliBar.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Labels/PowerBar.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Players/Injury.h"
#include "Util/Team/EuroCupData.h"
#include "engine/ui/scroll.h"

namespace {

// One height for each bar, in the order of power::kShownKinds; the gaps after the third and the
// sixth set the bars in groups.
constexpr float kEuroBarX = -130, kEuroBarY[] = {69, 45, 20, -37, -61, -86, -144, -167};
constexpr int kEuroBarMost = 5000, kEuroBarTag = 100, kInfirmary = 3;

}  // namespace

bool EuroInfoPage::init() {
  const auto upper = make<ImageView>("info_bkg.png"), lower = make<ImageView>("info_panel1.png");
  const float needed = upper->height() + lower->height() + LayoutHelp::getInstance()->getOffsetBottom();
  // The panels go onto "sheet", which is the page itself or the inside of the scroll view. If they
  // need 950 and the page has 900, the view stays 900 high and its inside becomes 950.
  Widget* sheet = this;
  if (needed > height()) {
    auto* view = add(make<ScrollView>());
    view->setName("infoSheet");
    view->setSize(size());
    view->setInnerSize({width(), needed});
    sheet = view->inner();
  }
  // Measured from the sheet, not the page, so that the panels hang from the upper edge in both
  // cases.
  const float top = sheet->height();
  sheet->add(upper, width() / 2, top - upper->height() / 2);
  sheet->add(lower, width() / 2, top - upper->height() - lower->height() / 2);
  addCard(*upper);
  addCondition(*upper);
  addValues(*lower);
  addStamina(*lower);
  return true;
}

void EuroInfoPage::onEnter() {
  CardPage::onEnter();
  observe("updateTili", &EuroInfoPage::notifyUpdateTili);
}

void EuroInfoPage::addCard(Widget& board) {
  bigCard_ = board.add(make<CardItem>(), -175, 0);
  bigCard_->setName("bigCard");
  bigCard_->setConfigData(make<ConfigCardItem>(screen().card()));
  const float foot = -board.height() / 2;
  board.add(make<ImageView>("info_panel7.png"), -52, 58 + foot)->setAnchor(0, 0);
  // The width is fixed at 330, and the height that the text then takes becomes the length of the
  // scrolled area.
  const auto text = make<Label>(screen().card().playerVo.getDesc(), 20.0f, Size{330, 0});
  auto* view = board.add(make<ScrollView>(), -42, 65 + foot);
  view->setName("description");
  view->setSize(330, board.height() - 98);
  view->setInnerSize({330, text->height()});
  text->setAnchor(0, 1);
  view->add(text, 0, view->innerSize().height);
}

void EuroInfoPage::addCondition(Widget& board) {
  const PlayerInstanceVo& player = screen().card().playerVo;
  const float y = 38 - board.height() / 2;
  const bool injured = isInjured(player);
  // There are condition pictures for 1 to 6 only. An injury is shown whatever the condition is,
  // because its picture depends on the wound: wound 2 gives "zti_w_2.png", condition 2 without
  // injury "zti_2.png".
  if (!injured && (player.getZhuangTai() < 1 || player.getZhuangTai() > 6)) return;
  putLeft(board, make<ImageView>("zt000.png"), -52, y);
  const std::string mark =
      injured ? formatted("zti_w_%d.png", player.getWound()) : formatted("zti_%d.png", player.getZhuangTai());
  const auto* picture = board.add(make<ImageView>(mark), 33, y);
  if (!injured) return;
  const std::string time = healing_(player);
  // An injured player whose healing time has run out gets the caption "yihuifu" and no time after
  // it.
  const Label* caption =
      addText(board, texts::cardinfo(time.empty() ? "yihuifu" : "huifuxu"), {33 + picture->width(), y});
  if (!time.empty()) addText(board, time, {rightOf(*caption), y}, {.size = 18, .color = colors::red});
}

void EuroInfoPage::addValues(Widget& board) {
  const PlayerInstanceVo& player = screen().card().playerVo;
  addText(board, player.getRoad(), {-220, board.height() / 2 - 18}, {.size = 16});
  std::string type;
  PlayerGrowType::getInstance()->getNameByType(player.getPlayerType(), type);
  addText(board, type, {-240, 124}, {.size = 18, .color = colors::yellow})->setName("playerType");
  for (size_t i = 0; i < bars_.size(); ++i) {
    bars_[i] = board.add(make<PowerBar>("info_bar1.png", "info_bar2.png", "info_bar3.png"),
                         Vec{kEuroBarX, kEuroBarY[i]}, 0, kEuroBarTag + static_cast<int>(i));
    bars_[i]->setName(formatted("bar %d", power::kShownKinds[i]));
  }
  // The first numbers come from firstBars(), since the record may be from outside the squad;
  // showValues() uses bars() with the live player.
  showBars(screen().mode().firstBars(player, screen().place()));
  skill_ = board.add(make<SkillInfoItem>(250.0f), 80, 58);  // to the right of the bars' numbers
  skill_->setScale(0.75f);
  skill_->setName("skill");
  showSkill(player);
}

void EuroInfoPage::addStamina(Widget& board) {
  addText(board, texts::cardinfo("tili"), {30, -110}, {.size = 18, .anchor = 0.5f});
  tiliBar_ = board.add(make<TiliBar>(TiliBar::Big), 185, -110);
  tiliBar_->setName("stamina");
  // Without the head coach's rights refill_ stays null, which is why showStamina() tests it. The
  // button is made before the call below, so that call also sets whether it can be pressed.
  if (EuroCupData::getInstance()->isLed()) {
    refill_ =
        board.add(make<Button>("tili_huifu_001bt.png", "tili_huifu_002bt.png", "tili_huifu_003bt.png"), 160, -155);
    refill_->setName("refill");
    refill_->onTap(this, &EuroInfoPage::refill);
    refill_->setVisible(screen().card().tiliBtEnabled);
  }
  showStamina(screen().card().playerVo.getTili());
}

// ---- showing

void EuroInfoPage::refresh() {
  const PlayerInstanceVo* player = screen().livePlayer();
  if (!player) return;
  showValues();
  showSkill(*player);
  showStamina(player->getTili());
}

void EuroInfoPage::showValues() {
  const PlayerInstanceVo* player = screen().livePlayer();
  // Tested again here because this method can also be called without refresh().
  if (!player) return;
  bigCard_->setConfigData(make<ConfigCardItem>(*player));
  // The rating for the shown place is written after the card's data, so that it is the one that
  // stays.
  bigCard_->updateZonghe(screen().mode().rating(*player, screen().place()));
  showBars(screen().mode().bars(*player, screen().place()));
}

void EuroInfoPage::showBars(const CardBars& bars) {
  // Walks over the numbers, not the bars, so CardBars may not hold more than the eight entries of
  // bars_.
  for (size_t i = 0; i < bars.size(); ++i) bars_[i]->updateItem(bars[i].value, bars[i].bonus, kEuroBarMost);
}

void EuroInfoPage::showSkill(const PlayerInstanceVo& player) {
  SkillVo skill;
  // A player without a first skill skips the lookup. The block is shown only if "skill" ends up
  // with an id above 0.
  if (player.getSkillId1() > 0) SkillData::getInstance()->getSkillDataById(player.getSkillId1(), skill);
  skill_->setVisible(skill.getId() > 0);
  if (skill.getId() > 0) skill_->setData(skill, player.getStar(), 0);
}

// ---- stamina

void EuroInfoPage::showStamina(int stamina) {
  // Kept for TiliPop, which opens later and starts from this value.
  stamina_ = stamina;
  tiliBar_->updateBar(stamina);
  if (refill_) refill_->setEnabled(stamina < TiliPop::kFull);
}

void EuroInfoPage::refill() {
  stadium_.ask(this, &EuroInfoPage::onBuildingTime, &StadiumModel::getBuildingTimeLimited, kInfirmary);
}

void EuroInfoPage::onBuildingTime() {
  // The answer may arrive after the page has left the stage; then no pop opens.
  if (isOnStage()) Pop::show<TiliPop>(screen().cardId(), stamina_, Call<int>(this, &EuroInfoPage::notifyUpdateTili));
}

void EuroInfoPage::notifyUpdateTili(int stamina) {
  // With a card id of 0 or less, only the bar on this page changes. Otherwise the live player gets
  // the new stamina before the notification goes out, so listeners that look him up find the new
  // value.
  if (const long long id = screen().cardId(); id > 0) {
    if (PlayerInstanceVo* player = screen().livePlayer()) player->setTili(stamina);
    notifications::post("lineupPlayerUpdateTili", make<Box<std::string>>(std::to_string(id)));
  }
  showStamina(stamina);
}
