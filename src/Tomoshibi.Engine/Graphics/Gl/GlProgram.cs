/*
 * Compiles and links one shader with one set of keywords, then feeds its uniforms. The constructor
 * lists the active uniforms and gives each 2D sampler a texture unit. For drawing, Use comes
 * first: it makes the program current, binds textures, and sends the other values if material or
 * globals changed. Place follows for each item while the program is still current, and overwrites
 * what belongs to a single draw, such as the world matrix, clip rectangle and main texture.
 */
using Silk.NET.OpenGL;

namespace Tomoshibi.Engine;

/// <summary>A shader compiled for one set of keywords, and what it was last told.</summary>
sealed class GlProgram : IDisposable
{
    readonly GL _gl;
    readonly GlHandle _program;
    readonly List<Uniform> _uniforms = [];
    readonly int _world;
    readonly int _clip;
    readonly Uniform? _mainTexture;
    readonly Uniform? _alphaTexture;
    readonly Uniform? _lightmap;
    readonly int _lightmapPlace;
    readonly int _receivesShadows;

    // Only the material's id: a program outlasts scenes, and would keep the material's textures in memory.
    (int Material, int Version, int Globals) _applied;

    public GlProgram(GlDevice device, Shader shader, string keywords)
    {
        _gl = device.Gl;
        Device = device;
        _program = new GlHandle(device, GlKind.Program, Link(shader, keywords));
        _gl.UseProgram(_program);
        _gl.GetProgram(_program, ProgramPropertyARB.ActiveUniforms, out var count);
        var units = 0;
        for (var i = 0; i < count; i++)
        {
            var name = _gl.GetActiveUniform(_program, (uint)i, out _, out UniformType type);
            var uniform = new Uniform(name, _gl.GetUniformLocation(_program, name), type);
            if (uniform.IsTexture)
            {
                // Three samplers get units 0, 1 and 2 in the order GL lists them. The numbers stay
                // for the program's life, so Use and Place only have to bind textures to them.
                uniform.Unit = units++;
                _gl.Uniform1(uniform.Location, uniform.Unit);
            }
            else if (type != UniformType.FloatMat4)
            {
                // Right after linking, a uniform holds the initial value from the source, or zero.
                // GL writes as many floats as the type has, from X on into Y, Z and W, so Default
                // has to be a field of four consecutive floats.
                _gl.GetUniform(_program, uniform.Location, out uniform.Default.X);
            }

            _uniforms.Add(uniform);
        }

        // GL answers -1 for a uniform that the linked program does not use, and ignores a value
        // sent to -1. So Place can set _World without a test.
        _world = _gl.GetUniformLocation(_program, "_World");
        _clip = _gl.GetUniformLocation(_program, "_ClipRect");
        _mainTexture = _uniforms.Find(uniform => uniform.Name == "_MainTex");
        _alphaTexture = _uniforms.Find(uniform => uniform.Name == "_AlphaTex");
        _lightmap = _uniforms.Find(uniform => uniform.Name == "_Lightmap");
        _lightmapPlace = _gl.GetUniformLocation(_program, "_LightmapPlace");
        _receivesShadows = _gl.GetUniformLocation(_program, "_ReceivesShadows");
    }

    public GlDevice Device { get; }

    /// <summary>Makes it the program that draws, with the values of a material; what that lacks comes from the globals.</summary>
    public void Use(Material material)
    {
        _gl.UseProgram(_program);
        Device.SetClipping(_clip >= 0);
        var globals = ShaderGlobals.Values;
        // GL keeps uniform values with each program, so the same material at the same versions
        // needs no numbers sent again. Two materials that take turns on one program are sent
        // afresh each time.
        var isNew = _applied != (material.InstanceId, material.Values.Version, globals.Version);
        _applied = (material.InstanceId, material.Values.Version, globals.Version);
        foreach (var uniform in _uniforms)
        {
            // Other programs have used the texture units since.
            if (uniform.IsTexture) Device.BindTexture(uniform.Unit, FindTexture(uniform, material));
            else if (isNew) Apply(uniform, material.Values, globals);
        }
    }

    /// <summary>Sets what differs from draw to draw.</summary>
    public void Place(in DrawItem item)
    {
        Set(_world, item.World);
        // An item's own texture goes before the material's. It is bound for each item, as the one
        // before may have left another in this unit.
        if (_mainTexture is not null)
            Device.BindTexture(_mainTexture.Unit, item.Texture ?? FindTexture(_mainTexture, item.Material));
        if (_alphaTexture is not null)
            Device.BindTexture(_alphaTexture.Unit, item.AlphaTexture ?? FindTexture(_alphaTexture, item.Material));
        if (_lightmap is not null) Device.BindTexture(_lightmap.Unit, item.Lightmap);
        if (_lightmapPlace >= 0) _gl.Uniform4(_lightmapPlace, item.LightmapPlace);
        if (_receivesShadows >= 0) _gl.Uniform1(_receivesShadows, item.ReceivesShadows ? 1f : 0f);
        if (_clip < 0) return;

        // Without a clip the rectangle reaches from -1e9 to 1e9 both ways. The shader gets
        // corners, not a size: x 10 and width 100 become 10 and 110.
        var clip = item.Clip ?? new Rect(-1e9f, -1e9f, 2e9f, 2e9f);
        _gl.Uniform4(_clip, clip.X, clip.Y, clip.X + clip.Width, clip.Y + clip.Height);
    }

    public void Dispose() => _program.Dispose();

    static Texture? FindTexture(Uniform uniform, Material material)
    {
        if (material.Values.TryGet(uniform.Name, out Texture? texture)) return texture;

        ShaderGlobals.Values.TryGet(uniform.Name, out texture);
        return texture;
    }

    void Apply(Uniform uniform, ShaderValues material, ShaderValues globals)
    {
        if (uniform.Type == UniformType.FloatMat4)
        {
            // A matrix that neither has is left as it is, for the constructor reads no default for
            // matrices.
            if (material.TryGet(uniform.Name, out Matrix4x4 matrix) || globals.TryGet(uniform.Name, out matrix))
                Set(uniform.Location, matrix);
            return;
        }

        // Material first, then globals, then the shader's default. The default is sent too, since
        // another material may have left its value here.
        if (!material.TryGet(uniform.Name, out Vector4 value) && !globals.TryGet(uniform.Name, out value))
            value = uniform.Default;
        switch (uniform.Type)
        {
            case UniformType.Float: _gl.Uniform1(uniform.Location, value.X); break;
            case UniformType.FloatVec2: _gl.Uniform2(uniform.Location, value.X, value.Y); break;
            case UniformType.FloatVec3: _gl.Uniform3(uniform.Location, value.X, value.Y, value.Z); break;
            case UniformType.FloatVec4: _gl.Uniform4(uniform.Location, value); break;
        }
    }

    // Needs no transposing: a matrix for row vectors, stored row by row, is one for column vectors, stored column by column.
    unsafe void Set(int location, Matrix4x4 value) => _gl.UniformMatrix4(location, 1, false, (float*)&value);

    uint Link(Shader shader, string keywords)
    {
        var program = _gl.CreateProgram();
        var vertex = Compile(ShaderType.VertexShader, "#define VERTEX\n", shader, keywords);
        var fragment = Compile(ShaderType.FragmentShader, "", shader, keywords);
        _gl.AttachShader(program, vertex);
        _gl.AttachShader(program, fragment);
        _gl.LinkProgram(program);
        // Attached shaders are only marked for deletion here; GL frees them with the program.
        _gl.DeleteShader(vertex);
        _gl.DeleteShader(fragment);
        _gl.GetProgram(program, ProgramPropertyARB.LinkStatus, out var isLinked);
        if (isLinked != 0) return program;

        var log = _gl.GetProgramInfoLog(program);
        _gl.DeleteProgram(program);
        throw new InvalidDataException($"Shader \"{shader.Name}\" [{keywords}]: {log}");
    }

    uint Compile(ShaderType type, string stage, Shader shader, string keywords)
    {
        var defines = string.Concat(keywords.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(k => $"#define {k}\n"));
        var id = _gl.CreateShader(type);
        _gl.ShaderSource(id, $"#version 330 core\n{stage}{defines}#line 1\n{shader.Source}");
        _gl.CompileShader(id);
        _gl.GetShader(id, ShaderParameterName.CompileStatus, out var isCompiled);
        if (isCompiled != 0) return id;

        var log = _gl.GetShaderInfoLog(id);
        _gl.DeleteShader(id);
        throw new InvalidDataException($"Shader \"{shader.Name}\" [{keywords}]: {log}");
    }

    sealed class Uniform(string name, int location, UniformType type)
    {
        /// <summary>The value that the shader's file gives it.</summary>
        public Vector4 Default;

        public string Name => name;

        public int Location => location;

        public UniformType Type => type;

        public bool IsTexture => type == UniformType.Sampler2D;

        public int Unit { get; set; }
    }
}
