#pragma once
#include "Scenes/Home/HomeScreen/GmHomeScene.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "engine/ui/widgets.h"
#include "tests/driver/game_test.h"
#include "tests/driver/night.h"

// Opens the pop of the help over the home screen.
class HelpTest : public GameTest {
 protected:
  void goHome() {
    stage::run(GmHomeScene::scene());
    step(2);
    if (has("close")) press("close");  // closes the notices
  }
  // Opens the assistant as the veteran, who has seen the day's news about his fans.
  void openAssistant(const std::string& prepare = "") {
    playAs(Account::Veteran, prepare);
    TipUtil::getInstance()->setFensiHelpTip(0);
    goHome();
    startClock();
    press("help");
  }
  void answerWith(const char* command, const std::string& members) {
    net().answer(command, R"({"code":200,"data":{)" + members + "}}");
  }
  std::string wordsOf(const std::string& block, const char* row, const char* label) {
    return part(block, row)->get<TextView>(label)->text();
  }
};
