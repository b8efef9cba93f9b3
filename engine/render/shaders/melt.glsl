in vec3 place;
uniform float _Melt = 1.0;
uniform sampler2D _MeltTex;

// Leaves out what has melted away; the answer is how close this place is to it.
float melted() {
    float resists = texture(_MeltTex, place.xz * 0.8 + place.yy * 0.5).r;
    float left = _Melt * 1.15 - resists;
    if (left < 0.0)
        discard;
    return smoothstep(0.15, 0.0, left);
}
