using Tembra.Headless;

namespace Tembra.Engine.Tests;

/// <summary>A running loop, and a diary of what happened in it.</summary>
public abstract class EngineTest : IDisposable
{
    protected TestHost Host { get; } = new();
    protected List<string> Diary { get; } = [];

    public void Dispose() => Host.Dispose();

    protected static Sprite Square(Color color, float side = 80) =>
        Sprite.Painted("square", side, side, canvas => canvas.Clear(color));

    protected SceneObject Watched(string name, SceneObject? parent = null, bool active = true)
    {
        var thing = new SceneObject(name, parent) { Active = active };
        thing.Add(new Witness(Diary));
        return thing;
    }

    /// <summary>Checks what has been written since the last check.</summary>
    protected void AssertDiary(string expected)
    {
        Assert.Equal(expected, string.Join(", ", Diary));
        Diary.Clear();
    }
}
