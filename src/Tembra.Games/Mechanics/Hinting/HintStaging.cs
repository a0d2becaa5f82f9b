namespace Tembra.Games.Mechanics;

/// <summary>Stages the options of a guided game with a hint, and the signals that its kind of game expects.</summary>
public static class HintStaging
{
    /// <summary>Options whose right answer lies where the controller hints.</summary>
    public static void HintedOptions(this Stage stage, GuidedController game, OptionStyle style) =>
        stage.Options(style.HintedBy(game));

    /// <summary>As <see cref="HintedOptions"/>, each in a frame that the controller recolours.</summary>
    /// <param name="children">Where the frame is not an option's only part.</param>
    public static void FramedOptions(
        this Stage stage,
        GuidedController game,
        Func<Hue, Holder> frame,
        OptionStyle style,
        params OptionPart[] children
    )
    {
        var frames = new Frames(stage, frame, style.HintedBy(game), children);
        (game.frameSprites, game.greenFrame) = (frames.ByRound, frames.Green);
    }

    /// <summary>Frames for a controller that is made after them, and demonstrates the option at that place.</summary>
    public static Frames FramesDemonstrating(this Stage stage, int place, Func<Hue, Holder> frame, OptionStyle style) =>
        new(stage, frame, style with { RightAt = round => round == 1 ? place : null });

    /// <summary>Signals bring the options in, rock the hint, and point the options out one after another.</summary>
    public static void RevealsAndHints(this Stage stage, GuidedController game)
    {
        stage.RevealOptions = game.FadeInOptions;
        stage.RocksHint(game.WiggleOptionInfinite);
        stage.PointsOutAfterHint(game.WiggleOption);
    }

    /// <summary>The demonstration, too, is played by a signal, and another gives full marks.</summary>
    public static void DemonstratesBySignal(this Stage stage, GuidedController game)
    {
        var first = stage.Rounds[0];
        first.Question.End = () => game.DemoAnswerPlay(first.Right.Object);
        stage.RevealOptions = game.FadeInOutOptionSprites;
        stage.Ending.Before.Signal(game.UpdateSuccessfullCompleteChallenges);
    }

    /// <summary>
    /// Ends the prompts by wiggling each option in turn, except in the round where one is rocking already.
    /// </summary>
    public static void PointsOutAfterHint(this Stage stage, Action<int> wiggle)
    {
        foreach (var round in stage.Rounds.Where(round => round.Number != GuidedController.HintedChallenge))
        foreach (var place in Enumerable.Range(0, round.Options.Count))
            round.Prompt.After.Signal(() => wiggle(place), "point out an option").Wait(0.5);
    }

    /// <inheritdoc cref="PointsOutAfterHint(Stage, Action{int})"/>
    public static void PointsOutAfterHint(this Stage stage, Action<SceneObject> wiggle) =>
        stage.PointsOutAfterHint((int place) => wiggle(stage.Game.OptionObject(place)));

    private static OptionStyle HintedBy(this OptionStyle style, GuidedController game) =>
        game.PlayRules.HintedOption is { } place ? style with { RightAt = Frames.HintAt(place) } : style;
}
