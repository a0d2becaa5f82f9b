namespace Tembra.Games.Guided.Sets.MiddlePictures;

/// <summary>
/// Two options around a middle picture, which leaves with them. A skipped challenge counts as passed.
/// </summary>
public abstract class MiddleObjectController : GuidedController
{
    private const int OptionsThatCanBePointedAt = 2;

    public required SceneObject middleObj;

    public override PlayRules PlayRules { get; } =
        PlayRules.Guided with
        {
            Cheer = Cheer.Sound | Cheer.Reward,
            WrongWiggle = WiggleMoment.AfterScore,
            ThirdWrongAnswer = GiveUpRule.PassedUnderChallenge,
            RefreshesOptionsAfterCorrect = true,
            RefreshesOptionsAtEnd = true,
            SkipFadeTime = 0.75,
        };

    public void FadeInOptionSprites() => ShowSpriteImmediately(FadeSpeed);

    public void WiggleOptions(int objId)
    {
        if (objId is >= 0 and < OptionsThatCanBePointedAt)
            OptionWiggle(objId);
    }
}
