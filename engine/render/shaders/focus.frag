uniform sampler2D _FocusTex;
uniform float _Scale = 0.5;

// The picture dims behind what the focus camera sees.
void main() {
    vec4 focus = texture(_FocusTex, uv);
    color = vec4(mix(texture(_MainTex, uv).rgb * _Scale, focus.rgb, focus.a), 1.0);
}
