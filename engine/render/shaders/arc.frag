uniform float _Value = 1.0;

void main() {
    vec4 full = _Value > 0.5 ? vec4(0.545, 0.878, 0.353, 1.0) : _Value > 0.25 ? vec4(1.0, 0.788, 0.235, 1.0) : vec4(1.0, 0.353, 0.29, 1.0);
    vec4 c = uv.x <= _Value ? full : vec4(0.137, 0.071, 0.122, 1.0);
    color = texture(_MainTex, uv) * tint * c;
}
