uniform float _Melt = 1.0;
#ifdef MELT
uniform sampler2D _MeltTex;
#endif

// Leaves out what has melted away; the answer is how close a place is to it.
float melted(vec3 place) {
    if (_Melt >= 1.0)
        return 0.0;
#ifdef MELT
    float resists = texture(_MeltTex, place.xz * 0.8 + place.yy * 0.5).r;
#else
    vec3 cell = floor(place * 9.0);
    float resists = fract(sin(dot(cell, vec3(12.9898, 78.233, 37.719))) * 43758.5453);
#endif
    float left = _Melt * 1.15 - resists;
    if (left < 0.0)
        discard;
    return smoothstep(0.15, 0.0, left);
}
