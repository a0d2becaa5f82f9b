namespace Tembra.Games.Challenge.Game098;

/// <summary>A right drop takes the size of its place on the way there, and the third miss solves the challenge.</summary>
public sealed class Game_098_Refresh_ChallengeController : ChallengeController
{
    private const double ScaleTime = 0.4;

    public override PlayRules PlayRules => PlayRules.ThreeTries;

    protected override void PlaceOption(Answer answer)
    {
        if (StaticGameValues.ShouldCorrectObjMoveToTarget)
            Slide(answer.Object, answer.Target!.spriteObject!, () => Land(answer));
        else
            Land(answer);
    }

    protected override Task RefuseDrop(Answer answer)
    {
        if (!GivesUp)
            return base.RefuseDrop(answer);

        SendHome(answer.Object, reopenInput: false);
        foreach (var option in Options.Where(option => option.IsCorrect))
        foreach (
            var picture in option
                .targetObjData.Where(target => target.isCorrectTarget)
                .Select(target => target.spriteObject!)
        )
            Slide(
                option.interactionObject,
                picture,
                () => (option.interactionObject.Active, picture.Active) = (false, true)
            );
        return GiveUp(GiveUpRule.TimedOutQuietly);
    }

    /// <summary>The gem that has been set goes with the picture that it belongs to.</summary>
    protected override void OnAnswerSeen(int challenge)
    {
        foreach (var target in Options.SelectMany(option => option.targetObjData))
            if (target is { isCorrectTarget: true, spriteObject: { } gem })
                gem.FadeTo(0, FadeSpeed);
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

    private void Slide(SceneObject option, SceneObject picture, Action arrived)
    {
        StartRoutine(() => ScaleCorrectAnswer(option, picture));
        TransformAnimation.Fly(option, picture.Position, withScaling: false, _ => arrived());
    }
}
