// For places that have no radius of their own.
uniform float _MistRadius = 0.2;
uniform float _VectorLength = 0.0;
uniform vec4 _MistVector[32];
in vec3 place;

void main() {
    float clear = 0.0;
    for (int i = 0; i < int(_VectorLength) && i < 32; i++) {
        float radius = _MistVector[i].w > 0.0 ? _MistVector[i].w : _MistRadius;
        clear = max(clear, smoothstep(radius, radius * 0.6, distance(place.xy, _MistVector[i].xy)));
    }
    vec4 c = texture(_MainTex, uv) * tint;
    color = vec4(c.rgb, c.a * (1.0 - clear));
}
