#pragma once
#include "Model/Grounds/FootballClass/FootballClassModel.h"

// A duel that begins; it comes with "FootballClassPKAni", and the page that shows then opens it.
struct ClassDuel : Object {
  int questionNo = 0;
  FCMainInfoVo own, robot;
  FCQAInfoVo question;
  FCRobotAnswerVo robotAnswer;
};

// One that is over; both sides have their scores.
struct ClassDuelResult {
  FCMainInfoVo own, robot;
  FCResultVo result;
};
