namespace Tembra.Games.Kit.Options;

/// <summary>A child object of an option, by whose name a controller finds it.</summary>
public enum OptionPart
{
    /// <summary>The glow and tick of a right answer, hidden at the start of each round.</summary>
    Mark,

    /// <summary>The holder, apart from the answer's picture.</summary>
    Holder,

    /// <summary>The answer's picture, apart from its holder.</summary>
    Picture,

    /// <summary>
    /// One child for each round, with that round's holder. Only the current one is shown, and found by
    /// <see cref="Parts.InRound"/>.
    /// </summary>
    HolderPerRound,

    /// <summary>The same with that round's answer.</summary>
    PicturePerRound,
}

public static class OptionParts
{
    /// <summary>The child that was staged as that part.</summary>
    public static SceneObject Part(this SceneObject option, OptionPart part) =>
        option.Child($"{part}")
        ?? throw new InvalidOperationException(
            $"{option.Name} has no {part}. Add it to the {nameof(OptionStyle.Children)} of its style."
        );
}

/// <summary>How a game's answers look, where they lie and how they are given.</summary>
public sealed record OptionStyle
{
    /// <summary>The children that the card templates expect: the mark, and then a holder for each round.</summary>
    public static readonly IReadOnlyList<OptionPart> Cards = [OptionPart.Mark, OptionPart.HolderPerRound];

    /// <summary>Right and wrong ones together.</summary>
    public int Count { get; init; } = 3;

    /// <summary>
    /// What every answer sits on. With neither this nor <see cref="OnHue"/>, it gets a card of its own shape.
    /// </summary>
    public Holder? On { get; init; }

    /// <summary>A holder that comes in colours, which then change from place to place and round to round.</summary>
    public Func<Hue, Holder>? OnHue { get; init; }

    /// <summary>Shows the answers' pictures with nothing behind them.</summary>
    public bool IsBare { get; init; }

    /// <summary>Shows bare pictures by one scale in all rounds, so that nobody grows from one to the next.</summary>
    public bool IsToScale { get; init; }

    /// <summary>The box that an option fills, in units. It shrinks where the options would touch.</summary>
    public Vector2 Size { get; init; } = new(3.4f, 2.8f);

    /// <summary>Without one, a row: under the question's pictures, or in the middle when there are none.</summary>
    public Layout? Layout { get; init; }

    /// <summary>
    /// What brings them, such as a chest, a door or a ship. They come out of it one after another, wherever it then is.
    /// </summary>
    public SceneObject? From { get; init; }

    /// <summary>What the options do while they wait, such as <see cref="Motions.Bob"/>.</summary>
    public AnimationClip? Motion { get; init; }

    /// <summary>Its child objects in order. The option's own renderer shows whatever none of them does.</summary>
    public IReadOnlyList<OptionPart> Children { get; init; } = [OptionPart.Mark];

    /// <summary>
    /// From an option's size, its mark. Without one, a tick, or in a check-up a frame that judges nothing.
    /// </summary>
    public Func<Vector2, Sprite>? Mark { get; init; }

    /// <summary>Whether the mark glitters.</summary>
    public bool MarkGlitters { get; init; }

    /// <summary>Makes each option's script.</summary>
    public Func<InteractionManager> Input { get; init; } = () => new InteractionManager();

    /// <summary>
    /// Makes it a drag game. The n-th right answer of a round belongs on the n-th zone, or on the only one.
    /// </summary>
    public IReadOnlyList<SceneObject> DropOn { get; init; } = [];

    /// <summary>
    /// Whether a right drop leaves its picture on the zone. False where the controller places the option itself.
    /// </summary>
    public bool LeavesPicture { get; init; } = true;

    /// <summary>From a round's number, the place of its right answer where the controller fixes one.</summary>
    public Func<int, int?>? RightAt { get; init; }

    /// <summary>The rounds whose answers lie in the lesson's own order, the right ones first.</summary>
    public Func<StagedRound, bool>? InLessonOrder { get; init; }

    /// <summary>The rounds that these options serve; all, if not given.</summary>
    public Func<StagedRound, bool>? In { get; init; }

    /// <summary>New objects for every round, where otherwise the same ones take each round's pictures.</summary>
    public bool FreshEachRound { get; init; }
}
