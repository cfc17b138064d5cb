#pragma once
#include "Model/Staff/Teens/TeensRecords.h"

// The kinds of responses with a youth player. Each has a different part of his data.
enum class TeensForm { Home, Trial, Squad, Changed, Report };

// Returns null if "entry" is no object.
Ref<TeensPlayerVo> readTeensPlayer(const Json::Value& entry, TeensForm form);
