/*
 * Turns chosen players and books into experience for the player on the large card. Changes to the
 * choice lead to showChoice(), which works out the sums, the cost, the limits of the books and a
 * preview of the level reached. requestLevelUp() copies the choice before sending, because the
 * page can change until the answer comes. onReinforceCb() then removes what was used, stores the
 * new experience, empties the choice and, if the same player is still shown, plays the animation.
 */
#include "Scenes/Cards/Reinforce/UpgreadePanel.h"

#include <algorithm>
#include <climits>

#include "Base/Texts.h"
#include "Data/Growth/PlayerLevel.h"
#include "Data/Names/Items.h"
#include "Data/Records/LevelCap.h"
#include "Scenes/Cards/Reinforce/ExpPropItem.h"
#include "Scenes/Cards/Reinforce/ExperienceBar.h"
#include "Scenes/Cards/Reinforce/HeadSlot.h"
#include "Scenes/Cards/Reinforce/LevelUpRules.h"
#include "Scenes/Cards/Reinforce/PlayerUse.h"
#include "Scenes/Cards/Reinforce/ReinforceListLayer.h"
#include "Scenes/Cards/Reinforce/ReinforceTexts.h"
#include "Scenes/Common/Cards/AttributeGains.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Common/Tutorial/NewbieHelper.h"
#include "Util/Players/PlayerChanges.h"
#include "engine/draw/armature.h"

namespace {

// A material with more stars than this, so from four on, makes levelupCallback() ask first.
constexpr int kMostStarsUnasked = 3;
// Tag of the delayed action in playSparks(), by which isUnfinished() finds it.
constexpr int kSparksToCome = 1;
constexpr float kSourceScale = 0.84f;

int levelWith(const PlayerInstanceVo& player, long long added) {
  // The sum is made in 64 bits and cut to INT_MAX before it is narrowed, so a large choice can't
  // overflow. The level is then held to the cap for the player's stars: 45 by experience with a
  // cap of 40 gives 40.
  const int experience = static_cast<int>(std::min<long long>(player.getExp() + added, INT_MAX));
  return std::min(PlayerLevel::getInstance()->getLevelByExp(experience), levelCap(player.getStar()));
}

}  // namespace

// ---- what is shown

void UpgreadePanel::fill() {
  const float sources = kContentTop - 434;
  card_ = addCard({}, {this, &UpgreadePanel::bigCardCallback});
  card_->setPosition(320, kContentTop - card_->card().height() / 2 - 20);
  material_ =
      sheet_->add(make<HeadSlot>("material", kSourceScale, TapItem::Handler(this, &UpgreadePanel::newCardBtnCallback)),
                  120, sources);
  Label* explanation = addLabel(*sheet_, "starExplain", {120, kContentTop - 489}, 20, colors::white, 0.5f);
  explanation->setText(texts::reinforce("starExplain"));
  explanation->setScale(kSourceScale);

  books_ = {sheet_->add(make<ExpPropItem>(item::kExperience), 320, sources),
            sheet_->add(make<ExpPropItem>(item::kSeniorExperience), 520, sources)};
  for (ExpPropItem* book : books_) {
    book->setScale(kSourceScale);
    // A changed count refreshes the sums and the preview, while a tap without effect goes to
    // propTouchEvent(), which gives the reason.
    book->countChanged = {this, &UpgreadePanel::showChoice};
    book->tappedInVain = {this, &UpgreadePanel::propTouchEvent};
  }
  fillBoard(*addBoard());
  // The effects have a node of their own, so that removeSparks() can clear them all without
  // touching the rest of the sheet.
  sparks_ = sheet_->add(make<Node>());
  levelUp_ = addMainButton("shengji", {this, &UpgreadePanel::levelupCallback});
}

void UpgreadePanel::fillBoard(Node& board) {
  // The first child is the picture that addBoard() put in, so this must be read from the board as
  // it was returned. A width of 600 gives -300, and the left key stands at -180.
  const float left = -board.children().front()->width() / 2;
  cardKeys_ = addOneKey(board, {left + 120, 58}, "kuaisuAddQiuyuan", {this, &UpgreadePanel::oneKeyCallback},
                        "quxiaoAddQiuyuan", {this, &UpgreadePanel::cancelOneKeyCallback});
  bookKeys_ = addOneKey(board, {200, 58}, "kuaisuAddjinyanBook", {this, &UpgreadePanel::onekeyaddBtnCallback},
                        "quxiaoAddjinyanBook", {this, &UpgreadePanel::cancelBtnCallback});
  bar_ = board.add(make<ExperienceBar>(), 46, 0);
  board.add(make<Sprite>("lv005.png"), -220, -1);
  level_ = board.add(make<AtlasLabel>("0", "lvup_num.png", 15.0f, 23.0f), -205, 0);
  level_->setAnchor(0, 0.5f);
  level_->setName("level reached");

  board.add(make<Sprite>("re_panel2.png"), 0, -148);
  attributes_ = board.add(make<AttributeGains>(AttributeGains::rows(-240, {-61, -106, -151})));
  provided_ = addLabel(board, "provided", {-117, -198}, 20, kEnough);
  needed_ = addLabel(board, "needed", {216, -198}, 20, kEnough);
  followBalance(*addCoins(board, "coins held", {-135, -242}), Currency::Coin);
  cost_ = addCoins(board, "coin cost", {174, -242});
}

UpgreadePanel::OneKey UpgreadePanel::addOneKey(Node& board, Vec place, const char* key, const Tap& choose,
                                               const char* cancelKey, const Tap& cancel) {
  const auto addButton = [&](const char* caption, const Tap& tap) {
    auto* button = board.add(GmControl::createButton("newAddBtn.png", "newAddBtn.png", "newAddBtn.png", tap), place);
    button->setName(caption);
    addLabel(*button, "", button->size().middle(), 22, colors::white, 0.5f)->setText(texts::reinforce(caption));
    return button;
  };
  // Both buttons lie at the same place. The first redraw(), reached from init(), decides which of
  // them is visible.
  return {addButton(key, choose), addButton(cancelKey, cancel)};
}

void UpgreadePanel::OneKey::showChosen(bool chosen) const {
  choose->setVisible(!chosen);
  cancel->setVisible(chosen);
}

void UpgreadePanel::onEnter() {
  TrainingPage::onEnter();
  observe("upgreade", &UpgreadePanel::notificationCallback);
  NewbieHelper& guide = *NewbieHelper::getInstance();
  guide.checkHelpStep(lesson::kLevelUp, 3, NewbieHelper::middleOf(*card_));
  guide.checkHelpStep(lesson::kLevelUp, 7, NewbieHelper::middleOf(*books_[0]));
  requestProppertyNum();
}

void UpgreadePanel::onExit() {
  // Stops the running gains and the delayed sparks before the page leaves.
  attributes_->stopGains();
  removeSparks();
  TrainingPage::onExit();
}

bool UpgreadePanel::suits(const PlayerInstanceVo& player) const {
  return player.getStar() >= 1 && player.getLevel() < levelCap(player.getStar());
}

// True while materials are chosen, or while the last level-up is still animated.
bool UpgreadePanel::isUnfinished() const {
  // The three terms follow each other in time: a choice is made, then the delayed action waits,
  // then the particles are there. Without the middle one, a level-up from books alone would seem
  // finished during the first half second.
  return providedExp() > 0 || sparks_->action(kSparksToCome) || !sparks_->children().empty();
}

void UpgreadePanel::redraw() {
  const PlayerInstanceVo* target = player();
  bar_->show(target ? target->getExp() : 0, target ? target->getLevel() : 0);
  // A choice never carries over to another player. This also refreshes the values, since it ends
  // in showChoice().
  dropSources();
}

void UpgreadePanel::dropSources() {
  // The books come first, because upDateSmaellCard() ends in showChoice(), which reads their
  // counts.
  for (ExpPropItem* book : books_) book->reset();
  upDateSmaellCard({});
}

void UpgreadePanel::showChoice() {
  const long long provided = providedExp(), need = needExp();
  const long long books = static_cast<long long>(books_[0]->chosen()) + books_[1]->chosen();
  // Each book may fill what the other sources leave open, so its own share is added back. With a
  // need of 1000, 300 from players, 200 from small books and 400 from large ones, the small book
  // gets 1000 - 900 + 200 = 300 and the large one 500. The sources can exceed the need, hence the
  // floor of 0.
  for (ExpPropItem* book : books_) book->setNeedExp(std::max(0LL, need - provided + book->expSum()));
  bookKeys_.showChosen(books > 0);
  levelUp_->setEnabled(provided > 0);
  provided_->setText(provided);
  needed_->setText(std::max(need, 0LL));

  const PlayerInstanceVo* target = player();
  // Each book and each player costs the same, at a price set by the stars of the target. Three
  // books and two players cost five times that price.
  cost_->setText(
      std::to_string(target ? (books + std::ssize(materials_)) * levelUp::priceOfSource(target->getStar()) : 0));
  attributes_->setValues(target ? trainedValues(*target) : EightValues{});
  attributes_->clearPreview();
  level_->setText(std::to_string(target ? target->getLevel() : 0));
  // With nothing chosen, the present level and the cleared preview set above remain.
  if (!target || provided == 0) return;

  // Works on a copy, so the owned player stays as he is while the raised level is tried out.
  // recomputeCard() must follow setLevel(), or the gains would be taken from values of the old
  // level.
  PlayerInstanceVo risen = *target;
  risen.setLevel(levelWith(*target, provided));
  recomputeCard(risen);
  attributes_->preview(gainsBetween(*target, risen));
  level_->setText(std::to_string(risen.getLevel()));
}

// ---- the sources of experience

long long UpgreadePanel::needExp() const {
  const PlayerInstanceVo* target = player();
  // 0LL makes the whole sum 64 bits wide. A full experience of 5000 and 4200 already gained leave
  // 800.
  return target ? 0LL + PlayerLevel::getInstance()->getFullExp(target->getStar()) - target->getExp() : 0;
}

long long UpgreadePanel::providedExp() const {
  return providedExpOf(materials_) + books_[0]->expSum() + books_[1]->expSum();
}

bool UpgreadePanel::refusesMore(const char* fullKey) const {
  const long long need = needExp();
  // The order matters: needExp() is also 0 without a player, so his absence must be tested first.
  // With a need of 800 and 800 provided, the reason is fullKey.
  const char* reason = !player() ? "bigcard" : need == 0 ? "fulllevel3" : providedExp() >= need ? fullKey : nullptr;
  if (reason) reinforceTip(reason);
  return reason;
}

void UpgreadePanel::bigCardCallback() {
  auto list = make<ReinforceListLayer>();
  list->setBigCardList(playerId_);
  list->chooseOne({this, &UpgreadePanel::showPlayer});
}

void UpgreadePanel::newCardBtnCallback() {
  if (!player()) return reinforceTip("bigcard");
  // Unlike refusesMore(), this doesn't stop when enough is provided. The list then still opens
  // with the present choice.
  if (needExp() == 0) return reinforceTip("fulllevel3");
  auto list = make<ReinforceListLayer>();
  list->setSmallCradList(playerId_, materials_, static_cast<int>(needExp() - providedExp()));
  list->chooseSeveral({this, &UpgreadePanel::upDateSmaellCard});
  materialsOpened();
}

void UpgreadePanel::upDateSmaellCard(const Ids& materials) {
  materials_ = materials;
  material_->show(materials_.empty() ? nullptr : user().playerDic.at(materials_.front()));
  // Only an empty choice brings the first button back. The cancel button is brought up by
  // oneKeyHandler() alone, so players picked by hand don't show it.
  if (materials_.empty()) cardKeys_.showChosen(false);
  showChoice();
}

void UpgreadePanel::oneKeyCallback() {
  if (!refusesMore("fulllevel2")) squad_.need(this, &UpgreadePanel::oneKeyHandler);
}

void UpgreadePanel::oneKeyHandler() {
  // The player is checked again, because the page may have been cleared since the tap.
  if (!player()) return;
  // The new materials replace those that were chosen before.
  const long long need = needExp() - providedExp() + providedExpOf(materials_);
  // Adding the old materials back leaves the need minus the books: 1000 needed, 200 from books and
  // 300 from old materials give 1000 - 500 + 300 = 800.
  const auto [ids, byStar] = levelUp::materialsFor(playerId_, need);
  if (ids.empty()) return reinforceTip("onekey");
  cardKeys_.showChosen(true);
  CommonTip::show(texts::reinforce("onekeyTishi", byStar[0], byStar[1], byStar[2]));
  upDateSmaellCard(ids);
}

void UpgreadePanel::onekeyaddBtnCallback() {
  if (refusesMore("fulllevel")) return;
  const auto [small, large] = books_;
  if (!small->hasMore() && !large->hasMore()) return reinforceTip("noprop");
  // Both counts are worked out from nothing and replace the earlier ones, so only the players'
  // share is subtracted: with a need of 1000 and 300 from players, 700 is left for books.
  const auto [smallOnes, largeOnes] = levelUp::booksFor(
      needExp() - providedExpOf(materials_), {small->propExp(), small->owned()}, {large->propExp(), large->owned()});
  small->choose(smallOnes);
  large->choose(largeOnes);
}

void UpgreadePanel::cancelBtnCallback() {
  // Takes back the books only; the chosen players stay.
  for (ExpPropItem* book : books_) book->reset();
  showChoice();
}

void UpgreadePanel::propTouchEvent(ExpPropItem* book) {
  // refusesMore() shows its own reason, so at most one tip appears.
  if (!refusesMore("fulllevel") && !book->hasMore()) reinforceTip("noprop");
}

void UpgreadePanel::requestProppertyNum() {
  counts_.ask(this, &UpgreadePanel::onPropertyNumCb, &PropertyModel::getSomePropertyNum,
              formatted("%d-%d", item::kExperience, item::kSeniorExperience));
}

void UpgreadePanel::onPropertyNumCb(PropertyModel& model) {
  for (ExpPropItem* book : books_) {
    const PropertyVo* counted = model.propNumDic.at(book->propId());
    // A book that the answer lacks counts as none owned.
    book->setOwned(counted ? counted->getPropNum() : 0);
  }
}

// ---- the level-up

void UpgreadePanel::levelupCallback() {
  if (!player()) return reinforceTip("bigcard");
  if (reinforce_.waiting()) return;
  const auto isPrecious = [](long long id) {
    const PlayerInstanceVo* material = user().playerDic.at(id);
    // An id that is no longer owned doesn't count here; requestLevelUp() drops it.
    return material && material->getStar() > kMostStarsUnasked;
  };
  if (std::ranges::none_of(materials_, isPrecious)) return requestLevelUp();
  CsCommonPop::show({}, texts::reinforce("playerUpgradeTip1"), {this, &UpgreadePanel::requestLevelUp});
}

void UpgreadePanel::requestLevelUp() {
  // Checked again, since this also runs from the confirmation, which may be answered much later
  // than the tap.
  if (reinforce_.waiting()) return;
  sentPlayerId_ = playerId_;
  sentMaterials_ = materials_;
  // Players who have left the club since they were chosen must not be sent. The check for an empty
  // choice comes after this, as it may remove the last one.
  std::erase_if(sentMaterials_, [](long long id) { return !user().playerDic.has(id); });
  const auto [small, large] = books_;
  if (sentMaterials_.empty() && small->chosen() == 0 && large->chosen() == 0) return reinforceTip("smallcard");
  sentBooks_ = {small->chosen(), large->chosen()};
  std::string materials;
  // Joins the ids with commas: 12 and 15 become "12,15". With books alone the string stays empty.
  for (const long long id : sentMaterials_) materials += formatted(materials.empty() ? "%lld" : ",%lld", id);
  reinforce_.send(this, &UpgreadePanel::onReinforceCb, &ReinforceModel::reinforcePlayer, playerId_, materials,
                  formatted("%d-%d|%d-%d", small->propId(), small->chosen(), large->propId(), large->chosen()));
}

// Subtracts the used books at once, so that the next level-up needn't wait for the server's new counts.
void UpgreadePanel::useBooks() {
  // Uses the counts that were sent, not those chosen now: 10 owned and 3 sent leave 7.
  for (size_t i = 0; i < books_.size(); ++i) books_[i]->setOwned(books_[i]->owned() - sentBooks_[i]);
  // Lives until the end of the function, so that it covers the request below.
  const SilentRequests silent(true);
  requestProppertyNum();
}

void UpgreadePanel::onReinforceCb(ReinforceModel& model) {
  // A failure leaves the players, the books and the choice as they were.
  if (OutOfMoneyPop::showFailure(model, OutOfMoneyPop::Training)) return;
  removePlayers(sentMaterials_);
  user().setPlayerBattleSyncFlag(1);
  useBooks();
  PlayerInstanceVo* target = user().playerDic.at(sentPlayerId_);
  // The materials are used up even if the target is gone, so the choice must still be emptied.
  if (!target) return dropSources();

  // Copied before anything is changed, as the gains are the difference from these values.
  const PlayerInstanceVo before = *target;
  const bool rose = model.takeSource();
  target->setExp(model.getExp());
  if (rose) playerChanged(*target);
  // Runs whichever player is shown now, since the removed players must not stay chosen.
  dropSources();
  if (sentPlayerId_ != playerId_) return;

  showCard();
  // dropSources() has already set the new values through showChoice(), which also clears the
  // preview, so the gains must be played after it.
  attributes_->playGains(gainsBetween(before, *target));
  playSparks(!sentMaterials_.empty());
  bar_->rise(target->getExp(), target->getLevel(), {this, &UpgreadePanel::removeSparks});
  NewbieHelper::getInstance()->checkHelpStep(lesson::kLevelUp, 13, NewbieHelper::backButton());
}

void UpgreadePanel::playSparks(bool fromMaterial) {
  removeSparks();
  // The burst on the card starts after 0.5 s. The trail below waits 0.2 s and flies for 0.2 s, so
  // it arrives at 0.4 s and is removed at 0.6 s, just after the burst begins.
  sparks_->run(act::sequence({act::delay(0.5f), act::call(this, &UpgreadePanel::bigCardAnimation)}), kSparksToCome);
  // With books alone only the burst on the card is played.
  if (!fromMaterial) return;
  sparks_->add(make<Particles>("materialCard.plist"), material_->position());
  auto* trail = sparks_->add(make<Particles>("materialTail.plist"), material_->position());
  trail->setScale(0.5f);
  trail->run(
      act::sequence({act::delay(0.2f), act::moveTo(0.2f, card_->position()), act::delay(0.2f), act::removeSelf()}));
}

void UpgreadePanel::bigCardAnimation() { sparks_->add(make<Particles>("targetCard.plist"), card_->position()); }

void UpgreadePanel::removeSparks() {
  // Stops the delayed action too, or bigCardAnimation() would add particles after the node was
  // emptied.
  sparks_->stopActions();
  sparks_->removeAll();
}

void UpgreadePanel::notificationCallback(int lesson) {
  constexpr int kChoosePlayer = 904, kAddBook = 908, kLevelUp = 912;
  // The tutorial runs the same callbacks as a tap, so their checks and tips apply here too.
  if (lesson == kChoosePlayer) bigCardCallback();
  if (lesson == kLevelUp) levelupCallback();
  if (lesson != kAddBook) return;
  if (!player()) return reinforceTip("bigcard");
  books_[0]->addOne();
  if (books_[0]->chosen() == 0) return NewbieHelper::getInstance()->giveUp();  // the club has no books
  // Set only once a book is really chosen, as the next step points at the level-up button, which
  // showChoice() enables only when experience is provided.
  NewbieHelper::getInstance()->setSubHelpStep(10);
  NewbieHelper::getInstance()->checkHelpStep(lesson::kLevelUp, 11, NewbieHelper::middleOf(*levelUp_));
}
