#ifdef MELT
#include "melt.glsl"
#endif

flat in vec3 shine;
uniform float _Multiply = 1.0;
#ifdef ANGER
in float edge;
uniform vec4 _RimColor = vec4(1.0, 0.5, 0.2, 1.0);
#endif
#ifdef SCENERY
in vec3 lightPlace;
uniform sampler2D _Lightmap;
uniform float _Lightmapped = 0.0;
#endif

void main() {
    vec4 c = texture(_MainTex, uv) * tint;
    vec3 lit = c.rgb + shine;
#ifdef SCENERY
    // In a light-map half grey leaves colours as they are.
    if (_Lightmapped > 0.0)
        lit *= mix(textureLod(_Lightmap, lightPlace.xy, 0.0).rgb * 2.0, vec3(1.0), lightPlace.z);
#endif
#ifdef HIGHLIGHT
    lit = mix(lit, vec3(1.0, 0.78, 0.32), 0.66 + 0.14 * sin(clock * 4.0));
#endif
#ifdef ANGER
    lit = mix(lit, _RimColor.rgb, _RimColor.a * smoothstep(0.25, 0.9, edge));
#endif
    lit *= _Multiply;
#ifdef MELT
    lit = mix(lit, vec3(1.0, 0.62, 0.2), melted());
#endif
    color = vec4(lit, c.a);
}
