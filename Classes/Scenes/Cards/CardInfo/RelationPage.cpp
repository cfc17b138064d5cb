/*
 * Builds the list of relation panels on a card: first the table's relations, or a remoulded one if
 * there are none, then the stages that the user combines himself. init() fills the list only when
 * the screen has no live player; otherwise refresh() fills it from that player. fill() always
 * starts from an empty list and creates the panels anew, so nothing is updated in place. Small
 * cards and buttons call back into the page: a card opens its player's details, and a button opens
 * the relation screen with the wish that was stored on it.
 */
#include "Scenes/Cards/CardInfo/RelationPage.h"

#include <optional>

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Data/Growth/PlayerDataReform.h"
#include "Data/Names/Features.h"
#include "Data/Players/PlayerData.h"
#include "Data/Players/PlayerRelation.h"
#include "Data/Players/SkillData.h"
#include "Data/Records/TeamRecords.h"
#include "Scenes/Cards/CardInfo/NewCardInfoLayer.h"
#include "Scenes/Cards/CardInfo/RelationPanel.h"
#include "Scenes/Cards/Relation/RelationLayer.h"
#include "Scenes/Common/Cards/CardSmallItem.h"
#include "Scenes/Common/Cards/NewCard.h"
#include "Scenes/Common/Labels/Fit.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Players/SelfPlayerRelationUtil.h"
#include "Util/Team/Squad.h"
#include "Util/Team/UserData.h"
#include "engine/ui/scroll.h"

namespace {

constexpr int kWithPlayers = 1, kRelationRemould = 7;
constexpr int kSecondStageLevel = 65, kHonourBonus = 10;
constexpr const char* kUnknownBonus = "+?%";

// In the order of RelationLayer::Page.
struct {
  const char *name, *normal, *pressed;
  // The first and the third button can share x = 229, because addStage() puts either "combine"
  // alone or "wash" with "combineAnew" on a panel.
  float x;
} constexpr kRelationButtons[] = {{"combine", "rl_jch_1t.png", "rl_jch_2t.png", 229},
                                  {"wash", "rl_xl_1t.png", "rl_xl_2t.png", 86},
                                  {"combineAnew", "rl_modifybtn_1t.png", "rl_modifybtn_2t.png", 229}};

// The comma depends on what has been collected so far, so callers start with an empty string and
// skip unused slots before calling.
void appendName(std::string& names, const std::string& name) {
  names += (names.empty() ? "" : ",") + texts::cardinfo("name", name);
}

// Returns the relation from the newer remould: the one that the user has chosen, or in the handbook the one on offer.
Ref<SelfPlayerRelationVo> remouldRelation(const PlayerInstanceVo& player, bool handbook) {
  Dictionary<PlayerNewReformVo> options;
  PlayerDataReform::getInstance()->getPlayerNewReformDataByPlayerId(player.getPlayerId(), options);
  const PlayerNewReformVo* option = options.at(kRelationRemould);
  if (!option) return {};
  // The record holds ten times the percent, so 5 is stored as 50. Only the first bonus is set; the
  // second keeps the record's defaults.
  const auto relation = [](int id, int kind, int percent) {
    auto record = make<SelfPlayerRelationVo>();
    record->setRelationId(id);
    record->setAddType1(kind);
    record->setAddValue1(percent * 10);
    return record;
  };
  // The handbook has no choice of the user to look up, so the kind of bonus comes from the
  // player's first skill and the rest from the option on offer.
  if (handbook) {
    SkillVo skill;
    SkillData::getInstance()->getSkillDataById(player.getSkillId1(), skill);
    return relation(option->getAddValue1(), skill.getAddType(), option->getAddValue3());
  }
  // Choices are kept by the id of the user's own card, then by remould and relation together. If
  // either lookup finds nothing, the result is empty and fill() adds no panel for it.
  const Dictionary<ReformUserVo>* choices = user().playerReformAddDic.at(player.getId());
  const ReformUserVo* taken = choices ? choices->at(pairKey(kRelationRemould, option->getAddValue1())) : nullptr;
  if (!taken) return {};
  return relation(taken->getAddValue1(), taken->getAddValue2(), taken->getAddValue3());
}

// Six slots, because a group that the user combined has up to six members. The table has five, so
// the sixth stays 0, which showGroup() skips.
struct RelationGroup {
  std::string name;
  std::array<int, 6> playerIds{};
};

// Stage 0 is the remoulded relation, whose id belongs to the relation table. For the other stages
// the id belongs to the user's own groups, and the result is empty if the user has no such group.
std::optional<RelationGroup> groupOf(int relationId, int stage) {
  if (stage == 0) {
    PlayerRelationVo row;
    PlayerRelation::getInstance()->getInfoByRelationId(relationId, row);
    return {{row.getName(),
             {row.getRelation1Id(), row.getRelation2Id(), row.getRelation3Id(), row.getRelation4Id(),
              row.getRelation5Id()}}};
  }
  const SelfRelationListVo* own = user().relationDic.at(relationId);
  if (!own) return {};
  return {{own->getName(),
           {own->getPlayerId1(), own->getPlayerId2(), own->getPlayerId3(), own->getPlayerId4(), own->getPlayerId5(),
            own->getPlayerId6()}}};
}

}  // namespace

bool RelationPage::init() {
  list_ = add(make<ListView>());
  list_->setName("relations");
  list_->setSize(width(), height() - 3);
  list_->setBounces(false);
  // Only this path can pass on the handbook flag; a live player is always filled with it off.
  if (!screen().livePlayer()) fill(screen().card().playerVo, screen().card().isHandbook);
  return true;
}

// Without a live player this does nothing, and the panels made by init() stay.
void RelationPage::refresh() {
  if (PlayerInstanceVo* player = screen().livePlayer()) fill(*player, false);
}

void RelationPage::fill(PlayerInstanceVo& player, bool handbook) {
  // Emptying the list loses the scroll position, so it is read first and restored once all the
  // panels are back.
  const float place = list_->percent();
  list_->removeAll();
  // The table's relations are stored in the player himself, so a later fill of the same object
  // finds them there and skips this lookup.
  if (player.relationDic.empty()) PlayerUtil::getInstance()->getPlayerRelation(player.getPlayerId(), player);
  for (auto [id, relation] : player.relationDic)
    if (relation.getType() == kWithPlayers) addTableRelation(player, relation);

  // Records are kept by the table's player id and the stage, not by the id of the single card. The
  // result may be null, which addStage() accepts.
  const auto recordOf = [&](int stage) { return user().playerRelationDic.at(pairKey(player.getPlayerId(), stage)); };
  // The count is tested rather than relationDic, since that may hold only relations of other
  // types, which get no panel. For an honour player the remould merely decides whether the panel
  // appears; its content is the user's record of stage 0.
  if (list_->count() == 0)
    if (const auto given = remouldRelation(player, handbook))
      addStage(player, 0, screen().isHonour() ? recordOf(0) : given.get());

  // A locked panel shows the player's card and the reason in place of a description, and gets no
  // buttons.
  const auto addLocked = [&](const std::string& why, const char* bonus) {
    RelationPanel& panel = addPanel(player, screen().isHonour() ? honourPlayerId_ : screen().cardId());
    panel.setTexts(texts::cardinfo("selfrelation1"), why);
    panel.setBonuses(bonus);
  };
  const int teamLevel = user().teamInfo.getLevel();
  const int openLevel = openingLevel(Feature::Relation);
  // Up to three stars, one locked panel stands for both stages. Honour players are exempt from
  // this test and go straight to the team levels.
  if (player.getStar() <= 3 && !screen().isHonour()) {
    addLocked(texts::cardinfo("selfrelation5"), "");
  } else {
    // Each stage has its own gate, so the first can be open while the second is locked: at team
    // level 64 the second panel still shows the reason, at 65 it shows the record.
    teamLevel < openLevel ? addLocked(texts::cardinfo("selfrelation3", openLevel), kUnknownBonus)
                          : addStage(player, 1, recordOf(1));
    teamLevel < kSecondStageLevel ? addLocked(texts::cardinfo("selfrelation4"), kUnknownBonus)
                                  : addStage(player, 2, recordOf(2));
  }
  list_->scrollTo(place);
}

void RelationPage::addTableRelation(const PlayerInstanceVo& player, const PlayerRelationVo& relation) {
  RelationPanel& panel = addPanel(player, screen().cardId());
  panel.board().add(make<ImageView>("info_relation.png"), 229, -103);
  // Ids and names are paired by slot, so that an empty slot drops both together.
  const std::pair<int, std::string> partners[] = {{relation.getRelation1Id(), relation.getRelation1Name()},
                                                  {relation.getRelation2Id(), relation.getRelation2Name()},
                                                  {relation.getRelation3Id(), relation.getRelation3Name()},
                                                  {relation.getRelation4Id(), relation.getRelation4Name()},
                                                  {relation.getRelation5Id(), relation.getRelation5Name()}};
  std::string names, bonuses;
  for (const auto& [id, name] : partners) {
    if (id <= 0) continue;
    addPartner(panel, id);
    appendName(names, name);
  }
  // A kind of 0 means that the slot has no bonus. The percent is printed as it stands, unlike the
  // tenfold value in the user's records.
  const auto appendBonus = [&](int kind, const std::string& name, int percent) {
    if (kind > 0) bonuses += (bonuses.empty() ? "" : ",") + name + texts::cardinfo("add") + formatted("%d%%", percent);
  };
  appendBonus(relation.getAddType1(), relation.getAddType1Name(), relation.getAddValue1());
  appendBonus(relation.getAddType2(), relation.getAddType2Name(), relation.getAddValue2());
  panel.setTexts(relation.getName(), texts::cardinfo("desc", names));
  panel.setBonuses(texts::cardinfo("shuxing", bonuses));
  // A player without a position above 0 keeps the panel grey, whoever his partners are.
  if (player.getPosition() > 0 && PlayerUtil::getInstance()->isRelationEnabled(player.getId(), relation))
    panel.activate();
}

// "record" may be null, when nothing has been combined yet, or may lack a relation id. Both cases
// offer only the first combination, but only a null record shows the unknown bonus.
void RelationPage::addStage(const PlayerInstanceVo& player, int stage, const SelfPlayerRelationVo* record) {
  RelationPanel& panel = addPanel(player, screen().isHonour() ? honourPlayerId_ : screen().cardId());
  // These general texts remain unless showGroup() finds the group and replaces them.
  panel.setTexts(texts::cardinfo("selfrelation1"), texts::cardinfo("selfrelation2"));
  if (record && record->getRelationId() >= 1) {
    showGroup(panel, player, stage, *record);
    addButton(panel, RelationLayer::Wash, stage);
    addButton(panel, RelationLayer::ReCombine, stage);
  } else {
    addButton(panel, RelationLayer::Combine, stage);
  }
  // The record is dereferenced from here on, so this return must stay ahead of the sums below.
  if (!record) return panel.setBonuses(kUnknownBonus);

  // Favour and honour raise only the stages that the user combines; at stage 0 both are 0.
  const int favour =
      stage > 0 && PlayerUtil::getInstance()->getHasFetterAdd(player.getPlayerId()) ? record->getFetterAdd() : 0;
  const int honour = stage > 0 && player.getHonourStaus() == 1 && player.getHonorId() > 0 ? kHonourBonus : 0;
  SelfPlayerRelationUtil& util = *SelfPlayerRelationUtil::getInstance();
  const int id = record->getRelationId();
  // Favour and honour are added to the first bonus alone; the second always gets 0 for both.
  panel.setBonuses(util.getAddString(id, record->getAddType1(), record->getAddValue1(), record->getAdd1(),
                                     record->getClubAdd1(), favour, honour),
                   util.getAddString(id, record->getAddType2(), record->getAddValue2(), record->getAdd2(),
                                     record->getClubAdd2(), 0, 0));
}

// Adds the partners' cards and names, a star for an extra bonus, and the active look. If the group
// isn't found, the panel keeps the texts from addStage().
void RelationPage::showGroup(RelationPanel& panel, const PlayerInstanceVo& player, int stage,
                             const SelfPlayerRelationVo& record) {
  const std::optional<RelationGroup> group = groupOf(record.getRelationId(), stage);
  if (!group) return;
  std::string names;
  // The group includes the player himself, whose card addPanel() has already placed, so he is
  // skipped here. The other names are read from the cards just made.
  for (const int id : group->playerIds)
    if (id > 0 && id != player.getPlayerId()) appendName(names, addPartner(panel, id).item()->playerVo.getName());
  panel.setTexts(group->name, texts::cardinfo("desc", names));
  // There is room for one star: the record's own extra bonus goes before the club's.
  if (record.getAdd1() > 0 || record.getAdd2() > 0)
    panel.addStar("rl_star.png");
  else if (record.getClubAdd1() > 0 || record.getClubAdd2() > 0)
    panel.addStar("rl_star2.png");
  // The check takes all six ids, with the player's own and any zeros among them.
  const auto [a, b, c, d, e, f] = group->playerIds;
  if (player.getPosition() > 0 && SelfPlayerRelationUtil::getInstance()->isRelationEnabled(a, b, c, d, e, f))
    panel.activate();
}

// The player's own card goes in first, so that the partners added later stand to its right.
RelationPanel& RelationPage::addPanel(const PlayerInstanceVo& player, long long id) {
  RelationPanel& panel = *list_->append(make<RelationPanel>());
  panel.addCard(createRelationId(player.getPlayerId(), id));
  return panel;
}

// The id 0 rules out a card of the user's own in createRelationId(), so a partner is in colour
// only if he is in the lineup. The panel holds the card as a child, which keeps the returned
// reference valid after the local Ref ends.
CardSmallItem& RelationPage::addPartner(RelationPanel& panel, int playerId) {
  const Ref<CardSmallItem> card = createRelationId(playerId, 0);
  card->setName("partner");
  card->onTap(this, &RelationPage::showCardInfo);
  panel.addCard(card);
  return *card;
}

// Returns the user's own card of that id; else the lineup's card of the same player; else the table's card, in grey.
Ref<CardSmallItem> RelationPage::createRelationId(int playerId, long long id) const {
  auto card = make<CardSmallItem>();
  // "id" picks one particular card, from the honour cards or the ordinary ones. An id of 0 falls
  // through to the search by player.
  if (const PlayerInstanceVo* own = (screen().isHonour() ? user().honourCardDic : user().playerDic).at(id);
      own && id > 0) {
    card->setConfigData(make<ConfigCardItem>(*own));
    return card;
  }
  // Only the cards found below are scaled; the user's own card has returned by now at its full
  // size.
  scaleToWidth(*card, 93);
  for (auto [position, player] : clubSquad().lineup()) {
    if (player.getPlayerId() != playerId) continue;
    card->setConfigData(make<ConfigCardItem>(player));
    return card;
  }
  const Ref<ConfigCardItem> item = newCard(playerId);
  if (item->playerVo.getSign() > 0) item->playerVo.setAcademyId(1);
  card->setConfigData(item);
  card->setGrayEnabled(true);
  return card;
}

void RelationPage::addButton(RelationPanel& panel, int tab, int stage) {
  // The remoulded relation of stage 0 can't be changed here, nor can a card that the user may not
  // manage or one opened from another page.
  if (stage == 0 || !screen().card().canManage || screen().card().fromPage != 0) return;
  // The tab is used as an index, so the table must follow the page numbers of RelationLayer.
  const auto& look = kRelationButtons[tab];
  Button* button = panel.board().add(make<Button>(look.normal, look.pressed), look.x, -103);
  button->setName(look.name);
  // The tap handler receives only the widget, so the button carries its own tab, card and stage.
  // openRelations() casts to exactly this type.
  button->setUserObject(make<Box<RelationLayer::Wish>>(RelationLayer::Wish{tab, screen().cardId(), stage}));
  button->onTap(this, &RelationPage::openRelations);
}

void RelationPage::openRelations(Widget* button) {
  RelationLayer::open(as<Box<RelationLayer::Wish>>(button->userObject())->value);
}

// Shows the partner as the table has him, at level 1, even if the small card came from the lineup.
// A player whose produce status is 0 gets a tip instead.
void RelationPage::showCardInfo(Node* card) {
  if (!screen().card().isClickRelation) return;
  const int playerId = as<CardSmallItem>(card)->item()->playerVo.getPlayerId();
  if (PlayerData::getInstance()->getPlayerProduceStatus(playerId) == 0) {
    CommonTip::show(texts::cardinfo("producestatus"));
    return;
  }
  ConfigCardItem item;
  PlayerInstanceVo& partner = item.playerVo;
  PlayerData::getInstance()->getPlayerInfoById(playerId, partner);
  partner.setLevel(1);
  // A rating from the table is preferred; otherwise it is worked out from the partner, whose level
  // has to be set by then.
  partner.setZonghe(partner.getCommentBase() > 0 ? partner.getCommentBase() : user().getNackedPlayerZhanli(partner));
  LayerController::getInstance()->pushSubLayer(make<NewCardInfoLayer>(item));
}
