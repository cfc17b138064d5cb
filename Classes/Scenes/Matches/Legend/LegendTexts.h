#pragma once
#include "Scenes/Common/Labels/InLine.h"
#include "engine/draw/label.h"
