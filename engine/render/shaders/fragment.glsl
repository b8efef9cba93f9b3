in vec2 uv;
in vec4 tint;
out vec4 color;
uniform float clock;
uniform sampler2D _MainTex;
