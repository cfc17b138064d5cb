/*
 * Shows one cheerleader's current and next grade and lets the player unlock or raise her. Entering
 * asks for the item counts, and the answer fills propDic_ and draws the page. A tap on a button
 * sends a request; its answer stores the new grade and item count, marks new photos, redraws, and
 * plays one of two celebrations under a touch cover. The page's state is derived from the grade on
 * each redraw, so the grade must be stored before updateInfo() runs.
 */
#include "Scenes/Grounds/Cheerleaders/CheerleadersInfoLayer.h"

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "Scenes/Common/Pages/TouchCovers.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Grounds/Cheerleaders/CheerleadersPhotoLayer.h"
#include "Util/Players/PlayerChanges.h"
#include "Util/Team/UserData.h"
#include "engine/draw/armature.h"

namespace {

// The ids asked for on entering; cheerCurrency() relies on them being consecutive from 1558.
constexpr const char* kItems = "1558-1559-1560-1561";

Currency cheerCurrency(int item) {
  constexpr int kFirstItem = 1558;
  constexpr Currency kOfItems[] = {Currency::CheerHairband, Currency::CheerPompon, Currency::CheerShoes,
                                   Currency::CheerShawl};
  // The unsigned cast lets one comparison reject both sides: 1557 wraps to a huge value and gives
  // None, while 1560 gives place 2, CheerShoes.
  const size_t place = static_cast<size_t>(item - kFirstItem);
  return place < std::size(kOfItems) ? kOfItems[place] : Currency::None;
}
constexpr int kStage = 20;  // grades with the same outfit
constexpr int kLastFigure = 5;
constexpr Color kQualities[] = {colors::white, colors::white, {0, 255, 0}, {0, 0, 255}, {128, 0, 128}, {255, 127, 0}};

}  // namespace

bool CheerleadersInfoLayer::init() {
  setUp("laladui_bg.png", formatted("lld_title_%d", girl_.number), {.z = 10});
  root_ = addLayout("CheerleadersInfoLayer.json", {width() / 2, height() / 2 + 591}, {0.5f, 1});
  root_->get<ImageView>("bg1")->load("fs_tite_bg.png");
  root_->get<ImageView>("bg2")->load("fs_item_bg2.png");
  add(make<Sprite>("laladui_bg_erceguodu.png"), size().middle(), 1);
  unlock_ = root_->get<Button>("btn_unlock");
  levelUp_ = root_->get<Button>("btn_levelup");
  oneKey_ = root_->get<Button>("btn_onekey");
  // Unlocking is simply the step from grade 0 to 1, so both buttons share a handler.
  unlock_->onTap(this, &CheerleadersInfoLayer::levelUpBtnCallback);
  levelUp_->onTap(this, &CheerleadersInfoLayer::levelUpBtnCallback);
  oneKey_->onTap(this, &CheerleadersInfoLayer::onekeyBtnCallback);
  Widget* photos = root_->get("btn_show");
  photos->onTap(this, &CheerleadersInfoLayer::showBtnCallback);
  tip_ = photos->add(make<TipItem>(1), photos->width() / 2 - 5, photos->height() / 2 - 5);

  auto* owned = add(make<Label>(texts::stadium("lld_has"), 20.0f), Vec{10, bottom() + 15}, 2);
  owned->setAnchor(0, 0.5f);
  // The label's currency comes from the item of grade 1, and updateInfo() reads the count of that
  // same item.
  amount_ = add(make<LabelCoin>("0", 20.0f, cheerCurrency(girl_.row(1).getPropId())),
                Vec{12 + owned->width(), bottom() + 15}, 2);
  amount_->setColor(colors::white);
  cover_ = add(make<TouchCover>());
  return true;
}

void CheerleadersInfoLayer::onEnter() {
  SubLayer::onEnter();
  count_.ask(this, &CheerleadersInfoLayer::enterCb, &PropertyModel::getSomePropertyNum, kItems);
}

void CheerleadersInfoLayer::enterCb(PropertyModel& model) {
  propDic_ = model.propNumDic;
  updateInfo();
}

bool CheerleadersInfoLayer::isFull() const {
  return girl_.grade() >= CommonCheerleadingData::getInstance()->getMaxGrade();
}

// An item that is not in propDic_ counts as not affordable.
bool CheerleadersInfoLayer::canPay(const CheerleaderVo& next) const {
  const PropertyVo* owned = propDic_.at(next.getPropId());
  return owned && owned->getPropNum() >= next.getConsume();
}

// Tells three states apart: locked (grade 0), in progress, and full (top grade). The current bonus
// is hidden while locked and the next one when full, as there is no such grade to show.
void CheerleadersInfoLayer::updateInfo() {
  const int grade = girl_.grade(), most = CommonCheerleadingData::getInstance()->getMaxGrade();
  const bool locked = grade <= 0, full = grade >= most;
  root_->get("btn_show")->setVisible(!locked);
  root_->get("lock")->setVisible(locked);
  root_->get("full")->setVisible(full);
  root_->get("curAdd")->setVisible(!locked);
  root_->get("nextAdd")->setVisible(!full);
  auto* figure = root_->get<ImageView>("girl");
  figure->setVisible(!locked);
  figure->load(girl_.figure(locked ? 1 : full ? kLastFigure : girl_.stage().getPic()));
  if (!locked) fill("curAdd", girl_.row(grade));

  // Past the top grade this row is still looked up, but no branch below uses it.
  const CheerleaderVo next = girl_.row(grade + 1);
  if (!full) fill("nextAdd", next);
  if (locked) {
    price(*unlock_, "lld_unlock", next);
  } else if (full) {
    price(*unlock_, "ct_full", {});
  } else {
    // The text goes by the grade to be reached: at grade 9 the next is 10, which selects
    // "lld_levelup2".
    price(*levelUp_, (grade + 1) % 10 == 0 ? "lld_levelup2" : "lld_levelup1", next);
  }
  // The unlock button doubles as the sign for a full grade, where it stays visible but cannot be
  // pressed.
  unlock_->setVisible(locked || full);
  unlock_->setEnabled(locked);
  levelUp_->setVisible(!locked && !full);
  oneKey_->setVisible(!locked && !full);
  // At least ten grades must remain: with a top grade of 100, the button works at 90 but not at
  // 91.
  oneKey_->setEnabled(most - grade > 9);
  updateTip();
  if (const PropertyVo* owned = propDic_.at(girl_.row(1).getPropId()))
    amount_->setText(std::to_string(owned->getPropNum()));
}

void CheerleadersInfoLayer::fill(const char* panel, const CheerleaderVo& row) {
  Widget& view = *root_->get(panel);
  auto* name = view.get<TextView>("name");
  name->setText(texts::stadium(formatted("lld_quality_%d", row.getQuality())));
  // The clamp keeps a quality outside 0 to 5 from reading beyond the colours.
  name->setColor(kQualities[std::clamp(row.getQuality(), 0, 5)]);
  view.get<TextView>("lv")->setText(formatted("Lv.%d", row.getGrade()));
  view.get<TextView>("add1")->setText(texts::stadium("lld_add_1", girl_.lineName(), row.getAdd()));
  view.get<TextView>("add2")->setText(
      row.getPer() > 0 ? texts::stadium("lld_add_2", girl_.lineName(), row.getPer() / 100) : "");
}

// Shows a button's text with its price. If the step costs no item, only the text is shown.
void CheerleadersInfoLayer::price(Button& button, const char* text, const CheerleaderVo& next) {
  const bool costs = next.getPropId() > 0;
  button.get<TextView>("name")->setText(texts::stadium(text));
  button.get("icon")->setVisible(costs);
  button.get<TextView>("lab_cost")->setText(costs ? std::to_string(next.getConsume()) : "");
  if (costs) button.get<ImageView>("icon")->load(formatted("%d.png", next.getPropId()));
}

void CheerleadersInfoLayer::levelUpBtnCallback() {
  if (isFull())
    CommonTip::show(texts::stadium("ct_full"));
  else if (canPay(girl_.row(girl_.grade() + 1)))
    request_.ask(this, &CheerleadersInfoLayer::levelUpCb, &StadiumCheerModle::cheerleadingLevelUp, girl_.line);
  else
    CommonTip::show(texts::activity("not_enought_pro"));
}

void CheerleadersInfoLayer::onekeyBtnCallback() {
  if (isFull())
    CommonTip::show(texts::stadium("ct_full"));
  else
    request_.ask(this, &CheerleadersInfoLayer::levelUpCb, &StadiumCheerModle::cheerleadingLevelUpOnekey, girl_.line);
}

// Takes the answer of both the single and the one-key request, so the grade may have risen by more
// than one.
void CheerleadersInfoLayer::levelUpCb(StadiumCheerModle& model) {
  const int grade = model.getCheerleadingLevel();
  if (PropertyVo* owned = propDic_.at(model.prop.getPropId())) owned->setPropNum(model.prop.getPropNum());
  girl_.setGrade(grade);
  // Bit 0 stands for the photo won at grade 1, and each 20 grades set the next bit: grade 40 gives
  // 1 << 2, so a mask of 1 becomes 5. This comes before updateInfo(), whose tip reads the mask.
  if (grade == 1 || (grade > 0 && grade % kStage == 0)) girl_.setNewPhotos(girl_.newPhotos() | 1 << grade / kStage);
  updateInfo();
  user().caleCheerleadingAddZhanli();
  clubChanged();
  // A new outfit gets the sparks; other grades, and the top grade even if it is a multiple of 20,
  // get the armature.
  if (!isFull() && grade % kStage == 0)
    runParticleAni();
  else
    runLevelUpAni();
}

void CheerleadersInfoLayer::updateTip() { tip_->setShown(girl_.newPhotos() > 0); }

void CheerleadersInfoLayer::runLevelUpAni() {
  cover_->show();
  Armature::addFile("cheerleadLvUp/CheerleadLvUp.ExportJson");
  // The last armature was only hidden after its run, so it is removed here before a new one takes
  // its place.
  if (armature_) armature_->remove();
  armature_ = root_->get("ani")->add(make<Armature>("CheerleadLvUp"));
  armature_->play("Animation1");
  scheduleOnce(&CheerleadersInfoLayer::removeLevelUpAni, 1);
}

void CheerleadersInfoLayer::removeLevelUpAni() {
  armature_->setVisible(false);
  cover_->hide();
}

void CheerleadersInfoLayer::runParticleAni() {
  cover_->show();
  if (sparks_) sparks_->remove();
  sparks_ = root_->get("particleSystem")->add(Particles::explosion("LvUp.png"));
  scheduleOnce(&CheerleadersInfoLayer::particleCallBack, 3);
}

void CheerleadersInfoLayer::particleCallBack() {
  sparks_->remove();
  // Cleared so that the next runParticleAni() does not remove the same node twice.
  sparks_ = nullptr;
  cover_->hide();
}

void CheerleadersInfoLayer::showBtnCallback() {
  // The photo page keeps its own copy of girl_, yet the two share grade, choice and unseen photos,
  // which are stored by line.
  LayerController::getInstance()->pushSubLayer(make<CheerleadersPhotoLayer>(girl_));
}
