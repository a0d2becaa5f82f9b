using static Tembra.Games.Drawing.Painting.Studio.DrawingChallengeController;

namespace Tembra.Games.Drawing.Painting.Studio;

/// <summary>
/// How a game of several drawings plays, as far as such games differ in values and not in what they do. A game names
/// one of the presets, or varies it with <c>with</c>.
/// </summary>
public sealed record DrawingRules
{
    public static readonly DrawingRules Plain = new();

    /// <summary>
    /// Only the drawing area counts. From the second opportunity on, a first line wakes the green button at once.
    /// </summary>
    public static readonly DrawingRules InArea = new()
    {
        CountsOnlyInArea = true,
        ButtonWakes = ButtonWakes.AfterFirstQuestion,
        WaitingAlpha = FaintAlpha,
        SpentAlpha = FaintAlpha,
        Reward = DrawingReward.OnCanvas,
    };

    /// <summary>The drawing is smoothed away, and so quietly that there is no reward.</summary>
    public static readonly DrawingRules InSand = new()
    {
        WidensInput = false,
        ButtonWakes = ButtonWakes.AfterFirstQuestion,
        WaitingAlpha = FaintAlpha,
        SpentAlpha = FaintAlpha,
        PressedScale = 0.85f,
        Reward = DrawingReward.None,
        ResultTimes = new(FadeIn: SlowFadeTime, Shown: 2.5, FadeOut: 1.25),
    };

    // The line.
    /// <summary>Set a moment after the game starts, together with its camera; null leaves the line as it is.</summary>
    public float? LineScale { get; init; }

    /// <summary>
    /// Whether a line that runs off the canvas is not cut, and is there again when the hand comes back.
    /// </summary>
    public bool WidensInput { get; init; } = true;

    /// <summary>Whether a line is heard, and counts as drawing, only within the canvas's own input box.</summary>
    public bool CountsOnlyInArea { get; init; }

    // The green button.
    public ButtonWakes ButtonWakes { get; init; }
    public double ButtonWakeTime { get; init; } = FadeTime;

    /// <summary>Its opacity while it waits for a drawing.</summary>
    public float WaitingAlpha { get; init; } = DimAlpha;

    /// <summary>Its opacity after its press.</summary>
    public float SpentAlpha { get; init; } = DimAlpha;

    /// <summary>Its size under a finger, as a part of its usual one.</summary>
    public float PressedScale { get; init; } = 0.9f;

    // A drawing that is done.
    public DrawingReward Reward { get; init; }

    /// <summary>Whether it fades away before it is cleared.</summary>
    public bool ClearsWithFade { get; init; }

    /// <summary>Whether clearing it puts the eraser away.</summary>
    public bool ReturnsToPencil { get; init; }

    /// <summary>Whether it goes to the gallery as soon as it is taken, rather than on the ending's signal.</summary>
    public bool LoadsResultsAtOnce { get; init; }
    public ResultTimes ResultTimes { get; init; } = new(FadeIn: 1, Shown: 4, FadeOut: SlowFadeTime);
}

/// <summary>
/// When a line that is begun makes the green button work at once. If it does not, the end of the task does.
/// </summary>
public enum ButtonWakes
{
    /// <summary>Once the task has been spoken.</summary>
    AfterQuestion,

    /// <summary>The same, but at any time from the second opportunity on.</summary>
    AfterFirstQuestion,

    /// <summary>Whenever the button can be seen.</summary>
    OnceShown,

    /// <summary>The game itself wakes it.</summary>
    Never,
}

/// <summary>Where a drawing's reward plays.</summary>
public enum DrawingReward
{
    OnStage,
    OnCanvas,
    None,
}

/// <summary>The seconds of the gallery's entrance.</summary>
/// <param name="Shown">From its start until the scene comes back.</param>
public readonly record struct ResultTimes(double FadeIn, double Shown, double FadeOut);
