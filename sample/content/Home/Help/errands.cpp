/*
 * Reaches the settings pop from the help guides, through entry 3.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"SettingPop", "help, guides, 常见问题, entry 3/go"},
}};
