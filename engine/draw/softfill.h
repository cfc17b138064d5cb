#pragma once
#include <span>

#include "engine/draw/batch.h"

// Fills quads in a picture without the hardware: one colour each, pixels whose middle lies inside.
void fillQuads(Pixels& pixels, std::span<const Vertex> corners, batch::Mode::Blend blend);
