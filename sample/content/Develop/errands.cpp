/*
 * Routes to two player layers, both starting from lineup001.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"DevelopPop", "lineup001, 顾长风, infoSheet>develop, develop 1"},
    {"SkillBreakLayer", "lineup001, 陈啸天, skillBreak"},
}};
