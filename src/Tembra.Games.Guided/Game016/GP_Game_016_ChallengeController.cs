namespace Tembra.Games.Guided.Game016;

/// <summary>A drag game in which letting go anywhere but on the target is a mistake, and a finished round goes poof.</summary>
public sealed class GP_Game_016_ChallengeController : GuidedDragController
{
    public required SceneObject poofObj;
    public required AudioClip poofClip;

    public override PlayRules PlayRules { get; } =
        PlayRules.GuidedDrag with
        {
            StrayDropIsWrong = true,
            DemonstrationLands = true,
        };

    public override void QuestionFinished()
    {
        poofObj.Active = false;
        base.QuestionFinished();
    }

    public override void CorrectAnswerFinished()
    {
        if (!IsDemonstrating)
        {
            audioManagerInstance.PlayAudioClip(poofClip);
            FadeAllOptionsAndTargetObject();
            poofObj.Active = true;
        }
        base.CorrectAnswerFinished();
    }

    protected override void OnAnswerSeen(int challenge) => FadeAllOptionsAndTargetObject();
}
