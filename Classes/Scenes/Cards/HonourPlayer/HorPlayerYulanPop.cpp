/*
 * Works out and shows how a squad player and an honour player would look once bound. The
 * constructor does all the calculation on its own two cards, and init() only puts the results on
 * the screen. The order in the constructor matters: the exchanged types, the skill and the growth
 * values must be in place before the final calculation fills values_ and bonuses_.
 */
#include "Scenes/Cards/HonourPlayer/HorPlayerYulanPop.h"

#include "Data/Players/PlayerData.h"
#include "Data/Players/SkillData.h"
#include "Scenes/Cards/Remould/RemouldTexts.h"
#include "Scenes/Common/Cards/CardItem.h"
#include "Util/Players/PlayerChanges.h"
#include "Util/Team/UserData.h"

HorPlayerYulanPop::HorPlayerYulanPop(const PlayerInstanceVo& squadPlayer, const PlayerInstanceVo& honourPlayer)
    : squad_(squadPlayer) {
  PlayerData& players = *PlayerData::getInstance();
  PlayerInstanceVo table;
  players.getPlayerInfoById(squad_.getPlayerId(), table);
  players.getPlayerInfoById(honourPlayer.getPlayerId(), honour_);
  for (PlayerInstanceVo* card : {&squad_, &honour_}) {
    card->setId(0);
    card->setPosition(0);
  }
  // The two cards exchange types. If the squad player has type 5 and the grow type in his table
  // entry is 12, squad_ gets honour type 12, while honour_ gets honour type 5 and player type 12.
  squad_.setHonourPlayerType(table.getGrowType());
  recomputeCard(squad_);

  honour_.setSkillId1(squad_.getSkillId1());
  honour_.setSkillBreakLv(squad_.getSkillBreakLv());
  honour_.setSkinAttr(squad_.getSkinAttr());
  honour_.setHonourPlayerType(squad_.getPlayerType());
  honour_.setPlayerType(table.getGrowType());
  // honour_ was loaded by player id alone, so the growth of the actual card has to be copied over.
  honour_.setStar(honourPlayer.getStar());
  honour_.setHonourStar(honourPlayer.getHonourStar());
  honour_.setLevel(honourPlayer.getLevel());
  honour_.setGradation(honourPlayer.getGradation());
  user().calcYulanHonourZhanli(squad_, honour_, values_, bonuses_);
}

bool HorPlayerYulanPop::init() {
  if (!setUp({.board = ""})) return false;
  Widget* root = addLayout("HonourPlayerYulanPop.json");
  root->get<ImageView>("bg")->load("des_bkg001.png");
  root->get<ImageView>("bg1")->load("fierce_bg2.png");
  root->get<Button>("btn")->load("close01_1t.png", "close01_2t.png", "close01_1t.png");
  root->get("btn")->onTap(this, &HorPlayerYulanPop::close);
  for (const auto& [player, x] : {std::pair{&squad_, 146.0f}, {&honour_, 420.0f}}) {
    CardItem* card = root->add(make<CardItem>(), Vec{x, 466}, 2);
    card->setConfigData(make<ConfigCardItem>(*player));
    card->setScale(0.8f);
  }
  SkillVo skill;
  SkillData::getInstance()->getSkillDataById(honour_.getSkillId1(), skill);
  root->get<TextView>("lab_type")->setText(remouldTexts::playerType(squad_.getPlayerType()));
  root->get<TextView>("lab_skill")->setText(skill.getName());
  // A place without an entry counts as 0.
  const auto valueAt = [](const IntDictionary& values, int place) {
    return values.at(place) ? values.at(place)->value : 0;
  };
  int label = 0;
  // Labels are numbered without gaps although the places are not: places 0 to 5 fill lab1 to lab6,
  // 9 fills lab7 and 10 fills lab8. A value of 85 with a bonus of 12 reads "85(+12)".
  for (const int place : {0, 1, 2, 3, 4, 5, 9, 10})
    root->get<TextView>(formatted("lab%d", ++label))
        ->setText(formatted("%d(+%d)", valueAt(values_, place), valueAt(bonuses_, place)));
  return true;
}
