namespace Tembra.Games.Guided.Game152;

/// <summary>An option that is a whole answer, or half of one while a double answer is asked for.</summary>
public sealed class GP_Game_152_InteractionManagerOverride : InteractionManager
{
    protected override void SubmitTap()
    {
        var handler = challengeControllerInstance.Owner.Require<GP_Game_152_DoubleAnswerHandler>();
        if (!handler.isOppStarted)
        {
            base.SubmitTap();
            return;
        }
        handler.SubmitAnswer(sequanceId);
        challengeControllerInstance.PauseTimeline();
    }
}
