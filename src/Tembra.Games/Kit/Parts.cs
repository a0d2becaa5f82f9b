namespace Tembra.Games.Kit;

/// <summary>
/// Parts that things of many kinds have. Whoever makes the thing names them, and its scripts ask for them.
/// </summary>
public static class Parts
{
    public const string HighlightName = "Highlight";

    private const string FigureName = "Figure";
    private const string ShadowName = "Shadow";

    /// <summary>A part by the name that it was given, or a deeper one by a path such as "body/arm".</summary>
    public static SceneObject Part(this SceneObject thing, string path) =>
        thing.Child(path) ?? throw new InvalidOperationException($"{thing.Name} has no part {path}.");

    /// <summary>Makes it what is seen of its parent, which only holds a place for it.</summary>
    public static SceneObject AsFigure(this SceneObject part) => part.Named(FigureName);

    /// <summary>What is seen of a thing that only holds a place.</summary>
    public static SceneObject Figure(this SceneObject thing) => thing.Part(FigureName);

    /// <summary>
    /// Makes it what lights its parent up, such as a drop zone under something that is held. It starts hidden.
    /// </summary>
    public static SceneObject AsHighlight(this SceneObject part) => part.Named(HighlightName).Hidden();

    public static SceneObject Highlight(this SceneObject thing) => thing.Part(HighlightName);

    /// <summary>
    /// Makes it the shadow that its parent has where it belongs, and not while it is carried or lies elsewhere.
    /// </summary>
    public static SceneObject AsHomeShadow(this SceneObject part) => part.Named(ShadowName);

    public static SceneObject HomeShadow(this SceneObject thing) => thing.Part(ShadowName);

    /// <summary>Makes it what its parent shows in one round, from 1.</summary>
    public static SceneObject ForRound(this SceneObject part, int number) => part.Named($"Round {number}");

    /// <summary>What a thing shows in one round only, from 1; null if it shows nothing of the kind.</summary>
    public static SceneObject? InRound(this SceneObject thing, int number) => thing.Child($"Round {number}");

    /// <summary>Hides every part of a thing but one; all, if there is none.</summary>
    public static void ShowOnly(this SceneObject thing, SceneObject? part)
    {
        foreach (var child in thing.Children)
            child.Active = child == part;
    }
}
