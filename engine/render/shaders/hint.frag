uniform vec4 _Color = vec4(1.0);
uniform float _Alpha = 1.0;
uniform float _FadeOut = 0.0;

void main() {
    vec4 c = texture(_MainTex, uv) * _Color * tint;
    c.a *= clamp(_Alpha, 0.0, 1.0) * mix(1.0, 1.0 - uv.y, _FadeOut);
    color = c;
}
