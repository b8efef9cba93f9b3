uniform vec4 _Color = vec4(0.078, 0.039, 0.157, 0.55);

void main() {
    float away = length(uv - 0.5) * 2.0;
    color = vec4(_Color.rgb, _Color.a * smoothstep(1.0, 0.45, away) * tint.a);
}
