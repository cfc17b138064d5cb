#pragma once
#include "Model/Staff/Teens/TeensReader.h"
#include "engine/base/json.h"

namespace sample {

// Returns one of the veteran's youth players, by number from 1, for screens that need a player as an argument.
inline Ref<TeensPlayerVo> youth(int number = 1) {
  constexpr const char* kNames[] = {"林一鸣", "周子墨", "高远", "许星河", "方小舟"};
  constexpr int kFaces[] = {10240014, 10240039, 10240066, 10240069, 10240084};
  Json::Value entry =
      parseJson(R"({"position": 1, "playerType": 1, "skill": 8011, "quality": 5, "star": 5, "grow": 7, "club": 21000,
    "sign": 2, "age": 17, "contract": 3, "skinStr": "240001", "text": "球探眼中的下一位禁区杀手，还需要时间打磨。",
    "equip1": 31150, "equipAttr1": 5, "equipVal1": 10, "shemen": 196, "chuanqiu": 150, "guoren": 155, "jiewei": 110,
    "qiangduan": 110, "dingren": 110, "pujiu": 110, "vs": 110})");
  entry["id"] = std::to_string(7'000'000'000 + number);
  entry["fetterId"] = 240000 + number;
  entry["bigIcon"] = kFaces[number - 1];
  entry["name"] = kNames[number - 1];
  if (number == 1) entry["assessmentId"] = 4, entry["totalTrainVal"] = 2600;
  return readTeensPlayer(entry, TeensForm::Squad);
}

}  // namespace sample
