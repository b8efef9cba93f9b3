uniform vec4 _Step = vec4(0.0);
uniform float _Threshold = 0.75;
uniform float _Intensity = 0.7;
uniform sampler2D _Glow;

void main() {
    vec3 seen = texture(_MainTex, uv).rgb;
#ifdef BRIGHT
    seen = max(seen - _Threshold, 0.0) / (1.0 - _Threshold) * _Intensity;
#endif
#ifdef SPREAD
    seen = seen * 0.28
        + (texture(_MainTex, uv + _Step.xy).rgb + texture(_MainTex, uv - _Step.xy).rgb) * 0.22
        + (texture(_MainTex, uv + 2.0 * _Step.xy).rgb + texture(_MainTex, uv - 2.0 * _Step.xy).rgb) * 0.14;
#endif
#ifdef GLOW
    seen += texture(_Glow, uv).rgb * (1.0 - seen);
#endif
    color = vec4(seen, 1.0);
}
