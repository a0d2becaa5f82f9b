namespace Tembra.Games.Challenge.Game098;

/// <summary>
/// A right drop takes the size of its place on the way there, and the third miss solves the challenge.
/// </summary>
public sealed class Game_098_Refresh_ChallengeController : ChallengeController
{
    private const double ScaleTime = 0.4;

    public override PlayRules PlayRules { get; } =
        PlayRules.ThreeTries with
        {
            GivesUpOnDrops = true,
            ThirdWrongAnswer = GiveUpRule.TimedOutQuietly,
        };

    protected override void PlaceOption(Answer answer)
    {
        var place = answer.Target!.spriteObject!;
        StartRoutine(() => ScaleCorrectAnswer(answer.Object, place));
        TransformAnimation.Fly(answer.Object, place.Position, withScaling: false, _ => Land(answer));
    }

    private static Task ScaleCorrectAnswer(SceneObject optionObj, SceneObject targetObj)
    {
        var start = optionObj.Scale;
        return VisualEffetManager.Blend(
            optionObj,
            ScaleTime,
            part => optionObj.Scale = Vector2.Lerp(start, targetObj.Scale, part)
        );
    }
}
