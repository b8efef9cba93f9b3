// Three flat tones, towards violet in the shade, and a bright top.
vec3 shaded(vec3 c, vec3 n) {
    float d = dot(n, normalize(vec3(-0.45, 1.0, -0.62)));
    vec3 tone = d < 0.06 ? vec3(0.52, 0.46, 0.66) : d < 0.54 ? vec3(0.80, 0.76, 0.84) : vec3(1.08);
    return c * tone + (d > 0.9 ? 0.07 : 0.0);
}
