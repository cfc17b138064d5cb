/*
 * Lays out an information page from top to bottom and keeps it in step with the player. init()
 * builds it once from the screen's card, with InfoLook and the card's flags deciding which parts
 * exist; refresh() and showValues() later overwrite the same widgets from the live player, and do
 * nothing if there is none. The widgets hang on sheet_, which is the page itself or the inside of
 * a scroll view, so addSheet() has to come first. Parts that a look leaves out stay null, and the
 * methods that update them check for that.
 */
#include "Scenes/Cards/CardInfo/InfoPage.h"

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Data/Growth/PlayerGrowType.h"
#include "Data/Players/PlayerCountry.h"
#include "Data/Players/SkillData.h"
#include "Scenes/Cards/CardInfo/CardLabels.h"
#include "Scenes/Cards/CardInfo/CardValues.h"
#include "Scenes/Cards/CardInfo/PlayerFetterItem.h"
#include "Scenes/Cards/CardInfo/SkillInfoItem.h"
#include "Scenes/Cards/CardInfo/TiliPop.h"
#include "Scenes/Cards/Develop/SkillBreakLayer.h"
#include "Scenes/Cards/Fetter/FetterLayer.h"
#include "Scenes/Cards/PlayerSkin/PlayerSkinLayer.h"
#include "Scenes/Cards/PlayerSkin/PlayerSkinPop.h"
#include "Scenes/Common/Cards/CardItem.h"
#include "Scenes/Common/Cards/TiliBar.h"
#include "Scenes/Common/Labels/Fit.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Labels/PowerBar.h"
#include "Scenes/Common/Pops/PlayerOutPutPop.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Team/Squad.h"
#include "Util/Team/UserData.h"
#include "engine/ui/scroll.h"

namespace {

constexpr float kHalfHead = 182,
                kSection = 170;  // heights: half of the big card's section, and each section below the status
constexpr float kBlockX = 58, kBelowHeading = 78, kLeastDescription = 98;
// One height per bar, with the same index as power::kShownKinds; the wider gaps after 222 and 123
// split the bars into groups of three, three and two.
constexpr float kBarY[] = {275, 248, 222, 175, 148, 123, 70, 34};
constexpr int kBarMost = 5000, kFirstBarTag = 100;
constexpr int kAttributeRule = 20, kInfirmaryBuilding = 3, kAcademySkins = 1;

}  // namespace

// ---- building, from the top down

bool InfoPage::init() {
  // Made before the sheet, because its height helps to decide whether the page must scroll.
  const auto board = make<Sprite>("newcard_info_tiliboard.png");
  addSheet(board->height());
  const float middle = sheet_->height() - kHalfHead;
  addCardAndBars(middle);
  addStatus(board, middle);

  float y = middle - kHalfHead - board->height() - 10;
  // Gives the height of the next heading and moves y down by one section. If y starts at 500, the
  // honour block gets 500, the skill 330 and the description the remaining 160.
  const auto next = [&y] { return std::exchange(y, y - kSection); };
  if (look_.honourBlock) addHonourBlock(next());
  addSkill(next());
  if (hasFavour()) addFavour(next());
  addDescription(y);
  actionsY_ = y - 90;
  return true;
}

// Asked both for the sheet's height and for the layout, so that the two agree on the number of
// sections. Favour needs at least four stars.
bool InfoPage::hasFavour() const { return !look_.honourBlock && screen().card().playerVo.getStar() > 3; }

void InfoPage::addSheet(float boardHeight) {
  const float sections = look_.honourBlock || hasFavour() ? 2 : 1;
  // The 42 are the 10 that init() leaves below the board and the 32 that addDescription() takes
  // off. With a board of 40, two sections and no bottom offset this gives 364 + 40 + 42 + 340 + 98
  // = 884, and the description then gets exactly 98; a higher page gives it the surplus.
  const float needed = 2 * kHalfHead + boardHeight + 42 + sections * kSection + kLeastDescription +
                       LayoutHelp::getInstance()->getOffsetBottom();
  sheet_ = this;
  if (needed <= height()) return;
  sheetView_ = add(make<ScrollView>());
  sheetView_->setName("infoSheet");
  sheetView_->setSize(size());
  sheetView_->setInnerSize({width(), needed});
  sheet_ = sheetView_->inner();
}

Button* InfoPage::addButton(const char* name, const char* normal, const char* pressed, const char* off, Vec place) {
  Button* button = sheet_->add(make<Button>(normal, pressed, off), place);
  button->setName(name);
  return button;
}

ImageView* InfoPage::addHeading(const char* picture, float y) {
  return putLeft(*sheet_, make<ImageView>(picture), 0, y);
}

void InfoPage::addCardAndBars(float y) {
  const ShownCard& card = screen().card();
  bigCard_ = sheet_->add(make<CardItem>(), 135, y + 10);
  bigCard_->setName("bigCard");
  // The big card needs its item by now, because updateSkinStatus() below reads it through shown().
  showBigCard(make<ConfigCardItem>(card));

  auto* board = sheet_->add(make<Sprite>("newcard_info_board.png"), 450, y);
  for (size_t i = 0; i < bars_.size(); ++i) {
    bars_[i] = board->add(make<PowerBar>("newcard_info_red.png", "newcard_info_yellow.png", "newcard_info_black.png"),
                          Vec{170, kBarY[i]}, 0, kFirstBarTag + static_cast<int>(i));
    bars_[i]->setName(formatted("bar %d", power::kShownKinds[i]));
  }
  const CardMode& mode = screen().mode();
  // With a live player and a mode that computes bars, filling them is left to showValues().
  if (!mode.bars || !screen().livePlayer()) showBars(mode.firstBars(card.playerVo, screen().place()));

  const char *skin = "newcard_info_skin_1t.png", *rule = "newcard_info_shuxin_1t.png";
  skinBtn_ = addButton("skin", skin, skin, skin, {560, y + 148});
  skinBtn_->onTap(this, &InfoPage::enterSkinLayer);
  Button* rules = addButton("attributeRules", rule, "newcard_info_shuxin_2t.png", rule, {612, y + 148});
  rules->onTap(this, &InfoPage::shuxinEvent);
  for (Button* button : {skinBtn_, rules}) scaleToWidth(*button, 45);
  bigCard_->onTap(this, &InfoPage::cardTapped);
  updateSkinStatus();
}

void InfoPage::addStatus(const Ref<Sprite>& board, float y) {
  const PlayerInstanceVo& player = screen().card().playerVo;
  sheet_->add(board, 260, y - 185);
  status_ = board->add(make<StatusRow>(look_.status));
  status_->setName("status");
  status_->show(player);
  addText(*board, texts::cardinfo("zi_lx"), {-5, 7}, {.size = 18, .color = StatusRow::kCaption});
  type_ = addText(*board, typeName(player), {42, 7}, {.size = 18, .color = StatusRow::kCaption});
  type_->setName("playerType");
  tiliBar_ = board->add(make<TiliBar>(TiliBar::New), 405, 8);
  tiliBar_->setName("stamina");

  tiliBtn_ = addButton("refill", "newcard_info_huifu_1t.png", "newcard_info_huifu_2t.png", "newcard_info_huifu_3t.png",
                       {560, y - 202});
  tiliBtn_->onTap(this, &InfoPage::tiliHuifuEvent);
  // Visibility and enabling are separate: the card decides whether the button is seen,
  // showStamina() whether it can be pressed.
  tiliBtn_->setVisible(screen().card().tiliBtEnabled);
  showStamina(player.getTili());
  const char* origin = "newcard_info_chanchu_1t.png";
  addButton("origin", origin, "newcard_info_chanchu_2t.png", origin, {228, y - 202})
      ->onTap(this, &InfoPage::chanchuEvent);
}

void InfoPage::addHonourBlock(float y) {
  const ShownCard& card = screen().card();
  putLeft(*addHeading("cardskin_bar0.png", y), make<ImageView>("glory_info_title1.png"), 15, 0);
  // The captions start 15 to the right of the picture: half of its width is added to its middle,
  // so a width of 80 gives 58 + 40 + 15 = 113.
  const float x = kBlockX + sheet_->add(make<ImageView>("glory_info_message.png"), kBlockX, y - 85)->width() / 2 + 15;
  const char* const captions[] = {"info_pingfen", "info_leixin", "info_level"};
  for (int i = 0; i < 3; ++i) {
    const float lineY = y - 55 - 30 * static_cast<float>(i);
    honourLines_[i] =
        addText(*sheet_, "", {rightOf(*addText(*sheet_, texts::cardinfo(captions[i]), {x, lineY})), lineY},
                {.color = {255, 198, 0}});
    honourLines_[i]->setName(captions[i]);
  }
  showHonour(card.playerVo, card.playerVo.getHonourStar());
  // allBound shows the mark on every card; otherwise it takes both bindMark and a place of the
  // user's own. If the mark isn't made, bind_ stays null and showBind() does nothing.
  if (!look_.allBound && (!look_.bindMark || !screen().place().own)) return;
  const int bound = look_.allBound ? 1 : card.playerVo.getBindStatus();
  bind_ = sheet_->add(make<ImageView>(formatted("hp_bind%d.png", bound)), 450, y - 55);
  bind_->setName("bindMark");
}

void InfoPage::addSkill(float y) {
  addHeading("newcard_info_title1.png", y);
  y -= kBelowHeading;
  skill_ = sheet_->add(make<SkillInfoItem>(), kBlockX, y);
  skill_->setName("skill");
  skill_->setHonourPlayer(look_.honourSkill);
  skill_->setVisible(false);
  // Without these two widgets showSkill() stops after the skill itself.
  if (look_.skillBreak && screen().card().canManage) {
    skillBreakBtn_ = addButton("skillBreak", "newcard_info_skb_1t.png", "newcard_info_skb_2t.png",
                               "newcard_info_skb_3t.png", {560, y + 10});
    skillBreakBtn_->onTap(this, &InfoPage::skillBreakBtnCallBack);
    skillMax_ = putLeft(*sheet_, make<ImageView>("lvlmax.png"), 512, y + 45);
    skillMax_->setName("skillMax");
  }
  showSkill(screen().card().playerVo);
}

void InfoPage::addFavour(float y) {
  const ShownCard& card = screen().card();
  const PlayerInstanceVo& player = card.playerVo;
  const bool has = screen().place().own || card.getHavePlayer();
  // The look's own function comes first. Otherwise the level is looked up for a player whom the
  // user has, and anyone else counts as level 0.
  const int level = look_.favourLevel ? look_.favourLevel(card)
                    : has             ? cardValues::favourLevel(player.getPlayerId())
                                      : 0;
  PlayerFetterVo favour;
  FetterGiftData::getInstance()->getPlayerFetterDataByLevel(level, favour);

  // A player who is only lent to the squad has his bond with another club, so it can't be raised here.
  const bool raisesBond = card.canManage && user().playerDic.has(screen().cardId());
  addHeading("fl_fetter_title.png", y);
  auto* item = sheet_->add(make<PlayerFetterItem>(), kBlockX, y - kBelowHeading);
  item->setName("favour");
  item->setData(favour, player, SkillData::getInstance()->getSkillAddTypeById(player.getSkillId1()), raisesBond,
                card.getSelfPlayer(), look_.fullFavour);
  item->setFetterBtnCallback({this, &InfoPage::fetterCallback});
}

void InfoPage::addDescription(float y) {
  const float bottom = LayoutHelp::getInstance()->getOffsetBottom();
  descTitle_ = addHeading("newcard_info_title2.png", y);
  const auto text = make<Label>(screen().card().playerVo.getDesc(), 20.0f, Size{600, 0});
  descView_ = sheet_->add(make<ScrollView>(), 10, bottom + 10);
  descView_->setName("description");
  descView_->setSize(620, y - 32 - bottom);
  descView_->setInnerSize({620, text->height() + 5});
  // A text 200 high asks for an inside of 205: a view of 98 can then be scrolled, while one of 300
  // takes no touches. The text hangs by its upper edge, 5 below the top of the inside.
  descView_->setTouchable(descView_->innerSize().height > descView_->height());
  text->setAnchor(0, 1);
  descView_->add(text, 0, descView_->innerSize().height - 5);
}

// ---- showing

const PlayerInstanceVo& InfoPage::shown() const { return bigCard_->item()->playerVo; }

std::string InfoPage::typeName(const PlayerInstanceVo& player) const {
  if (look_.typeOf) return look_.typeOf(player);
  std::string name;
  PlayerGrowType::getInstance()->getNameByType(player.getPlayerType(), name);
  return name;
}

void InfoPage::refresh() {
  const PlayerInstanceVo* player = screen().livePlayer();
  if (!player) return;
  // Must come before showValues(): for an unsaved position showMoved() replaces the rating in the
  // first honour line, and showHonour() would put the record's rating back.
  if (look_.honourBlock) showHonour(*player, player->getStar());
  showValues();
  status_->show(*player);
  type_->setText(typeName(*player));
  showStamina(player->getTili());
  showSkill(*player);
  // Reads the big card's item, so it has to follow showValues().
  updateSkinStatus();
}

void InfoPage::showValues() {
  const PlayerInstanceVo* player = screen().livePlayer();
  if (!player) return;
  const CardMode& mode = screen().mode();
  // The new item comes first, since the rating is then set on top of it. If showMoved() has taken
  // over, the mode's rating and bars are skipped, or they would overwrite those of the unsaved
  // position.
  showBigCard(make<ConfigCardItem>(*player));
  if (showMoved()) return;
  if (mode.rating) bigCard_->updateZonghe(mode.rating(*player, screen().place()));
  if (mode.bars) showBars(mode.bars(*player, screen().place()));
}

// Shows rating and bars for a lineup position that is not saved yet; returns false if the card is not shown for one.
// The squad computes with saved positions, so the player is moved there and back. A copy of his record won't do,
// because his relations and his equipment would still count for the saved position.
bool InfoPage::showMoved() {
  PlayerInstanceVo* player = screen().player();
  const CardPlace place = screen().place();
  if (!player || screen().card().slotPosition == 0) return false;
  // A mode that shows live players in slots must supply both squad and bars, which are called here
  // without a check.
  Squad& squad = screen().mode().squad();
  const int saved = squad.positionOf(*player);
  if (place.position == saved) return false;
  const int bonus =
      squad.bonusRule().counted(user().getClubAddValueWithParam(place.position, place.addClubId, place.addClubValue));
  // Until the second place() the squad holds a position that isn't saved, so nothing in between
  // may return early. With saved position 5 and shown position 9, rating and bars are both
  // computed at 9, and the player is back at 5 before the rating is written to the labels.
  squad.place(*player, place.position);
  const int rating = power::rating(squad.powerAt(*player, place.position, place.formationId, bonus));
  showBars(screen().mode().bars(*player, place));
  squad.place(*player, saved);
  bigCard_->updateZonghe(rating);
  if (look_.honourBlock) honourLines_[0]->setText(rating);
  return true;
}

void InfoPage::showBigCard(const Ref<ConfigCardItem>& card) {
  bigCard_->setConfigData(card);
  // Repeated for each new item, and only after setConfigData(), to keep the flag in place of the
  // badge.
  if (look_.flag)
    bigCard_->setCountryIcon(PlayerCountry::getInstance()->getPlayerCountryIconById(card->playerVo.getCountry()));
}

void InfoPage::showBars(const CardBars& bars) {
  for (size_t i = 0; i < bars.size(); ++i) bars_[i]->updateItem(bars[i].value, bars[i].bonus, kBarMost);
}

void InfoPage::showSkill(const PlayerInstanceVo& player) {
  const int id = look_.skillOf ? look_.skillOf(player) : player.getSkillId1();
  SkillVo skill;
  if (id > 0) SkillData::getInstance()->getSkillDataById(id, skill);
  // An id above 0 without a record leaves the skill hidden, even with honourSkill, since the
  // shared skill is for an id of 0 or less. So 12 with a record is known, 0 is fixed if the look
  // allows it, and the two can't both be true.
  const bool known = skill.getId() > 0, fixed = id <= 0 && look_.honourSkill;
  if (known) skill_->setData(skill, player.getStar(), player.getSkillBreakLv());
  if (fixed) skill_->setHonorEquipData();
  skill_->setVisible(known || fixed);

  if (!skillBreakBtn_) return;
  // The button shows from seven stars on. At the highest break level it stays visible but
  // disabled, with the picture for the maximum above it.
  const bool breaks = known && player.getStar() > 6, most = player.getSkillBreakLv() == SkillInfoItem::kMaxBreakLevel;
  skillBreakBtn_->setVisible(breaks);
  skillBreakBtn_->setEnabled(!most);
  skillMax_->setVisible(breaks && most);
}

void InfoPage::showHonour(const PlayerInstanceVo& player, int honourLevel) {
  honourLines_[0]->setText(look_.clanRating ? player.getZonghe3() : player.getZonghe());
  honourLines_[1]->setText(typeName(player));
  honourLines_[2]->setText(texts::cardinfo("info_levelTip", honourLevel));
}

void InfoPage::showBind(bool bound) {
  if (bind_) bind_->load(bound ? "hp_bind1.png" : "hp_bind0.png");
}

void InfoPage::showActions(bool actions) {
  // Without a row from addActions() the description has to stay, so the call is ignored.
  // addActions() itself needs init() to have run, for sheet_ and actionsY_.
  if (!actions_) return;
  actions_->setVisible(actions);
  descView_->setVisible(!actions);
  descTitle_->load(actions ? "newcard_info_title3.png" : "newcard_info_title2.png");
}

void InfoPage::scrollToActions() {
  // A page that fits its window has no scroll view, and nothing to scroll to.
  if (sheetView_) sheetView_->scrollToEnd(0.3f);
}

// ---- stamina

void InfoPage::showStamina(int stamina) {
  // Kept for TiliPop, which opens later and starts from the last stamina shown.
  stamina_ = stamina;
  tiliBar_->updateBar(stamina);
  tiliBtn_->setEnabled(stamina < TiliPop::kFull);
}

void InfoPage::tiliHuifuEvent() {
  // The pop doesn't open here but in onGetAddTiliLimit(), once the stadium model has answered.
  stadium_.ask(this, &InfoPage::onGetAddTiliLimit, &StadiumModel::getBuildingTimeLimited, kInfirmaryBuilding);
}

void InfoPage::onGetAddTiliLimit() {
  // The page may have left the stage before the answer arrives, and the pop would then open over
  // another screen.
  if (!isOnStage()) return;
  Pop::show<TiliPop>(screen().cardId(), stamina_, Call<int>(this, &InfoPage::notifyUpdateTili));
}

void InfoPage::notifyUpdateTili(int stamina) {
  // Reached from the pop after a refill, and from the layer's "updateTili" notification. A player
  // who isn't found changes no record, but his id is still posted to the observers; with an id of
  // 0 only this page's bar and button change.
  if (const long long id = screen().cardId(); id > 0) {
    if (PlayerInstanceVo* owned = look_.clubStamina ? user().playerDic.at(id) : screen().player())
      owned->setTili(stamina);
    notifications::post("lineupPlayerUpdateTili", make<Box<std::string>>(std::to_string(id)));
  }
  showStamina(stamina);
}

// ---- skins

void InfoPage::updateSkinStatus() {
  // With openSkins the button alone leads to the skins, so taps on the card are off.
  if (look_.openSkins) {
    bigCard_->setTouchEnabled(false);
    return skinBtn_->setVisible(screen().card().showSkinEnable);
  }
  // Academy players share one entry: an academy id above 0 asks for the status of kAcademySkins,
  // otherwise the player's own id is used.
  const bool skins = look_.skins && screen().card().showSkinEnable &&
                     PlayerUtil::getInstance()->getPlayerSkinStatus(shown().getAcademyId() > 0 ? kAcademySkins
                                                                                               : shown().getPlayerId());
  skinBtn_->setVisible(skins && look_.skinScreen);
  // Without skinScreen the card takes taps only while he wears a skin, because cardTapped() would
  // otherwise go on to the skin layer.
  bigCard_->setTouchEnabled(skins && (look_.skinScreen || shown().getSkinId() > 0));
}

void InfoPage::cardTapped() {
  if (shown().getSkinId() <= 0) return enterSkinLayer();
  // An academy player's skin opens without the question of ownership; for others, a tap on a skin
  // that the user doesn't have does nothing.
  if (shown().getAcademyId() <= 0 && !user().isPlayerHasSkin(shown().getSkinId())) return;
  // The pop starts 162 above the card's position in the page, whose lower edge is 140 above the window's.
  const Vec from = sheet_->toWorld(bigCard_->position()) + Vec{0, 162 - 140};
  Pop::show<PlayerSkinPop>(from, shown(), look_.clanRating);
}

void InfoPage::enterSkinLayer() {
  if (look_.openSkins) return look_.openSkins(screen());
  LayerController::getInstance()->pushSubLayer(
      make<PlayerSkinLayer>(shown(), look_.clanRating ? PlayerSkinLayer::kClan : PlayerSkinLayer::kClub));
}

// ---- the other buttons

void InfoPage::shuxinEvent() { CommonRulePop::show(kAttributeRule); }

void InfoPage::chanchuEvent() {
  const PlayerInstanceVo& player = screen().card().playerVo;
  // Academy players get one common text in place of a road of their own.
  PlayerOutPutPop::show(texts::card("chanchu"), player.getAcademyId() > 0 ? texts::teens("road") : player.getRoad());
}

void InfoPage::skillBreakBtnCallBack() {
  LayerController::getInstance()->pushSubLayer(make<SkillBreakLayer>(screen().cardId()));
}

void InfoPage::fetterCallback() { LayerController::getInstance()->pushSubLayer(make<FetterLayer>(screen().cardId())); }
