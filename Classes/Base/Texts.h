/*
 * Gives every text table a constant, so that code refers to a table by an identifier the compiler
 * checks instead of a file name in quotes. A constant holds only the file name; the file is read
 * through StringHelp when a text is first requested. Keys stay plain strings, so a wrong one shows
 * only at run time, as an empty text.
 */
#pragma once
#include "Base/TextKey.h"
#include "Base/TextTable.h"

// All text tables of the game, each named after its file. With arguments, a text is used as a format.
//   label->setText(texts::home("dian", points));
//   constexpr TextKey kPoints{texts::home, "dian"};  // for constant tables
namespace texts {

// A new table needs an entry here and a file with exactly that name. Identifier and file name
// agree except for "friends", which stands for "friend.xml" because "friend" is a C++ keyword.
// Each constant converts to const char*, which is why it can be the first value of a TextKey.
// Being inline, the constants are the same objects in every source file that includes this header.
inline constexpr TextTable achieve{"achieve.xml"}, activity{"activity.xml"}, activitytwo{"activitytwo.xml"},
    advertise{"advertise.xml"}, allWayAlong{"allWayAlong.xml"}, ballfanStore{"ballfanStore.xml"},
    bestWorldCup{"bestWorldCup.xml"}, button{"button.xml"}, card{"card.xml"}, cardinfo{"cardinfo.xml"},
    career{"career.xml"}, championCome{"championCome.xml"}, clanNew{"clanNew.xml"}, cloth{"cloth.xml"},
    club{"club.xml"}, coach{"coach.xml"}, copyQQ{"copyQQ.xml"}, crossserver{"crossserver.xml"},
    cseurocup{"cseurocup.xml"}, engineversion{"engineversion.xml"}, equip{"equip.xml"}, failed{"failed.xml"},
    fightSpirit{"fightSpirit.xml"}, footballClass{"footballClass.xml"}, friends{"friend.xml"}, guide{"guide.xml"},
    helper{"helper.xml"}, helperPos{"helperPos.xml"}, home{"home.xml"}, infirmary{"infirmary.xml"},
    integralMatch{"integralMatch.xml"}, ladder{"ladder.xml"}, lineup{"lineup.xml"}, login{"login.xml"},
    lottery{"lottery.xml"}, main{"main.xml"}, manageOffice{"manageOffice.xml"}, manager{"manager.xml"},
    match{"match.xml"}, matchresult{"matchresult.xml"}, menShenRule{"menShenRule.xml"}, nation{"nation.xml"},
    network{"network.xml"}, newhelp{"newhelp.xml"}, newserver{"newserver.xml"}, popup{"popup.xml"},
    pri_pro{"pri_pro.xml"}, recharge{"recharge.xml"}, recruit{"recruit.xml"}, redrebate{"redrebate.xml"},
    reforce{"reforce.xml"}, reinforce{"reinforce.xml"}, setting{"setting.xml"}, showMatch{"showMatch.xml"},
    smackdown{"smackdown.xml"}, snatch{"snatch.xml"}, society{"society.xml"}, souvenir{"souvenir.xml"},
    stadium{"stadium.xml"}, stars{"stars.xml"}, store{"store.xml"}, story{"story.xml"},
    surpriseconvert{"surpriseconvert.xml"}, tacticalAdvance{"tacticalAdvance.xml"}, team{"team.xml"},
    teamcreate{"teamcreate.xml"}, teens{"teens.xml"}, title{"title.xml"}, train{"train.xml"}, treasure{"treasure.xml"},
    update{"update.xml"}, user_pro{"user_pro.xml"}, worldcup{"worldcup.xml"}, worldcup2018{"worldcup2018.xml"},
    worldrank{"worldrank.xml"};

}  // namespace texts
