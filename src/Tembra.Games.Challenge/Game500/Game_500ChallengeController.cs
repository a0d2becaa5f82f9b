namespace Tembra.Games.Challenge.Game500;

/// <summary>
/// The child drags a picture onto one of two targets. The prompt repeats for as long as nothing happens.
/// </summary>
public sealed class Game_500ChallengeController : ChallengeController
{
    /// <summary>The part of its size by which a touched target grows.</summary>
    public float scaleValue = 0.5f;

    public override PlayRules PlayRules { get; } =
        PlayRules.ThreeTries with
        {
            TimesOut = false,
            GivesUpOnDrops = true,
            CelebrationTrigger = "S_Celebration",
        };

    /// <summary>Grows one target, or none, and gives the others their own size.</summary>
    public void ScaleUpTarget(SceneObject? chosen)
    {
        foreach (var target in Options[0].targetObjData)
            target.targetObject?.Scale = new Vector2(target.targetObject == chosen ? 1 + scaleValue : 1);
    }

    public void TargetObjectsResize() => ScaleUpTarget(null);

    protected override void OnCorrect(Answer answer) => PlayRewardAt(answer.Target!.targetObject!.Position);

    protected override void PlayCorrectSound(Answer answer) { }

    protected override void OnWrong(Answer answer) => TargetObjectsResize();
}
