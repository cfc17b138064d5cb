/*
 * Runs the page of one club: it loads the club's data, shows its honoured players with a slot for
 * each id, and sends the user's choice for a slot to the model. onGetMainInfoCb stores honoured_,
 * active_ and placed_ before it draws, because the goals and slots are worked out from them. A tap
 * on a slot goes through chooseCardCallback and the choose pop to choosePlayer, and the reply
 * replaces placed_ and redraws goals and slots. The size of honoured_ is both the number of slots
 * and the count that lights a goal.
 */
#include "Scenes/Collections/Palace/GuideGloryActionLayer.h"

#include <utility>

#include "Control/Doors.h"
#include "Data/Players/PlayerData.h"
#include "Scenes/Collections/Palace/GoalRow.h"
#include "Scenes/Collections/Palace/PalaceParts.h"
#include "Scenes/Collections/Palace/PalacePops.h"
#include "Scenes/Collections/Palace/PalaceRules.h"
#include "Scenes/Common/Cards/CardSmallItem.h"
#include "Scenes/Common/Cards/RowParts.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Helpers/Util.h"
#include "Util/Players/PlayerChanges.h"
#include "Util/Team/UserData.h"

bool GuideGloryActionLayer::init() {
  add(make<Sprite>("palace_bg2.jpg"), size().middle(), -2);
  addBackBar(*this, 1);
  Widget* root =
      addLayout("PalaceActionLayer.json", {width() / 2, LayoutHelp::getInstance()->getMidLayoutTop()}, {0.5f, 1});
  head_ = root->get("bg1");
  team_ = root->get("bg2");
  root->get<ImageView>("bg2")->load("awaed_pop1.png");
  team_->get<ImageView>("titleBg")->load("ta_text_bg2.png");
  return true;
}

void GuideGloryActionLayer::onEnter() {
  SubLayer::onEnter();
  // Reads the flag and sets it again in one step. showCardCallback clears it, so the first entry
  // after a look at a card keeps the page as it is, and the entry after that fetches again.
  if (!std::exchange(fetches_, true)) return;
  request_.ask(this, &GuideGloryActionLayer::onGetMainInfoCb, &GuideGloryPalaceModel::getGloryActionMainInfo,
               club_.getClubId());
}

void GuideGloryActionLayer::onGetMainInfoCb(GuideGloryPalaceModel& model) {
  honoured_.clear();
  for (const std::string& id : Util::split(model.getFormPlayers(), "#")) honoured_.push_back(toInt(id));
  active_ = model.getActiveStatus() == 1;
  placed_ = model.playerIndexDic;
  head_->get<ImageView>("title")->load(palace::namePicture(club_.getClubId()));
  head_->get<TextView>("jieShaoLa")->setText(model.getClubDesc());
  showHonoured();
  updateGoals();
  showSlots();
}

void GuideGloryActionLayer::showHonoured() {
  constexpr int kHonouredStar = 8;
  auto* list = head_->get<ListView>("ListView");
  list->removeAll();
  for (const int id : honoured_) {
    PlayerInstanceVo player;
    PlayerData::getInstance()->getPlayerInfoById(id, player);
    // An id that yields no valid player gets no cell here, but it still has its slot, since
    // showSlots goes by the size of honoured_.
    if (player.getPlayerId() <= 0) continue;
    player.setLevel(1);
    player.setStar(kHonouredStar);
    // Rated last, so that the rating is made for level 1 and star 8.
    palace::rateByTable(player);
    Widget& cell = *list->append(loadLayout("palaceHonoured.json"));
    cell.setName(formatted("honoured %d", list->count()));
    cell.get<TextView>("name")->setText(player.getName());
    // The head carries the card's item, which showCardCallback passes on to the card screen.
    cell.get("head")->setUserObject(Ref(palace::showHead(cell, player, false).item()));
    cell.get("head")->onTap(this, &GuideGloryActionLayer::showCardCallback);
  }
}

void GuideGloryActionLayer::showSlots() {
  auto* list = team_->get<ListView>("ListView2");
  list->removeAll();
  for (int slot = 0; slot < std::ssize(honoured_); ++slot) {
    Widget& cell = *list->append(loadLayout("palaceSlot.json"));
    cell.setName(formatted("slot %d", slot + 1));
    // Null means an empty slot; its cell is still drawn so that the user can tap it and fill it.
    const PlayerInstanceVo* player = placed_.at(slot);
    if (player) palace::showHead(cell, *player, false);
    headOf<CardSmallItem>(cell).setScale(0.84f);
    cell.get("empty")->setVisible(!player);
    // The tag is the zero-based key into placed_, while the cell's name counts from 1.
    cell.get("head")->setTag(slot);
    cell.get("head")->onTap(this, &GuideGloryActionLayer::chooseCardCallback);
  }
}

void GuideGloryActionLayer::updateGoals() {
  Dictionary<GuideGloryGoalVo> goals;
  CommonHallHonorLevel::getInstance()->getAllHonorLevelById(goals, club_.getId());
  auto* list = team_->get<ListView>("ListView");
  list->removeAll();
  bool changed = false;
  for (auto [place, goal] : goals) {
    GoalRow::Progress progress{.slots = static_cast<int>(honoured_.size()), .active = active_};
    if (goal.getOpenStatus() != 0) {
      progress.count = palace::activationNum(goal.getCondition(), placed_);
      // With 5 slots, a count of 4 shows as 4/5 and stays dim; a count of 5 lights the row if the
      // club is active.
      progress.lit = active_ && progress.count == progress.slots;
    }
    // The |= calls setLit for all goals; a short-circuiting || would skip the rest after the first
    // change.
    changed |= palace::setLit(goal, progress.lit, club_.getHomeTeam());
    list->append(make<GoalRow>(goal, club_, progress));
  }
  // Reported once after the loop, however many goals have changed.
  if (changed) clubChanged();
}

void GuideGloryActionLayer::showCardCallback(Widget* head) {
  fetches_ = false;
  openScreen("NewCardInfoLayer", Ref(head->userObject()));
}

long long GuideGloryActionLayer::placedId() const {
  const PlayerInstanceVo* player = placed_.at(chosenSlot_);
  return player ? player->getId() : 0;
}

void GuideGloryActionLayer::chooseCardCallback(Widget* head) {
  chosenSlot_ = head->tag();
  Pop::show<GuideGloryChoosePop>(club_.getClubId(), chosenSlot_, placedId(),
                                 GuideGloryChoosePop::Chosen{this, &GuideGloryActionLayer::choosePlayer});
}

void GuideGloryActionLayer::choosePlayer(const GuideGloryFormVo& offer) {
  using Model = GuideGloryPalaceModel;
  // Choosing the card that already stands in the slot takes it out: with card 7 there, 7 removes
  // it and 9 puts 9 in. The has test is needed because placedId gives 0 for an empty slot, which
  // must not count as a match.
  const bool stands = placed_.has(chosenSlot_) && placedId() == offer.player.getId();
  request_.ask(this, &GuideGloryActionLayer::onChoosePlayerCb, &Model::chooseFormPlayer, offer,
               stands ? Model::kTakeOut : Model::kPutIn, club_.getClubId(), chosenSlot_);
}

void GuideGloryActionLayer::onChoosePlayerCb(GuideGloryPalaceModel& model) {
  const auto placedIds = [this] {
    palace::CardIds ids;
    for (auto [slot, player] : placed_) ids.push_back(std::to_string(player.getId()));
    return ids;
  };
  // Must be gathered before placed_ is replaced, since rebind needs the old ids as well as the new
  // ones.
  const palace::CardIds before = placedIds();
  placed_ = model.playerIndexDic;
  palace::rebind(before, placedIds());
  updateGoals();
  showSlots();
}
