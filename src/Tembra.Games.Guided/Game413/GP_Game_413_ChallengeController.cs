namespace Tembra.Games.Guided.Game413;

/// <summary>One of the row of pictures that a question is about, in its frame.</summary>
public sealed record MiddleOption(
    SceneObject middleOptionObj,
    SceneObject middleOptionObjPar,
    Sprite[] middleImages,
    SpriteRenderer middleOptionFrame
);

/// <summary>Two options under a row of three pictures. It is an option's holder that grows or wiggles.</summary>
public sealed class GP_Game_413_ChallengeController : GuidedController
{
    public required IReadOnlyList<MiddleOption> middleOption;

    public override PlayRules PlayRules { get; } =
        PlayRules.Guided with
        {
            Cheer = Cheer.Plain | Cheer.Grow,
            WrongWiggle = WiggleMoment.AfterScore,
        };

    public void ChangeMiddleIMages()
    {
        foreach (var middle in middleOption)
            middle.middleOptionObj.Picture().Sprite = middle.middleImages[ChallengeId - 1];
    }

    public void FadeOutAllOptions() => FadeAllOptions(FadeSpeed);

    public void FadeInAllOption() => ShowSpriteImmediately(FadeSpeed);

    public void FadeInMiddleOPtion() => FadeMiddle(1);

    public void FadeOutMiddleOption() => FadeMiddle(0);

    /// <param name="id">The picture's place in the row, from 1.</param>
    public void WiggleMiddleOption(int id) =>
        Wiggles.Shake(middleOption.ElementAtOrDefault(id - 1)?.middleOptionObjPar);

    protected override void OnChallengeStarting(int challenge)
    {
        ChangeMiddleIMages();
        FadeOutAllOptions();
    }

    protected override void OnAnswerSeen(int challenge) => FadeOutMiddleOption();

    /// <summary>Whichever was tapped, the right-hand holder wiggles.</summary>
    protected override void WiggleWrongAnswer(Answer answer) => WiggleRightOption();

    protected override SceneObject GrowTarget(Answer answer) => answer.Object.Parent!;

    protected override SceneObject? WiggleTarget(int option) => base.WiggleTarget(option)?.Parent;

    private void FadeMiddle(float alpha)
    {
        foreach (var middle in middleOption)
        {
            Fade(middle.middleOptionObj, alpha);
            Fade(middle.middleOptionFrame, alpha);
        }
    }
}
