#pragma once
#include "Model/Grounds/FootballClass/FootballClassModel.h"

// A duel that begins. The notification "FootballClassPKAni" passes it to the current page, which opens it.
struct ClassDuel : Object {
  int questionNo = 0;
  FCMainInfoVo own, robot;
  FCQAInfoVo question;
  FCRobotAnswerVo robotAnswer;
};

// A duel that is over, with the scores of both sides.
struct ClassDuelResult {
  FCMainInfoVo own, robot;
  FCResultVo result;
};
