/*
 * Runs one pick list for three purposes: a player to improve, materials to use up, or a main card
 * of a batch. Each static method sets scoreOf_, which both filters the cards and ranks them, then
 * calls open to preset the current ids and push the layer. gather offers the cards that get a
 * score, and chosen hands the ticked ids to the callback that was stored.
 */
#include "Scenes/Cards/HonourGrowth/HorReinforceList.h"

#include <algorithm>
#include <set>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Scenes/Cards/HonourGrowth/GrowthParts.h"
#include "Scenes/Common/Cards/PlayerRow.h"
#include "Scenes/Common/Cards/RowParts.h"
#include "Scenes/Common/Cards/ShownCard.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Util/Team/UserData.h"

using namespace honourGrowth;

namespace {

// Packs level, grade and id into one number, so that the level decides first: level 20, grade 3
// and id 500 give 20,000,300,500. The order holds while the id stays below 100,000 and the grade
// below 10,000.
long long progressScore(const PlayerInstanceVo& card) {
  return card.getLevel() * 1'000'000'000LL + card.getGradation() * 100'000LL + card.getPlayerId();
}

// Ranks by tick, then bind status, then star, and only then by progress. A ticked card with bind
// status 1 and 5 stars has 115 in front of its progress score.
long long mainCardScore(const PlayerInstanceVo& card, bool ticked) {
  return (ticked * 100LL + card.getBindStatus() * 10LL + card.getStar()) * 10'000'000'000'000LL + progressScore(card);
}

// Returns a function that tells whether a card can still take the step. The table is read only once.
std::function<bool(const PlayerInstanceVo&)> stepTest(HorReinforceList::Step step) {
  PlayerGrowBase& tables = *PlayerGrowBase::getInstance();
  if (step == HorReinforceList::Step::Level) {
    Dictionary<HorReinforceLevelVo> levels;
    tables.getAllHonourPlayerLevel(levels);
    // The table is captured by copy, because the test outlives this function. A card of level 30
    // passes if there is a row for level 31.
    return [levels](const PlayerInstanceVo& card) { return levels.has(card.getLevel() + 1); };
  }
  if (step == HorReinforceList::Step::Star) {
    Dictionary<HorReinforceStarVo> stars;
    tables.getAllHonourPlayerStar(stars);
    return [stars](const PlayerInstanceVo& card) { return stars.has(card.getStar() + 1); };
  }
  TextDictionary<HorAdvancedVo> grades;
  tables.getAllHonourPlayerAdvanced(grades);
  return [grades](const PlayerInstanceVo& card) { return grades.has(gradeKey(card.getGradation())); };
}

}  // namespace

void HorReinforceList::chooseFor(Step step, long long current, const Call<long long>& done) {
  const auto list = make<HorReinforceList>();
  list->scoreOf_ = [canTake = stepTest(step)](const Card& card, bool ticked) -> Score {
    // A ticked card stays listed even if it can't take the step any more, so the present choice
    // remains visible.
    if (!ticked && !canTake(card)) return {};
    const bool ownClub = card.getClubAdd() == user().teamInfo.getIcon();
    return mainCardScore(card, ticked) + (ownClub ? 99'999 : card.getClubAdd()) * 100'000'000LL;
  };
  list->foldsTwins_ = true;
  list->one_ = done;
  list->open({current});
}

void HorReinforceList::chooseMaterials(long long receiver, const Need& need, Ids current, Ids excluded,
                                       const Call<const Ids&>& done) {
  const auto list = make<HorReinforceList>();
  list->scoreOf_ = [receiver, need](const Card& card, bool ticked) -> Score {
    // The receiver is looked up by id each time and not captured as a card. If he has gone, no
    // card gets a score and the list stays empty.
    if (!cardOf(receiver) || !isMaterial(card, need, *cardOf(receiver))) return {};
    return (ticked * 1000LL + card.getStar()) * 10'000'000'000LL + progressScore(card);
  };
  // A negative count would become a huge size_t and lift the limit, so it is cut to 0.
  list->kind_.most = static_cast<size_t>(std::max(0, need.count));
  list->kind_.unticks = true;
  list->excluded_ = std::move(excluded);
  list->several_ = done;
  list->open(std::move(current));
}

void HorReinforceList::chooseForBatch(int club, int star, long long current, Ids excluded,
                                      const Call<long long>& done) {
  const auto list = make<HorReinforceList>();
  list->scoreOf_ = [club, star](const Card& card, bool ticked) -> Score {
    // For a target of 5 the list takes cards with 3 or 4 stars. This holds for a ticked card too,
    // unlike in chooseFor.
    if (card.getClubAdd() != club || card.getStar() < star - 2 || card.getStar() >= star) return {};
    return mainCardScore(card, ticked);
  };
  list->kind_.unticks = list->forBatch_ = true;
  list->excluded_ = std::move(excluded);
  list->one_ = done;
  list->open({current});
}

void HorReinforceList::open(Ids current) {
  kind_.empty = "hp_ref_nullList.png";
  preset(std::move(current));
  LayerController::getInstance()->pushSubLayer(Ref<HorReinforceList>(this));
}

// Returns false if no sync is due. Otherwise build is handed to need and runs when that calls
// back.
bool HorReinforceList::fetch() {
  if (!user().getHpSyncFlag()) return false;
  const Call<> then(this, &HorReinforceList::build);
  fresh_.need(then, then);
  return true;
}

void HorReinforceList::gather() {
  std::set<std::string> listed;
  for (const long long id : ticked())  // a ticked card is listed instead of its identical copies
    if (const Card* card = cardOf(id); card && card->getBindStatus() == 0) listed.insert(twinKeyOf(*card));
  for (auto [id, card] : user().honourCardDic) {
    if (!canGrow(card) || std::ranges::find(excluded_, id) != excluded_.end()) continue;
    const Score score = scoreOf_(card, isTicked(id));
    if (!score) continue;
    // Of identical unbound cards only the first gets a row, since the second insert of the same
    // key fails. The test stands after the score check, so a card that is not listed can't hide
    // its copies.
    if (foldsTwins_ && card.getBindStatus() == 0 && !isTicked(id) && !listed.insert(twinKeyOf(card)).second) continue;
    offer(id, make<ConfigCardItem>(card), *score);
  }
}

void HorReinforceList::built() {
  Node* picture = find<Sprite>("empty");
  if (!forBatch_ || !picture) return;
  picture->setVisible(false);
  addText(*this, texts::reinforce("hp_ref_listNull"), picture->position(),
          {.size = 24, .color = colors::red, .anchor = 0.5f});
}

// Limits only lists of materials, since several_ is not set in the others. With a limit of 2 and
// two cards ticked, a third tick is refused with a tip.
bool HorReinforceList::mayTick(const Pick&) {
  if (!several_ || ticked().size() < kind_.most) return true;
  reinforceTip("hp_ref_chooseTip");
  return false;
}

void HorReinforceList::showRow(Widget& row, const Pick& pick) {
  const Ref<ConfigCardItem> item(as<ConfigCardItem>(pick.item.get()));
  const Card& card = item->playerVo;
  headOf<CardSmallItem>(row).setConfigData(item);
  auto* name = row.get<TextView>("name");
  name->setText(card.getName());
  auto* grade = row.get<PictureTextView>("grade");
  grade->setText(gradeText(card));
  // Needs both texts to be set, as it uses their widths. The grade is placed by its middle: a name
  // at 100 that is 60 wide and a grade 40 wide give 100 + 60 + 5 + 20 = 185.
  grade->setX(name->position().x + name->width() + 5 + grade->width() / 2);
  row.get<TextView>("growth")->setText(texts::reinforce("honour_star", card.getStar(), card.getLevel()));
  row.get<ImageView>("bind")->load(formatted("hp_bind%d.png", card.getBindStatus()));
  row.get<TextView>("rating")->setText(valueText("cellZonghe", card.getZonghe()));
}

void HorReinforceList::showInfo(const Pick& pick) {
  const Ref<ShownCard> card = ShownCard::withClubBonus(as<ConfigCardItem>(pick.item.get())->playerVo);
  card->setSelfPlayer(true);
  openScreen("NewCardInfoLayer", card);
}

void HorReinforceList::chosen(const Ids& ids) {
  several_(ids);
  // With nothing ticked, a batch gets 0 and empties its slot; in chooseFor's list the present
  // player simply stays.
  if (!ids.empty() || forBatch_) one_(ids.empty() ? 0 : ids.front());
}
