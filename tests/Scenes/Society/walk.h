/*
 * Lets tests of the society screens walk there from home, prepare the server's answers, read parts
 * of the page and compare the club's money with the server's.
 */
#pragma once
#include "Scenes/Society/SocietyTexts.h"
#include "tests/Scenes/Story/walk.h"

class SocietyWalk : public CampaignWalk {
 protected:
  void openSociety() {
    goHome();
    press("SocietyLayer");
  }
  /* The data is pasted in unquoted, so it must itself be JSON text. */
  void answerWith(const char* command, const std::string& data) {
    net().answer(command, R"({"code":200,"msg":"","data":)" + data + "}");
  }
  std::string textOf(const std::string& whole, const char* name) { return part(whole, name)->shownText(); }
  std::string pictureOf(const std::string& whole, const char* name) {
    return as<ImageView>(part(whole, name))->pictureName();
  }
  void expectMoneyAsOnServer() {
    EXPECT_EQ(user().teamInfo.getCoin(), onServer("club.coin").asInt64());
    EXPECT_EQ(user().teamInfo.getDiamond(), onServer("club.diamond").asInt());
  }
};
