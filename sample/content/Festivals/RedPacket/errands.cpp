/*
 * Declares one class name as having no way to it, with the reason as text.
 */
#include "sample/tour/errands.h"

static const sample::NoWay kRedPackage{{"ActivityRedPackage"}, "nothing opens it"};
