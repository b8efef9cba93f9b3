#include "light.glsl"

in vec3 normal;
in vec2 lightPlace;
uniform vec4 _Color = vec4(1.0);
uniform sampler2D _Lightmap;
uniform float _Lightmapped = 0.0;

// In a light-map half grey leaves colours as they are.
void main() {
    vec4 c = texture(_MainTex, uv) * tint * _Color;
#ifdef HIGHLIGHT
    c.rgb = c.rgb * 1.25 + vec3(0.12, 0.1, 0.02) * (1.0 + sin(clock * 4.0));
#endif
    color = vec4(_Lightmapped > 0.0 ? c.rgb * texture(_Lightmap, lightPlace).rgb * 2.0 : shaded(c.rgb, normalize(normal)), c.a);
}
