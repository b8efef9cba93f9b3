#include "light.glsl"
#include "melt.glsl"

in vec3 normal;
in vec3 place;
in float glow;
uniform vec4 _Color = vec4(1.0);
uniform float _Multiply = 1.0;
uniform vec4 _Silhouette = vec4(1.0);
#ifdef ANGER
uniform vec4 _RimColor = vec4(1.0, 0.5, 0.2, 1.0);
#endif
#ifdef SCENERY
in vec2 lightPlace;
uniform sampler2D _Lightmap;
uniform float _Lightmapped = 0.0;
#endif

void main() {
    float burnt = melted(place);
    vec4 c = texture(_MainTex, uv) * tint * _Color;
    vec3 n = normalize(normal);
    vec3 view = normalize(eye - place);
    float edge = 1.0 - max(0.0, dot(n, view));
    vec3 lit = mix(shaded(c.rgb, n), c.rgb * 1.15, glow);
    lit += 0.28 * pow(edge, 3.0) * max(0.0, n.y) * vec3(0.75, 0.9, 1.0) * (1.0 - glow);
#ifdef SCENERY
    // In a light-map half grey leaves colours as they are.
    if (_Lightmapped > 0.0)
        lit *= mix(texture(_Lightmap, lightPlace).rgb * 2.0, vec3(1.0), glow);
#endif
#ifdef HIGHLIGHT
    lit = lit * 1.2 + vec3(0.12, 0.1, 0.02) * (1.0 + sin(clock * 4.0));
#endif
#ifdef ANGER
    lit = mix(lit, _RimColor.rgb, _RimColor.a * smoothstep(0.25, 0.9, edge));
#endif
    color = vec4(mix(lit * _Multiply, vec3(1.0, 0.62, 0.2), burnt), c.a);
}
