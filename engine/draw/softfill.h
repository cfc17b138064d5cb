#pragma once
#include <span>

#include "engine/draw/batch.h"

// Fills quads in a picture without graphics hardware: each with one colour, in all pixels whose centre is inside.
void fillQuads(Pixels& pixels, std::span<const Vertex> corners, batch::Mode::Blend blend);
