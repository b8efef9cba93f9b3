uniform float _Alpha = 1.0;

void main() {
    color = vec4(texture(_MainTex, uv).rgb, _Alpha) * tint;
}
