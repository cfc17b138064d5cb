/*
 * Registers the football class, its homework, rankings and knowledge, and the steps of a duel from
 * opponent to result. classSide() makes both sides of each duel; sampleDuel() adds a question and
 * the rival's answer for the opening and the duel itself, while result() builds the final scores.
 * Pops are opened on a PopStage, layers are returned directly.
 */
#include "Scenes/Grounds/FootballClass/FootBallClassDayTaskPop.h"
#include "Scenes/Grounds/FootballClass/FootBallClassRankLayer.h"
#include "Scenes/Grounds/FootballClass/FootBallKnowledge.h"
#include "Scenes/Grounds/FootballClass/FootballClassDanLayer.h"
#include "Scenes/Grounds/FootballClass/FootballClassLayer.h"
#include "Scenes/Grounds/FootballClass/FootballClassPKAni.h"
#include "Scenes/Grounds/FootballClass/FootballClassPKLayer.h"
#include "Scenes/Grounds/FootballClass/FootballClassResultLayer.h"
#include "Scenes/Grounds/FootballClass/FootballClassStartPop.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/world/screen.h"

namespace {

// Just the icon, name, server and score vary; the rank, stars and coins are the same for both
// sides, so neither stands out by them.
FCMainInfoVo classSide(int icon, const char* name, int server, int score) {
  FCMainInfoVo side;
  side.setIcon(icon);
  side.setTeamName(name);
  side.setRankDesc("解说嘉宾");
  side.setRankId(4);
  side.setStar(3);
  side.setSucessiveWin(2);
  side.setFootballCoin(300);
  side.setChannel(1);
  side.setSid(server);
  side.setScore(score);
  return side;
}

// Each call makes a new duel, so the opening and the duel screens do not share state.
Ref<ClassDuel> sampleDuel() {
  const auto duel = make<ClassDuel>();
  duel->questionNo = 1;
  duel->own = classSide(20101, "星河王朝", 1, 0);
  duel->robot = classSide(21101, "白桦岭", 2, 0);
  duel->question.setTitle("一场正式比赛中，每队最多有几名球员同时在场上？");
  int id = 0;
  for (const char* text : {"11名", "10名", "12名", "9名"}) {
    // The key is taken before id is raised: the first text lies under key 0 but has the answer id
    // 1, the last under key 3 with id 4.
    FCAnswerInfoVo& answer = duel->question.answerDic.need(id);
    answer.setId(++id);
    answer.setAnswer(text);
  }
  // Answer ids start at 1, so the rival chooses the first text, "11名".
  duel->robotAnswer.setAnswerId(1);
  duel->robotAnswer.setAnswerStatus(1);
  duel->robotAnswer.setScore(160);
  duel->robotAnswer.setAnswerSeconds(6600);
  return duel;
}

// 2 is a win and 0 a loss. The own score stays 940; the rival has 620 after a win and 980
// otherwise, so the scores agree with the outcome.
template <int outcome>
Ref<FootballClassResultLayer> result() {
  ClassDuelResult duel{
      classSide(20101, "星河王朝", 1, 940), classSide(21101, "白桦岭", 2, outcome == 2 ? 620 : 980), {}};
  duel.result.setResultStatus(outcome);
  duel.result.setSucessive(4);
  duel.result.setRobotSucessive(3);
  duel.result.setEarnCoin(outcome == 2 ? 150 : 0);
  // The comparison gives 1 star for a win and 0 for a loss, in line with the 150 or 0 coins.
  duel.result.setEarnStar(outcome == 2);
  return make<FootballClassResultLayer>(duel);
}

const Screen classScreens[] = {
    {"football class", +[] { return make<FootballClassLayer>(); }},
    {"football class homework", +[] { return make<PopStage>([] { Pop::show<FootBallClassDayTaskPop>(); }); }},
    {"football class ranking", +[] { return make<FootBallClassRankLayer>(); }},
    {"football class ranks", +[] { return make<FootballClassDanLayer>(); }},
    {"football class opponent", +[] { return make<PopStage>([] { Pop::show<FootballClassStartPop>(0); }); }},
    {"football class duel begins", +[] { return make<FootballClassPKAni>(sampleDuel()); }},
    {"football class duel", +[] { return make<FootballClassPKLayer>(sampleDuel()); }},
    {"football class duel won", &result<2>},
    {"football class duel lost", &result<0>},
    {"football knowledge", +[] { return make<FootBallKnowledge>(); }}};

}  // namespace
