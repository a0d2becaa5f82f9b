namespace Tembra.Games.Guided.Game098;

/// <summary>The first challenge is answered with a tap on an option that beckons, and the later ones by dragging.</summary>
public sealed class GP_Game_098_ChallengeController : ChallengeController
{
    public override void CheckForCorrectAnswer(int itemSeqId)
    {
        base.CheckForCorrectAnswer(itemSeqId);
        StopBeckoning();
    }

    public override void CorrectAnsReactionAfterDrag(SceneObject optionObj, int objID)
    {
        optionObj.Picture().Color = Color.White.WithAlpha(0);
        base.CorrectAnsReactionAfterDrag(optionObj, objID);
    }

    protected override void OnLost(int challenge) => StopBeckoning();

    private void StopBeckoning() =>
        challengeInfoHolder[0].optionInfoHolder[0].interactionObject.Require<Animator>().Enabled = false;
}
