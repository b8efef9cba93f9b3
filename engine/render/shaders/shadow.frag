uniform vec4 _Color = vec4(0.078, 0.039, 0.157, 0.6);
uniform float _Melt = 1.0;

void main() {
    color = vec4(_Color.rgb, _Color.a * texture(_MainTex, uv).a * tint.a * clamp(_Melt, 0.0, 1.0));
}
