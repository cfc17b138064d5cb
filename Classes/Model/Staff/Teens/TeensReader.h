#pragma once
#include "Model/Staff/Teens/TeensRecords.h"

// Each answer tells another part of a youth player.
enum class TeensForm { Home, Trial, Squad, Changed, Report };

// None where the answer has no object.
Ref<TeensPlayerVo> readTeensPlayer(const Json::Value& entry, TeensForm form);
