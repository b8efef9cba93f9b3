uniform vec4 _Color = vec4(1.0);
uniform float _ClipRatio = 1.0;
uniform float _FallOff = 0.0;
uniform float _Tiles = 1.0;

// A line whose v runs from 0 at its start to 1 at its end.
void main() {
    if (uv.y > _ClipRatio)
        discard;
    vec4 c = texture(_MainTex, vec2(uv.x, fract(uv.y * _Tiles))) * _Color * tint;
    c.a *= _FallOff > 0.0 ? clamp((_ClipRatio - uv.y) / (_FallOff * 10.0), 0.0, 1.0) : 1.0;
    color = c;
}
