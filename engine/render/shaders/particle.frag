uniform vec4 _TintColor = vec4(1.0);

void main() {
    color = texture(_MainTex, uv) * tint * _TintColor;
}
