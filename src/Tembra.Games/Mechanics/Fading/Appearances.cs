namespace Tembra.Games.Mechanics;

/// <summary>For games that fade their figures in and out, or ask on while the child may already answer.</summary>
public static class Appearances
{
    private const double ExitTime = 0.4;

    public static FigureMaterial AvatarFigure(this Stage stage) => new(stage.Cast.AvatarFront, stage.Cast.AvatarSide);

    /// <summary>The avatar fades in for the intro, and out after the last goodbye.</summary>
    public static void AvatarComesAndGoes(this Stage stage, Action<bool> fadeOut)
    {
        stage.Cast.AvatarFront.Opacity = stage.Cast.AvatarSide.Opacity = 0;
        stage.Intro.Before.Signal(() => fadeOut(false), "the avatar comes");
        stage.Ending.After.Signal(() => fadeOut(true), "the avatar goes").Wait(ExitTime);
    }

    /// <summary>Lets a question that does not stand still run on into its hint, which does.</summary>
    public static Section RunsIntoHint(this StagedRound round)
    {
        var hint = round.Question.RunsOnInto = round.Section("hint", game => game.PromptFinished);
        hint.Speech.Wait(0.5).Say(round.Lesson.Hint);
        return hint;
    }
}
