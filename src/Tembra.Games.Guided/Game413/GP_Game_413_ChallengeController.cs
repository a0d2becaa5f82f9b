namespace Tembra.Games.Guided.Game413;

/// <summary>Two options under a row of three pictures. It is an option's holder that grows or wiggles.</summary>
public sealed class GP_Game_413_ChallengeController : GuidedController
{
    /// <summary>The frames of the pictures that a question is about.</summary>
    public required IReadOnlyList<SceneObject> middleOption;

    public override PlayRules PlayRules { get; } =
        PlayRules.Guided with
        {
            Cheer = Cheer.Plain | Cheer.Grow,
            WrongWiggle = WiggleMoment.AfterScore,
        };

    public void FadeOutAllOptions() => FadeAllOptions(FadeSpeed);

    public void FadeInAllOption() => ShowSpriteImmediately(FadeSpeed);

    /// <param name="id">The picture's place in the row, from 1.</param>
    public void WiggleMiddleOption(int id) => Wiggles.Shake(middleOption.ElementAtOrDefault(id - 1));

    protected override void OnChallengeStarting(int challenge) => FadeOutAllOptions();

    /// <summary>Whichever was tapped, the right-hand holder wiggles.</summary>
    protected override void WiggleWrongAnswer(Answer answer) => WiggleRightOption();

    protected override SceneObject GrowTarget(Answer answer) => answer.Object.Parent!;

    protected override SceneObject? WiggleTarget(int option) => base.WiggleTarget(option)?.Parent;
}
