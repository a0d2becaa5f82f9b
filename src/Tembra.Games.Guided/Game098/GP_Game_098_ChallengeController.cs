namespace Tembra.Games.Guided.Game098;

/// <summary>
/// The first challenge is answered with a tap on an option that beckons, and the later ones by dragging.
/// </summary>
public sealed class GP_Game_098_ChallengeController : ChallengeController
{
    private const double LeapTime = 0.6;
    private const float LeapHeight = 1;

    /// <summary>Where the letter belongs.</summary>
    public required SceneObject bubble;

    public override PlayRules PlayRules => PlayRules.Forgiving;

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

    /// <summary>Leaps to its place, as a letter does that has been tapped.</summary>
    public Tween Leap(SceneObject letter) => letter.ArcTo(bubble.Position, LeapHeight, LeapTime);

    protected override void OnLost(int challenge) => StopBeckoning();

    protected override async Task ShowAnswer()
    {
        await base.ShowAnswer();
        var letter = Options.First(option => option.IsCorrect).interactionObject;
        if (letter.Get<GP_Game_098_InteractionManager>() is { isTapObj: true })
            await Leap(letter);
    }

    private void StopBeckoning() =>
        challengeInfoHolder[0].optionInfoHolder[0].interactionObject.Require<Animator>().Enabled = false;
}
